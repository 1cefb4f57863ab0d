/*
 * Runs the stopwatch through a pause, its target and a reset. Jest's fake timers move Date.now
 * along with the intervals, which the hook needs to measure time.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useStopwatch } from './useStopwatch';

test('a pause is not counted, and the target ends it', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useStopwatch({ target: 60_000 }));
  const press = (control: 'start' | 'pause' | 'reset') => act(() => result.current[control]());
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  press('start');
  wait(20_000);
  press('pause');
  wait(5_000);
  expect([result.current.elapsed, result.current.running]).toEqual([20_000, false]);
  press('start');
  // 20 seconds are on the clock, so 40 of these 50 count and the rest is cut off at the target.
  wait(50_000);
  expect(result.current).toMatchObject({ elapsed: 60_000, running: false, ended: true });
  // At the target a start has no effect; a reset must come first.
  press('start');
  expect(result.current.running).toBe(false);
  press('reset');
  expect(result.current).toMatchObject({ elapsed: 0, running: false, ended: false });
  jest.useRealTimers();
});
