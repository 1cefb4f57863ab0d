import { useSyncExternalStore } from 'react';

function tick(notify: () => void) {
  const timer = setInterval(notify, 250);
  return () => clearInterval(timer);
}

/** What `read` makes of the current time; the component is drawn again whenever that changes. */
export const useClock = <Value extends number | boolean>(read: (now: number) => Value): Value =>
  useSyncExternalStore(tick, () => read(Date.now()));
