/*
 * Runs the real sagas through many short lives of a phone, then compares what the sandbox received
 * with what the app recorded. Each life goes through `live`: open the app, let `act` choose the
 * next steps, note the recorded events and kill the phone. Spies on the storage and on fetch find
 * the current Life through async context, delay writes, spoil requests and hold back whatever
 * settles after the kill. `recorded`, `refused` and `onDisk` collect evidence across the lives. A
 * last life without faults lets the queues run empty before `check` reads them.
 */
import { AsyncLocalStorage } from 'node:async_hooks';
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { createMediaSrc, type EventMedia, getFileIdFromLocalPath } from '@/domain/media';
import type { News2Values } from '@/domain/news2';
import type { SingleDose } from '@/domain/recordedEvents';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { RegularTaskOutcomeReason } from '@/domain/tasks';
import { VisitStatus } from '@/domain/visits';
import { getNow } from '@/i18n/times/dates';
import { NavigationService } from '@/navigation/navigationService';
import stateStorage from '@/services/disk/stateStorage';
import { appStateUpdate } from '@/state/app/appActions';
import type { QueuedEvent } from '@/state/eventSender/eventSenderTypes';
import { eventSubmissionSaga } from '@/state/eventSender/eventSubmissionSaga';
import { isReplacedBy } from '@/state/eventSender/isReplacedBy';
import { mediaSenderSaga } from '@/state/mediaSender/mediaSenderSaga';
import { setPasscode } from '@/state/passcode/passcodeActions';
import { passcodeSaga } from '@/state/passcode/passcodeSaga';
import { reportTasks, reportUnplannedTask, reportUnplannedTaskRemoved } from '@/state/tasks/tasksActions';
import { tasksSaga } from '@/state/tasks/tasksSaga';
import { loginSuccess } from '@/state/user/userActions';
import { getCurrentUserAgencyId, isUserLoggedIn } from '@/state/user/userSelectors';
import { getIdsOfOpenVisits, getStartedInactiveVisits } from '@/state/visit/startedVisitsSelectors';
import * as visits from '@/state/visit/visitActions';
import { visitSaga } from '@/state/visit/visitSaga';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import type { OngoingVisit, PresenceVerification } from '@/state/visit/visitTypes';
import {
  getVisitsSuccess,
  reportVisitTaskOutcomes,
  unlinkPartnerVisitFromOrvaneVisit,
} from '@/state/visits/visitsActions';
import { visitsSaga } from '@/state/visits/visitsSaga';
import { fieldsOfEvents } from '../sandbox/eventFields';
import type { World } from '../sandbox/world';
import { setTime } from './basics/setTime';
import { everyObservation } from './everyObservation';
import { sandboxForTests, signIn } from './signIn';
import { TestPhone } from './TestPhone';

/*
 * `npm run faults`: a carer records at random while the app is killed and requests fail, again and again. Whatever had
 * reached the phone's disk must arrive: once, in its visit, in the order of recording. `FAULTS_SEED` repeats a run.
 */

const wanted = { kills: 1000, faults: 5000 };
/**
 * Without the variable it is a number below a million. The name of the test shows it, so a failed
 * run tells which seed to set.
 */
const seed = Number(process.env.FAULTS_SEED ?? Date.now() % 1_000_000);

/**
 * The one state behind every draw. A call of random() added, dropped or moved changes all later
 * choices under the same seed.
 */
let dice = seed;
function random() {
  dice = (dice + 0x6d2b79f5) | 0;
  let mixed = Math.imul(dice ^ (dice >>> 15), 1 | dice);
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
  // `>>> 0` makes the 32 bits an unsigned number, so the result is at least 0 and always below 1,
  // which pick() needs to stay inside its list.
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
}
/**
 * Strictly less: a chance of 0 never comes true, as the last life needs, and a chance of 1 always
 * does.
 */
const isLucky = (chance: number) => random() < chance;
/**
 * With three items a draw of 0.7 gives floor(2.1), the item at index 2. An empty list gives
 * undefined despite the type, so callers check the length first.
 */
const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)]!;
/**
 * Waits in real time, also after setTime(), which leaves setTimeout alone.
 */
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** One run of the app. What it began knows it, and ends with it: nothing is answered or written any more. */
class Life {
  /**
   * Set just before the phone is killed; outlives() reads it when a result settles, not when the
   * work begins.
   */
  isOver = false;
  /**
   * Counts spoiled requests too. live() watches it to notice that something has gone out.
   */
  requests = 0;
  /** The share of its requests that fail. */
  constructor(readonly badLuck: number) {}

  /**
   * Passes a result on only if the run still lasts when it settles. After the kill the caller
   * waits forever on a promise that never settles, so no code behind its await runs. The work
   * itself is not called back: a request already sent still reaches the service.
   */
  async outlives<Result>(result: Promise<Result>): Promise<Result> {
    // Both outcomes become a function to call later. A failure after the kill is thus caught here
    // and does not surface as an unhandled rejection.
    const settled = await result.then(
      (value) => () => value,
      (error) => () => {
        throw error;
      },
    );
    return this.isOver ? new Promise(() => undefined) : settled();
  }
}
/**
 * Work begun inside lives.run() keeps its Life across awaits and timers, so a late answer is
 * matched with the run that asked and not with the one that is open now.
 */
const lives = new AsyncLocalStorage<Life>();

const counted = { kills: 0, faults: 0 };
/**
 * Ids of events whose write had finished while the app still ran. Only these are promised to
 * arrive; ids are never taken out again.
 */
const onDisk = new Set<string>();

function makeStorageMortal() {
  // Bound before the spy takes its place; a call by name from inside the mock would end up in the
  // mock again.
  const write = stateStorage.write.bind(stateStorage);
  jest.spyOn(stateStorage, 'write').mockImplementation(async (changes) => {
    // Every write must happen inside lives.run(); without a Life the next line throws.
    const life = lives.getStore()!;
    // Three writes in ten start up to 4 ms late. A kill in that gap means that the write never
    // begins.
    await life.outlives(isLucky(0.3) ? wait(random() * 4) : Promise.resolve());
    // If the kill comes during the write, the text may be on the disk, but its events are not
    // noted below and nothing is claimed about them.
    await life.outlives(write(changes));
    for (const [key, text] of changes.set) {
      // Only the buffers of the event sender hold lists of queued events; other keys are written
      // without being noted.
      if (!/^eventSender\/buffer\/\w+:/.test(key)) continue;
      (JSON.parse(text) as QueuedEvent[]).forEach(({ id }) => onDisk.add(id));
    }
  });
}

const answer = (status: number, body: string) => new Response(body, { status });
const broken = () => Promise.reject(new TypeError('Network request failed'));

/** Ways for a request to fail; the service hears of it in some of them. */
const faults: ((send: () => Promise<Response>) => Promise<Response>)[] = [
  broken,
  broken,
  (send) => send().then(broken),
  (send) => send().then(broken),
  (send) => send().then(() => answer(500, '{"error":"x"}')),
  async () => answer(503, '{"error":"x"}'),
  async () => answer(200, '<html>Welcome to our Wi-Fi</html>'),
  async () => answer(429, '{"error":"x"}'),
];
/**
 * Kept out of the list above because it is drawn for only one fault in a hundred, while the others
 * share the rest evenly by entry.
 */
const mistakenRefusal = async () => answer(400, '{"error":"x"}');

function makeConnectionBad() {
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation((url, options) => {
    const life = lives.getStore();
    const request = () => send(url, options);
    // Requests of the test itself have no Life and pass untouched, as do those of the app whose
    // address ends in something else.
    if (!life || !/\/(collect|files|complete|photos)$/.test(String(url))) return request();
    // Counted before the luck is drawn, so that a request which fails at once also ends the pause
    // in live().
    life.requests++;
    if (!isLucky(life.badLuck)) return life.outlives(request());
    counted.faults++;
    // The fault gets the request as a function and decides whether to send it. Where it sends
    // first and fails afterwards, the service has the data and the app must cope with sending it
    // twice.
    const fault = isLucky(0.01) ? mistakenRefusal : pick(faults);
    return life.outlives(fault(request));
  });
}

interface Recorded {
  /** In the order of recording. */
  event: QueuedEvent & { rejected_event_id?: string; partner_visit_id?: string };
  /**
   * The visit that the event belongs to, worked out by takeNotes() for events that do not name it
   * themselves.
   */
  visitId: string;
}
/**
 * The order of insertion is the order of recording, and check() builds on it.
 */
const recorded = new Map<string, Recorded>();
const refused = new Set<string>();

/** Writes down what the app recorded, as the carer meant it. */
function takeNotes({ seen }: TestPhone) {
  // Takes the first that is known: the event's visit, its partner visit, the visit of the event
  // that it rejects, or its own id. The third works only if the rejected event was noted earlier.
  const visitOfEvent = ({ id, visit_id, partner_visit_id, rejected_event_id }: Recorded['event']) =>
    visit_id ?? partner_visit_id ?? recorded.get(rejected_event_id ?? '')?.visitId ?? id;
  // splice(0) empties the list while handing it over, so an action is noted once.
  for (const action of seen.splice(0)) {
    const single = action.type === 'QUEUE_EVENT_FOR_COLLECTION' ? [action.event] : [];
    const events = action.type === 'QUEUE_EVENTS_FOR_COLLECTION' ? action.events : single;
    for (const event of events as Recorded['event'][]) {
      const visitId = visitOfEvent(event);
      // A check-out that a kill took along is recorded anew, under the id of the attempt.
      recorded.delete(event.id);
      // A Map keeps the old place of a key that is set again; only after the delete does the event
      // move to the end.
      recorded.set(event.id, { event, visitId });
    }
    if (action.type === 'EVENT_VALIDATION_FAILED')
      (action.eventIds as string[]).forEach((id) => refused.add(id));
  }
}

const sandbox = sandboxForTests();

/** The carer's clients, with what is planned for each. */
type Clients = Record<string, { task: RegularTaskInstance; dose: SingleDose }>;

/**
 * Takes the first regular and the first medication task of the client. Both must exist in the
 * sandbox's world: without a medication the destructuring throws, and without a regular task
 * `task` is undefined despite its type.
 */
function planOf({ tasks }: World, client: string): Clients[string] {
  const own = Object.values(tasks).filter(({ care_recipient_id }) => care_recipient_id === client);
  const [task] = own.flatMap((one) => (one.task_type === 'regular' ? [one] : []));
  const [medication] = own.flatMap((one) => (one.task_type === 'medication' ? [one] : []));
  const { id, type, dose_size, product } = medication!;
  return {
    task: task!,
    dose: { task_instance_id: id, medication_type: type, dose_size, medical_product_id: product.id },
  };
}

/**
 * check() finds these words by their beginning "In " and compares them whole, so the two must
 * change together.
 */
const wordsFor = (visitId: string, client: string) => `In ${visitId} for ${client}`;

const readings: News2Values = {
  heart_rate: 90,
  inspired_oxygen: 'breathing_room_air',
  consciousness_level: 'alert',
};

/** The task as the list of a visit reports it: done, not done, or neither any more. */
function withOutcome(task: RegularTaskInstance, note: string) {
  const outcome = pick(['completed', 'not_completed', null] as const);
  const outcome_reason = outcome === 'not_completed' ? RegularTaskOutcomeReason.REFUSED : null;
  // With an outcome of null the note becomes null as well, so an outcome that was taken back
  // leaves no words behind.
  const task_instance = { ...task, outcome, outcome_reason, outcome_reason_note: outcome && note };
  return { ...task, type: 'care_task', task_instance } as const;
}

/** Records something of any kind; the words tell for whom and in which visit. */
function record({ state, dispatch }: TestPhone, visit: OngoingVisit, clients: Clients) {
  const { visitId, visitPlanId, careRecipientId } = visit;
  const { task, dose } = clients[careRecipientId]!;
  const note = wordsFor(visitId, careRecipientId);
  // One draw chooses the kind: 80% an observation, 5% a task report, 5% task outcomes, 4% an
  // unplanned task, 2% vital signs, 2% a concern. The last 2% unlink a visit that has a plan, or
  // else sometimes set a passcode.
  const kind = random();
  if (kind < 0.8) {
    // Object.entries loses the tie between a type and its fields, hence the cast; the pair still
    // comes from one entry.
    const [event_type, fields] = pick(Object.entries(everyObservation(note, dose)));
    dispatch(visits.addObservation({ event_type, ...fields } as visits.Observation, visitId));
  } else if (kind < 0.85) {
    const completed_at = isLucky(0.7) ? new Date().toISOString() : null;
    dispatch(reportTasks(careRecipientId, [{ ...task, completed_at, note }], visitId));
  } else if (kind < 0.9)
    dispatch(reportVisitTaskOutcomes(careRecipientId, [withOutcome(task, note)], visitId));
  else if (kind < 0.94) {
    // If the client has an unplanned task, it is removed, otherwise one is reported. So removals
    // get their turn without a list that keeps growing.
    const [done] = state.tasks.unplannedTasksByCareRecipient[careRecipientId]?.tasks ?? [];
    if (done) dispatch(reportUnplannedTaskRemoved(done));
    else dispatch(reportUnplannedTask({ careRecipientId, code: { text: 'Tea' }, note }, visitId));
  } else if (kind < 0.96) dispatch(visits.recordNews2VitalSigns(readings, visitId));
  else if (kind < 0.98) dispatch(visits.recordSbardConcern({ situation: note }, visitId));
  else if (visitPlanId) dispatch(unlinkPartnerVisitFromOrvaneVisit(visitId, visitPlanId, careRecipientId));
  else if (isLucky(0.3)) dispatch(setPasscode('2580'));
}

/** A visit of the rostering system, which the carer links to a plan with the check-in. */
function planPartnerVisit({ state, dispatch }: TestPhone, careRecipientId: string): ScheduledVisit {
  const now = getNow();
  const visit: ScheduledVisit = {
    id: uuid(),
    source: 'PARTNER',
    status: VisitStatus.SCHEDULED,
    agency_id: getCurrentUserAgencyId(state)!,
    care_recipient_id: careRecipientId,
    start_at: now.toISO(),
    end_at: now.plus({ minutes: 30 }).toISO(),
  };
  // Puts the visit into the state with the action for loaded visits, so that begin() can start it
  // by its id right afterwards.
  dispatch(getVisitsSuccess([visit], [], now, getIdsOfOpenVisits(state)));
  return visit;
}

/** The next thing that a carer does who sees this state. */
function act(phone: TestPhone, me: string, clients: Clients) {
  // Read once: `visit` and `parked` describe the moment before anything below is dispatched.
  const { state, dispatch } = phone;
  const visit = getOngoingVisit(state);
  const parked = getStartedInactiveVisits(state);
  const begin = () => {
    // A client with a current or parked visit is not chosen again, so a client has one open visit
    // at most. When all are busy, begin() does nothing.
    const busy = [visit, ...parked].map((other) => other?.careRecipientId);
    const free = Object.keys(clients).filter((client) => !busy.includes(client));
    if (!free.length) return;
    const client = pick(free);
    const partnerVisit = isLucky(0.4) ? planPartnerVisit(phone, client) : undefined;
    dispatch(visits.startVisit(client, me, partnerVisit?.id ?? null, partnerVisit ? uuid() : null, visit));
  };
  if (!visit) return begin();
  const { visitId, careRecipientId, observations } = visit;
  // Until the check-in is complete each turn tries it again, also after a kill, and nothing else
  // is recorded in the visit.
  if (!visit.checkIn?.is_complete) {
    const presence_verification: PresenceVerification = { presence_verification_method: ['none'] };
    return dispatch(visits.attemptCheckIn({ presence_verification }, visitId));
  }
  // A fresh uuid as content gives each photo its own local path, from which check() derives the
  // file to look for.
  const photo = `data:image/png;base64,${btoa(uuid())}`;
  const media: EventMedia[] = [
    { type: 'image', local_src: photo, src: createMediaSrc(photo), mime_type: 'image/png' },
  ];
  const note = wordsFor(visitId, careRecipientId);
  // A choice whose condition fails falls through to a later one: 0.7 without observations begins
  // another visit, and 0.9 without a parked visit completes the current one.
  const choice = random();
  const event_type = EventType.general_observation;
  if (choice < 0.55) record(phone, visit, clients);
  else if (choice < 0.65) dispatch(visits.addObservation({ event_type, note, media }, visitId));
  else if (choice < 0.75 && observations.length) dispatch(visits.clearObservation(pick(observations).id, me));
  else if (choice < 0.85) begin();
  else if (choice < 0.93 && parked.length) dispatch(visits.resumeVisit(pick(parked), visit));
  else dispatch(visits.completeVisit(visitId));
  return undefined;
}

const openApp = () =>
  TestPhone.start(eventSubmissionSaga, mediaSenderSaga, passcodeSaga, tasksSaga, visitSaga, visitsSaga);

test(`a carer's records survive ${wanted.kills} kills and ${wanted.faults} faults (seed ${seed})`, async () => {
  await sandbox.reset('day');
  // Seven days, far more than the hour by which the clock moves either way, so the access does not
  // run out on the way.
  await sandbox.change({ tokens: { accessSeconds: 7 * 86_400 } });
  const { user } = await signIn(sandbox);
  const me = user.identity.user.id;
  const world = await sandbox.world();
  const clients = Object.fromEntries(
    Object.values(world.recipients)
      .filter((client) => ['Ivy', 'Edith', 'George'].includes(client.record.firstname!))
      .map((client) => [client.record.id, planOf(world, client.record.id)]),
  );
  jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  // From here on a write to the storage needs a Life, so this comes after the sign-in.
  makeStorageMortal();
  makeConnectionBad();
  // The fixed point for all settings of the clock. Measured from the current time instead, the
  // shifts would add up.
  const start = Date.now();

  const live = async (life: Life, actions: number) => {
    const phone = await openApp();
    // A kill can come before the login is on the disk; the next life then has to log in again.
    if (!isUserLoggedIn(phone.state)) phone.dispatch(loginSuccess(user));
    phone.dispatch(appStateUpdate('active'));
    for (let count = 0; count < actions; count++) {
      act(phone, me, clients);
      // Back online, what waits goes out at once.
      const { requests } = life;
      phone.connect(isLucky(0.9));
      // Goes on as soon as a request is out, so that the next step or the kill can meet it in
      // flight. After 100 rounds of 1 ms it goes on anyway, for instance when offline.
      for (let pause = 0; pause < 100 && life.requests === requests; pause++) await wait(1);
    }
    await wait(random() * 10);
    // The order matters: take the notes while the phone still has them, then end the life, then
    // kill, so that nothing settling during the kill is passed on.
    takeNotes(phone);
    life.isOver = true;
    phone.kill();
    TestPhone.started.delete(phone);
    expect(phone.failures).toEqual([]);
  };
  // Both numbers must be reached. They are looked at between lives only, so the totals may end up
  // higher.
  while (counted.kills < wanted.kills || counted.faults < wanted.faults) {
    // The phone's clock is set forward and back.
    if (isLucky(0.1)) setTime(start + (random() - 0.5) * 7_200_000);
    // Three lives in ten lose a tenth of their requests, the others four fifths. The good ones let
    // the queues move on.
    const life = new Life(isLucky(0.3) ? 0.1 : 0.8);
    // The first `life` is the async context, the second the argument of live(), followed by 3 to
    // 10 actions.
    await lives.run(life, live, life, 3 + Math.floor(random() * 8));
    counted.kills++;
  }

  // No request fails now, so whatever is left has a minute to go out: events waiting, events
  // refused and photos not yet uploaded.
  await lives.run(new Life(0), async () => {
    const phone = await openApp();
    phone.connect(true);
    const isPhotoWaiting = () =>
      Object.values(phone.state.mediaSender).some((photo) => photo.uploadCompleted === false);
    await phone.until(
      ({ eventSender }) => !eventSender.buffer.length && !eventSender.refused.length && !isPhotoWaiting(),
      60_000,
    );
    phone.kill();
  });
  jest.useRealTimers();
  await check();
}, 600_000);

async function check() {
  const { events } = await sandbox.events();
  const arrived = new Set(events.map(({ id }) => id));
  const { files } = await sandbox.world();
  const kinds = new Set(events.map(({ event_type }) => event_type));
  // No screen cancels a visit.
  const missing = Object.keys(fieldsOfEvents).filter((kind) => !kinds.has(kind));
  // Shows that the dice reached every other kind. With far fewer lives a rare kind could be
  // missing by chance and fail this.
  expect(missing).toEqual([EventType.visit_cancelled]);
  console.info(
    `${counted.kills} kills, ${counted.faults} faults: ${events.length} events of ${kinds.size} kinds and ${Object.keys(files).length} photos arrived, ${refused.size} refused at first`,
  );
  const eventOf = (id: string) => recorded.get(id)!.event;
  /** Nobody offers again what was replaced since. */
  const isObsolete = (id: string) =>
    refused.has(id) && [...recorded.values()].some(({ event }) => isReplacedBy(eventOf(id), event));
  // What was recorded but never finished its way to the disk may be missing; what was on the disk
  // may not, unless it was refused and replaced since.
  const lost = [...onDisk].filter((id) => !arrived.has(id) && !isObsolete(id));
  expect(lost).toEqual([]);

  const order = new Map([...recorded.keys()].map((id, index) => [id, index]));
  /** What was refused at first may come late, but not after what has replaced it. */
  const undoing = events.filter(
    ({ id }, index) =>
      refused.has(id) &&
      events
        .slice(0, index)
        .some(
          (other) => order.get(other.id)! > order.get(id)! && isReplacedBy(eventOf(id), eventOf(other.id)),
        ),
  );
  // If event 3 was refused and event 5 replaces it, 5 before 3 in the list fails: the late arrival
  // would bring back the old record.
  expect(undoing).toEqual([]);

  const byVisit = new Map<string, Recorded['event'][]>();
  for (const delivered of events) {
    const { event, visitId } = recorded.get(delivered.id)!;
    // toEqual treats an undefined field like an absent one, so this demands that
    // `visit_of_withdrawn`, which the app may keep on its own event, has not arrived.
    expect(delivered).toEqual({ ...event, visit_of_withdrawn: undefined });
    byVisit.set(visitId, [...(byVisit.get(visitId) ?? []), event]);
  }
  const once: string[] = [EventType.check_in, EventType.check_out, EventType.visit_completed];
  for (const [visitId, ofVisit] of byVisit) {
    const inOrder = ofVisit
      .filter(({ id }) => !refused.has(id))
      .map(({ id, event_type }) => [order.get(id)!, event_type] as const);
    // Positions 4, 7, 9 pass and 7, 4 fails. Gaps are fine, and the copy is needed because sort()
    // works in place.
    expect(inOrder).toEqual([...inOrder].sort(([one], [other]) => one - other));
    const types = ofVisit.map(({ event_type }) => event_type).filter((type) => once.includes(type));
    // Two check-ins in one visit give a length of 2 against a set of 1.
    expect(types).toHaveLength(new Set(types).size);
    for (const event of ofVisit) {
      const { media = [], care_recipient_id = '' } = event;
      // Searches all values, since the kinds keep their words under different names. Events
      // without such words, like a check-in, skip the comparison.
      const words = Object.values(event).find((value) => String(value).startsWith('In '));
      if (words) expect(words).toBe(wordsFor(visitId, care_recipient_id));
      for (const { local_src } of media)
        expect(files[getFileIdFromLocalPath(local_src)]).toMatchObject({ complete: true, care_recipient_id });
    }
  }
}
