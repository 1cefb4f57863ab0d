import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from './backButton';

/** What the phone's back button does while the page is in front. */
export function useBackButton(onPress: () => void) {
  const isFocused = useIsFocused();
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!isFocused) return;
    const subscription = onBackButton(() => {
      press();
      return true;
    });
    return () => subscription.remove();
  }, [isFocused]);
}
