import type { View } from 'react-native';

/** What held the focus keeps it while it shows: a field that is being typed into, or a popup. */
export function isFocusFree(): boolean {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || activeElement.getClientRects().length === 0;
}

export const takeFocus = (view: View): boolean => !isFocusFree() || moveFocus(view);

/** Whatever holds the focus loses it. */
export function moveFocus(view: View): boolean {
  const element = view as unknown as HTMLElement;
  // A title is no stop for the Tab key, and needs no ring around it.
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}
