import isEqual from 'fast-deep-equal';
import { call, put, select, spawn, take } from 'typed-redux-saga';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { CurrentUser, SignedInUser } from '@/domain/user';
import { HttpError } from '@/services/HttpError';
import { fetchList } from '@/services/requests/fetchList';
import { fetchRecord } from '@/services/requests/fetchRecord';
import { buildPath } from '@/services/requests/http';
import { numberOfCode } from '@/services/requests/numberOfCode';
import { requestTokenInfo, type TokenResponse } from '@/services/requests/oauth';
import { getAuthenticationToken, isFresh, keepSignIn, renewStoredToken } from '@/services/requests/session';
import { deletePasscode, isPasscodeUnreadable } from '@/services/secrets/passcode';
import { secureStorage } from '@/services/secrets/secureStorage';
import { isTokeninfoRefreshEnabled } from '@/services/vendors/featureFlags';
import { setAttributes } from '@/services/vendors/tracing';
import { decodeToken } from '@/utils/decodeToken';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { performInitialLogin, reinitializeApp } from '../app/appActions';
import { isNetworkAvailable } from '../app/appSelectors';
import { getAgencyBannerDetails } from '../banner/bannerSteps';
import { getResidentsListFailed, getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import type { CareRecipientRecord } from '../careRecipients/careRecipientsTypes';
import { getAllCareRecipientSettings } from '../careRecipientSettings/careRecipientSettingsSteps';
import { reportError } from '../errorStore/errorStoreActions';
import { setHasPasscode } from '../passcode/passcodeActions';
import { needRelogin } from '../relogin/reloginActions';
import { shouldShowReloginScreen } from '../relogin/reloginSelectors';
import type { RootState } from '../rootState';
import { setUserSettings } from '../userSettings/userSettingsActions';
import type { UserSettingsState } from '../userSettings/userSettingsTypes';
import { runUntilLogout } from '../watchers';
import { isCarerOfAnyRecipient, isCareCircleMember } from './careCircleSelectors';
import {
  loginSuccess,
  phoneNumberChanged,
  setFamilyAccess,
  startLoading,
  unlinkedFromAllCareRecipients,
} from './userActions';
import {
  getCurrentUserAgencyId,
  getIdentity,
  getMember,
  hasBeenCareCircleMember,
  isLoggingIn,
  isUserLoggedIn,
} from './userSelectors';

/** The stored token, or nothing. That it is gone for good, the app has heard from the token store itself. */
export function* getTokenFromStorage() {
  try {
    return yield* call(getAuthenticationToken);
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
    return undefined;
  }
}

/** Until something of the app shows. */
export function* waitToFinishLoggingIn() {
  while (yield* select(isLoggingIn)) yield* take('*');
}

export const scopesOf = ({ access_token }: TokenResponse) =>
  decodeToken(access_token)?.scope?.split(' ').filter(Boolean) ?? [];

/** Nobody meets the passcode of whoever held the phone before, nor one that this version cannot read. */
function* forgetForeignPasscode() {
  const isSameCarer = yield* select(isUserLoggedIn);
  if (isSameCarer && !(yield* call(isPasscodeUnreadable))) return;
  yield* call(deletePasscode);
  yield* put(setHasPasscode(false));
}

/** Makes the token that of the signed-in person and opens the app. For a reinitialisation it is stored already. */
export function* storeUserAndInitializeApp(token: TokenResponse, isReinitialisation: boolean) {
  if (!isReinitialisation) {
    yield* call(forgetForeignPasscode);
    yield* call(keepSignIn, token);
  }
  try {
    yield* call(secureStorage.setItem, 'user', JSON.stringify(token.user.identity.user));
    yield* call(secureStorage.setItem, 'isDeviceIdRegistered', 'false');
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
  }
  yield* call(numberOfCode.forget);
  // Raised first: else the home screen would be drawn for a moment with a first page that is not yet known.
  yield* put(startLoading());
  yield* put(loginSuccess(token.user, scopesOf(token)));
  yield* put(isReinitialisation ? reinitializeApp() : performInitialLogin());
}

const digitsOf = (text?: string | null) => (text ?? '').replace(/\D/g, '');

/** However the office has typed it: "07400 123456" is no other number than "7400123456". */
const plainNumber = ({ country_code, phone_number }: CurrentUser) =>
  phone_number ? digitsOf(country_code) + digitsOf(phone_number).replace(/^0+/, '') : undefined;

export const isNumberOf = (user: CurrentUser, phoneNumber: string) =>
  plainNumber(user) === digitsOf(phoneNumber);

function hasOtherPhoneNumber(fresh: CurrentUser, known: CurrentUser) {
  const [freshNumber, knownNumber] = [plainNumber(fresh), plainNumber(known)];
  return !!freshNumber && !!knownNumber && freshNumber !== knownNumber;
}

interface FetchedUser {
  user: SignedInUser;
  scopes: string[];
  isRenewed: boolean;
}

async function fetchUserByAccessToken(stored: TokenResponse): Promise<FetchedUser> {
  const withRights = !!stored.refresh_token && !isTokeninfoRefreshEnabled();
  const { user } = await requestTokenInfo(stored.access_token, { withRights });
  return { user, scopes: scopesOf(stored), isRenewed: false };
}

/**
 * Renews the token only when it must be: a service may take a refresh token once, so a renewal whose answer gets lost,
 * with the connection or with the app, costs the carer a new sign-in.
 */
async function fetchUser(stored: TokenResponse, isReloginDue: boolean): Promise<FetchedUser> {
  if (!stored.refresh_token || isTokeninfoRefreshEnabled()) return fetchUserByAccessToken(stored);
  if (isFresh(stored) && !isReloginDue) {
    try {
      return await fetchUserByAccessToken(stored);
    } catch (error) {
      if (!(error instanceof HttpError) || error.status !== 401) throw error;
    }
  }
  const renewed = await renewStoredToken();
  return { user: renewed.user, scopes: scopesOf(renewed), isRenewed: true };
}

function* fetchUserSettings(userId: string) {
  const settings = yield* call(fetchRecord<UserSettingsState>, buildPath`/caregivers/${userId}/settings`);
  yield* put(setUserSettings(settings));
}

/** Whoever followed somebody's care doesn't become a carer once nobody lets them do so any more. */
export function* followFamilyAccess() {
  const state = yield* select((root: RootState) => root);
  const isMember = isCareCircleMember(state);
  // Without clients nothing can be said yet.
  if (!isMember && !(hasBeenCareCircleMember(state) && state.careRecipients.residents.length)) return;
  const access = { member: getMember(state), isLost: !isMember && !isCarerOfAnyRecipient(state) };
  if (!isEqual(access, state.user.familyAccess)) yield* put(setFamilyAccess(access));
}

/** Whether the last refresh has brought everything. */
let isUserComplete = true;
export const isUserUpToDate = () => isUserComplete;

/** Brings the signed-in person, their rights and their settings up to date. */
export function* refreshUser() {
  isUserComplete = false;
  const stored = yield* call(getTokenFromStorage);
  if (!stored) return;
  try {
    const { user, scopes, isRenewed } = yield* call(
      fetchUser,
      stored,
      yield* select(shouldShowReloginScreen),
    );
    const identity = yield* select(getIdentity);
    const known = identity?.user;
    const fresh = user.identity.user;
    if (fresh.id !== known?.id) throw new ErrorWithContext('The sign-in service answered for another user');
    // The account may not have been closed yet when the app was last ended.
    const hasChanged = yield* select((state: RootState) => state.user.hasPhoneNumberChanged);
    if (hasChanged || hasOtherPhoneNumber(fresh, known)) yield* put(phoneNumberChanged());

    const isReloginDue = yield* select(shouldShowReloginScreen);
    // What an answer leaves out, it doesn't take from a carer in the middle of a visit.
    const whole = { ...identity, ...user.identity, user: { ...known, ...fresh } };
    yield* put(loginSuccess({ ...user, identity: whole }, scopes));
    yield* call(followFamilyAccess);
    // Only a renewed token proves that the sign-in still holds.
    if (isReloginDue && !isRenewed) yield* put(needRelogin());

    const areSettingsHere = yield* call(getAllCareRecipientSettings);
    yield* call(fetchUserSettings, fresh.id);
    isUserComplete = areSettingsHere;
  } catch (error) {
    if (yield* select(isNetworkAvailable)) yield* put(reportError(error));
  }
}

/** Whoever needs the clients asks for them: on a slow connection the first to ask may be the last to be answered. */
const lists = { asked: 0, taken: 0 };

function* fetchResidents() {
  const turn = ++lists.asked;
  try {
    // Only a list counts: an odd answer must not make the account look unlinked from everybody.
    const residents = yield* call(fetchList<CareRecipientRecord>, '/resident?status=active');
    if (turn < lists.taken) return true;
    lists.taken = turn;
    yield* put(getResidentsListSuccess(residents));
    setAttributes({ linkedActiveClients: residents.length });
    if (!residents.length) {
      yield* put(unlinkedFromAllCareRecipients());
      return undefined;
    }
    yield* spawn(runUntilLogout, getAgencyBannerDetails);
    yield* call(refreshUser);
    return true;
  } catch (error) {
    yield* put(getResidentsListFailed());
    yield* put(reportError(error));
    return false;
  }
}

/** The latest request for the clients; `hasBrought` tells in the end whether it brought any. */
let latest: { startedAt: number; isUnderWay: boolean; hasBrought: Promise<boolean> } | undefined;

/** True with clients, nothing without any, false when they could not be asked for. Never fails. */
export function* getResidentsList() {
  let end = (_hasBrought: boolean) => undefined as void;
  const hasBrought = new Promise<boolean>((resolve) => (end = resolve));
  const request = { startedAt: performance.now(), isUnderWay: true, hasBrought };
  latest = request;
  let result: boolean | undefined;
  try {
    result = yield* fetchResidents();
    return result;
  } finally {
    request.isUnderWay = false;
    end(!!result);
  }
}

/**
 * The clients of visits that have just come, unless they were asked for since a moment of `performance.now()`. At a start
 * they are asked for as well, and mostly it is these.
 */
export function* getResidentsOf(visits: readonly ScheduledVisit[], since: number) {
  const isNew = latest && (latest.isUnderWay || latest.startedAt >= since);
  if (isNew && (yield* call(() => latest?.hasBrought))) {
    const known = yield* select(({ careRecipients }: RootState) =>
      careRecipients.residents.map(({ id }) => id),
    );
    const myAgency = yield* select(getCurrentUserAgencyId);
    const isKnown = ({ agency_id, care_recipient_id }: ScheduledVisit) =>
      agency_id !== myAgency || known.includes(care_recipient_id);
    if (visits.every(isKnown)) return;
  }
  yield* call(getResidentsList);
}
