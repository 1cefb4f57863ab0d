import { useEffect, useEffectEvent, useRef } from 'react';

/** Does something whenever the value has become another one, but not for the first. */
export function useChange(value: unknown, act: () => void) {
  const last = useRef(value);
  const follow = useEffectEvent(act);
  useEffect(() => {
    if (value !== last.current) follow();
    last.current = value;
  }, [value]);
}
