import { useCallback, useRef } from 'react';

/** Runs one action for all controls of a form, until one of them answers that it counted. It may have to ask first. */
export function useOnce() {
  const isDone = useRef(false);
  return useCallback((action: () => boolean | Promise<boolean>) => {
    if (isDone.current) return;
    const answer = action();
    isDone.current = answer !== false;
    if (typeof answer !== 'boolean') void answer.then((hasCounted) => (isDone.current = hasCounted));
  }, []);
}
