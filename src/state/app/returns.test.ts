/*
 * Plays a day of putting the app away and taking it up again on a simulated phone, with the clock
 * moved by hand. It counts APP_RETURNED after each scene and then looks at the requests the
 * sandbox received, so both the decision and the fetching that follows are covered.
 */
import { setTime } from '../../../test/basics/setTime';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { shiftsSaga } from '../shifts/shiftsSaga';
import { visitsSaga } from '../visits/visitsSaga';
import { appStateUpdate, types } from './appActions';
import { initSaga } from './initSaga';

const sandbox = sandboxForTests();

afterEach(() => jest.useRealTimers());

test('what the pages show is fetched again after ten minutes in the background or without a signal, and in the morning', async () => {
  const begin = Date.parse('2026-05-12T08:00:00Z');
  const setMinute = (minute: number) => setTime(begin + minute * 60_000);
  setMinute(0);
  await sandbox.reset('day', new Date(begin).toISOString());
  const phone = await openSignedIn(sandbox, initSaga, visitsSaga, shiftsSaga);
  phone.connect(true);
  const show = (isShown: boolean) => phone.dispatch(appStateUpdate(isShown ? 'active' : 'background'));
  const returns = () => phone.count(types.APP_RETURNED);
  show(true);
  const first = returns();

  show(false);
  setMinute(9);
  show(true);
  expect(returns()).toBe(first);

  const before = (await sandbox.requests()).length;
  show(false);
  setMinute(12);
  phone.connect(false);
  setMinute(20);
  show(true);
  // Eleven minutes have passed since minute 9, yet the return waits for the signal.
  expect(returns()).toBe(first);
  phone.connect(true);
  expect(returns()).toBe(first + 1);
  const asked = async () => (await sandbox.requests()).slice(before).map(({ path }) => path);
  const wanted = [/calendar-with-linkable-visits/, /\/shifts$/, /\/resident$/, /task/];
  // Ends once each of the four patterns has matched a request; otherwise Jest's time limit fails
  // the test.
  for (;;) {
    const paths = await asked();
    if (wanted.every((path) => paths.some((one) => path.test(one)))) break;
    await new Promise((resolve) => setTimeout(resolve, 20));
  }

  // The agency's midnight.
  for (const minute of [897, 903]) {
    // Minute 900 is 23:00 UTC, midnight one hour ahead of UTC. The first round counts for its
    // length, from minute 20 to 897; the second lasts six minutes but crosses midnight, which
    // makes first + 3.
    show(false);
    setMinute(minute);
    show(true);
  }
  expect(returns()).toBe(first + 3);
  await sandbox.release();
  phone.kill();
});
