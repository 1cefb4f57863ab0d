/*
 * Writes the content of a JSON fixture into the app's storage, starts the app on top of it and
 * checks what reaches the sandbox. The order matters: clock and sandbox are set to one moment, the
 * stored entries are written and the person is signed in before the phone starts with the sagas
 * under test. The test then waits on the store until the queues are empty, and only after that
 * asks the sandbox what has arrived.
 */
import { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import stateStorage from '@/services/disk/stateStorage';
import { eventSubmissionSaga } from '@/state/eventSender/eventSubmissionSaga';
import { mediaSenderSaga } from '@/state/mediaSender/mediaSenderSaga';
import { shiftsSaga } from '@/state/shifts/shiftsSaga';
import { loginSuccess } from '@/state/user/userActions';
import { forceAutomaticVisitSubmission } from '@/state/visit/visitActions';
import { visitSaga } from '@/state/visit/visitSaga';
import { setTime } from './basics/setTime';
import { sandboxForTests, signIn } from './signIn';
import stored from './storedState.json';
import { TestPhone } from './TestPhone';

/*
 * What lies on carers' phones, unsent, as version 13.3 wrote it. Whoever renames or reshapes a stored field writes a
 * migration; this file stays as it is.
 */
const now = '2026-05-12T08:30:00.000Z';
const sandbox = sandboxForTests();

let phone: TestPhone | undefined;
afterEach(() => {
  phone?.kill();
  jest.useRealTimers();
});

test('whatever an older version has stored and not sent still arrives', async () => {
  setTime(Date.parse(now));
  await sandbox.reset('day', now);
  // Each top-level key of the fixture becomes one storage entry with its content as text: { a: {
  // b: 1 } } gives ['a', '{"b":1}'].
  const set = Object.entries(stored).map(([key, content]): [string, string] => [
    key,
    JSON.stringify(content),
  ]);
  await stateStorage.write({ set, remove: [] });

  const { user } = await signIn(sandbox);
  phone = await TestPhone.start(eventSubmissionSaga, mediaSenderSaga, shiftsSaga, visitSaga);
  phone.dispatch(loginSuccess(user));
  phone.connect(true);
  phone.dispatch(forceAutomaticVisitSubmission(AutomaticVisitSubmissionReason.USER_MADE_INACTIVE));
  // Media without a file_id do not hold up the wait; those with one must be uploaded.
  await phone.until(
    ({ eventSender, mediaSender, shifts }) =>
      !eventSender.buffer.length &&
      !eventSender.refused.length &&
      !shifts.stagedActuals.length &&
      Object.values(mediaSender).every(({ file_id, uploadCompleted }) => !file_id || uploadCompleted),
  );

  const { events } = await sandbox.events();
  // An event without a note, or with an empty one, yields [] and so vanishes in flatMap.
  const notes = events.flatMap((event) => ('note' in event && event.note) || []);
  // Sorting makes the order of arrival irrelevant, but a note that is missing or arrives twice
  // still fails.
  expect(notes.sort()).toEqual([
    'Refused once',
    'Waiting',
    'Written in the running visit',
    'Written in the visit that was put aside',
  ]);
  const arrived = (type: string) => events.filter(({ event_type }) => event_type === type);
  expect(arrived('heart_rate_observation')).toMatchObject([{ beats_per_minute: 135 }]);
  expect(arrived('news2_score_recorded')).toMatchObject([{ total_score: 3 }]);
  expect(arrived('sbard_concern_raised')).toMatchObject([{ situation: 'Her heart races' }]);
  expect(['check_in', 'check_out', 'visit_completed'].map((type) => arrived(type).length)).toEqual([2, 2, 2]);
  // Both times lie before 08:30, the test's now, so stamping them on sending would fail here.
  const shiftTimes = await sandbox.requests('/check-(in|out)$');
  expect(shiftTimes.map(({ body }) => body)).toMatchObject([
    { timestamp: '2026-05-12T05:58:00.000Z' },
    { timestamp: '2026-05-12T08:25:00.000Z' },
  ]);
  const { files } = await sandbox.world();
  expect(files['b72e0d71-599f-5b15-a803-23dcd434b16d']).toMatchObject({ complete: true });
  expect(phone.failures).toEqual([]);
});
