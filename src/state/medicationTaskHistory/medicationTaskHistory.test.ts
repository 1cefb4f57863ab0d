/*
 * Runs the history worker on a test phone against a sandbox service, following one client's days
 * through two pages, a failing service, a lost connection and a logout. The steps build on each
 * other: each expects the state that the ones before have left.
 */
import { getNow } from '@/i18n/times/dates';
import { setTime } from '../../../test/basics/setTime';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import type { TestPhone } from '../../../test/TestPhone';
import { logout } from '../user/userActions';
import { medicationHistorySaga } from './medicationHistorySaga';
import { getResidentMedicationTaskHistory } from './medicationTaskHistoryActions';
import { getMedicationTaskHistory } from './medicationTaskHistorySelectors';

const sandbox = sandboxForTests();
let phone: TestPhone;

afterEach(() => {
  phone.kill();
  jest.useRealTimers();
});

test('what was given lately is kept by client, told with its own time, and gone at logout', async () => {
  const now = '2026-05-12T08:00:00+01:00';
  // The clock and the sandbox share one moment, so the dates expected below are fixed.
  setTime(now);
  await sandbox.reset('day', now);
  const { recipients } = await sandbox.world();
  const idOf = (name: string) =>
    Object.values(recipients).find(({ record }) => record.firstname === name)!.record.id;
  phone = await openSignedIn(sandbox, medicationHistorySaga);
  phone.connect(true);
  const historyOf = (name: string) => getMedicationTaskHistory(phone.state, { recipientId: idOf(name) });
  // Begin and end count days back from now, but only the beginning is moved to midnight: 1 and 0
  // ask from 11 May 00:00 until 12 May 08:00.
  const ask = async (name: string, page: number, begin: number, end: number) => {
    const filters = {
      recipientId: idOf(name),
      beginFilterDate: getNow().startOf('day').minus({ days: begin }),
      endFilterDate: getNow().minus({ days: end }),
    };
    phone.dispatch(getResidentMedicationTaskHistory(page, filters));
    // Dispatching sets loading at once, so this can't pass before the request has ended, well or
    // badly.
    await phone.until(() => !historyOf(name).loading);
  };

  await ask('Ivy', 1, 1, 0);
  const days = () => historyOf('Ivy').items.map(({ date }) => date);
  // Midnights of 11 and 12 May at +01:00, each written as 23:00 UTC of the day before.
  expect(days()).toEqual(['2026-05-10T23:00:00.000Z', '2026-05-11T23:00:00.000Z']);
  const [request] = (await sandbox.requests('/tasks')).slice(-1);
  expect(request!.query).toEqual({
    begin: '2026-05-11T00:00:00+01:00',
    end: '2026-05-12T08:00:00+01:00',
    'type[0]': 'medication',
  });
  // Asks for 10 May from 00:00 to 08:00, which adds a third day to the two of page 1.
  await ask('Ivy', 2, 2, 2);
  expect([days().length, historyOf('Ivy').pages]).toEqual([3, 2]);

  await sandbox.rule({ path: '/tasks', status: 500 });
  await ask('Ivy', 1, 1, 0);
  await ask('Edith', 1, 1, 0);
  phone.connect(false);
  await ask('George', 1, 1, 0);
  // A first page replaces what is held only when it succeeds, so Ivy's three days outlast the
  // failed request.
  expect(days()).toHaveLength(3);
  // Nobody knows that these two were given nothing.
  expect(['Edith', 'George'].map((name) => historyOf(name).lastSyncAt)).toEqual([undefined, undefined]);

  phone.dispatch(logout());
  expect(phone.state.medicationTaskHistory).toEqual({});
});
