import { useEffectEvent, useLayoutEffect } from 'react';

/** A list that has nothing to show when it opens leads on to its form, and waits below it. */
export function useFirstForm(isEmpty: boolean, open: () => void) {
  const openWhenEmpty = useEffectEvent(() => {
    if (isEmpty) open();
  });
  useLayoutEffect(() => openWhenEmpty(), []);
}
