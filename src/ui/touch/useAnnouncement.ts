import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Has a text read out when it appears or changes. Elsewhere `aria-live` does that, which iPhones don't follow. */
export function useAnnouncement(text?: string) {
  useEffect(() => {
    // It waits for its turn: the press that brought the text about is still being read.
    if (text && Platform.OS === 'ios')
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
