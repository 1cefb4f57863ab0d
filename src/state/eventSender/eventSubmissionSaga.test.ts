/*
 * Runs the event submission saga on a test phone against a sandbox service, and compares what the
 * phone keeps in its state with what the service received. Tests dispatch actions, then wait for
 * the state or for the sandbox's list of requests. The phone is replaced when a test restarts the
 * app, and what was stored before the kill comes back. The tests of pauses put a mock in place of
 * the API client and move a fake clock; those of refused events begin with a check-in that was
 * already refused.
 */
import type { Dispatch } from 'redux';
import { v4 as uuid } from 'uuid';
import { NetworkStateValues } from '@/domain/networkState';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { getNow } from '@/i18n/times/dates';
import stateStorage from '@/services/disk/stateStorage';
import { HttpError } from '@/services/HttpError';
import { apiClient } from '@/services/requests/apiClient';
import { NetworkRequestFailed } from '@/services/requests/http';
import type { TokenResponse } from '@/services/requests/oauth';
import { captureException } from '@/services/vendors/errorReporting';
import { setTime } from '../../../test/basics/setTime';
import { signIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { hasUnsentWork } from '../logoutObstacle';
import { updateNetworkState } from '../networkState/networkStateActions';
import { loginSuccess, logout } from '../user/userActions';
import { getVisitsSuccess } from '../visits/visitsActions';
import {
  eventValidationFailed,
  queueEventForCollection,
  queueEventsForCollection,
  startCollection,
  types,
} from './eventSenderActions';
import { getUnsentConcern } from './eventSenderSelectors';
import type { QueuedEvent } from './eventSenderTypes';
import { eventSubmissionSaga } from './eventSubmissionSaga';

// Only captureException is replaced; the rest of the module stays real. The tests read its calls
// to see what would be reported, and with which details.
jest.mock('@/services/vendors/errorReporting', () => ({
  ...jest.requireActual('@/services/vendors/errorReporting'),
  captureException: jest.fn(),
}));

const sandbox = sandboxForTests();
let token: TokenResponse;
let recipientId: string;
let phone: TestPhone;

/**
 * Does not end the phone that ran before: a test that restarts the app kills that one first, or
 * two sagas would deliver side by side.
 */
async function startApp() {
  phone = await TestPhone.start(eventSubmissionSaga);
  phone.dispatch(loginSuccess(token.user));
}

// The order matters: startApp signs in with the token, and the notes of the tests need both the
// token's user and a recipient that exists in the sandbox.
beforeEach(async () => {
  await sandbox.reset('day');
  token = await signIn(sandbox);
  [recipientId = ''] = Object.keys((await sandbox.world()).recipients);
  await startApp();
});

// The phone is killed before the sandbox lets go of held requests, so a late answer finds no
// running app. The calls of captureException are cleared by hand because it comes from the module
// mock and would carry them into the next test.
afterEach(async () => {
  phone.kill();
  jest.useRealTimers();
  jest.restoreAllMocks();
  jest.mocked(captureException).mockClear();
  await sandbox.release();
});

const visitId = uuid();
/**
 * Minute 5 gives 08:05 UTC; month 4 is May, as Date.UTC counts months from zero. The extra fields
 * are spread last, so they can replace a default or blank it with undefined.
 */
const note = (minute: number, extra: object = {}): QueuedEvent => ({
  id: uuid(),
  event_type: 'general_observation',
  timestamp: new Date(Date.UTC(2026, 4, 2, 8, minute)).toISOString(),
  caregiver_id: token.user.identity.user.id,
  care_recipient_id: recipientId,
  visit_id: visitId,
  note: `Note ${minute}`,
  ...extra,
});
/** One a minute, all of one visit, or each of its own. */
const notes = (count: number, from = 0) => Array.from({ length: count }, (_, index) => note(from + index));

/**
 * A visit of its own lets the event be ordered by time and keeps it from being held up by another.
 */
const ofOwnVisit = (event: QueuedEvent) => ({ ...event, visit_id: uuid() });

const ids = (events: readonly { id: string }[]) => events.map(({ id }) => id);
/**
 * What the service kept, in its order. The batches below are the requests it saw, which include
 * refused, held and repeated ones.
 */
const delivered = async () => ids((await sandbox.events()).events);
const batches = async () =>
  (await sandbox.requests('/collect')).map(({ body }) => ids(body as QueuedEvent[]));
/**
 * Also fulfilled when the last event was refused and put aside, so tests that care check what was
 * delivered as well.
 */
const isEmpty = () => phone.until(({ eventSender }) => !eventSender.buffer.length);

test('events recorded offline wait on the device and leave in batches of ten, oldest first', async () => {
  phone.connect(false);
  const events = notes(25).map(ofOwnVisit);
  // Minutes 10 to 24 come first, then 0 to 9. The one queued singly at the end is minute 9, which
  // has to move in front of fifteen later ones.
  const shuffled = [...events.slice(10), ...events.slice(0, 10)];
  phone.dispatch(queueEventsForCollection(shuffled.slice(0, 24)));
  phone.dispatch(queueEventForCollection(shuffled[24]!));
  expect(ids(phone.state.eventSender.buffer)).toEqual(ids(events));
  // Waits until the queue is written, since the kill below would otherwise lose it. Offline,
  // nothing may have been requested yet.
  await phone.persistor.flush();
  expect(await batches()).toEqual([]);

  phone.kill();
  await startApp();
  phone.connect(true);
  await isEmpty();
  expect(await batches()).toEqual([
    ids(events.slice(0, 10)),
    ids(events.slice(10, 20)),
    ids(events.slice(20)),
  ]);
  expect(phone.state.eventSender.startedSendingAt).toBeDefined(); // of the empty run that follows
});

test('the same instant in two notations keeps its order, and an unreadable time stops nobody', () => {
  phone.connect(false);
  // The first two are the same instant, 09:00 UTC. Compared as text, the second would wrongly come
  // before the first.
  const times = [
    '2026-05-02T10:00:00.000+01:00',
    '2026-05-02T09:00:00.000Z',
    'soon',
    '2026-05-02T08:59:59.999Z',
  ];
  // Separate visits, because within one the times would not be looked at.
  const events = times.map((timestamp) => ofOwnVisit(note(0, { timestamp })));
  events.forEach((event) => phone.dispatch(queueEventForCollection(event)));
  phone.dispatch(queueEventForCollection(ofOwnVisit(note(0))));
  // The unreadable time counts as the earliest. The note of 08:00, queued last, passes the three
  // readable times and stops behind it. The two equal instants stay as queued because only a
  // strictly later event is overtaken.
  expect(phone.state.eventSender.buffer.map(({ timestamp }) => timestamp)).toEqual([
    'soon',
    '2026-05-02T08:00:00.000Z',
    times[3],
    times[0],
    times[1],
  ]);
});

test('within a visit the order is that of recording, also when the clock of the phone is set back', async () => {
  phone.connect(false);
  const [first, second, third] = [note(30), note(20), note(40)];
  // Names no visit itself. Without visit_of_withdrawn its time, minute 10, would put it in front
  // of the very event it withdraws, minute 30.
  const withdrawal: QueuedEvent = {
    ...{ id: uuid(), event_type: 'event_rejected', timestamp: note(10).timestamp },
    ...{ caregiver_id: first.caregiver_id!, rejected_event_id: first.id, reason: 'Not so' },
    visit_of_withdrawn: visitId,
  };
  const others = [ofOwnVisit(note(5)), ofOwnVisit(note(50))];
  const recorded = [first, others[1]!, second, withdrawal, third, others[0]!];
  recorded.forEach((event) => phone.dispatch(queueEventForCollection(event)));
  // The visit keeps its recorded order of minutes 30, 20, 10 and 40. The event of minute 5 belongs
  // to another visit and passes them all; the one of minute 50 is passed by each later arrival.
  const expected = ids([others[0]!, first, second, withdrawal, third, others[1]!]);
  expect(ids(phone.state.eventSender.buffer)).toEqual(expected);
  phone.connect(true);
  await isEmpty();
  expect(await delivered()).toEqual(expected);
  expect(JSON.stringify(await sandbox.events())).not.toContain('visit_of_withdrawn');
});

test('one event that the service refuses takes no other with it, and is reported without its content', async () => {
  const events = notes(12);
  // Number 6 lies within the first batch of ten. Its neighbours in that batch and the followers 10
  // and 11, all of the same visit, must still arrive.
  events[6] = { ...events[6]!, event_type: 'no_such_type' as never };
  phone.dispatch(queueEventsForCollection(events));
  await isEmpty();
  expect(await delivered()).toEqual(ids(events.filter((_, index) => index !== 6)));
  // The carer sees a general text, marked skipCapture so that this report is not captured too.
  // What is captured below holds the id and the type, but not the note.
  expect(phone.seen.filter(({ type }) => type === 'REPORT_ERROR')).toMatchObject([
    {
      error: { message: 'An error happened during synchronisation. Our team has been made aware.' },
      options: { skipCapture: true },
    },
  ]);
  expect(jest.mocked(captureException).mock.calls).toEqual([
    [new Error('The service refused an event'), { id: events[6]!.id, event_type: 'no_such_type' }],
  ]);
});

// None of these answers may count as a refusal or as a delivery. A 400 with a web page does not
// come from the service itself, unlike the 400 with a JSON body that other tests use, and a 200
// counts only if its body can be read as an answer.
test.each([
  ['a service in trouble', { status: 500, body: { error: 'x' } }],
  ['a conflict', { status: 409, body: { error: 'x' } }],
  ['too many requests', { status: 429, body: { error: 'x' } }],
  ["a proxy's page", { status: 400, body: '<html>Bad request</html>' }],
  ['the page of a public Wi-Fi', { status: 200, body: '<html>Welcome</html>' }],
  ['half an answer', { status: 200, body: '{"ok":' }],
])('%s: nothing is lost, and the next try delivers everything', async (_, rule) => {
  await sandbox.rule({ path: '/collect', times: 1, ...rule });
  // One more than a batch holds, so the failure hits ten events while the eleventh has not been
  // tried.
  const events = notes(11);
  phone.dispatch(queueEventsForCollection(events));
  await phone.until(({ eventSender }) => eventSender.failedAttempts.length === 1);
  expect(ids(phone.state.eventSender.buffer)).toEqual(ids(events));
  // Starts the next try by hand instead of waiting out the pause. The delivery that follows also
  // clears the failed attempt.
  phone.dispatch(startCollection());
  await isEmpty();
  expect(await delivered()).toEqual(ids(events));
  expect(phone.state.eventSender.failedAttempts).toEqual([]);
});

test('refused doses and tasks are named with their client until the carer has read that the office lacks it', async () => {
  // Without a limit on times the rule stays for the whole test, so both events are refused.
  await sandbox.rule({ path: '/collect', status: 400, body: { error: 'x' } });
  const now = getNow('Europe/London');
  const times = { start_at: now.toISO(), end_at: now.plus({ minutes: 30 }).toISO() };
  const careRecipient = { id: recipientId, firstname: 'Ivy', lastname: 'Marlowe' };
  // Ivy has left the agency: only the visit knows her name.
  const visit = { id: visitId, care_recipient_id: recipientId, careRecipient, tasks: [], ...times };
  const fields = { timestamp: new Date().toISOString() };
  const dose = { ...fields, event_type: 'regular_medication_taken', medicine: 'Ramipril' };
  const task = { ...fields, event_type: 'task_completed', task_definition_description: 'Ironing' };
  phone.dispatch(queueEventsForCollection([note(1, dose), note(1, task)]));
  const isTold = () => phone.later(({ popup }) => popup.displayGenericPopup);
  await phone.until(({ eventSender }) => eventSender.refused.length === 2);
  await isTold();
  // Doses and tasks are told of in the popup, which names them, and not by the general error
  // message as well.
  expect(phone.count('REPORT_ERROR')).toBe(0);
  await phone.persistor.flush();
  // Killed before the carer confirms: the refused events are stored without isTold, so the popup
  // has to come back after the restart.
  phone.kill();
  await startApp();
  phone.dispatch(getVisitsSuccess([visit as unknown as ScheduledVisit], [], now));
  phone.connect(true);
  await isTold();
  const { title, subtitle, onConfirm } = phone.state.popup;
  expect(title).toBe('Your office did not get this record');
  expect(subtitle).toMatch(/^Ivy Marlowe\nRamipril, Fully taken, Today, \d\d:\d\d\nIroning, Done, Today/);
  // Only the confirmation marks them as told; showing the popup does not.
  onConfirm(phone.dispatch as Dispatch);
  expect(phone.state.eventSender.refused.map(({ isTold }) => isTold)).toEqual([true, true]);
  // The medicine's name is there for the popup and must not leave the phone.
  expect(JSON.stringify(await sandbox.requests('/collect'))).not.toContain('Ramipril');
});

test('a sign-in that ran out keeps everything', async () => {
  // The path is a pattern that covers both addresses, so fetching a new token fails as well. The
  // event must stay queued and not be taken for refused.
  await sandbox.rule({ path: '/collect|/oauth/token', status: 401, body: { error: 'invalid_grant' } });
  phone.dispatch(queueEventForCollection(note(1)));
  await phone.until(({ eventSender }) => eventSender.failedAttempts.length === 1);
  expect(phone.state.eventSender.buffer).toHaveLength(1);
});

test('an answer that comes after a kill: the event is sent again under the same id and counts once', async () => {
  // The service receives the request, but its answer is held back until the sandbox is released.
  await sandbox.rule({ path: '/collect', hold: true });
  const event = note(1);
  phone.dispatch(queueEventForCollection(event));
  while (!(await batches()).length) await new Promise((resolve) => setTimeout(resolve, 5));
  // Killed before the answer is let go, so the phone never learns that the event arrived and still
  // has it in its stored queue.
  phone.kill();
  await sandbox.release();
  await startApp();
  phone.connect(true);
  await isEmpty();
  // The service lists the event once and notes its id as repeated, which works only because the id
  // was fixed when the event was recorded.
  expect(await sandbox.events()).toMatchObject({ events: [{ id: event.id }], repeated: [event.id] });
});

test('a logout ends the delivery of that carer, and the answer that comes later changes nothing', async () => {
  await sandbox.rule({ path: '/collect', hold: true });
  phone.dispatch(queueEventForCollection(note(1)));
  while (!(await batches()).length) await new Promise((resolve) => setTimeout(resolve, 5));
  // The logout empties the queue while the first request is still open. The same carer signs in
  // again, so a late answer could be mistaken for one to the new delivery.
  phone.dispatch(logout(true));
  phone.dispatch(loginSuccess(token.user));
  const next = note(2);
  phone.dispatch(queueEventForCollection(next));
  await sandbox.release();
  await isEmpty();
  // The single collection is that of the second note. The late answer to the first counts neither
  // as delivered nor as failed.
  expect(phone.count(types.EVENTS_COLLECTED)).toBe(1);
  expect(phone.count(types.EVENT_COLLECTION_FAILED)).toBe(0);
});

test('what is recorded while a request is on its way is stored before it leaves', async () => {
  await sandbox.rule({ path: '/collect', hold: true });
  phone.dispatch(queueEventForCollection(note(1)));
  while (!(await batches()).length) await new Promise((resolve) => setTimeout(resolve, 5));
  let finish = () => undefined as void;
  // Stands for a slow write to the disk that ends only when the test calls finish.
  const stored = new Promise<void>((resolve) => (finish = resolve));
  const write = jest.spyOn(stateStorage, 'write').mockReturnValue(stored);
  phone.dispatch(queueEventForCollection(note(2)));
  await sandbox.release();
  // The first note has been answered and the second is left in the queue, waiting for its write.
  await phone.until(({ eventSender }) => eventSender.buffer.length === 1);
  // Time enough for a request that did not wait for the write to show itself. One write has begun,
  // and the only request is still the first one.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect([write.mock.calls.length, (await batches()).length]).toEqual([1, 1]);
  finish();
  await isEmpty();
  expect(await delivered()).toHaveLength(2);
});

test('a storage that is full keeps nothing from being sent', async () => {
  // Each write fails, so storeBeforeSending has to swallow the error and go on. The failure must
  // be captured all the same.
  jest.spyOn(stateStorage, 'write').mockRejectedValue(new Error('QuotaExceeded'));
  phone.dispatch(queueEventForCollection(note(1)));
  await isEmpty();
  expect(await delivered()).toHaveLength(1);
  expect(captureException).toHaveBeenCalled();
});

test('photos without a reference get one and are handed to the photo queue before their event leaves', async () => {
  const item = { type: 'image', local_src: 'file:///photos/a.jpg', src: null, mime_type: 'image/jpeg' };
  const event = note(1, { media: [item] });
  // The plain note goes first, so the event with the photo is the second one that the sandbox
  // lists.
  phone.dispatch(queueEventsForCollection([note(0), event]));
  await isEmpty();
  const [, sent] = (await sandbox.events()).events as unknown as QueuedEvent[];
  const src = sent!.media![0]!.src;
  expect(src).toMatch(/^orvane:\/\/media\/[-0-9a-f]{36}$/);
  // The photo queue has to use the id that was put into the event's reference, or the two could
  // not be matched. The entry also names the event and the visit it belongs to.
  expect(Object.values(phone.state.mediaSender).filter((entry) => 'file_id' in entry)).toMatchObject([
    {
      file_id: src.slice('orvane://media/'.length),
      file_path: 'file:///photos/a.jpg',
      mime_type: 'unknown:legacy_media',
      observation_id: event.id,
      visit_id: visitId,
    },
  ]);
});

describe('the pauses between tries', () => {
  // A write under way would never end once the clock is the test's.
  beforeEach(() => phone.persistor.flush());

  /** Answers each request as the test says, with the clock in the test's hand. */
  function takeOverTime(answer: (events: QueuedEvent[]) => Promise<unknown>) {
    // Writes end at once, because a real one would not fit the fake clock. The three kinds of
    // callbacks that stay real let pending promises go on while the timers stand still.
    jest.spyOn(stateStorage, 'write').mockResolvedValue();
    jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
    return jest
      .spyOn(apiClient, 'request')
      .mockImplementation((_path, _method, events) => answer(events as QueuedEvent[]) as never);
  }
  const answered = (status: number) =>
    Promise.reject(new HttpError({ path: '/collect', response: { url: '', status }, status }));

  /** The seconds after which the next request goes out. */
  async function secondsUntilNext(requests: jest.SpyInstance) {
    // Moves the clock second by second and answers the first second in which a request was made.
    // The limit of 1100 lies above the longest pause of 1024; beyond it Infinity makes the
    // comparison fail instead of looping on.
    const before = requests.mock.calls.length;
    for (let seconds = 1; seconds <= 1100; seconds++) {
      await jest.advanceTimersByTimeAsync(1000);
      if (requests.mock.calls.length > before) return seconds;
    }
    return Infinity;
  }

  test('grow from 10 seconds to no more than 1024, however long the outage', async () => {
    const requests = takeOverTime(() => answered(503));
    phone.dispatch(queueEventForCollection(note(1)));
    // Lets the first request go out and fail, so that the first wait measured is the one after
    // failure one.
    await jest.advanceTimersByTimeAsync(100);
    const waits = [];
    for (let failures = 1; failures <= 14; failures++) waits.push(await secondsUntilNext(requests));
    // The figures are 2 to the power of the failures, held between 10 and 1024. Three failures
    // would give 8 and are raised to 10, the fourth gives 16, the tenth 1024, and the later ones
    // stay there.
    expect(waits).toEqual([10, 10, 10, 16, 32, 64, 128, 256, 512, 1024, 1024, 1024, 1024, 1024]);
  });

  test('do not multiply with what is recorded meanwhile', async () => {
    const requests = takeOverTime(() => answered(503));
    for (let minute = 0; minute < 60; minute++) {
      phone.dispatch(queueEventForCollection(note(minute)));
      await jest.advanceTimersByTimeAsync(60_000);
    }
    // Forgets the requests of the first hour. At 1024 seconds apart, the next 3600 seconds have
    // room for four at most; a timer for each of the 60 events would make far more.
    requests.mockClear();
    await jest.advanceTimersByTimeAsync(3_600_000);
    expect(requests.mock.calls.length).toBeLessThan(5);
  });

  test('end a minute after the last failure when the services can be reached again', async () => {
    const requests = takeOverTime(() => Promise.reject(new Error(NetworkRequestFailed)));
    phone.dispatch(queueEventForCollection(note(1)));
    await jest.advanceTimersByTimeAsync(100);
    // The first request and nine repeats make ten, after which the regular pause would be 1024
    // seconds.
    for (let failures = 1; failures <= 9; failures++) await secondsUntilNext(requests);
    await jest.advanceTimersByTimeAsync(20_000);
    phone.dispatch(updateNetworkState(NetworkStateValues.Online));
    // Online again, but only about 40 seconds after the last failure, so nothing may be sent yet.
    await jest.advanceTimersByTimeAsync(20_000);
    phone.dispatch(updateNetworkState(NetworkStateValues.TryingToConnect));
    // Now more than a minute has passed, but the phone is not connected. Both conditions must
    // hold, so the count is still ten.
    await jest.advanceTimersByTimeAsync(30_000);
    expect(requests).toHaveBeenCalledTimes(10);
    phone.dispatch(updateNetworkState(NetworkStateValues.Online));
    expect(await secondsUntilNext(requests)).toBe(1);

    // The clock has been wrong until now.
    jest.setSystemTime(Date.now() - 86_400_000);
    // By the corrected clock the last failure lies a day ahead. The wait must still be about a
    // minute, not a day and a minute.
    phone.dispatch(updateNetworkState(NetworkStateValues.Online));
    expect(await secondsUntilNext(requests)).toBeLessThan(65);
  });

  test('are short for a concern that was refused: the office may have to act on it', async () => {
    // Only batches with a concern are refused; the others are taken, even the one whose type the
    // real sandbox would refuse.
    const requests = takeOverTime((events) =>
      events.some(({ event_type }) => event_type === 'concern_raised') ? answered(400) : Promise.resolve({}),
    );
    // Its pauses are those of this clock, too.
    phone.kill();
    // Not awaited at once: the start needs the fake clock to move, which happens on the next line,
    // so awaiting here could hang.
    const started = startApp();
    await jest.advanceTimersByTimeAsync(1000);
    await started;
    phone.dispatch(queueEventForCollection(note(1, { event_type: 'concern_raised' })));
    phone.dispatch(queueEventForCollection(note(2, { event_type: 'no_such_type' })));
    await jest.advanceTimersByTimeAsync(2000);
    const told = phone.count('REPORT_ERROR');
    const waits = [];
    for (let tries = 1; tries <= 5; tries++) waits.push(Math.round((await secondsUntilNext(requests)) / 60));
    // In minutes, doubling after each refusal.
    expect(waits).toEqual([1, 2, 4, 8, 16]);
    expect(getUnsentConcern(phone.state)).toBeDefined();
    // Once was enough.
    expect([told, phone.count('REPORT_ERROR')]).toEqual([1, 1]);
    // From now on everything is accepted. The next pause would be 32 minutes, so 33 are enough for
    // the concern to be offered and taken.
    requests.mockResolvedValue({} as never);
    await jest.advanceTimersByTimeAsync(33 * 60_000);
    expect(getUnsentConcern(phone.state)).toBeUndefined();
  });

  test('no answer for a minute is a failure, and its late answer is ignored', async () => {
    let answerLate = (_value?: unknown) => undefined as void;
    // The request stays open until the test calls answerLate, which belongs to the latest request
    // made.
    const requests = takeOverTime(() => new Promise((resolve) => (answerLate = resolve)));
    phone.dispatch(queueEventForCollection(note(1)));
    await jest.advanceTimersByTimeAsync(59_900);
    expect(phone.state.eventSender.failedAttempts).toEqual([]);
    await jest.advanceTimersByTimeAsync(200);
    expect(phone.state.eventSender.failedAttempts).toMatchObject([{ reason: 'Request timed-out' }]);
    // Resolves the first request after it was given up. The event must stay queued, as the phone
    // has already counted a failure, and the next try follows after the usual 10 seconds.
    answerLate();
    await jest.advanceTimersByTimeAsync(10);
    expect(phone.state.eventSender.buffer).toHaveLength(1);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(requests).toHaveBeenCalledTimes(2);
  });

  test('an event that the service stumbles over holds up its own visit alone, and not for good', async () => {
    const [stuck, follower] = notes(2) as [QueuedEvent, QueuedEvent];
    // Names its visit in a way of its own.
    const exit = note(3, {
      event_type: 'partner_visit_unlinked_from_orvane_visit',
      partner_visit_id: visitId,
      visit_id: undefined,
    });
    const received: string[] = [];
    // Any batch that contains the stuck event fails as a whole, so the others arrive only if they
    // are sent without it.
    const requests = takeOverTime((events) => {
      if (events.some(({ id }) => id === stuck.id)) return answered(500);
      received.push(...ids(events));
      return Promise.resolve();
    });
    const others = notes(23, 3).map(ofOwnVisit);
    phone.dispatch(queueEventsForCollection([stuck, follower, exit, ...others]));
    await jest.advanceTimersByTimeAsync(3_600_000);
    expect(received).toEqual(ids(others));
    // After an hour of tries the stuck event is still queued: while nothing else is taken, its
    // failures after the first counted one say nothing about the event itself.
    expect(phone.state.eventSender.buffer).toEqual([stuck, follower, exit]);

    // Only what the service takes meanwhile tells that it is up.
    for (let tries = 2; tries <= 6; tries++) {
      expect(phone.state.eventSender.refused).toEqual([]);
      // An event that is taken shows that the service is up, so the next failure of the stuck one
      // counts. One was counted during the hour, and these five bring it to six, the patience of
      // BatchPlan.
      const later = ofOwnVisit(note(30 + tries));
      phone.dispatch(queueEventForCollection(later));
      await jest.advanceTimersByTimeAsync(100);
      expect(received).toContain(later.id);
    }
    expect(phone.state.eventSender).toMatchObject({ buffer: [], refused: [{ event: { id: stuck.id } }] });
    // Once the stuck event is put aside, those behind it leave in their recorded order.
    expect(received.slice(-2)).toEqual([follower.id, exit.id]);
    const sent = requests.mock.calls.length;
    // The refused event is not offered again within the hour, and with an empty queue there is
    // nothing else to send.
    await jest.advanceTimersByTimeAsync(3_600_000);
    expect(requests).toHaveBeenCalledTimes(sent);
  });

  test('an event of no visit holds up no other', async () => {
    const [stuck, other] = [1, 2].map((minute): QueuedEvent => {
      // Takes over only the fields that name no visit. BatchPlan then uses the event's own id in
      // place of the visit; under a shared empty name the first would hold up the second.
      const { id, timestamp, caregiver_id = '' } = note(minute);
      return { id, timestamp, caregiver_id, event_type: 'phone_passcode_set' };
    }) as [QueuedEvent, QueuedEvent];
    const received: string[] = [];
    takeOverTime((events) => {
      if (events.some(({ id }) => id === stuck.id)) return answered(500);
      received.push(...ids(events));
      return Promise.resolve();
    });
    phone.dispatch(queueEventsForCollection([stuck, other]));
    await jest.advanceTimersByTimeAsync(60_000);
    expect(received).toEqual([other.id]);
  });

  test('an outage, however long, changes nothing in the order of a visit', async () => {
    const events = notes(25);
    const received: string[] = [];
    let isUp = false;
    takeOverTime((batch) => {
      if (!isUp) return answered(503);
      received.push(...ids(batch));
      return Promise.resolve();
    });
    phone.dispatch(queueEventsForCollection(events));
    // An hour of failures in which nothing is taken, so none counts against an event and none is
    // put aside.
    await jest.advanceTimersByTimeAsync(3_600_000);
    isUp = true;
    // Longer than the longest pause of 1024 seconds, so a try surely falls into it.
    await jest.advanceTimersByTimeAsync(1_100_000);
    expect(received).toEqual(ids(events));
  });
});

describe('a refused event', () => {
  const refusal = { path: '/collect', status: 400, body: { error: 'x' } };
  const refused = () => ids(phone.state.eventSender.refused.map(({ event }) => event));
  let checkIn: QueuedEvent;

  // Runs after the outer setup. Each test therefore begins with one request made, an empty queue
  // and the check-in among the refused; the counts of requests below include that first one.
  beforeEach(async () => {
    checkIn = note(1, { event_type: 'check_in', note: undefined });
    await sandbox.rule({ ...refusal, times: 1 });
    phone.dispatch(queueEventForCollection(checkIn));
    await phone.until(() => refused().length === 1);
  });

  // Stores first, so that the refusal survives the kill. It does not use startApp, which would
  // sign in the first carer and spoil the tests in which somebody else is signed in.
  async function restart() {
    await phone.persistor.flush();
    phone.kill();
    phone = await TestPhone.start(eventSubmissionSaga);
    phone.connect(true);
  }
  const collects = async () => (await batches()).length;

  test('is kept beside the queue, and offered once after each start until the service takes it', async () => {
    // A refused event is no unsent work: it survives a logout and must not stand in its way.
    expect(hasUnsentWork(phone.state)).toBe(false);
    phone.dispatch(queueEventForCollection(note(2)));
    await isEmpty();
    // The refusal and the new note. The check-in was not offered again along with the note.
    expect(await collects()).toBe(2);

    await sandbox.rule(refusal);
    await restart();
    phone.dispatch(startCollection());
    while ((await collects()) < 3) await new Promise((resolve) => setTimeout(resolve, 5));
    // A second start in the same run must not offer the check-in once more.
    phone.dispatch(startCollection());
    await sandbox.release();
    await restart();
    await phone.until(() => !refused().length);
    expect(await delivered()).toContain(checkIn.id);
    // The first refusal, the note, the offer that was refused after the first restart and the one
    // that was taken after the second.
    expect(await collects()).toBe(4);
    expect(phone.count('REPORT_ERROR')).toBe(0);
  });

  test('waits for its own carer, whoever uses the phone meanwhile', async () => {
    phone.dispatch(logout(true));
    const { identity } = token.user;
    // Differs only in the user's id, so nothing but the author of the event can hold it back.
    const other = { ...identity, user: { ...identity.user, id: 'somebody else' } };
    phone.dispatch(loginSuccess({ ...token.user, identity: other }));
    await restart();
    phone.dispatch(startCollection());
    await phone.persistor.flush();
    // Still the single request of the setup: neither the restart nor the start by hand offered the
    // event under another sign-in.
    expect([refused(), await collects()]).toEqual([[checkIn.id], 1]);

    phone.dispatch(logout(true));
    phone.dispatch(loginSuccess(token.user));
    phone.dispatch(startCollection());
    await phone.until(() => !refused().length);
    expect(await delivered()).toEqual([checkIn.id]);
  });

  const unplanned = { unplanned_task_instance_id: 'a cup of tea' };
  // These events carry no visit_id, so the two can be matched only by the partner's visit.
  const link = { visit_id: undefined, partner_visit_id: 'v1' };
  test.each<[string, object, object]>([
    ['withdrawn', { id: 'a note' }, { event_type: 'event_rejected', rejected_event_id: 'a note' }],
    [
      'done, then not done',
      { event_type: 'task_completed', task_instance_id: 't1' },
      { event_type: 'task_recorded_as_not_completed', task_instance_id: 't1' },
    ],
    [
      'a task beside the plan taken back',
      { event_type: 'unplanned_task_completed', ...unplanned },
      { event_type: 'unplanned_task_outcome_removed', ...unplanned },
    ],
    [
      'a plan chosen and left',
      { event_type: 'partner_visit_linked_to_orvane_visit', ...link },
      { event_type: 'partner_visit_unlinked_from_orvane_visit', ...link },
    ],
  ])('is never offered once it was replaced: %s', (_, first, second) => {
    // Offline nothing is sent, so the test decides when a refusal comes by dispatching it itself.
    phone.connect(false);
    const [one, other] = [note(3, first), note(4, second)];
    const putAside = () => phone.dispatch(eventValidationFailed([one.id]));
    phone.dispatch(queueEventForCollection(one));
    putAside();
    expect(refused()).toEqual([checkIn.id, one.id]);
    // Queueing the replacement removes the refused event. The check-in, which it does not replace,
    // stays.
    phone.dispatch(queueEventForCollection(other));
    expect(refused()).toEqual([checkIn.id]);

    // The other way round: the replacement is already in the queue when the refusal comes, so the
    // event is not kept at all.
    phone.dispatch(queueEventForCollection(one));
    putAside();
    expect(refused()).toEqual([checkIn.id]);
  });

  test('waits while its carer works for another agency', async () => {
    phone.dispatch(logout(true));
    const { identity } = token.user;
    // The same carer with another agency. The refusal was stored with the agency of the first
    // sign-in, and the author alone does not suffice to offer it.
    const elsewhere = { ...identity, user: { ...identity.user, agency_id: 'another agency' } };
    phone.dispatch(loginSuccess({ ...token.user, identity: elsewhere }));
    await restart();
    phone.dispatch(startCollection());
    phone.dispatch(queueEventForCollection(note(2)));
    // The new note is delivered, which shows that sending did run and passed over the check-in.
    await isEmpty();
    expect(refused()).toEqual([checkIn.id]);
  });

  /** The clock of the phone, while timers go on. */
  const inDays = (days: number) => setTime(Date.parse(checkIn.timestamp) + days * 86_400_000);

  test('is offered again after a day and after a reconnection; a week of refusals on different days ends it', async () => {
    inDays(0);
    // A page instead of an answer is neither a delivery nor a refusal, so the offer after this
    // restart must not count.
    await sandbox.rule({ path: '/collect', status: 200, body: '<html>Welcome</html>' });
    await restart();
    while ((await collects()) < 2) await new Promise((resolve) => setTimeout(resolve, 5));
    await sandbox.release();
    await sandbox.rule(refusal);
    inDays(0.01);
    const offered = async (times: number) => {
      phone.dispatch(startCollection());
      await phone.until(() => phone.count('EVENT_REFUSED_AGAIN') === times);
    };
    // The first refusal counted since the restart, although an offer had been made before it.
    await offered(1);
    inDays(0.9);
    // Less than a day has passed, so this start alone is not expected to bring an offer; the
    // reconnection below does.
    phone.dispatch(startCollection());
    phone.connect(false);
    phone.connect(true);
    await offered(2);
    // A clock that jumps ahead makes a single day of it.
    inDays(400);
    await offered(3);
    // Five more days with one refusal each, from day 401 to day 405. The event is still kept after
    // them.
    for (let day = 1; day < 6; day++) {
      inDays(400 + day);
      await offered(3 + day);
    }
    expect(refused()).toEqual([checkIn.id]);
    inDays(406);
    // While the event is there, the comma expression dispatches another start and yields false, so
    // the wait goes on until the refusal of day 406 removes it.
    await phone.until(() => !refused().length || (phone.dispatch(startCollection()), false));
    expect(captureException).toHaveBeenLastCalledWith(new Error('The service refused an event for a week'), {
      id: checkIn.id,
      event_type: 'check_in',
    });
  });
});
