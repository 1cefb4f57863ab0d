/*
 * Counts how often a wrapped request is told to the monitor as bad, on fake timers, so that
 * seconds of delay pass at once.
 */
import { connectivityMonitor } from './connectivityMonitor';
import { withNetworkPerformanceMonitoring } from './fetchMiddleware';

const answerAfter = (ms: number, fails = false) =>
  withNetworkPerformanceMonitoring(
    () =>
      new Promise((resolve, reject) =>
        setTimeout(
          () => (fails ? reject(new Error('Lost')) : resolve(new Response(null, { status: 500 }))),
          ms,
        ),
      ),
  );

test.each([
  ['a quick answer, whatever its status', 9_000, false, 0],
  ['a slow answer', 11_000, false, 1],
  ['a quick failure', 10, true, 1],
  ['a slow failure', 11_000, true, 2],
])('%s', async (_, ms, fails, reports) => {
  jest.useFakeTimers();
  const told = jest.spyOn(connectivityMonitor, 'registerRequestPerformance').mockReset();
  const outcome = answerAfter(
    ms,
    fails,
  )('/x').then(
    ({ status }) => status,
    ({ message }: Error) => message,
  );
  // Runs past the 10,000 ms limit on purpose: after an answer at 9,000 an uncleared timer would
  // still fire and make one report of none. A failure at 11,000 is told by the timer and then by
  // the catch, hence two.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await outcome).toBe(fails ? 'Lost' : 500);
  expect(told.mock.calls).toEqual(Array(reports).fill([false]));
  jest.useRealTimers();
});
