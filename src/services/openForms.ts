let count = 0;
const listeners = new Set<() => void>();

function change(difference: 1 | -1) {
  count += difference;
  listeners.forEach((listener) => listener());
}

/** A form has opened; the answer says that it has closed. */
export function formOpened() {
  change(1);
  return () => change(-1);
}

export const isFormOpen = () => count > 0;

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
