/** Each says whether anything was entered in it that nobody has submitted. */
const forms = new Set<() => boolean>();
const listeners = new Set<() => void>();

const tellListeners = () => listeners.forEach((listener) => listener());

/** A form has opened; the answer says that it has closed. */
export function formOpened(holdsEntries = () => true) {
  forms.add(holdsEntries);
  tellListeners();
  return () => {
    forms.delete(holdsEntries);
    tellListeners();
  };
}

export const isFormOpen = () => forms.size > 0;
export const isAnythingEntered = () => [...forms].some((holdsEntries) => holdsEntries());

let isLossAccepted = false;

/** Closes forms whose entries the carer has just given up: none of them asks again. */
export function closeWithoutAsking(close: () => void) {
  isLossAccepted = true;
  try {
    close();
  } finally {
    isLossAccepted = false;
  }
}

export const mayCloseWithoutAsking = () => isLossAccepted;

/** The answer ends it. */
export function onOpenFormsChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Resolves as soon as nobody is filling in a form. */
export async function noFormOpen(): Promise<void> {
  while (isFormOpen()) {
    await new Promise<void>((resolve) => {
      const stop = onOpenFormsChange(() => {
        stop();
        resolve();
      });
    });
  }
}
