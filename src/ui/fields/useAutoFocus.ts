import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { popupStack } from '@/ui/popups/popupStack';
import { isAtControl } from '@/ui/touch/takeFocus';

/** By then a popup that led to the page is gone, and has given the focus back. */
const settledInMs = 400;

/**
 * For a field with `autoFocus`: a popup that closes while its page opens takes the focus from it. Whoever has gone on by
 * then stays there.
 */
export function useAutoFocus(autoFocus = false): RefObject<TextInput | null> {
  const [isWanted] = useState(autoFocus);
  const field = useRef<TextInput>(null);
  const navigation = useContext(NavigationContext);
  const makeSure = useEffectEvent(() => {
    const isInFront = popupStack.get().length === 0 && navigation?.isFocused() !== false;
    if (isInFront && !isAtControl()) field.current?.focus();
  });
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(makeSure, settledInMs);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return field;
}
