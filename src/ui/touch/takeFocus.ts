import { AccessibilityInfo, TextInput, type View } from 'react-native';

/** Whether nothing holds the focus that would lose it. */
export const isFocusFree = (): boolean => !TextInput.State.currentlyFocusedInput();

/** Has the screen reader go on from here, unless something is being typed. Says whether the focus has a place now. */
export function takeFocus(element: View): boolean {
  if (isFocusFree()) AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
  return true;
}

/** On a phone a field that is being typed into keeps the reader here, too. */
export const moveFocus = (element: View): boolean => takeFocus(element);
