/*
 * Takes a test phone through downloads, records, lost connections, restarts and midnight, with a
 * sandbox in place of the services, and checks what the selectors then say about a client's tasks
 * and doses. Each test begins at eight in the morning with a carer signed in, her clients known
 * and the phone connected. The helpers read the state anew whenever they are called, so their
 * results follow the downloads. To wait for an answer they count its actions before asking and
 * wait until the count has risen; the clock moves on where a test sets it.
 */
import type { VisitEvent } from '../visit/visitTypes';
import type { Dispatch } from 'redux';
import { call, put, takeEvery } from 'typed-redux-saga';
import { v4 as uuid } from 'uuid';
import { generateMedicationTaskInstanceId } from '@/domain/asNeededDoses';
import type { MedicationTaskInstance, RegularTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { fromISO } from '@/i18n/times/dates';
import { isDateToday } from '@/i18n/times/agencyTimes';
import type { TokenResponse } from '@/services/requests/oauth';
import { setTime } from '../../../test/basics/setTime';
import { signIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { backgroundApp } from '../app/appActions';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { hasLimitedCarePlanDownloads } from '../careRecipients/careRecipientsSelectors';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { eventSubmissionSaga } from '../eventSender/eventSubmissionSaga';
import { garbageCollector } from '../garbageCollector/garbageCollector';
import { hideGenericPopup } from '../popup/popupActions';
import { loginSuccess } from '../user/userActions';
import { addObservations, type Observation, startVisit, visitCompleted } from '../visit/visitActions';
import { visitSaga } from '../visit/visitSaga';
import { getVisitsSuccess } from '../visits/visitsActions';
import { getResidentTasks, types } from './tasksActions';
import { getMedicationScheduleHistory } from './tasksOfDaySelectors';
import { tasksSaga } from './tasksSaga';
import { getCareRecipientTaskAvailability, getRecipientTasks } from './tasksSelectors';
import { getCareGiverTasks } from './tasksSteps';

// Just this one selector is replaced, so that a test can switch the limit on; it has to switch it
// off again for those that follow.
jest.mock('../careRecipients/careRecipientsSelectors', () => ({
  ...jest.requireActual('../careRecipients/careRecipientsSelectors'),
  hasLimitedCarePlanDownloads: jest.fn(() => false),
}));

const sandbox = sandboxForTests();
let token: TokenResponse;
let phone: TestPhone;
let ivy: string;

/**
 * Lets a test run the download for all clients by an action, and know by a second one when it is
 * over.
 */
function* opening() {
  yield* takeEvery('OPEN', function* () {
    yield* call(getCareGiverTasks);
    yield* put({ type: 'OPENED' });
  });
}

/**
 * Also serves as a restart within a test: what the last phone had stored comes back, while the
 * client list is read from the sandbox again and so takes up changes made there. It does not
 * connect the phone; that is left to the caller.
 */
async function openApp() {
  phone = await TestPhone.start(tasksSaga, visitSaga, eventSubmissionSaga, garbageCollector, opening);
  phone.dispatch(loginSuccess(token.user));
  const { recipients } = await sandbox.world();
  phone.dispatch(getResidentsListSuccess(Object.values(recipients).map(({ record }) => record)));
}

const eightOClock = '2026-05-12T08:00:00+01:00';

// The clock comes first, since signing in and starting the phone already depend on the time.
beforeEach(async () => {
  setTime(eightOClock);
  await sandbox.reset('day', eightOClock);
  token = await signIn(sandbox);
  const { recipients } = await sandbox.world();
  ivy = Object.values(recipients).find(({ record }) => record.firstname === 'Ivy')!.record.id;
  await openApp();
  phone.connect(true);
});

// Held answers are let go before the phone ends, so that no request is left hanging.
afterEach(async () => {
  await sandbox.release();
  phone.kill();
  jest.useRealTimers();
});

const tasksOf = (recipientId: string) => getRecipientTasks(phone.state, recipientId);
const supper = () =>
  tasksOf(ivy).find(
    (task) => 'description' in task && task.description === 'Prepare supper',
  ) as RegularTaskInstance;
const paracetamol = () =>
  tasksOf(ivy).find(
    (task) => task.task_type === 'medication' && task.type === 'PRN',
  ) as MedicationTaskInstance;
const doses = () => getMedicationScheduleHistory(paracetamol(), tasksOf(ivy));

type Envelope = Pick<VisitEvent, 'id' | 'timestamp' | 'caregiver_id' | 'care_recipient_id' | 'visit_id'>;
/**
 * Queues an event of the signed-in carer for the client and returns it for comparison. The visit
 * id is made up, so these records belong to no visit that a test starts. The callback may leave
 * out parts of the envelope, as the rejection further down does.
 */
const record = (createEvent: (envelope: Envelope) => QueuedEvent) => {
  const event = createEvent({
    id: uuid(),
    timestamp: new Date().toISOString(),
    caregiver_id: token.user.identity.user.id,
    care_recipient_id: ivy,
    visit_id: uuid(),
  });
  phone.dispatch(queueEventForCollection(event));
  return event;
};
/**
 * The instance is passed separately: a scheduled dose uses the id of its task, one taken as needed
 * an id made for it.
 */
const give = ({ type, dose_size, product }: MedicationTaskInstance, task_instance_id: string) =>
  record((envelope) => ({
    ...envelope,
    event_type: 'regular_medication_taken',
    medication_type: type,
    task_instance_id,
    dose_size,
    medical_product_id: product.id,
  }));
/**
 * The id is made from the schedule and the present time, because the task that stands for the
 * medicine is not itself a dose.
 */
const giveParacetamol = () => {
  const medicine = paracetamol();
  const now = fromISO(new Date().toISOString());
  return give(medicine, generateMedicationTaskInstanceId(medicine.medication_schedule_id, now));
};
/**
 * Done when the buffer is empty, so whatever is still known of the events then comes from
 * elsewhere in the state.
 */
const delivered = () => phone.until(({ eventSender }) => !eventSender.buffer.length);

async function download() {
  // The count is compared, not the state, which may still show the success of an earlier download.
  const answered = phone.count(types.GET_RESIDENT_TASKS_SUCCESS);
  phone.dispatch(getResidentTasks(ivy));
  await phone.until(() => phone.count(types.GET_RESIDENT_TASKS_SUCCESS) > answered);
}

/** What happens whenever the app is opened. */
async function open() {
  const finished = phone.count('OPENED');
  phone.dispatch({ type: 'OPEN' });
  await phone.until(() => phone.count('OPENED') > finished);
}

/** The next answer with a client's tasks was worked out now, but only arrives when the rules are released. */
async function holdAnswer() {
  const { tasks } = await sandbox.world();
  const isAskedFor = ({ care_recipient_id, timestamp }: TaskInstance) =>
    care_recipient_id === ivy && timestamp.startsWith('2026-05-12');
  // Copied now, so what changes in the sandbox afterwards is missing from the held answer. That is
  // what makes it an old one.
  const body = Object.values(tasks as Record<string, TaskInstance>).filter(isAskedFor);
  await sandbox.rule({
    method: 'GET',
    path: `/resident/${ivy}/tasks`,
    hold: true,
    status: 200,
    body,
    times: 1,
  });
}

test('what was recorded stays recorded when an older download answers after the delivery', async () => {
  await download();
  await holdAnswer();
  const answered = phone.count(types.GET_RESIDENT_TASKS_SUCCESS);
  // Asked before the tick is recorded: the answer that arrives later knows nothing of it.
  phone.dispatch(getResidentTasks(ivy));

  const tick = record((envelope) => ({
    ...envelope,
    event_type: 'task_completed',
    task_instance_id: supper().id,
    task_definition_id: supper().task_definition_id,
    task_definition_description: supper().description,
    task_schedule_note: supper().note,
  }));
  expect(supper()).toMatchObject({ outcome: 'completed', completed_at: tick.timestamp });
  await delivered();
  expect(supper().outcome).toBe('completed');

  await sandbox.release();
  await phone.until(() => phone.count(types.GET_RESIDENT_TASKS_SUCCESS) > answered);
  // The late answer still has the supper open. It was asked for before the tick, so it must not
  // undo it.
  expect(supper().outcome).toBe('completed');

  // Later somebody else corrects it.
  await sandbox.change({ tasks: { [supper().id]: { outcome: 'not_completed', completed_at: null } } });
  // This download has to be asked for later than the tick of 08:00, or its correction could not be
  // told from an old answer.
  setTime('2026-05-12T08:10:00+01:00');
  await download();
  expect(supper().outcome).toBe('not_completed');
});

test('a dose taken as needed is known in the next visit, whatever the connection', async () => {
  await download();
  phone.dispatch(startVisit(ivy, token.user.identity.user.id, 'morning', null));
  // Recorded during a visit but not through it, and looked for again after the visit has ended.
  const dose = giveParacetamol();
  expect(doses()).toMatchObject([dose]);
  await delivered();
  phone.dispatch(visitCompleted('morning'));
  expect(doses()).toMatchObject([dose]);

  // Without the flush the restart could lose what had not been written yet, and the test would
  // fail for the wrong reason.
  await phone.persistor.flush();
  phone.kill();
  await openApp();
  setTime('2026-05-12T10:00:00+01:00');
  // No download was requested since the restart: the dose has to come from storage.
  expect(doses()).toMatchObject([dose]);

  // The services tell of it by an instance of its own.
  await download();
  // One task stands for the medicine, the other for the dose that was given.
  expect(tasksOf(ivy).filter((task) => 'type' in task && task.type === 'PRN')).toHaveLength(2);
  // The phone has its own record and now the instance of the services as well; the history must
  // still show one dose.
  expect(doses().map(({ id }) => id)).toEqual([dose.id]);
});

// The opening of the app brings today and tomorrow, a single download only today. The dose must
// survive midnight in both cases.
test.each([
  ['of the next day are on the phone already', true],
  ['of the next day come after it', false],
])('a dose from before midnight is known after it when the tasks %s', async (_, isAhead) => {
  const midnights = (await sandbox.world()).tasks;
  const today = Object.values(midnights).find(
    (task) => task.task_type === 'medication' && task.type === 'PRN',
  )!;
  // A copy of today's task under a new id, set to the first moment of the next day at the client's
  // offset.
  const tomorrow = { ...today, id: `${today.id} tomorrow`, timestamp: '2026-05-13T00:00:00+01:00' };
  await sandbox.change({ tasks: { [tomorrow.id]: tomorrow } });
  await (isAhead ? open() : download());

  setTime('2026-05-12T23:30:00+01:00');
  const dose = giveParacetamol();
  await delivered();
  setTime('2026-05-13T00:30:00+01:00');
  // The list of visits cleans up what is over.
  phone.dispatch(getVisitsSuccess([], [], fromISO('2026-05-13')));
  // The dose is an hour old here, and is looked for three times: after the clean-up, after the
  // download for all clients and after the one for this client.
  expect(doses().map(({ id }) => id)).toEqual([dose.id]);
  await open();
  expect(doses().map(({ id }) => id)).toEqual([dose.id]);
  await download();
  expect(doses().map(({ id }) => id)).toEqual([dose.id]);

  // The dose was given at 23:30, so at 23:31 a day later it is more than 24 hours old. It has to
  // be gone then, and yesterday's task with it.
  setTime('2026-05-13T23:31:00+01:00');
  await open();
  expect([doses(), tasksOf(ivy).filter(({ id }) => id === today.id)]).toEqual([[], []]);
});

test('a dose counts once when the answer to its delivery got lost, and not at all once it is taken back', async () => {
  await download();
  const dose = giveParacetamol();
  const metformin = tasksOf(ivy).find(
    (task) => task.task_type === 'medication' && task.type === 'SCHEDULED',
  ) as MedicationTaskInstance;
  // A scheduled dose goes along, because its record is kept among the events of an existing task,
  // while the other has no task of its own at first.
  const scheduled = give(metformin, metformin.id);
  await delivered();
  // The same two wait once more, as after a lost answer.
  phone.connect(false);
  // The ids stay the same, so the phone can tell that the waiting events and those in the download
  // are one.
  [dose, scheduled].forEach((event) => phone.dispatch(queueEventForCollection(event)));
  phone.connect(true);
  await download();
  // Lists the ids instead of counting, so that a doubled event shows up as the same id twice.
  const eventsOf = (id: string) =>
    (tasksOf(ivy).find((task) => task.id === id) as MedicationTaskInstance).events.map((event) => event.id);
  expect([eventsOf(metformin.id), doses().map(({ id }) => id)]).toEqual([[scheduled.id], [dose.id]]);
  await delivered();
  // Checked again after the delivery, when the events have left the buffer.
  expect([eventsOf(metformin.id), doses().map(({ id }) => id)]).toEqual([[scheduled.id], [dose.id]]);

  // The rejection names the event that it takes back, and carries neither client nor visit. Only
  // the scheduled dose is taken back.
  record(({ id, timestamp, caregiver_id }) => ({
    id,
    timestamp,
    caregiver_id,
    event_type: 'event_rejected',
    rejected_event_id: scheduled.id,
    reason: 'Caregiver removed observation during visit',
  }));
  expect(eventsOf(metformin.id)).toEqual([]);
  await delivered();
  // The dose must not come back once the rejection itself has been delivered and is no longer
  // waiting.
  expect(eventsOf(metformin.id)).toEqual([]);
});

test('a dose whose record the office has struck out is open again, also in the visit in which it was recorded', async () => {
  await download();
  phone.dispatch(startVisit(ivy, token.user.identity.user.id, 'morning', null));
  const { id, type, dose_size, product } = tasksOf(ivy).find(
    (task) => task.task_type === 'medication' && task.type === 'SCHEDULED' && isDateToday(task.timestamp),
  ) as MedicationTaskInstance;
  // Found by its id each time, as the task object taken above does not follow the state.
  const metformin = () => tasksOf(ivy).find((task) => task.id === id) as MedicationTaskInstance;
  // Goes through the visit and not straight into the queue, so that the visit keeps the
  // observation too. A download that merely replaced the task would leave that copy showing.
  phone.dispatch(
    addObservations(
      [
        {
          event_type: 'regular_medication_taken',
          care_recipient_id: ivy,
          medication_type: type,
          task_instance_id: id,
          dose_size,
          medical_product_id: product.id,
        } as Observation,
      ],
      'morning',
    ),
  );
  expect(metformin().events).toHaveLength(1);
  await delivered();
  // Striking out is played by emptying the task's events at the services. The clock then moves on
  // ten minutes, so that the answer is newer than the record.
  await sandbox.change({ tasks: { [id]: { events: [] } } });
  setTime('2026-05-12T08:10:00+01:00');
  await download();
  expect(metformin().events).toEqual([]);
});

test('the app ended during a download: offline afterwards nothing claims to be loading', async () => {
  // The answer is held, so the download cannot end before the phone does.
  await sandbox.rule({ path: '/tasks', hold: true });
  phone.dispatch(getResidentTasks(ivy));
  expect(getCareRecipientTaskAvailability(phone.state, ivy)).toBe('loading');
  // Written while the download runs: this is the state in which a stored "loading" could come
  // back.
  await phone.persistor.flush();
  phone.kill();
  await openApp();
  phone.connect(false);
  expect(getCareRecipientTaskAvailability(phone.state, ivy)).toBeUndefined();
  phone.dispatch(getResidentTasks(ivy));
  await phone.until((state) => getCareRecipientTaskAvailability(state, ivy) === 'error');
  // The download was not a quiet one, yet being offline brings no message.
  expect(phone.count('SHOW_SNACKBAR')).toBe(0);
});

test('a failed download is told of, unless the phone was put away meanwhile or the client is gone', async () => {
  // Returns how often the tasks were asked for in this round, its own request included, and how
  // many messages have appeared since the test began. So 1 means no repetition and 2 that the
  // phone asked once more by itself.
  const failWith = async (status: number, act?: () => void) => {
    await sandbox.release();
    await sandbox.rule({ path: `/resident/${ivy}/tasks`, status, body: {}, times: 1 });
    const asked = phone.count(types.GET_RESIDENT_TASKS);
    const failures = phone.count(types.GET_RESIDENT_TASKS_FAILURE);
    phone.dispatch(getResidentTasks(ivy));
    // Runs while the request is still on its way.
    act?.();
    await phone.until(() => phone.count(types.GET_RESIDENT_TASKS_FAILURE) > failures);
    return [phone.count(types.GET_RESIDENT_TASKS) - asked, phone.count('SHOW_SNACKBAR')];
  };
  expect(await failWith(404)).toEqual([1, 0]);
  // Put away during the request, the phone says nothing and asks again.
  expect(await failWith(500, () => phone.dispatch(backgroundApp()))).toEqual([2, 0]);
  // The failing rule holds for one request only, so the repetition succeeds. It has to be over
  // before the next round sets its rule, or it would use that one up.
  await phone.until((state) => getCareRecipientTaskAvailability(state, ivy) !== 'error');
  // The first message of the whole test, since the number is a total.
  expect(await failWith(500)).toEqual([1, 1]);
});

test('a client in another time zone is asked for by the day there', async () => {
  await sandbox.change({ recipients: { [ivy]: { record: { timezone: 'Asia/Tokyo' } } } });
  // Started again so that the phone takes up the client's new time zone.
  await openApp();
  // 17:00 at +01:00 is 16:00 UTC and 01:00 of the next day in Tokyo, so the 13th is asked for
  // although it is still the 12th for the carer.
  setTime('2026-05-12T17:00:00+01:00');
  phone.connect(true);
  await download();
  // Of the last two requests on this path the earlier one is for the day itself.
  const [request] = (await sandbox.requests(`/resident/${ivy}/tasks`)).slice(-2);
  expect(request!.query).toEqual({
    begin: '2026-05-13T00:00:00.000+09:00',
    end: '2026-05-13T23:59:59.999+09:00',
    'type[0]': 'regular',
    'type[1]': 'medication',
  });
});

describe('when the app opens', () => {
  // Clients with an empty list are left out, since an entry alone does not mean that there are
  // tasks.
  const withTasks = () =>
    Object.entries(phone.state.tasks.tasksByCareRecipient)
      .filter(([, { tasks }]) => tasks.length)
      .map(([id]) => id);

  test('the tasks of today and tomorrow come for everybody; an answer that holds none at all is no answer', async () => {
    await open();
    expect(withTasks().length).toBeGreaterThan(2);
    const before = phone.state.tasks;
    await sandbox.rule({ path: '/caregivers/.*/tasks', status: 204 });
    await open();
    // The very same object: an answer without a body may not even touch the state.
    expect(phone.state.tasks).toBe(before);
    expect(phone.count('REPORT_ERROR')).toBe(1);
    await sandbox.release();

    // An answer without Ivy's tasks says that she has none, today and tomorrow.
    await sandbox.rule({ path: '/caregivers/.*/tasks', status: 200, body: {} });
    await open();
    expect(withTasks()).toEqual([]);
    // Having no tasks is a successful result here, not an unknown one.
    expect(getCareRecipientTaskAvailability(phone.state, ivy)).toBe('success');
  });

  test('with limited downloads each client is asked for, and one who was unlinked harms nobody', async () => {
    jest.mocked(hasLimitedCarePlanDownloads).mockReturnValue(true);
    // The refusal for one client must not stop the downloads for the others.
    await sandbox.rule({ path: `/resident/${ivy}/tasks`, status: 403, body: {} });
    await open();
    expect(withTasks().length).toBeGreaterThan(1);
    expect(getCareRecipientTaskAvailability(phone.state, ivy)).toBe('error');
    const { keepSynced, loading, residents } = phone.state.careRecipients;
    // The round has ended for the whole list, the refused client included, and nothing is left
    // loading.
    expect([keepSynced.length, loading]).toEqual([residents.length, false]);

    // Unlinked meanwhile: not asked for any more.
    phone.dispatch(getResidentsListSuccess(residents.filter(({ id }) => id !== ivy)));
    const asked = async () => (await sandbox.requests(`/resident/${ivy}/tasks`)).length;
    // Counted after the client has left the list, so that the earlier requests don't matter.
    const before = await asked();
    await open();
    expect(await asked()).toBe(before);
    jest.mocked(hasLimitedCarePlanDownloads).mockReturnValue(false);
  });
});

test('what two carers have given unknown to each other is told once, and nothing that was meant', async () => {
  await download();
  // Three scheduled doses for three cases: given by both while the phone is offline, given
  // although the colleague's record is known, and given by both after a restart.
  const [first, second, third] = tasksOf(ivy).filter(
    (task): task is MedicationTaskInstance => task.task_type === 'medication' && task.type === 'SCHEDULED',
  );
  // Changes the services only: the phone learns of the colleague's record with its next download.
  const giveAsColleague = ({ id }: MedicationTaskInstance, timestamp: string) => {
    const event_type = 'regular_medication_taken';
    const event = { id: `${id} theirs`, event_type, timestamp, task_instance_id: id, caregiver_id: 'Tobias' };
    return sandbox.change({ tasks: { [id]: { events: [event] } } });
  };
  const isTold = () => phone.later(({ popup }) => popup.displayGenericPopup);

  // Offline, her record has to wait. Once connected it is delivered late, and that makes the phone
  // ask for the client's tasks again.
  phone.connect(false);
  give(first!, first!.id);
  giveParacetamol();
  setTime('2026-05-12T08:05:00+01:00');
  for (const dose of [first!, second!, paracetamol()])
    await giveAsColleague(dose, '2026-05-12T08:03:00+01:00');
  phone.connect(true);
  await isTold();
  const { subtitle, onConfirm } = phone.state.popup;
  // The first line and the last two belong to the frame of the message. One dose is left between
  // them: she has not given the second one yet, and the paracetamol is taken as needed.
  expect(subtitle?.split('\n').slice(1, -2)).toEqual([
    `${first!.product.full_name}: 12 May, 08:00 and 08:03`,
  ]);
  phone.dispatch(hideGenericPopup());
  // Hiding the popup alone tells the phone nothing; confirming marks the givers as read.
  onConfirm(phone.dispatch as Dispatch);

  // By now the phone knows of the second one, which is given again all the same.
  give(second!, second!.id);
  giveParacetamol();
  await delivered();
  // What she has read must outlive the restart, or the first dose would be told again.
  await phone.persistor.flush();
  phone.kill();
  await openApp();
  phone.connect(false);
  give(third!, third!.id);
  setTime('2026-05-12T08:10:00+01:00');
  await giveAsColleague(third!, '2026-05-12T08:07:00+01:00');
  phone.connect(true);
  await isTold();
  // Her clock has stood at 08:05 since the colleague's first round. Only the third dose appears:
  // the first was read before the restart, and the second was known when she gave it.
  expect(phone.state.popup.subtitle?.split('\n').slice(1, -2)).toEqual([
    `${third!.product.full_name}: 12 May, 08:05 and 08:07`,
  ]);
});
