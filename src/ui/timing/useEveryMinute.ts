import { useEffect, useState } from 'react';
import { msPerMinute } from '@/utils/timeUnits';

/** Draws the component anew every minute, as what it says depends on the time. */
export function useEveryMinute() {
  const [, redraw] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => redraw((count) => count + 1), msPerMinute);
    return () => clearInterval(timer);
  }, []);
}
