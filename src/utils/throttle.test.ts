/*
 * Steps the throttle through its waits on a fake clock.
 */
import { throttle } from './throttle';

test('runs at once, once more at the end of a wait that was called in, and never after it was cancelled', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const throttled = throttle(run, 60_000);
  const runsAfter = (ms: number) => {
    jest.advanceTimersByTime(ms);
    return run.mock.calls.length;
  };
  throttled.call();
  throttled.call();
  throttled.call();
  expect(runsAfter(59_999)).toBe(1);
  expect(runsAfter(1)).toBe(2);
  // The run at 60,000 ms began a wait of its own; it ends here with nothing wanted, so the next
  // call runs at once.
  expect(runsAfter(60_000)).toBe(2);
  throttled.call();
  throttled.call();
  throttled.cancel();
  expect(runsAfter(120_000)).toBe(3);
  jest.useRealTimers();
});
