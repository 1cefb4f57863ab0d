let count = 0;
let waiting: (() => void)[] = [];

/** A form has opened; the answer says that it has closed. */
export function formOpened() {
  count++;
  return () => {
    count--;
    if (count) return;
    waiting.forEach((goOn) => goOn());
    waiting = [];
  };
}

/** Resolves as soon as nobody is filling in a form. */
export async function noFormOpen(): Promise<void> {
  while (count) await new Promise<void>((resolve) => waiting.push(resolve));
}
