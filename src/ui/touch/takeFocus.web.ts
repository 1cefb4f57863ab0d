import type { View } from 'react-native';

function findHolder(): HTMLElement | undefined {
  const { activeElement, body } = document;
  const isShown = activeElement !== body && !!activeElement?.getClientRects().length;
  return isShown ? (activeElement as HTMLElement) : undefined;
}

/** Whether a control has the focus. A title only marks where to begin. */
export const isAtControl = (): boolean => (findHolder()?.tabIndex ?? -1) >= 0;

/** What held the focus keeps it while it shows: a field that is being typed into, or a popup. */
export const takeFocus = (view: View): boolean => !!findHolder() || moveFocus(view);

/** Whatever holds the focus loses it. */
export function moveFocus(view: View): boolean {
  const element = view as unknown as HTMLElement;
  // A title is no stop for the Tab key, and needs no ring around it.
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
  // Whoever goes by keyboard has to see the control; others find the page as they left it.
  if (element.tabIndex >= 0 && element.matches(':focus-visible'))
    element.scrollIntoView({ block: 'nearest' });
  return document.activeElement === element;
}
