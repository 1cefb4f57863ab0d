/*
 * Runs sign-in, refresh, agency switch, passcode and logout from action to stored state: a
 * `TestPhone` runs the sagas it is started with, and `sandbox` answers as the services. Each test
 * gets a freshly reset sandbox and a new phone, dispatches actions as the screens would, and waits
 * with `until` on the state or on the count of an action type. Rules on the sandbox hold, delay or
 * refuse single paths, which puts an answer at the very moment a test is about. The secure store,
 * the query cache and the logout worker live outside the phone's state, so the tests look at them
 * separately and the clean-up waits for the logout.
 */
import { AgencyPermissions } from '@/domain/permissions';
import { getToday } from '@/i18n/times/dates';
import { files } from '@/services/disk/files';
import stateStorage from '@/services/disk/stateStorage';
import envConfig from '@/services/envConfig';
import { endEarlierSession } from '@/services/records/goodbyes';
import { refreshToken, requestLoginCode, requestTokenWithPassword } from '@/services/requests/oauth';
import { queryClient } from '@/services/requests/queryClient';
import { settings as regions } from '@/services/requests/region';
import { deleteAuthenticationToken, getAuthenticationToken } from '@/services/requests/session';
import { hasPasscode, setPasscode } from '@/services/secrets/passcode';
import { secureStorage } from '@/services/secrets/secureStorage';
import { connectEventBus } from '@/start/connectEventBus';
import { exampleNote } from '../../../test/basics/exampleEvents';
import { sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { appStateUpdate, reinitializeApp } from '../app/appActions';
import { initSaga } from '../app/initSaga';
import { chooseFirstScreen } from '../app/openingSteps';
import { getResidentsList } from '../careRecipients/careRecipientsActions';
import { getAllRecipients } from '../careRecipients/careRecipientsSelectors';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { removeMedia, requestMediaUpload } from '../mediaSender/mediaSenderActions';
import { goodbyeSaga } from '../oAuth/goodbyeSaga';
import { loginSaga } from '../oAuth/loginSaga';
import { isLogoutRunning } from '../oAuth/logoutWorker';
import { requestCode, selectAgency } from '../oAuth/oAuthActions';
import { oauthSaga } from '../oAuth/oauthSaga';
import {
  checkPasscode,
  checkPasscodeReset,
  hidePasscodeScreen,
  setPasscode as createPasscode,
  showPasscodeScreen,
  types as passcodes,
} from '../passcode/passcodeActions';
import { passcodeSaga } from '../passcode/passcodeSaga';
import { hideGenericPopup } from '../popup/popupActions';
import { ReduxRegionStorage } from '../regionSettings/ReduxRegionStorage';
import type { RootState } from '../rootState';
import { attemptGetVisits } from '../visits/visitsActions';
import { visitsSaga } from '../visits/visitsSaga';
import { loginWithPassword, loginWithToken, logout, refreshUser, replaceSession } from './userActions';
import { userSaga } from './userSaga';
import {
  getAgenciesWithInfo,
  getCurrentTimezone,
  getCurrentUser,
  isLockedOut,
  isUserLoggedIn,
} from './userSelectors';

/**
 * The numbers are written with spaces, as somebody would type them. In the world called 'day', the
 * first two can sign in, while the account of the third is inactive.
 */
const mara = '+44 7400 123456';
const tobias = '+44 7400 123457';
const priya = '+44 7400 123458';

const sandbox = sandboxForTests();
let phone: TestPhone;

beforeAll(async () => {
  // Both functions look up `phone` when they are called. The bus is connected once, before there
  // is a phone, and later tests replace the phone, so a reference taken here would be undefined.
  connectEventBus({
    dispatch: (action: never) => phone.dispatch(action),
    getState: () => phone.state,
  } as never);
});

/**
 * Neither `visitsSaga` nor `goodbyeSaga` is in this set. A test that needs one of them starts its
 * own phone and assigns it to `phone`, so that the helpers and the clean-up act on the right one.
 */
const startApp = async () => {
  phone = await TestPhone.start(initSaga, loginSaga, oauthSaga, passcodeSaga, userSaga);
};

beforeEach(async () => {
  // The services are reset before the app starts, so that nothing the start asks for is answered
  // from the world of the previous test.
  await sandbox.reset('day');
  await startApp();
});

afterEach(async () => {
  // Held answers are let go first, since a logout could wait for one. The phone is killed last
  // because its sagas carry out the logout, and `isLogoutRunning` takes no phone: a logout still
  // under way would reach into the next test.
  await sandbox.release();
  phone.dispatch(logout(true));
  await phone.until(() => !isLogoutRunning(), 6000);
  phone.kill();
});

/**
 * Being logged in is not enough: until `initLoading` ends, the clients and rights that the tests
 * read may still be on their way. It does not tell who is signed in, so a test that changes the
 * person or the agency needs a further condition.
 */
const isOpen = (state: RootState) => isUserLoggedIn(state) && !state.user.initLoading;
const firstnames = () => phone.state.careRecipients.residents.map(({ firstname }) => firstname);

async function enterCode(number: string) {
  // Counted beforehand, because a second code in the same test would otherwise be satisfied by the
  // first challenge and be entered too early. How the sign-in ends is left to the caller, as some
  // tests expect it to fail.
  const sentBefore = phone.count('OAUTH_CHALLENGE_SUCCESS');
  phone.dispatch(requestCode(number));
  await phone.until(() => phone.count('OAUTH_CHALLENGE_SUCCESS') > sentBefore);
  phone.dispatch(loginWithPassword(await sandbox.code(number)));
}

/**
 * Meant for a phone on which nobody is signed in: with a session already open, `isOpen` could hold
 * before the new code has had any effect.
 */
async function signIn(number = mara) {
  await enterCode(number);
  await phone.until(isOpen, 8000);
}

/**
 * Gives an action that still has to be dispatched. The event then waits in `eventSender.buffer`,
 * and a test that wants it gone dispatches `EVENTS_COLLECTED` with the buffer itself.
 */
const unsentEvent = () =>
  queueEventForCollection(
    exampleNote({ id: 'tea', timestamp: new Date().toISOString(), caregiver_id: 'mara' }),
  );

const photo = {
  file_id: 'photo',
  file_path: '/photo.jpg',
  filename: 'photo.jpg',
  mime_type: 'image/jpeg',
  care_recipient_id: 'ivy',
  caregiver_id: 'mara',
  visit_id: 'lunch',
  observation_id: 'tea',
};

/**
 * Worked out anew at each call, relative to the current agency: after a switch it gives the one
 * just left. Keep the result in a variable if it is needed on both sides of a switch.
 */
const otherAgency = () => getAgenciesWithInfo(phone.state).find(({ isCurrent }) => !isCurrent)!;
const popup = () => phone.state.popup.title;

/** Resolves once a request to the path waits for its answer. */
async function untilAsked(path: string) {
  // A status of null marks a request that has arrived but has no answer yet. Use this with a rule
  // that holds the path: a quick answer could fall between two looks, and the loop would then run
  // until the test times out.
  while (!(await sandbox.requests(path)).some(({ status }) => status === null)) {
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

test.each([
  ['a list', '/resident$', {}],
  ['a renewed token', '/oauth/token$', { accessSeconds: -1 }],
])("%s that arrives after the logout is nobody's", async (_, path, tokens) => {
  // In the second case, access tokens have run out as soon as they are issued, so the app has to
  // renew one before it can ask for anything else. The first case changes nothing.
  await sandbox.change({ tokens });
  await signIn();
  queryClient.setQueryData(['messages'], ['For Mara']);
  // The rule comes after the sign-in, which uses the same paths and would otherwise be held
  // itself.
  await sandbox.rule({ path, hold: true });
  phone.dispatch(reinitializeApp());
  await untilAsked(path);
  phone.dispatch(logout(true));
  // The answer is let go only after the logout was dispatched, so it meets a session that is
  // ending. Written without a check, it would bring back the clients or the token.
  await sandbox.release();
  await phone.until(() => phone.count('LOGOUT_COMPLETE') === 1);
  expect(isUserLoggedIn(phone.state)).toBe(false);
  expect(firstnames()).toEqual([]);
  expect(await secureStorage.getItem('token')).toBeNull();
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

test('a passcode that outlived a deleted app is not asked for', async () => {
  // Stored before anybody signs in on a phone with no state, which is how a new installation finds
  // it: the iOS keychain keeps its entries when an app is deleted.
  await setPasscode('1234');
  await secureStorage.setItem('isDeviceIdRegistered', 'true');
  await signIn();
  expect(await hasPasscode()).toBe(false);
  expect(await secureStorage.getItem('isDeviceIdRegistered')).toBe('false');
});

test('a session that outlived a deleted app is ended at the next start, and no sign-in waits for it', async () => {
  await signIn();
  const { refresh_token, access_token } = await getAuthenticationToken();
  // The raw entry is kept and put back after the wipe. That leaves a token in the secure store
  // with no app state to go with it.
  const stored = (await secureStorage.getItem('token'))!;
  await TestPhone.wipe();
  await secureStorage.setItem('token', stored);
  phone = await TestPhone.start(initSaga, loginSaga, oauthSaga, passcodeSaga, userSaga, goodbyeSaga);
  await endEarlierSession();
  // Holding the logout proves that the next sign-in does not depend on it: the second carer gets
  // in while the first session's farewell is still unanswered.
  await sandbox.rule({ path: '/oauth/logout', hold: true });
  phone.connect(true);
  await untilAsked('/oauth/logout');
  await signIn(tobias);
  await sandbox.release();
  // The entry `goodbyes` disappears once nothing is left to tell. Only then can the old refresh
  // token be tried: the 400 shows that the services ended that session, not merely that the phone
  // forgot it.
  while (await secureStorage.getItem('goodbyes')) await new Promise((resolve) => setTimeout(resolve, 20));
  await expect(refreshToken({ access_token, refresh_token })).rejects.toMatchObject({ status: 400 });
  expect(await secureStorage.getItem('token')).toContain('Tobias');
});

test("after an agency switch only the new agency's clients are there", async () => {
  await signIn();
  expect(firstnames()).toHaveLength(4);
  // Holds one list only, the one asked for under the old agency. With `times: 1` the new agency's
  // request gets through, and the old list arrives after the switch, when it must not replace the
  // new one.
  await sandbox.rule({ path: '/resident$', hold: true, times: 1 });
  phone.dispatch(reinitializeApp());
  await untilAsked('/resident$');
  const before = getCurrentUser(phone.state)!.agency_id;
  await sandbox.rule({ path: '/agencies$', status: 500 });
  phone.dispatch(selectAgency(otherAgency()));
  // A switch includes a logout. `isOpen` alone already holds before the switch begins, so the
  // count makes sure that the old session has really gone.
  await phone.until((state) => phone.count('LOGOUT_COMPLETE') === 1 && isOpen(state));
  await sandbox.release();
  expect(firstnames()).toEqual(['Nora']);
  // The way back does not hang on another answer.
  expect(otherAgency().id).toBe(before);
});

test('a switch waits for what is unsent, and leaves a sign-in that still works', async () => {
  await signIn();
  const agency = otherAgency();
  // The delay leaves a gap between choosing the agency and receiving its token. The photo is
  // queued in that gap, so looking for unsent work only at the start of the switch would miss it.
  await sandbox.rule({ path: '/oauth/token', delayMs: 100 });
  phone.dispatch(selectAgency(agency));
  phone.dispatch(requestMediaUpload(photo));
  await phone.until((state) => state.popup.displayGenericPopup);
  expect(popup()).toContain('still being saved');
  // The switch was given up before any logout, and `initLoading` has to be false again, or the
  // carer would be left looking at a loading app.
  expect(phone.count('LOGOUT')).toBe(0);
  expect(phone.state.user.initLoading).toBe(false);
  await sandbox.release();

  // With the photo gone nothing is unsent, and the same switch goes through. That no new sign-in
  // is needed shows that the abandoned attempt did not use up the session.
  phone.dispatch(removeMedia(photo.file_id));
  phone.dispatch(selectAgency(agency));
  await phone.until((state) => phone.count('LOGOUT_COMPLETE') === 1 && isOpen(state));
  expect(getCurrentUser(phone.state)?.agency_id).toBe(agency.id);
  expect(phone.state.relogin.need_relogin).toBe(false);
});

test('on a dead connection the next carer signs in after a few seconds, and stays', async () => {
  await signIn();
  // The logout gets no answer until the next carer is in. When the answer comes after all, it
  // belongs to the old session and must remove neither the new user nor the new token.
  await sandbox.rule({ path: '/oauth/logout', hold: true });
  phone.dispatch(logout());
  await enterCode(tobias);
  await phone.later(isOpen);
  await sandbox.release();
  expect(getCurrentUser(phone.state)?.firstname).toBe('Tobias');
  expect(await secureStorage.getItem('token')).toContain('Tobias');
});

test('a logout without a signal is told later, after a restart and under the next sign-in', async () => {
  await signIn();
  const { refresh_token, access_token } = await getAuthenticationToken();
  await secureStorage.setItem('deviceId', 'this phone');
  // Rejects in the way React Native's `fetch` does without a network. `connect(false)` tells the
  // app the same, so the state and the requests agree.
  const noSignal = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  phone.connect(false);
  phone.dispatch(logout());
  await phone.until(() => phone.count('LOGOUT_COMPLETE') === 1);
  // Writing to disk is deferred, so it is forced before reading. Otherwise the check could see the
  // state from before the logout.
  await phone.persistor.flush();
  const onDisk = JSON.stringify([...(await stateStorage.read(''))]);
  for (const secret of [access_token, 'Mara', 'Ivy']) expect(onDisk).not.toContain(secret);
  expect(await secureStorage.getItem('token')).toBeNull();
  // The old phone is stopped before the network works again, so whatever the services hear
  // afterwards comes from the restarted one.
  phone.kill();
  noSignal.mockRestore();

  phone = await TestPhone.start(initSaga, loginSaga, oauthSaga, passcodeSaga, userSaga, goodbyeSaga);
  // The access token runs out before there is a signal again.
  await sandbox.change({ tokens: { accessRevokedBefore: new Date().toISOString() } });
  // The first attempt fails, so the farewell must stay stored and be tried again. The loop below
  // keeps reporting a connection to prompt the next attempt.
  await sandbox.rule({ path: '/oauth/logout', status: 503, body: {}, times: 1 });
  await signIn(tobias);
  phone.connect(true);
  while (await secureStorage.getItem('goodbyes')) {
    phone.connect(true);
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  // The 400 shows that the old session has ended, although its access token had run out by then.
  // The last logout was answered with 204, and the device was deregistered under the id stored
  // before the logout.
  await expect(refreshToken({ access_token, refresh_token })).rejects.toMatchObject({ status: 400 });
  expect((await sandbox.requests('/oauth/logout')).at(-1)!.status).toBe(204);
  expect((await sandbox.requests('/deregister')).at(-1)!.body).toEqual({ device_token: 'this phone' });
  expect(getCurrentUser(phone.state)?.firstname).toBe('Tobias');
  expect(phone.state.relogin.need_relogin).toBe(false);
});

test('a start asks the services for each thing once, however late the visits come', async () => {
  await signIn();
  phone.kill();
  // Requests made by the sign-in are left out: only those after this count belong to the start
  // under test.
  const before = (await sandbox.requests()).length;
  phone = await TestPhone.start(initSaga, loginSaga, oauthSaga, passcodeSaga, userSaga, visitsSaga);
  await sandbox.rule({ path: '/calendar-with', delayMs: 500 });
  phone.connect(true);
  // Three things now ask for data at nearly the same time: the connection, the visits of today and
  // the restart. Slow visits give each of them the chance to ask again for what is already on its
  // way.
  phone.dispatch(attemptGetVisits(getToday(getCurrentTimezone(phone.state))));
  phone.dispatch(reinitializeApp());
  await phone.until(
    () => phone.count('GET_VISITS_SUCCESS') > 0 && phone.count('GET_CARE_GIVER_TASKS_SUCCESS') > 0,
  );
  const asked = (await sandbox.requests())
    .slice(before)
    .map(({ method, path, query }) => `${method} ${path} ${JSON.stringify(query)}`);
  // A set drops repeats, so the two lists are equal only if no method, path and query occurs
  // twice. Two identical requests among ten would leave nine on the right and fail. The same path
  // with another query counts as a different request.
  expect(asked).toEqual([...new Set(asked)]);
});

test('opening the app again spends no refresh token: its successor could get lost on the way', async () => {
  await signIn();
  const before = phone.count('SET_AGENCIES');
  phone.dispatch(reinitializeApp());
  await phone.until(() => phone.count('SET_AGENCIES') > before);
  // The one request is that of the sign-in. Reopening the app added none.
  expect(await sandbox.requests('/oauth/token$')).toHaveLength(1);

  // Once the services refuse the access token, it is renewed.
  const tokens = { accessRevokedBefore: new Date().toISOString() };
  await sandbox.change({ tokens });
  phone.dispatch(reinitializeApp());
  await phone.until(() => phone.count('SET_AGENCIES') > before + 1);
  expect(await sandbox.requests('/oauth/token$')).toHaveLength(2);
});

test('a refresh that brings nothing new leaves the rights the same object', async () => {
  await signIn();
  const { identity } = phone.state.user.user;
  const before = phone.count('LOGIN_SUCCESS');
  phone.dispatch(refreshUser());
  await phone.until(() => phone.count('LOGIN_SUCCESS') > before);
  // Compared by reference on purpose. Reselect selectors recompute when an input is another
  // object, even one with equal content, so a fresh copy would set off work and rendering for
  // nothing.
  expect(phone.state.user.user.identity).toBe(identity);
});

test('a refresh that is answered in part takes no right', async () => {
  await signIn();
  const { identity } = phone.state.user.user;
  const { id } = identity!.user;
  // The answer holds an id and a changed first name, and no permissions. The name must be taken
  // over and the rest of the identity kept: replacing it whole would take the carer's rights away.
  const body = { user: { identity: { user: { id, firstname: 'Marah' } } } };
  await sandbox.rule({ path: '/oauth/tokeninfo', status: 200, body });
  phone.dispatch(refreshUser());
  await phone.until((state) => getCurrentUser(state)?.firstname === 'Marah');
  expect(phone.state.user.user.identity).toEqual({
    ...identity,
    user: { ...identity!.user, firstname: 'Marah' },
  });
});

test('a token that is gone costs nothing that was recorded', async () => {
  await signIn();
  phone.dispatch(unsentEvent());
  // Without a token the app cannot go on, but an event is waiting. It therefore asks for a new
  // sign-in and keeps its state instead of logging out, which would lose the event.
  await deleteAuthenticationToken();
  phone.dispatch(reinitializeApp());
  await phone.until((state) => state.relogin.need_relogin);
  await enterCode(mara);
  await phone.until((state) => !state.relogin.need_relogin && isOpen(state));
  expect(phone.state.eventSender.buffer).toHaveLength(1);

  // What the sign-in started renews the token once more.
  await phone.until(() => phone.count('ORVANE_FLAGS_SUCCEEDED') === 2);
  // The same loss once more, now with an empty buffer: nothing has to be preserved, and the app
  // logs out.
  phone.dispatch({ type: 'EVENTS_COLLECTED', events: phone.state.eventSender.buffer });
  await deleteAuthenticationToken();
  phone.dispatch(reinitializeApp());
  await phone.until((state) => !isUserLoggedIn(state));
});

// Only a real empty list means that the carer has no clients. A 200 without a body and a 500 say
// nothing about them, so neither may mark the account as inactive.
test.each([
  ['an empty answer', { status: 200 }, false],
  ['an error', { status: 500, body: { error: 'x' } }, false],
  ['no clients', { status: 200, body: [] }, true],
])('%s instead of the clients', async (_, answer, isInactive) => {
  await sandbox.rule({ path: '/resident$', ...answer });
  await signIn();
  expect(phone.state.user.isAccountInactive).toBe(isInactive);
});

// A 400 with `invalid_grant` is a verdict on the code, and a 503 is none. The messages differ so
// that nobody is told to check a code that was never looked at.
test.each([
  ['refused', { status: 400, body: { error: 'invalid_grant' } }, 'Please check your code'],
  ['not checked', { status: 503, body: { error: 'x' } }, "we couldn't log you in. Please try again"],
])('a code that was %s', async (_, answer, message) => {
  await sandbox.rule({ path: '/oauth/token', ...answer });
  await enterCode(mara);
  await phone.until((state) => state.oAuth.oAuthFailure);
  expect(phone.state.snackbar?.message).toContain(message);
});

test('a sign-in for another person asks before it replaces the session', async () => {
  await signIn();
  // Gets a token for the second carer past the app, as a sign-in link would bring it. These calls
  // receive the number without spaces, whereas `requestCode` is given it as typed.
  await requestLoginCode(tobias.replace(/ /g, ''));
  const token = await requestTokenWithPassword(tobias.replace(/ /g, ''), await sandbox.code(tobias));

  // With an event unsent, the other person's token must not even lead to the question: the popup
  // asks to wait, and no logout begins.
  phone.dispatch(unsentEvent());
  phone.dispatch(loginWithToken(token.access_token));
  await phone.until((state) => state.popup.displayGenericPopup);
  expect(popup()).toContain('until Mara Ellison has finished');
  expect(phone.count('LOGOUT')).toBe(0);

  phone.dispatch(hideGenericPopup());
  phone.dispatch({ type: 'EVENTS_COLLECTED', events: phone.state.eventSender.buffer });
  // Nothing is waiting now, so the app offers to log out. The first carer stays signed in until
  // `replaceSession` confirms it.
  phone.dispatch(loginWithToken(token.access_token));
  await phone.until(() => popup().startsWith('Log out'));
  expect(getCurrentUser(phone.state)?.firstname).toBe('Mara');
  phone.dispatch(replaceSession());
  await phone.until((state) => getCurrentUser(state)?.firstname === 'Tobias' && isOpen(state));
});

test('a sign-in link for whoever is signed in costs them no code later', async () => {
  await signIn();
  const { access_token } = await getAuthenticationToken();
  const before = phone.count('PERFORM_INITIAL_LOGIN');
  // The action carries an access token alone. Storing it in place of the whole entry would drop
  // the refresh token, and the carer would need a code as soon as the access token ran out.
  phone.dispatch(loginWithToken(access_token));
  await phone.until((state) => phone.count('PERFORM_INITIAL_LOGIN') > before && isOpen(state), 8000);
  expect((await getAuthenticationToken()).refresh_token).toBeTruthy();
});

test("another agency's sign-in link takes nothing from the agency whose records wait", async () => {
  await signIn();
  const { agency_id } = getCurrentUser(phone.state)!;
  phone.dispatch(unsentEvent());
  phone.dispatch(requestCode(mara));
  // The second challenge, as the sign-in made the first. `enterCode` is not used here because it
  // cannot pass on an agency.
  await phone.until(() => phone.count('OAUTH_CHALLENGE_SUCCESS') === 2);
  phone.dispatch(loginWithPassword(await sandbox.code(mara), otherAgency().id));
  await phone.until((state) => state.popup.displayGenericPopup && isOpen(state));
  expect(popup()).toContain('please wait before switching');
  expect(getCurrentUser(phone.state)?.agency_id).toBe(agency_id);
  // State and secure store have to agree: a stored token for the other agency would send the
  // waiting records under the wrong one.
  expect((await getAuthenticationToken()).user.identity.user.agency_id).toBe(agency_id);
});

// The first number is the carer's own in national form, with a leading 0 in place of +44, and must
// count as unchanged. The second has other digits, so it is another number even without a prefix.
test.each([
  ['07400 123456', false],
  ['7400999999', true],
])('the office enters the phone number %s: it is another one: %s', async (phone_number, isOther) => {
  await signIn();
  await sandbox.change({ people: { [getCurrentUser(phone.state)!.id]: { phone_number } } });
  const before = phone.count('LOGIN_SUCCESS');
  phone.dispatch(refreshUser());
  await phone.until(() => phone.count('LOGIN_SUCCESS') > before);
  expect(phone.state.user.hasPhoneNumberChanged).toBe(isOther);
});

test('an inactive account cannot sign in, and does not spoil it for the next carer', async () => {
  await enterCode(priya);
  await phone.until((state) => state.oAuth.oAuthFailure);
  expect(phone.state.snackbar?.message).toContain('Your account is inactive.');
  // The refused sign-in must leave nothing behind: the next carer starts with an active account.
  await signIn();
  expect(phone.state.user.isAccountInactive).toBe(false);
});

test.each([
  ['closed', { active: false }],
  ['at another phone number', { phone_number: '7400999999' }],
])('an account that is %s leaves no client on the phone, but what waits to be sent', async (_, change) => {
  await signIn();
  phone.dispatch(unsentEvent());
  const names = firstnames();
  const stored = async () => {
    await phone.persistor.flush();
    return JSON.stringify([...(await stateStorage.read(''))]);
  };
  // Makes sure that the name is on disk to begin with. Without this, finding none later would
  // prove nothing.
  expect(await stored()).toContain(names[0]);
  await sandbox.change({ people: { [getCurrentUser(phone.state)!.id]: change } });
  // Only counts the calls, as the spy lets the real function run. `mockClear` sets the count to
  // zero in case an earlier test spied on it, too.
  const discard = jest.spyOn(files, 'discardShown').mockClear();
  // The services may still answer.
  for (const again of [false, true]) {
    // The second round starts from what is on disk while the account is still closed. Clients must
    // not come back, the unsent event must still be there, and the files are not discarded again:
    // one call for both rounds.
    if (again) {
      phone.kill();
      await startApp();
    }
    phone.dispatch(reinitializeApp());
    await phone.until((state) => state.user.isAccountInactive && !state.user.initLoading, 8000);
    const left = await stored();
    expect(names.filter((name) => left.includes(name!))).toEqual([]);
    expect(phone.state.tasks.tasksByCareRecipient).toEqual({});
    expect(phone.state.eventSender.buffer).toHaveLength(1);
  }
  expect(discard).toHaveBeenCalledTimes(1);
});

test('what another carer left in the secure store counts for nobody who signs in', async () => {
  await setPasscode('1234');
  await secureStorage.setItem('isDeviceIdRegistered', 'true');
  await signIn(tobias);
  // The screen is shown although no passcode is set: the old one was dropped, and this carer needs
  // one of their own.
  expect(phone.state.passcode).toMatchObject({ hasPasscodeSet: false, showPasscodeScreen: true });
  expect(await hasPasscode()).toBe(false);
  expect(await secureStorage.getItem('isDeviceIdRegistered')).toBe('false');
});

test('a new passcode outlives the reset that the service still asks for', async () => {
  await signIn(tobias);
  const id = getCurrentUser(phone.state)!.id;
  // The service asks for a reset until it hears of the new passcode. The waiting
  // `phone_passcode_set` event tells the phone that the request is out of date, so the passcode
  // stays.
  await sandbox.change({ people: { [id]: { shouldResetPasscode: true } } });
  await setPasscode('1234');
  phone.dispatch(
    queueEventForCollection({
      id: 'passcode',
      event_type: 'phone_passcode_set',
      timestamp: new Date().toISOString(),
      caregiver_id: id,
    }),
  );
  phone.dispatch(reinitializeApp());
  await phone.until(isOpen);
  expect(await hasPasscode()).toBe(true);

  // Once the event has left the buffer, nothing speaks against the service's request any more, and
  // the same answer now removes the passcode.
  phone.dispatch({ type: 'EVENTS_COLLECTED', events: phone.state.eventSender.buffer });
  phone.dispatch(reinitializeApp());
  await phone.until((state) => !state.passcode.hasPasscodeSet);
  expect(await hasPasscode()).toBe(false);
});

test('a forgotten passcode: first comes the sign-in that has run out, then the passcode again', async () => {
  await signIn(tobias);
  await setPasscode('1234');
  phone.dispatch(showPasscodeScreen());
  await sandbox.change({ tokens: { accessRevokedBefore: new Date().toISOString() } });
  // The access token is revoked and its renewal refused, so the question about the reset cannot be
  // answered without a new sign-in.
  await sandbox.rule({ path: '/oauth/token', status: 400, body: { error: 'invalid_grant' } });
  phone.dispatch(checkPasscodeReset());
  await phone.until(({ relogin, passcode }) => relogin.isLocked && passcode.showPasscodeScreen);
  // The refusal covers the path that checks codes, too. It has to be lifted first, or the new code
  // would be refused as well.
  await sandbox.release();
  await enterCode(tobias);
  await phone.until((state) => isOpen(state) && !state.relogin.need_relogin);
  expect(phone.state.passcode.showPasscodeScreen).toBe(true);
  expect(await hasPasscode()).toBe(true);
});

test('an app that outlives the day is brought up to date in the morning, once', async () => {
  const runs = () => phone.count('REFRESH_AGENCIES');
  const haveTasksArrived = (times: number) => () => phone.count('GET_CARE_GIVER_TASKS_SUCCESS') === times;
  const comeBack = () => phone.dispatch(appStateUpdate('active'));
  await signIn();
  phone.connect(true);
  await phone.until(haveTasksArrived(1));
  comeBack();
  const before = runs();

  // Moves the date on by 86,400,000 milliseconds, which is one day, and keeps it there. All that
  // follows happens on the same next morning.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_000);
  phone.connect(false);
  // Coming back without a connection must not use up the morning's refresh: the run counted below
  // is the first one after the connection returns, although both the connection and the return
  // could start one.
  comeBack();
  // One failed answer leaves the first run incomplete. The day counts as brought up to date only
  // when the tasks have arrived, so a second run follows, and after that a return starts none: two
  // in all.
  await sandbox.rule({ path: '/tasks$', status: 503, body: {}, times: 1 });
  phone.connect(true);
  comeBack();
  await phone.until(() => phone.count('REPORT_ERROR') > 0);
  expect(runs()).toBe(before + 1);
  // The tasks are still missing.
  await phone.until(() => {
    comeBack();
    return haveTasksArrived(2)();
  });
  comeBack();
  expect(runs()).toBe(before + 2);
  clock.mockRestore();
});

test.each([
  ['entered', checkPasscode, 'correct'],
  ['created', createPasscode, 'created'],
])('a passcode that was %s as the phone was put away opens it for nobody else', async (_, act, result) => {
  await signIn(tobias);
  await setPasscode('1234');
  phone.dispatch(act('1234'));
  // The app goes to the background before the passcode has been dealt with, so the success comes
  // in while nobody is known to be holding the phone.
  phone.dispatch(appStateUpdate('background'));
  await phone.until(({ passcode }) => passcode.result === result);
  // An hour passes on the steady clock, 3,600,000 milliseconds. Whoever comes back must be asked,
  // and the earlier result must not open the screen or still be shown on it.
  const steadyClock = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 3_600_000);
  const decisions = phone.count(passcodes.UNCOVER_APP);
  phone.dispatch(appStateUpdate('active'));
  await phone.until(() => phone.count(passcodes.UNCOVER_APP) > decisions);
  await phone.endPauses();
  expect(phone.state.passcode).toMatchObject({ showPasscodeScreen: true, loading: false, result: undefined });
  steadyClock.mockRestore();
});

test('whoever takes the phone up while a new passcode is being saved is asked for it', async () => {
  await signIn(tobias);
  phone.dispatch(createPasscode('1234'));
  // The screen is asked for while saving is still going on. When the saving succeeds it may end
  // the loading, but must not close a screen that was opened after it began.
  phone.dispatch(showPasscodeScreen());
  await phone.until(({ passcode }) => passcode.hasPasscodeSet);
  await phone.endPauses();
  expect(phone.state.passcode).toMatchObject({ showPasscodeScreen: true, loading: false, result: undefined });
});

test('the passcode of one agency guards the other, too, and a switch asks for it no second time', async () => {
  const permissions = { [AgencyPermissions.PASSCODE_VIEW]: true };
  const { people, agencies } = await sandbox.world();
  const [id] = Object.keys(people);
  const [first] = Object.keys(agencies);
  // The right to the passcode is granted in one agency alone, so the other by itself would give no
  // reason to ask.
  await sandbox.change({ people: { [id!]: { memberships: { [first!]: { permissions } } } } });
  phone.connect(true);
  await signIn();
  await setPasscode('1234');
  phone.dispatch(appStateUpdate('active'));
  await phone.until(({ passcode }) => passcode.hasPasscodeSet);
  phone.dispatch(checkPasscode('1234'));
  await phone.later(({ passcode }) => !passcode.showPasscodeScreen);
  await phone.until((state) => getAgenciesWithInfo(state).length > 1);
  const other = otherAgency();
  phone.dispatch(selectAgency(other));
  await phone.until((state) => isOpen(state) && getCurrentUser(state)?.agency_id === other.id);
  // The carer entered the passcode just before, so the switch does not ask again. Choosing the
  // first screen as a start does must ask, even though the current agency did not grant the right.
  expect(phone.state.passcode.showPasscodeScreen).toBe(false);
  await phone.run(() => chooseFirstScreen(true));
  expect(phone.state.passcode.showPasscodeScreen).toBe(true);
});

test('the passcode falls due after the time-out, and not for a moment of inactivity', async () => {
  await signIn(tobias);
  // Time away is measured on `performance.now`, which a change of the phone's clock does not move.
  // `at` sets it to the given second and reports whether the passcode is due.
  const steadyClock = jest.spyOn(performance, 'now');
  const start = performance.now();
  const at = async (seconds: number, appState: string) => {
    steadyClock.mockReturnValue(start + seconds * 1000);
    // Whoever comes back sees the app, or the question for the passcode, once that is decided.
    const decisions = phone.count(passcodes.UNCOVER_APP);
    phone.dispatch(appStateUpdate(appState));
    if (appState === 'active') await phone.until(() => phone.count(passcodes.UNCOVER_APP) > decisions);
    const isDue = phone.state.passcode.showPasscodeScreen;
    // Hidden after each step, so that the next result comes from that step and not from a screen
    // left open. The answer is read before.
    phone.dispatch(hidePasscodeScreen());
    return isDue;
  };
  phone.dispatch(hidePasscodeScreen());
  expect(await at(0, 'active')).toBe(true);
  await at(10, 'background');
  // Away from second 10 to 14, four seconds, which is too short to ask.
  expect(await at(14, 'active')).toBe(false);
  await at(20, 'background');
  // Being inactive on the way back must not restart the count. From second 20 it is 3600.2 seconds
  // and the passcode is due; counted from the inactive moment it would be 0.2 and nobody would be
  // asked.
  await at(3620, 'inactive');
  expect(await at(3620.2, 'active')).toBe(true);
  // Somebody sets the phone's clock to when it was put away.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await at(3700, 'background');
  // The date stands still while 3600 seconds pass on the steady clock. Measured by the date, no
  // time would have gone by and the app would stay open.
  expect(await at(7300, 'active')).toBe(true);
  clock.mockRestore();
  steadyClock.mockRestore();
});

describe('family', () => {
  test('is welcomed at the first sign-in', async () => {
    // Another world replaces the one from `beforeEach`. The phone has already started, but nobody
    // is signed in yet.
    await sandbox.reset('member');
    await signIn('+44 7400 123460');
    expect(phone.state.app.hasFamilyMemberBeenOnBoarded).toBe(false);
    expect(phone.state.passcode.showPasscodeScreen).toBe(true);
    // The app reads this entry when it initializes, so the state follows only after
    // `reinitializeApp`.
    await secureStorage.setItem('hasFamilyMemberBeenOnBoarded', 'true');
    phone.dispatch(reinitializeApp());
    await phone.until((state) => state.app.hasFamilyMemberBeenOnBoarded);
  });
});

test('a carer gets in as soon as the office has linked the first clients, with the passcode', async () => {
  await signIn(tobias);
  await setPasscode('1234');
  phone.dispatch(hidePasscodeScreen());
  // An empty list locks the carer out although the account exists. The rule stays in force over
  // the restart, so the app opens locked and learns of the passcode in that state.
  await sandbox.rule({ path: '/resident$', status: 200, body: [] });
  phone.dispatch(getResidentsList());
  await phone.until(isLockedOut);
  // Whoever finds the phone opens the app.
  phone.kill();
  await startApp();
  phone.dispatch(reinitializeApp());
  await phone.until((state) => state.passcode.hasPasscodeSet);
  await sandbox.release();
  phone.dispatch(getResidentsList());
  await phone.until((state) => !isLockedOut(state));
  expect(firstnames()).toContain('Ivy');
  // The clients arrive without a new sign-in. The lock must not have replaced the passcode, or
  // whoever holds the phone at that moment would see them.
  expect(phone.state.passcode.showPasscodeScreen).toBe(true);
});

test('an account that was closed while its sign-in ran out leaves no client on the phone either', async () => {
  await signIn();
  const { id } = getCurrentUser(phone.state)!;
  await sandbox.change({
    tokens: { accessRevokedBefore: new Date().toISOString() },
    people: { [id]: { active: false } },
  });
  // Refuses the renewal once only, since the codes entered afterwards are checked under the same
  // path.
  await sandbox.rule({ path: '/oauth/token$', status: 400, body: { error: 'invalid_grant' }, times: 1 });
  phone.dispatch(refreshUser());
  await phone.until((state) => state.relogin.need_relogin);
  // A colleague with a closed account tries the phone.
  await enterCode(priya);
  await phone.until((state) => state.oAuth.oAuthFailure);
  // The closed account of a colleague says nothing about the session on the phone, so its clients
  // stay. They go when the services report the same of the carer whose session it is.
  expect(firstnames()).toContain('Ivy');
  await enterCode(mara);
  await phone.until((state) => state.user.isAccountInactive);
  expect(firstnames()).toEqual([]);
});

test('whoever may follow nobody any more does not become a carer, also after a new sign-in', async () => {
  await sandbox.reset('member');
  const joan = '+44 7400 123460';
  await signIn(joan);
  const { id, agency_id } = getCurrentUser(phone.state)!;
  const [edith, george] = phone.state.careRecipients.residents;
  // Changes the right at the services, then waits for a completed refresh, so that the next line
  // sees its effect. The braces in the key are literal: the client's id is the outer key.
  const follow = async (recipient: { id: string } | undefined, isAllowed: boolean) => {
    const recipients = { [recipient!.id]: { 'cr:{{id}}:care_circle_app:view': isAllowed } };
    await sandbox.change({ people: { [id]: { memberships: { [agency_id!]: { recipients } } } } });
    const before = phone.count('LOGIN_SUCCESS');
    phone.dispatch(refreshUser());
    await phone.until(() => phone.count('LOGIN_SUCCESS') > before);
  };
  const seen = () => getAllRecipients(phone.state).map((one) => one.id);

  await follow(edith, false);
  expect(seen()).toEqual([george!.id]);
  // One client remains, so the app stays usable. Only when the last right is gone is the user
  // locked out, and not shown the app as a carer would see it.
  expect(isLockedOut(phone.state)).toBe(false);
  await follow(george, false);
  await phone.until(isLockedOut);
  phone.dispatch(logout(true));
  await phone.until((state) => !isUserLoggedIn(state) && !isLogoutRunning(), 6000);
  await signIn(joan);
  // The lock has to be worked out from the new answers, as the logout ended the old session. A
  // right given back lifts it with a mere refresh.
  expect(isLockedOut(phone.state)).toBe(true);
  await follow(edith, true);
  await phone.until((state) => !isLockedOut(state));
  expect(seen()).toEqual([edith!.id]);
});

test("a number that this region's services don't know is asked for in the other one", async () => {
  const region = new ReduxRegionStorage({ getState: () => phone.state, dispatch: phone.dispatch } as never);
  // The region settings are shared by the whole module, so they are tied to this test's phone
  // before a code is asked for.
  regions.setStore(region);
  Object.assign(envConfig, { API_URL_DE: `${sandbox.url}/de/core` });
  await sandbox.reset('german');
  phone.dispatch(requestCode('+49 1512 999999'));
  await phone.until((state) => state.oAuth.oAuthFailure);
  // Neither region knows this number, so the app goes back to the region it began with and does
  // not stay in the one it tried last.
  expect(region.getLocale()).toBe('GB');
  await signIn('+49 1512 3456789');
  expect([region.getLocale(), getCurrentUser(phone.state)?.firstname]).toEqual(['DE', 'Jana']);
  // Puts the region back, as the number found in the other one had changed it for good.
  region.setLocale('GB');
});
