/*
 * Follows a sign-in from the request for a code to the loading of the first records. The code
 * request and the login actions set the flags, and actions of other slices move loadingStep on as
 * their data arrives. The later steps touch nothing else, so they neither start nor end a sign-in.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './oAuthActions';
import type { LoadingStep, OAuthState } from './oAuthTypes';

export const initialState: OAuthState = { authenticating: false, oAuthFailure: false };

/**
 * The number and codeSentAt stay, so after a wrong password the code that was sent is still known;
 * only LOGIN_SUCCESS clears its time.
 */
const failed = (state: OAuthState): OAuthState => ({ ...state, authenticating: false, oAuthFailure: true });

/**
 * Clears an earlier failure, so a second try doesn't start with the first one's error.
 */
const signingIn = (state: OAuthState): OAuthState => ({
  ...state,
  authenticating: true,
  oAuthFailure: false,
  loadingStep: 'logging_in',
});

/**
 * Writes its step whatever the one before was: the order comes from the actions alone.
 */
const reached = (loadingStep: LoadingStep) => (state: OAuthState) => ({ ...state, loadingStep });

export const oAuthReducer = mappedReducer(initialState, {
  // The number is kept before the code is sent, so it is still there if sending fails.
  [types.OAUTH_CHALLENGE]: (state, { phoneNumber }) => ({
    ...state,
    authenticating: true,
    oAuthFailure: false,
    authenticationNumber: phoneNumber,
  }),
  [types.OAUTH_CHALLENGE_SUCCESS]: (state, { phoneNumber, sentAt }) => ({
    ...state,
    authenticating: false,
    authenticationNumber: phoneNumber,
    codeSentAt: sentAt,
  }),
  [types.OAUTH_CHALLENGE_FAILURE]: failed,
  LOGIN_FAILURE: failed,
  LOGIN_WITH_PASSWORD: signingIn,
  LOGIN_WITH_TOKEN: signingIn,
  LOGIN_WITH_AUTH_CODE: signingIn,
  // The number stays: refreshing the user ends here too, perhaps while a code is being typed.
  LOGIN_SUCCESS: (state) => ({ ...state, authenticating: false, oAuthFailure: false, codeSentAt: undefined }),
  START_LOADING: reached('loading_clients'),
  GET_RESIDENTS_LIST_SUCCESS: reached('loading_agency_data'),
  GET_ALL_CARE_RECIPIENT_SETTINGS_SUCCESS: reached('loading_app_settings'),
  ATTEMPT_GET_VISITS: reached('downloading_visits'),
  REFRESH_AGENCIES: reached('loading_visit_activities'),
});
