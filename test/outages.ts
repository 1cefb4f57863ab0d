/*
 * Plays long outages against the sandbox in little real time. `pass` moves the fake clock in small
 * steps, and `settle` lets the real requests and writes finish between them, which `watchWork`
 * counts in `underWay`. Each test spoils the answers by a sandbox rule or by `strangeAnswer`,
 * records something, lets time pass and compares the phone's state with what arrived.
 */
import stateStorage from '@/services/disk/stateStorage';
import { createMediaSrc, type EventMedia } from '@/domain/media';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { NavigationService } from '@/navigation/navigationService';
import { queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import { eventSubmissionSaga } from '@/state/eventSender/eventSubmissionSaga';
import { getLogoutObstacle } from '@/state/logoutObstacle';
import { requestUploadOf } from '@/state/mediaSender/mediaSenderActions';
import { mediaSenderSaga } from '@/state/mediaSender/mediaSenderSaga';
import { oauthSaga } from '@/state/oAuth/oauthSaga';
import { getShifts, shiftCheckIn } from '@/state/shifts/shiftsActions';
import { shiftsSaga } from '@/state/shifts/shiftsSaga';
import { getCheckInTimestamp, getShiftsPerDay } from '@/state/shifts/shiftsSelectors';
import { loginSuccess, logout } from '@/state/user/userActions';
import { getCurrentUser } from '@/state/user/userSelectors';
import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { sandboxForTests, signIn } from './signIn';
import { TestPhone } from './TestPhone';

/*
 * `npm run faults`: what goes wrong for hours or days while the app stays open. The clock is the test's; requests and the
 * disk are real.
 */

const sandbox = sandboxForTests();
const workers = [eventSubmissionSaga, mediaSenderSaga, oauthSaga, shiftsSaga];
/**
 * Has to fall on the day in `today`, for which the shifts are loaded.
 */
const start = '2026-05-12T06:50:00+01:00';
const today = '2026-05-12';

let phone: TestPhone;
let user: Awaited<ReturnType<typeof signIn>>['user'];
/** What a strange network answers in place of the services. */
let strangeAnswer: (() => Response) | undefined;

/**
 * Requests and writes that have begun and not yet settled.
 */
let underWay = 0;
async function counted<Result>(work: Promise<Result>): Promise<Result> {
  underWay++;
  try {
    return await work;
  } finally {
    // In finally, so that a failure counts down too; otherwise settle() would never return.
    underWay--;
  }
}

function watchWork() {
  const write = stateStorage.write.bind(stateStorage);
  jest.spyOn(stateStorage, 'write').mockImplementation((changes) => counted(write(changes)));
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation((url, options) => {
    // The test's own orders to the sandbox and the reading of a photo from its data address must
    // work even on the strange network.
    const isControl = String(url).includes('/_control/') || String(url).startsWith('data:');
    // Makes a new Response for each request, because a body can be read only once.
    return counted(strangeAnswer && !isControl ? Promise.resolve(strangeAnswer()) : send(url, options));
  });
}

/**
 * Waits for 20 turns in a row without work. If a request begins after 15 quiet turns, the count
 * starts again at 0. This needs the real setImmediate.
 */
async function settle() {
  for (let quiet = 0; quiet < 20; quiet = underWay ? 0 : quiet + 1)
    await new Promise((resolve) => setImmediate(resolve));
}

/**
 * Lets time go by on the fake clock: 12 seconds become steps of 5, 5 and 2. One big step would
 * fire hours of timers while the first request is still unanswered.
 */
async function pass(ms: number) {
  const end = Date.now() + ms;
  await settle();
  while (Date.now() < end) {
    await jest.advanceTimersByTimeAsync(Math.min(5000, end - Date.now()));
    await settle();
  }
}

beforeEach(async () => {
  jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  // Unlike setTime(), this also fakes setTimeout and setInterval, so that the app's waiting times
  // pass only through pass().
  jest.useFakeTimers({
    now: new Date(start),
    doNotFake: ['setImmediate', 'clearImmediate', 'nextTick', 'queueMicrotask', 'performance', 'hrtime'],
  });
  await sandbox.reset('day', start);
  // Thirty days outlast the longest test, so an expired access does not mix with the fault under
  // test.
  await sandbox.change({ tokens: { accessSeconds: 30 * 86_400 } });
  watchWork();
  ({ user } = await signIn(sandbox));
  // Not awaited at once: should the start wait for a timer, only pass() can move it on.
  const starting = TestPhone.start(...workers);
  await pass(100);
  phone = await starting;
  phone.dispatch(loginSuccess(user));
  phone.connect(true);
  phone.dispatch(getShifts(today));
  await pass(100);
});

afterEach(async () => {
  expect(phone.failures).toEqual([]);
  phone.kill();
  // Cleared for the next test, as the variable outlives this one.
  strangeAnswer = undefined;
  await sandbox.release();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Runs on through all tests, so no id or photo repeats. The first note gets an id ending in
 * 000000000001.
 */
let number = 0;

/** A note with a photo, as a visit records it. */
async function recordNote() {
  const [recipientId = ''] = Object.keys((await sandbox.world()).recipients);
  const local_src = `data:image/png;base64,${btoa(`photo ${++number}`)}`;
  const media: EventMedia = {
    ...{ type: 'image', mime_type: 'image/png', local_src },
    src: createMediaSrc(local_src),
  };
  const event = {
    ...{
      id: `0a1b2c3d-0000-4000-8000-${String(number).padStart(12, '0')}`,
      event_type: 'general_observation',
    },
    ...{ timestamp: new Date().toISOString(), caregiver_id: getCurrentUser(phone.state)!.id },
    ...{ care_recipient_id: recipientId, visit_id: 'a visit', note: 'Slept well', media: [media] },
  } as RecordedEvent & { media: EventMedia[] };
  // The photo is requested before its event is queued, and both carry the same media.
  phone.dispatch(requestUploadOf(event, media));
  phone.dispatch(queueEventForCollection(event));
  return event.id;
}

const arrivedEvents = async () => (await sandbox.events()).events.map(({ id }) => id);
const arrivedPhotos = async () =>
  Object.values((await sandbox.world()).files).filter(({ complete }) => complete).length;
const uploads = async () => (await sandbox.requests('/store/photos')).length;
const checkedInAt = async (shiftId: string) =>
  (await sandbox.world()).shifts[shiftId]!.actuals?.[getCurrentUser(phone.state)!.id]?.check_in;

test('an outage of an hour with photos waiting', async () => {
  await sandbox.rule({ path: '/complete$', status: 503, body: { error: 'x' } });
  await recordNote();
  await recordNote();
  await pass(60 * msPerMinute);
  // After an hour each photo was sent once and neither is complete. The same 2 further down shows
  // that only the completion was repeated.
  expect([await arrivedPhotos(), await uploads()]).toEqual([0, 2]);
  expect(getLogoutObstacle(phone.state)).toBeNull();
  await sandbox.release();
  await pass(18 * msPerMinute);
  expect([await arrivedPhotos(), await uploads()]).toEqual([2, 2]);
});

test('a mistaken refusal in an app that stays open for two days', async () => {
  // Refuses a single time; any later attempt would succeed, so the hour below shows that the app
  // holds the event back.
  await sandbox.rule({ path: '/collect$', status: 400, body: { error: 'x' }, times: 1 });
  const event = await recordNote();
  await pass(60 * msPerMinute);
  expect(phone.state.eventSender.refused).toHaveLength(1);
  expect(await arrivedEvents()).toEqual([]);
  await pass(2 * msPerDay);
  expect(await arrivedEvents()).toEqual([event]);
  expect(phone.state.eventSender.refused).toEqual([]);
});

test('a strange network that answers 200 with a text to everything', async () => {
  const { id } = getShiftsPerDay(phone.state, today).shifts[0]!;
  strangeAnswer = () => new Response('Welcome', { headers: { 'Content-Type': 'text/plain' } });
  const timestamp = new Date().toISOString();
  phone.dispatch(shiftCheckIn(id, timestamp));
  const event = await recordNote();
  await pass(30 * msPerMinute);
  // The text came with status 200, but the recorded time must stay as it was.
  expect(getCheckInTimestamp(phone.state, id)).toBe(timestamp);
  strangeAnswer = undefined;
  // Going offline and online again tells the app that the connection has changed, before the
  // waiting time starts.
  phone.connect(false);
  phone.connect(true);
  await pass(20 * msPerMinute);
  expect([await arrivedEvents(), await arrivedPhotos()]).toEqual([[event], 1]);
  expect(await checkedInAt(id)).toBe(timestamp);
  expect(getCheckInTimestamp(phone.state, id)).toBe(timestamp);
});

test('a refused time of a shift and a logout', async () => {
  const { id } = getShiftsPerDay(phone.state, today).shifts[0]!;
  await sandbox.rule({ path: '/check-in$', status: 404, body: { error: 'x' } });
  const timestamp = new Date().toISOString();
  phone.dispatch(shiftCheckIn(id, timestamp));
  await pass(msPerMinute);
  phone.dispatch(logout());
  await pass(msPerMinute);
  // The refused time does not keep the logout from completing.
  expect(phone.count('LOGOUT_COMPLETE')).toBe(1);
  phone.kill();
  await sandbox.release();

  // A new phone after the logout: the time can come only from what the old one left on the disk,
  // and it is sent once the same carer is back.
  const starting = TestPhone.start(...workers);
  await pass(100);
  phone = await starting;
  ({ user } = await signIn(sandbox));
  phone.dispatch(loginSuccess(user));
  await pass(msPerMinute);
  expect(await checkedInAt(id)).toBe(timestamp);
});
