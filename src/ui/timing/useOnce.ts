import { useCallback, useRef } from 'react';

/** Runs one action for all controls of a form, until one of them answers that it counted. */
export function useOnce() {
  const isDone = useRef(false);
  return useCallback((action: () => boolean) => {
    isDone.current ||= action();
  }, []);
}
