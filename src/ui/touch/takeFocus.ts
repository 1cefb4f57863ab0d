import { AccessibilityInfo, TextInput, type View } from 'react-native';

/** Whether a control is being used. A title only marks where to begin. */
export const isAtControl = (): boolean => !!TextInput.State.currentlyFocusedInput();

/** Has the screen reader go on from here, unless something is being typed. Says whether the focus has a place now. */
export function takeFocus(element: View): boolean {
  if (!isAtControl()) AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
  return true;
}

/** On a phone a field that is being typed into keeps the reader here, too. */
export const moveFocus = (element: View): boolean => takeFocus(element);
