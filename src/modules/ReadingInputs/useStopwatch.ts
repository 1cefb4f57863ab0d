/*
 * Counts the time between start and pause in state, adding what the clock says has passed at each
 * tick, up to the target.
 */
import { useEffect, useState } from 'react';

interface Options {
  /** Where it stops by itself, in milliseconds. */
  target?: number;
}

const tickInMs = 100;

export function useStopwatch({ target = Infinity }: Options = {}) {
  const [elapsed, setElapsed] = useState(0);
  const [started, setStarted] = useState(false);
  const ended = elapsed >= target;
  const running = started && !ended;

  useEffect(() => {
    if (!running) return;
    let last = Date.now();
    const timer = setInterval(() => {
      const now = Date.now();
      // Measured rather than taken as 100 ms, since ticks can come late: after 250 ms, 250 are
      // added.
      const passed = now - last;
      last = now;
      setElapsed((before) => Math.min(before + passed, target));
    }, tickInMs);
    return () => clearInterval(timer);
  }, [running, target]);

  return {
    elapsed,
    running,
    ended,
    start: () => setStarted(true),
    pause: () => setStarted(false),
    reset() {
      // Still true after the target was reached; left so, the zeroed time would start running at
      // once.
      setStarted(false);
      setElapsed(0);
    },
  };
}
