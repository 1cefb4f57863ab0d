/*
 * Takes one phone through the visits of a carer's day and checks what it shows, keeps and sends.
 * The sagas for visits, for sending events and for clearing up run against a sandbox service, and
 * the clock is set by hand. Each test starts signed in at 08:50 on 12 May 2026 with that day
 * fetched. It then dispatches the app's own actions and reads the outcome through selectors or
 * from the events that the sandbox has received. The helpers share the phone variable and work on
 * the active visit, so a visit has to be begun before anything can be noted or finished.
 */
import { DateTime } from 'luxon';
import { v4 as uuid } from 'uuid';
import { setTime } from '../../../test/basics/setTime';
import { signIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import type { PlannedCareTask, ScheduledVisit } from '@/domain/scheduledVisits';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { getVisitStatus } from '@/domain/visits';
import { queueEventForCollection, queueEventsForCollection } from '../eventSender/eventSenderActions';
import { eventSubmissionSaga } from '../eventSender/eventSubmissionSaga';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { garbageCollector } from '../garbageCollector/garbageCollector';
import { getLogoutObstacle } from '../logoutObstacle';
import { getRecipientTasks } from '../tasks/tasksSelectors';
import { loginSuccess } from '../user/userActions';
import { getCurrentUser } from '../user/userSelectors';
import {
  findStartedOngoingVisitWithUnlinkedClient,
  getAllStartedOngoingVisits,
} from '../visit/startedVisitsSelectors';
import {
  attemptCheckIn,
  attemptCheckOut,
  recordNews2VitalSigns,
  resumeVisit,
  startVisit,
  visitCompleted,
} from '../visit/visitActions';
import { createCheckoutEvent, createVisitEvent } from '../visit/visitEvents';
import { getOngoingVisit, isCheckOutComplete } from '../visit/visitSelectors';
import {
  attemptGetVisits,
  getVisits,
  getVisitsSuccess,
  refreshVisitSuccess,
  reportVisitTaskCompletions,
  reportVisitTaskOutcomes,
  selectDate,
  types,
} from './visitsActions';
import {
  areVisitMedicationsRecorded,
  doAllTasksHaveOutcomes,
  doEssentialTasksHaveOutcomes,
  getVisitPlan,
  isDoseOfOtherTime,
  isPlanRecorded,
  shouldCarerCheckActivities,
} from './visitPlanSelectors';
import { dateOf } from './visitTimes';
import { visitsSaga } from './visitsSaga';
import {
  getCareRecipientIdsForTodaysVisits,
  getIncompleteVisitsToExecute,
  getScheduledVisit,
  getVisitsToExecute,
  isLoadingVisits,
} from './visitsSelectors';

const sandbox = sandboxForTests();
/**
 * Reopening the app puts a new phone here. The helpers read the variable at each call and so
 * follow it; a copy kept from before a restart would point to the killed one.
 */
let phone: TestPhone;
let me: string;

const zone = 'Europe/London';
/**
 * A time without an offset is read as London's clock, whatever zone the tests run in: 08:50 on 12
 * May is 07:50 UTC.
 */
const at = (time: string) => DateTime.fromISO(time, { zone });
const noon = at('2026-05-12T12:00');

/**
 * After a restart no loginSuccess is dispatched, so who is signed in and what was begun must come
 * out of the storage that was flushed before.
 */
async function openApp() {
  phone = await TestPhone.start(eventSubmissionSaga, visitsSaga, garbageCollector);
  phone.connect(true);
}

// The clock and the sandbox get the same moment before anybody signs in. The carer's id can only
// be read once loginSuccess is in the state, and statusOf needs it.
beforeEach(async () => {
  setTime(at('2026-05-12T08:50').toMillis());
  await sandbox.reset('day', at('2026-05-12T08:50').toISO()!);
  const token = await signIn(sandbox);
  await openApp();
  phone.dispatch(loginSuccess(token.user));
  me = getCurrentUser(phone.state)!.id;
  await fetchDay(noon);
});

// Whatever failure the phone has gathered fails the test, even if its own expectations were met.
afterEach(async () => {
  expect(phone.failures).toEqual([]);
  phone.kill();
  jest.useRealTimers();
  await sandbox.release();
});

/**
 * Waits only until the day is no longer loading, which doesn't say that the answer was accepted.
 * Where a failure is expected, the test dispatches the attempt itself and waits for the failure
 * action.
 */
async function fetchDay(day: DateTime) {
  phone.dispatch(attemptGetVisits(day));
  await phone.until((state) => !isLoadingVisits(state, dateOf(day)));
}

/**
 * Takes the first match in the order of the list. Ivy has three visits on this day, so her name
 * stands for the earliest.
 */
const visitOf = (firstname: string) =>
  getVisitsToExecute(phone.state, noon).find(({ careRecipient }) => careRecipient?.firstname === firstname)!;
/**
 * Looks the visit up by its id in the present state, so an object that a test has held since
 * before a check-in can be passed without giving an outdated status.
 */
const statusOf = ({ id }: ScheduledVisit) =>
  getVisitStatus(
    getVisitsToExecute(phone.state, noon).find((visit) => visit.id === id)!,
    me,
  );

const active = () => getOngoingVisit(phone.state)!;
const queue = (event: QueuedEvent) => phone.dispatch(queueEventForCollection(event));
const allSent = () => phone.until(({ eventSender }) => !eventSender.buffer.length);
const presence = { presence_verification: { presence_verification_method: ['none' as const] } };

/**
 * The visit's id is passed twice, as the visit and as the plan that it follows. The last argument
 * is the visit active until now, which is put aside. The check-in event exists only after the
 * attempt, so the queueing comes last.
 */
function begin(visit: ScheduledVisit) {
  phone.dispatch(startVisit(visit.care_recipient_id, me, visit.id, visit.id, getOngoingVisit(phone.state)));
  phone.dispatch(attemptCheckIn(presence));
  queue(active().checkIn!.event);
}
const note = (text: string) =>
  queue(createVisitEvent(active(), { event_type: 'general_observation', note: text }));
/**
 * Both events are made from the active visit, so visitCompleted has to come last: it ends the
 * visit from which they are read.
 */
function finish() {
  phone.dispatch(attemptCheckOut(presence));
  queue(active().checkOut!.event);
  queue(createVisitEvent(active(), { event_type: 'visit_completed' }));
  phone.dispatch(visitCompleted(active().visitId));
}

test('a morning without a signal begins with what the phone has learnt the day before', async () => {
  const tomorrow = noon.plus({ days: 1 });
  const first = () => getVisitsToExecute(phone.state, tomorrow)[0];
  // Nothing in the test asks for tomorrow: its visits arrive on the phone's own account, after
  // today's were fetched.
  await phone.until(() => !!first());
  await fetchDay(noon);
  // The three answers are today's, tomorrow's and today's again; fetching today a second time does
  // not download tomorrow anew.
  expect(phone.seen.filter(({ type }) => type === types.GET_VISITS_SUCCESS)).toHaveLength(3);
  // The clients come with today's visits alone.
  expect(await sandbox.requests('/resident$')).toHaveLength(2);
  phone.connect(false);
  setTime(tomorrow.set({ hour: 7, minute: 28 }).toMillis());
  begin(first()!);
  expect(active().visitId).toBe(first()!.id);
});

test('two clients at one address, one unlinked half-way: every record is with its own visit and client', async () => {
  const [edith, george] = [visitOf('Edith'), visitOf('George')];
  begin(edith);
  note('Edith slept well');
  phone.dispatch(recordNews2VitalSigns({ heart_rate: 71 }));
  begin(george);
  note('George is shaved');
  // Visits put aside come before the active one in this list, so the first is Edith's here. After
  // the two have changed places, the same expression below gives George's.
  phone.dispatch(resumeVisit(getAllStartedOngoingVisits(phone.state)[0]!, active()));
  expect(active()).toMatchObject({
    careRecipientId: edith.care_recipient_id,
    news2: [{ values: { heart_rate: 71 } }],
  });
  note('Edith had her tablet');
  phone.dispatch(resumeVisit(getAllStartedOngoingVisits(phone.state)[0]!, active()));

  // The app is killed and opened again in between.
  await phone.persistor.flush();
  // Killed only after the flush, the phone leaves both visits in storage, with Edith's two notes
  // that are counted below.
  phone.kill();
  await openApp();

  // A null entry takes Edith off the carer's clients. The phone learns of it with the next
  // download, while her visit is still put aside.
  await sandbox.change({
    people: {
      [me]: { memberships: { [edith.agency_id]: { recipients: { [edith.care_recipient_id]: null } } } },
    },
  });
  await fetchDay(noon);
  const unlinked = findStartedOngoingVisitWithUnlinkedClient(phone.state)!;
  expect(unlinked).toMatchObject({ visitId: edith.id, observations: [{}, {}] });
  // Edith's visit is listed first, but her client record has gone from the phone, hence the
  // undefined; George's is still there. Both visits stand in the way of signing out.
  expect(getLogoutObstacle(phone.state)).toMatchObject({ kind: 'visits', careRecipients: [undefined, {}] });

  const georgesVisit = active();
  // An attempt to check out works on the active visit, which is George's. The events that end
  // Edith's are therefore made from her own record, and completing it by id must leave his as it
  // was.
  phone.dispatch(
    queueEventsForCollection([
      createCheckoutEvent(unlinked, unlinked.visitId),
      createVisitEvent(unlinked, { event_type: 'visit_completed' }),
    ]),
  );
  phone.dispatch(visitCompleted(unlinked.visitId));
  expect(active()).toEqual(georgesVisit);
  expect(isCheckOutComplete(phone.state)).toBe(false);

  note('George had lunch');
  finish();
  await allSent();
  expect(getLogoutObstacle(phone.state)).toBeNull();
  // Empty fields are dropped, so an event without a note gives three entries and one with a note
  // four, just as the helper below builds them.
  const sent = (await sandbox.events()).events.map(
    ({ event_type, visit_id, care_recipient_id, note: text }) =>
      [event_type, visit_id, care_recipient_id, text].filter((field) => !!field),
  );
  const of = ({ id, care_recipient_id }: ScheduledVisit, type: string, ...text: string[]) => [
    type,
    id,
    care_recipient_id,
    ...text,
  ];
  // The order is that of queueing, across both clients and the restart, and each row carries the
  // ids of its own visit and client.
  expect(sent).toEqual([
    of(edith, 'check_in'),
    of(edith, 'general_observation', 'Edith slept well'),
    of(george, 'check_in'),
    of(george, 'general_observation', 'George is shaved'),
    of(edith, 'general_observation', 'Edith had her tablet'),
    of(edith, 'check_out'),
    of(edith, 'visit_completed'),
    of(george, 'general_observation', 'George had lunch'),
    of(george, 'check_out'),
    of(george, 'visit_completed'),
  ]);
});

test('a completed visit stays completed, whatever an older answer says and however long its report waits', async () => {
  const ivy = visitOf('Ivy');
  // This answer dates from before the check-in, so it knows neither a start nor an end for Ivy's
  // visit. It is played again at the end, as if it had arrived late.
  const older = phone.seen.find(({ type }) => type === types.GET_VISITS_SUCCESS)!;
  begin(ivy);
  expect(statusOf(ivy)).toBe('IN_PROGRESS');
  await allSent();

  // The check-in has arrived, the report waits: the service's copy has a start and no end.
  await sandbox.rule({ path: '/collect', status: 503, body: {} });
  finish();
  await fetchDay(noon);
  // The fetched copy has no end, so the completion can only come from the report that still waits
  // on the phone.
  expect(statusOf(ivy)).toBe('COMPLETED');
  expect(getIncompleteVisitsToExecute(phone.state, noon)).not.toContainEqual(
    expect.objectContaining({ id: ivy.id }),
  );

  await sandbox.release();
  phone.connect(false);
  phone.connect(true);
  await allSent();
  // The buffer is empty by now, so no waiting report can make up for the outdated answer: the
  // phone must have kept the recorded times beyond the sending.
  phone.dispatch(older);
  expect(statusOf(ivy)).toBe('COMPLETED');
});

test('a check-in writes the visits of its day once, when the service has it', async () => {
  const visitsOfDay = () => phone.state.visits.visitsPerDay[dateOf(noon)];
  const before = visitsOfDay();
  begin(visitOf('Ivy'));
  // Compared by identity: merely queueing the check-in must not replace the stored visits of the
  // day.
  expect(visitsOfDay()).toBe(before);
  await allSent();
  expect(phone.state.eventSender.accepted).toHaveLength(1);
  const written = visitsOfDay();
  expect(written).not.toBe(before);
  // The same delivery once more tells no time that isn't known already, so the stored object must
  // stay the very same.
  phone.dispatch(phone.seen.find(({ type }) => type === 'EVENTS_COLLECTED')!);
  expect(visitsOfDay()).toBe(written);
});

test('where nobody checks in, a visit is completed with its report, be it delivered or not', async () => {
  const ivy = visitOf('Ivy');
  await sandbox.rule({ path: '/collect', status: 503, body: {} });
  phone.dispatch(startVisit(ivy.care_recipient_id, me, ivy.id, ivy.id));
  // No check-in precedes this report, so its timestamp has to serve as both the start and the end
  // of the visit.
  queue(createVisitEvent(active(), { event_type: 'visit_completed' }));
  phone.dispatch(visitCompleted(ivy.id));
  expect(statusOf(ivy)).toBe('COMPLETED');
  await fetchDay(noon);
  expect(statusOf(ivy)).toBe('COMPLETED');
});

test('a visit that the office gives to somebody else while it runs can not be begun again', async () => {
  const ivy = visitOf('Ivy');
  begin(ivy);
  await allSent();
  setTime(at('2026-05-12T09:20').toMillis());
  const colleague = { user: { id: uuid(), firstname: 'Tobias' } };
  phone.dispatch(refreshVisitSuccess({ ...ivy, caregivers: [colleague] }));
  // The refreshed visit names the colleague alone. The carer's own recorded arrival must be put
  // back into it, or her visit would look as if it had never begun.
  expect(statusOf(ivy)).toBe('IN_PROGRESS');
  phone.connect(false);
  finish();
  expect(statusOf(ivy)).toBe('COMPLETED');
});

test('a visit that runs on is kept with its plan over midnight, and goes once it is completed', async () => {
  const [ivy, edith] = [visitOf('Ivy'), visitOf('Edith')];
  // Ivy's plan is worked through in a visit of the rostering system.
  phone.dispatch(startVisit(ivy.care_recipient_id, me, uuid(), ivy.id));
  note('Slept in the chair');
  await allSent();
  await sandbox.change({ visits: { [ivy.id]: null } });
  await fetchDay(noon);

  const tomorrow = at('2026-05-13T12:00');
  setTime(tomorrow.toMillis());
  await fetchDay(tomorrow);
  // Ivy's planned visit outlasts both its removal by the office and midnight because a visit in
  // progress works through its five tasks. Edith's was not begun and goes with the day.
  expect(getScheduledVisit(phone.state, ivy.id)?.tasks).toHaveLength(5);
  expect(getScheduledVisit(phone.state, edith.id)).toBeUndefined();

  finish();
  await fetchDay(tomorrow);
  expect(getScheduledVisit(phone.state, ivy.id)).toBeUndefined();
});

test('the list holds the visits of all agencies by their start, without those that are only there to be linked', () => {
  const names = getVisitsToExecute(phone.state, noon).map(({ careRecipient }) => careRecipient?.firstname);
  expect(names).toEqual(['Ivy', 'Edith', 'George', 'Ivy', 'Samuel', 'Nora', 'Ivy']);
});

test('each day is fetched for itself, and none is left loading', async () => {
  const days = [1, 2, 3].map((days) => noon.plus({ days }));
  const isLoading = () => days.map((day) => isLoadingVisits(phone.state, day.toISODate()!));
  days.forEach((day) => phone.dispatch(selectDate(day)));
  // All three load at once. If a later choice of day broke off an earlier download, that day would
  // never stop loading.
  expect(isLoading()).toEqual([true, true, true]);
  await phone.until(() => !isLoading().includes(true));
  expect(days.map((day) => getVisitsToExecute(phone.state, day).length > 0)).toEqual([true, true, true]);

  phone.connect(false);
  phone.dispatch(selectDate(noon.plus({ days: 4 })));
  expect(isLoadingVisits(phone.state, noon.plus({ days: 4 }).toISODate()!)).toBe(false);

  // A download that the end of the app cuts short is over.
  await sandbox.rule({ path: '/calendar', hold: true });
  // The answer is held back, so the app is killed while the day is still loading. Were that kept
  // over the restart, nothing would ever end it.
  phone.dispatch(getVisits(noon, true));
  await phone.persistor.flush();
  phone.kill();
  await openApp();
  expect(isLoadingVisits(phone.state, noon.toISODate()!)).toBe(false);
});

test('a night visit is only taken away by the answer for the day on which it begins', () => {
  const night = {
    ...visitOf('Ivy'),
    id: 'night',
    start_at: '2026-05-12T22:00:00+01:00',
    end_at: '2026-05-13T06:00:00+01:00',
  };
  const isStored = () => !!getScheduledVisit(phone.state, night.id);
  // The visit begins on the 12th and ends on the 13th. The empty answer for the 13th says nothing
  // about it; the empty one for the 12th removes it.
  phone.dispatch(getVisitsSuccess([night], [], noon));
  phone.dispatch(getVisitsSuccess([], [], noon.plus({ days: 1 })));
  expect(isStored()).toBe(true);
  phone.dispatch(getVisitsSuccess([], [], noon));
  expect(isStored()).toBe(false);
});

test("a night visit stays in today's list until its planned end, once begun until its report is submitted", async () => {
  const { id } = Object.values((await sandbox.world()).visits).find(({ start_at }) =>
    start_at.startsWith('2026-05-12T18:00'),
  )!;
  const times = { start_at: at('2026-05-12T22:00').toISO()!, end_at: at('2026-05-13T08:00').toISO()! };
  await sandbox.change({ visits: { [id]: times } });
  await fetchDay(noon);
  const night = getScheduledVisit(phone.state, id)!;
  const client = night.care_recipient_id;
  // Sets the clock to the first time and asks for the list of the second, which is the same day
  // unless given.
  const listedAt = (time: string, day = time) => {
    setTime(at(time).toMillis());
    return getVisitsToExecute(phone.state, at(day)).some((visit) => visit.id === id);
  };
  expect([listedAt('2026-05-13T00:20'), listedAt('2026-05-13T07:50')]).toEqual([true, true]);
  expect(getCareRecipientIdsForTodaysVisits(phone.state, at('2026-05-13T07:50'))).toContain(client);
  // At 07:50 on the 13th the visit shows under that day and under the 12th, where it began, but
  // not under the 14th. At 08:15, past its planned end at 08:00 and not begun, it is gone.
  expect(listedAt('2026-05-13T07:50', '2026-05-12')).toBe(true);
  expect(listedAt('2026-05-13T07:50', '2026-05-14')).toBe(false);
  expect(listedAt('2026-05-13T08:15')).toBe(false);

  setTime(at('2026-05-12T22:00').toMillis());
  begin(night);
  // Once begun, it is listed even 26 hours after its planned end, until the report is submitted.
  expect(listedAt('2026-05-14T10:00')).toBe(true);
  finish();
  expect(listedAt('2026-05-14T10:01')).toBe(false);
});

test('an answer with nothing new changes nothing, one without lists has failed, odd entries cost only themselves', async () => {
  const stored = getVisitsToExecute(phone.state, noon);
  await fetchDay(noon);
  // Identity again: an answer with equal content must not give a new list.
  expect(getVisitsToExecute(phone.state, noon)).toBe(stored);
  await sandbox.rule({ path: '/calendar', status: 200, body: {}, times: 1 });
  phone.dispatch(attemptGetVisits(noon));
  await phone.until(() => phone.count(types.GET_VISITS_FAILURE) === 1);
  expect(getVisitsToExecute(phone.state, noon)).toBe(stored);

  const [first, second, third] = stored as [ScheduledVisit, ScheduledVisit, ScheduledVisit];
  const abroad = { ...second.careRecipient, timezone: 'Atlantis/Capital' };
  // The null and the visit with an unreadable start are dropped. An unknown time zone, or a null
  // among tasks or carers, does not cost the visit, so the second and the third remain.
  const odd = [null, { ...first, start_at: 'soon' }, { ...second, careRecipient: abroad }];
  const last = { ...third, tasks: [null], caregivers: [null] };
  await sandbox.rule({
    path: '/calendar',
    status: 200,
    body: { visits_to_execute: [...odd, last] },
    times: 1,
  });
  await fetchDay(noon);
  expect(getVisitsToExecute(phone.state, noon).map(({ id }) => id)).toEqual([second.id, third.id]);
});

test('what becomes of the tasks is recorded for the visit, and its plan follows', async () => {
  const { id, care_recipient_id: client } = visitOf('Ivy');
  begin(visitOf('Ivy'));
  // Asks any selector that takes the same arguments as getVisitPlan, with the state and tasks read
  // anew at each call.
  const ask = <Answer>(selector: (...args: Parameters<typeof getVisitPlan>) => Answer) =>
    selector(phone.state, client, id, getRecipientTasks(phone.state, client));
  const withOutcome = (task: PlannedCareTask, fields: Partial<RegularTaskInstance>) => ({
    ...task,
    task_instance: { ...task.task_instance, ...fields },
  });
  const [wash, breakfast, curtains] = ask(getVisitPlan)!.tasks as PlannedCareTask[];
  const medication = ask(getVisitPlan)!.tasks.filter((task) => task.type !== 'care_task');
  const refused = { outcome: 'not_completed', outcome_reason: 'refused' } as const;

  phone.dispatch(reportVisitTaskCompletions(client, id, [{ ...wash!, completed_at: noon.toISO() }]));
  // The wash is the only essential one of the three care tasks, so completing it settles the first
  // answer and leaves the second open.
  expect([ask(doEssentialTasksHaveOutcomes), ask(doAllTasksHaveOutcomes)]).toEqual([true, false]);
  // One outcome without its reason holds back the whole call. Breakfast, though complete, is not
  // recorded with it: the events below show it once, from the later call.
  const lacksReason = withOutcome(curtains!, { outcome: 'not_completed' });
  phone.dispatch(reportVisitTaskOutcomes(client, [withOutcome(breakfast!, refused), lacksReason], id));
  expect(phone.seen.at(-1)).toMatchObject({ error: { message: 'No reason was given for this outcome' } });
  expect(ask(doAllTasksHaveOutcomes)).toBe(false);
  const others = [breakfast!, curtains!].map((task) => withOutcome(task, refused));
  phone.dispatch(reportVisitTaskOutcomes(client, others, id));
  expect([ask(doAllTasksHaveOutcomes), ask(areVisitMedicationsRecorded)]).toEqual([true, false]);
  expect(ask(isPlanRecorded)).toBe(false);

  for (const { task_instance } of medication) {
    queue(
      createVisitEvent(active(), {
        event_type: 'regular_medication_taken',
        medication_type: task_instance.type,
        task_instance_id: task_instance.id,
        dose_size: task_instance.dose_size,
        medical_product_id: task_instance.product.id,
      }),
    );
  }
  expect(ask(areVisitMedicationsRecorded)).toBe(true);
  expect([ask(isPlanRecorded), ask(shouldCarerCheckActivities)]).toEqual([true, true]);
  await allSent();
  const { events } = await sandbox.events();
  expect(events.map(({ event_type, task_instance_id }) => [event_type, task_instance_id])).toEqual([
    ['check_in', undefined],
    ['task_completed', wash!.task_instance.id],
    ['task_recorded_as_not_completed', breakfast!.task_instance.id],
    ['task_recorded_as_not_completed', curtains!.task_instance.id],
    ...medication.map(({ task_instance }) => ['regular_medication_taken', task_instance.id]),
  ]);
  expect(events.every((event) => event.visit_id === id && event.care_recipient_id === client)).toBe(true);
  // Asked again with the buffer empty: the answers must not depend on events that still wait to be
  // sent.
  expect([ask(doAllTasksHaveOutcomes), ask(areVisitMedicationsRecorded)]).toEqual([true, true]);

  const completed = { outcome: null, completed_at: noon.toISO() };
  const ticked = getRecipientTasks(phone.state, client).map((task) => ({ ...task, ...completed }));
  expect(doAllTasksHaveOutcomes(phone.state, client, id, ticked)).toBe(true);
});

test.each([
  // The office has planned the tablet of the night into the visit at half past seven.
  ['a short visit', '07:30', '08:00', 'NIGHT', '07:35', false],
  ['the same, two hours later', '07:30', '08:00', 'NIGHT', '10:05', true],
  ['a whole day', '08:00', '+08:00', 'EVENING', '08:20', true],
  ['a whole day, in the afternoon', '08:00', '+08:00', 'EVENING', '15:05', false],
  ['six hours', '07:00', '13:00', 'EVENING', '07:35', true],
  ['the last four of them', '07:00', '13:00', 'EVENING', '08:05', false],
] as const)('in %s from %s to %s, a dose of the %s is asked about at %s: %s', async (...row) => {
  // The first entry only names the row in the test's title. A time with a plus is on the next day:
  // "+08:00" is eight o'clock on 13 May.
  const [, start, end, time_slot, now, isAsked] = row;
  const { care_recipient_id: client, id } = visitOf('Ivy');
  const getDose = () => getRecipientTasks(phone.state, client).find(isMedicationTaskInstance)!;
  const timestamp = at(`2026-05-12T${time_slot === 'NIGHT' ? '22' : '18'}:00`).toISO()!;
  const timeOf = (time: string) =>
    at(`2026-05-${time.startsWith('+') ? 13 : 12}T${time.replace('+', '')}`).toISO()!;
  await sandbox.change({
    tasks: { [getDose().id]: { time_slot, timestamp, timing_type: 'TIME_SLOT' } },
    visits: { [id]: { start_at: timeOf(start), end_at: timeOf(end) } },
  });
  await fetchDay(noon);
  begin(visitOf('Ivy'));
  setTime(at(`2026-05-12T${now}`).toMillis());
  expect(isDoseOfOtherTime(phone.state, getDose())).toBe(isAsked);
  // With another id the dose is no longer the one planned into this visit, and the first row turns
  // from false to true. The times are compared as text: "10:05" comes before "15", "15:05" does
  // not.
  expect(isDoseOfOtherTime(phone.state, { ...getDose(), id: 'of a later visit' })).toBe(now < '15');
});

test('parked visits keep their order over a restart', async () => {
  const clients = ['Samuel', 'Ivy', 'George', 'Edith'].map(visitOf);
  // Each beginning puts the previous visit aside, a minute apart. The names follow neither the
  // alphabet nor the day's list, so a restart that sorted by either would show.
  clients.forEach((visit, minute) => {
    setTime(at('2026-05-12T09:00').plus({ minutes: minute }).toMillis());
    begin(visit);
  });
  await phone.persistor.flush();
  phone.kill();
  await openApp();
  expect(getAllStartedOngoingVisits(phone.state).map(({ visitId }) => visitId)).toEqual(
    clients.map(({ id }) => id),
  );
});

test('without the right to check in a reading alone is a started visit', () => {
  const ivy = visitOf('Ivy');
  phone.dispatch(startVisit(ivy.care_recipient_id, me, ivy.id, ivy.id));
  expect(getAllStartedOngoingVisits(phone.state)).toEqual([]);
  phone.dispatch(recordNews2VitalSigns({ heart_rate: undefined }));
  expect(getAllStartedOngoingVisits(phone.state)).toEqual([]);
  // Zero is a reading and undefined is none, so a check for mere truthiness would lose this visit.
  phone.dispatch(recordNews2VitalSigns({ heart_rate: 0 }));
  expect(getAllStartedOngoingVisits(phone.state)).toHaveLength(1);
});
