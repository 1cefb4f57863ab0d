/*
 * Plays switches between two agencies on a test phone that runs the sagas against a sandbox of the
 * services. Before each test the sandbox is reset, the app started and the carer signed in. The
 * tests then cut off, hold or refuse single requests, through a mocked fetch or through rules of
 * the sandbox, and switch with trySwitch. Which agency is open shows in the clients: four at the
 * first one, only Nora at the other. The helpers share `phone`, which startApp replaces.
 */
import { v4 as uuid } from 'uuid';
import { getFileIdFromLocalPath } from '@/domain/media';
import { getToday } from '@/i18n/times/dates';
import { getAuthenticationToken } from '@/services/requests/session';
import { connectEventBus } from '@/start/connectEventBus';
import { exampleNote } from '../../../test/basics/exampleEvents';
import { sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { reinitializeApp } from '../app/appActions';
import { initSaga } from '../app/initSaga';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { eventSubmissionSaga } from '../eventSender/eventSubmissionSaga';
import { requestMediaUpload } from '../mediaSender/mediaSenderActions';
import { mediaSenderSaga } from '../mediaSender/mediaSenderSaga';
import type { RootState } from '../rootState';
import { loginWithPassword } from '../user/userActions';
import { userSaga } from '../user/userSaga';
import {
  getAgenciesWithInfo,
  getCurrentTimezone,
  getCurrentUser,
  isUserLoggedIn,
} from '../user/userSelectors';
import { attemptGetVisits } from '../visits/visitsActions';
import { visitsSaga } from '../visits/visitsSaga';
import { loginSaga } from './loginSaga';
import { requestCode, selectAgency } from './oAuthActions';
import { oauthSaga } from './oauthSaga';

const mara = '+44 7400 123456';
const sandbox = sandboxForTests();
let phone: TestPhone;

// Connected once, before there is a phone. The closures look `phone` up at the time of the call,
// so they also reach the one that a restart within a test has put in its place.
beforeAll(() =>
  connectEventBus({
    dispatch: (action: never) => phone.dispatch(action),
    getState: () => phone.state,
  } as never),
);

async function startApp() {
  phone = await TestPhone.start(
    initSaga,
    loginSaga,
    oauthSaga,
    userSaga,
    visitsSaga,
    eventSubmissionSaga,
    mediaSenderSaga,
  );
  phone.connect(true);
}

/**
 * A signed-in user is not enough: the first loading has to be over as well.
 */
const isOpen = (state: RootState) => isUserLoggedIn(state) && !state.user.initLoading;

async function signIn() {
  // Taken before the request, as one test signs in twice on the same phone: the success of the
  // first code would otherwise end the wait for the second.
  const before = phone.count('OAUTH_CHALLENGE_SUCCESS');
  phone.dispatch(requestCode(mara));
  await phone.until(() => phone.count('OAUTH_CHALLENGE_SUCCESS') > before);
  phone.dispatch(loginWithPassword(await sandbox.code(mara)));
}

/**
 * Held on to before anything is mocked, so that the mocks can let requests through without calling
 * themselves.
 */
const realFetch = globalThis.fetch;

/** The services do what they are asked, and nobody hears of it; or they are not even reached. */
function cutOff(path: RegExp, isReached = true) {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    if (!path.test(String(url))) return realFetch(url, options);
    // The answer is waited for and then dropped: the services have finished their part before the
    // app sees the failure.
    if (isReached) await realFetch(url, options);
    throw new TypeError('Network request failed');
  });
}

const names = () => phone.state.careRecipients.residents.map(({ firstname }) => firstname);
const agencyName = () => getAgenciesWithInfo(phone.state).find(({ isCurrent }) => isCurrent)?.name;
/**
 * Looked up anew at each call: after a successful switch it is the agency that the carer came
 * from.
 */
const other = () => getAgenciesWithInfo(phone.state).find(({ isCurrent }) => !isCurrent)!;
const tokensAsked = async () => (await sandbox.requests('/oauth/token$')).length;

async function trySwitch() {
  const before = phone.count('SHOW_SNACKBAR');
  phone.dispatch(selectAgency(other()));
  // Two snackbars are due, one that the switch is under way and one on how it ended: with 3 shown
  // before, the wait ends at the fifth. When the services refuse the sign-in, there is no second
  // one, and need_relogin ends the wait instead.
  await phone.until((state) => phone.count('SHOW_SNACKBAR') > before + 1 || state.relogin.need_relogin);
  return phone.state.snackbar?.message;
}

/** Under another agency's sign-in the services would refuse it. */
async function recordNote() {
  const { id } = getCurrentUser(phone.state)!;
  const [recipient] = phone.state.careRecipients.residents;
  const visits = Object.values(phone.state.visits.visitsPerDay).flatMap((day) => day?.visits ?? []);
  const note = exampleNote({
    id: uuid(),
    visit_id: visits.find(({ care_recipient_id }) => care_recipient_id === recipient!.id)?.id,
    timestamp: new Date().toISOString(),
    caregiver_id: id,
    care_recipient_id: recipient!.id,
  });
  phone.dispatch(queueEventForCollection(note));
  // An empty buffer tells only that the note has left it. That it was taken shows in the two
  // checks below: nothing is refused, and the sandbox lists its id.
  await phone.until(({ eventSender }) => !eventSender.buffer.length);
  expect(phone.state.eventSender.refused).toEqual([]);
  expect((await sandbox.events()).events.map(({ id: event }) => event)).toContain(note.id);
}

beforeEach(async () => {
  await sandbox.reset('day');
  await startApp();
  await signIn();
  // The tests need a second agency to switch to, as other() counts on finding one.
  await phone.until((state) => isOpen(state) && state.user.agencies.length > 1, 8000);
  phone.dispatch(attemptGetVisits(getToday(getCurrentTimezone(phone.state))));
  // Waits for both downloads, so that they do not run into the mocks and rules that a test sets up
  // next.
  await phone.until(() => phone.count('ORVANE_FLAGS_SUCCEEDED') > 0 && phone.count('GET_VISITS_SUCCESS') > 0);
});

afterEach(async () => {
  // A test that fails halfway leaves its mock of fetch behind; the next one must start with the
  // real one.
  jest.restoreAllMocks();
  await sandbox.release();
  phone.kill();
});

// The cuts come ever later: at the request for the new sign-in, at the clients, at the visits. The
// first two requests never reach the services; the third is answered, but the answer is lost.
test.each<[string, RegExp, boolean]>([
  ['on the way to the new sign-in', /oauth.token/, false],
  ['before the clients', /resident\?/, false],
  ['before the visits', /calendar-with/, true],
])('a switch that is cut off %s leaves the carer where she was', async (_, path, isReached) => {
  const agency = agencyName();
  cutOff(path, isReached);
  expect(await trySwitch()).toContain('Please try again');
  jest.restoreAllMocks();
  // The logout is put only once all records of the other agency are there, so a switch that fails
  // earlier must not have caused one.
  expect(phone.count('LOGOUT')).toBe(0);
  expect(agencyName()).toBe(agency);
  expect(names()).toHaveLength(4);
  // In the last two rows the request for a new sign-in was let through before the cut. The note
  // shows that the phone still sends under the old agency's.
  await recordNote();
  // The same phone can switch as soon as the requests get through, without a restart or a new
  // sign-in.
  expect(await trySwitch()).toContain('Successfully switched');
  expect(names()).toEqual(['Nora']);
  await recordNote();
});

test('without a signal from then on, the other agency’s clients and visits are there', async () => {
  const { id } = other();
  let isGone = false;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    // The signal goes with the first LOGOUT, the moment at which the records are exchanged.
    // `isGone` keeps it away after the restart, as the new phone has counted no LOGOUT yet.
    if (isGone || phone.count('LOGOUT')) throw new TypeError('Network request failed');
    return realFetch(url, options);
  });
  expect(await trySwitch()).toContain('Successfully switched');
  isGone = true;
  await phone.until(isOpen);
  // Writes out what is still waiting to be stored; the restarted app has nothing else to go by.
  await phone.persistor.flush();
  phone.kill();
  await startApp();
  // With every request failing, user, clients and visits can only come from what the phone has
  // stored.
  expect(getCurrentUser(phone.state)?.agency_id).toBe(id);
  expect(names()).toEqual(['Nora']);
  const days = Object.values(phone.state.visits.visitsPerDay);
  expect(days.some((day) => day?.visits.some(({ agency_id }) => agency_id === id))).toBe(true);
});

test('an app that is ended in the middle of a switch sends nothing under the other agency’s sign-in', async () => {
  // Holds the request for the clients, so that the switch stands still after its new sign-in and
  // before any record is exchanged.
  await sandbox.rule({ path: '/resident$', hold: true });
  const agency = getCurrentUser(phone.state)!.agency_id;
  phone.dispatch(selectAgency(other()));
  // A status of null marks a request that has arrived and is not answered yet. The sandbox is
  // asked again and again, since this does not show in the state of the phone.
  while (!(await sandbox.requests('/resident$')).some(({ status }) => status === null))
    await new Promise((resolve) => setTimeout(resolve, 10));
  await phone.persistor.flush();
  phone.kill();
  await sandbox.release();
  await startApp();
  await recordNote();
  // The stored sign-in has to match the stored records: both still belong to the first agency.
  expect((await getAuthenticationToken()).user.identity.user.agency_id).toBe(agency);
  phone.dispatch(reinitializeApp());
  await phone.until(() => phone.count('GET_RESIDENTS_LIST_SUCCESS') > 0);
  expect(names()).toHaveLength(4);
});

test('a new sign-in whose answer got lost is asked for at once, and opens the agency that was chosen', async () => {
  const { id } = other();
  // The request does reach the services here: they give out a new sign-in that the phone never
  // gets to see.
  cutOff(/oauth.token/);
  expect(await trySwitch()).toContain('Please try again');
  jest.restoreAllMocks();
  // The services now refuse the old sign-in, so this try ends in need_relogin and not in a
  // snackbar; its message is of no interest.
  await trySwitch();
  expect(phone.state.relogin.need_relogin).toBe(true);
  // Until the new sign-in the present agency's clients stay on the phone.
  expect(names()).toHaveLength(4);
  await signIn();
  // The relogin remembers the agency that the failed switch was meant for, so the code leads there
  // and not back to the old one.
  await phone.until((state) => getCurrentUser(state)?.agency_id === id && isOpen(state));
  expect(phone.state.relogin.need_relogin).toBe(false);
  expect(names()).toEqual(['Nora']);
  await recordNote();
});

test('a photo that can not be stored holds up no switch, and goes out once the carer is back', async () => {
  const file_path = `data:image/jpeg;base64,${btoa('a picture')}`;
  const file_id = getFileIdFromLocalPath(file_path);
  const photo = {
    file_id,
    file_path,
    filename: 'carer_x_a.jpg',
    mime_type: 'image/jpeg',
    care_recipient_id: phone.state.careRecipients.residents[0]!.id,
    caregiver_id: getCurrentUser(phone.state)!.id,
    visit_id: 'visit-1',
    observation_id: 'observation-1',
  };
  // Only the storing of photos fails; everything that the switch itself needs is still answered.
  await sandbox.rule({ path: '/store/photos', status: 503 });
  phone.dispatch(requestMediaUpload(photo));
  await phone.until(() => phone.count('MEDIA_UPLOAD_FAILURE') === 1);
  expect(await trySwitch()).toContain('Successfully switched');
  await sandbox.release();
  await phone.until(isOpen);
  // The photo is still not stored after the first switch, which shows that the switch did not wait
  // for it.
  expect((await sandbox.world()).files[file_id]?.complete).not.toBe(true);
  // other() is now the first agency, so this switch leads back to where the photo was taken.
  expect(await trySwitch()).toContain('Successfully switched');
  phone.connect(false);
  phone.connect(true);
  // The state soon forgets what has arrived.
  await phone.until(() => phone.count('MEDIA_UPLOAD_SUCCESS') === 1);
  expect((await sandbox.world()).files[file_id]?.complete).toBe(true);
});

test('an account that is closed at one agency is open at the other', async () => {
  const { id: me } = getCurrentUser(phone.state)!;
  const closed = other();
  // Closed only after the sign-in, so the carer learns of it from the refused switch.
  await sandbox.change({ people: { [me]: { memberships: { [closed.id]: { isClosed: true } } } } });
  expect(await trySwitch()).toContain(`${closed.name} has no active account for you`);
  // The refusal concerns the other agency alone and must not mark the account at the present one
  // as inactive.
  expect(phone.state.user.isAccountInactive).toBe(false);
  await recordNote();
  // A refusal must not set off one renewal after another: at most four requests for a token may
  // have been made.
  expect(await tokensAsked()).toBeLessThan(5);
});
