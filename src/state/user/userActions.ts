/*
 * Builds the plain action objects for sign-in, logout, the agencies and the closing of an account.
 * Some ask for work, as REFRESH_USER does, and others carry a result that `userReducer` writes
 * into the state, as SET_AGENCIES does. PHONE_NUMBER_CHANGED and UNLINKED_FROM_ALL_CARE_RECIPIENTS
 * do both: the reducer sets a flag, and `userSaga` answers with ATTEMPT_DEACTIVATE_ACCOUNT, which
 * may end in DEACTIVATE_ACCOUNT.
 */
import type { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import type { Agency, SignedInUser } from '@/domain/user';
import type { AuthCode } from '@/services/requests/oauth';
import type { FamilyAccess, LogoutReason } from './userTypes';

/**
 * `as const` keeps each value a literal type. Were they plain strings, the type of an action would
 * no longer tell which fields it carries.
 */
export const types = {
  LOGIN_WITH_PASSWORD: 'LOGIN_WITH_PASSWORD',
  LOGIN_WITH_TOKEN: 'LOGIN_WITH_TOKEN',
  LOGIN_WITH_AUTH_CODE: 'LOGIN_WITH_AUTH_CODE',
  LOGIN_REPLACE_SESSION: 'LOGIN_REPLACE_SESSION',
  LOGIN_SUCCESS: 'LOGIN_SUCCESS',
  LOGIN_FAILURE: 'LOGIN_FAILURE',
  LOGOUT: 'LOGOUT',
  LOGOUT_COMPLETE: 'LOGOUT_COMPLETE',
  START_LOADING: 'START_LOADING',
  STOP_LOADING: 'STOP_LOADING',
  SET_AGENCIES: 'SET_AGENCIES',
  REFRESH_USER: 'REFRESH_USER',
  REFRESH_AGENCIES: 'REFRESH_AGENCIES',
  PHONE_NUMBER_CHANGED: 'PHONE_NUMBER_CHANGED',
  UNLINKED_FROM_ALL_CARE_RECIPIENTS: 'UNLINKED_FROM_ALL_CARE_RECIPIENTS',
  ATTEMPT_DEACTIVATE_ACCOUNT: 'ATTEMPT_DEACTIVATE_ACCOUNT',
  DEACTIVATE_ACCOUNT: 'DEACTIVATE_ACCOUNT',
  SET_FAMILY_ACCESS: 'SET_FAMILY_ACCESS',
} as const;

/** `password` is the code that was texted. */
export const loginWithPassword = (password: string, agencyId?: string) =>
  ({ type: types.LOGIN_WITH_PASSWORD, password, agencyId }) as const;
export const loginWithToken = (token: string) => ({ type: types.LOGIN_WITH_TOKEN, token }) as const;
/**
 * The fields of the code lie beside `type`, not under a key of their own. They are spread last, so
 * a field called `type` among them would win.
 */
export const loginWithAuthCode = (authCode: AuthCode) =>
  ({ type: types.LOGIN_WITH_AUTH_CODE, ...authCode }) as const;
/** Signs the person in whose sign-in waits for the present one to log out. */
export const replaceSession = () => ({ type: types.LOGIN_REPLACE_SESSION }) as const;
/**
 * Comes with each successful refresh too, not only after a sign-in. Scopes that are left out
 * become an empty list, which replaces those in the state.
 */
export const loginSuccess = (user: SignedInUser, scopes: string[] = []) =>
  ({ type: types.LOGIN_SUCCESS, user, scopes }) as const;
export const loginFailure = () => ({ type: types.LOGIN_FAILURE }) as const;

/** Unless forced, the logout is held back while visits are in progress or records wait to be sent. */
export const logout = (force = false, reason?: LogoutReason) =>
  ({ type: types.LOGOUT, force, reason }) as const;
export const logoutComplete = (reason?: LogoutReason) => ({ type: types.LOGOUT_COMPLETE, reason }) as const;

/**
 * Until `stopLoading`, `isLoggingIn` stays true and `waitToFinishLoggingIn` keeps waiting.
 */
export const startLoading = () => ({ type: types.START_LOADING }) as const;
export const stopLoading = () => ({ type: types.STOP_LOADING }) as const;

export const setAgencies = (agencies: Agency[]) => ({ type: types.SET_AGENCIES, agencies }) as const;
export const refreshUser = () => ({ type: types.REFRESH_USER }) as const;
export const refreshAgencies = () => ({ type: types.REFRESH_AGENCIES }) as const;

export const phoneNumberChanged = () => ({ type: types.PHONE_NUMBER_CHANGED }) as const;
export const unlinkedFromAllCareRecipients = () =>
  ({ type: types.UNLINKED_FROM_ALL_CARE_RECIPIENTS }) as const;
/** Submits what is in progress, then shows nothing but the inactive account. */
export const attemptDeactivateAccount = (reason: AutomaticVisitSubmissionReason) =>
  ({ type: types.ATTEMPT_DEACTIVATE_ACCOUNT, reason }) as const;
export const deactivateAccount = () => ({ type: types.DEACTIVATE_ACCOUNT }) as const;
export const setFamilyAccess = (access: FamilyAccess) => ({ type: types.SET_FAMILY_ACCESS, access }) as const;
