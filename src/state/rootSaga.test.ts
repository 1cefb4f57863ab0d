/*
 * Runs two workers under one parent saga to show that a restart follows an exception but not a
 * return.
 */
import { runSaga } from 'redux-saga';
import { forkAutoRestarting } from './rootSaga';

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test('a worker that returns is done; one that throws at once at every start leaves the others their turn', async () => {
  const starts = { returning: 0, throwing: 0 };
  const task = runSaga({}, function* () {
    yield* forkAutoRestarting(function* () {
      starts.returning++;
    });
    yield* forkAutoRestarting(function* () {
      starts.throwing++;
      throw new Error('odd');
    });
  });
  // Leaves time for several restarts, which are a zero delay apart.
  await pause(30);
  task.cancel();
  expect(starts.returning).toBe(1);
  expect(starts.throwing).toBeGreaterThan(1);
});
