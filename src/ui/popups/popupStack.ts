import type { ReactElement } from 'react';

export interface ShownPopup {
  id: string;
  title?: string;
  card: ReactElement;
  /** Shows on a locked app, too. */
  isForAnybody: boolean;
  /** Android's back button and the browser's Escape. */
  onRequestClose(): void;
}

let popups: readonly ShownPopup[] = [];
const listeners = new Set<() => void>();

function change(next: readonly ShownPopup[]) {
  popups = next;
  listeners.forEach((listener) => listener());
}

/** The popups shown at this moment, the latest last. */
export const popupStack = {
  get: () => popups,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  put(popup: ShownPopup) {
    const known = popups.some(({ id }) => id === popup.id);
    change(known ? popups.map((other) => (other.id === popup.id ? popup : other)) : [...popups, popup]);
  },
  remove(id: string) {
    if (popups.some((popup) => popup.id === id)) change(popups.filter((popup) => popup.id !== id));
  },
};
