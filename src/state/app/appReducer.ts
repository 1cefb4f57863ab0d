/*
 * Keeps the state of the app as a whole: connection, keyboard height, a running sign-in, waiting
 * updates and how often the app was left and came back. Actions from other parts of the store,
 * such as sign-in, sign-out and persistence, change it as well as those of appActions.
 */
import { mappedReducer } from '../mappedReducer';
import { types as persistence } from '../persistence/persistenceActions';
import { types } from './appActions';
import type { AppState } from './appTypes';

/**
 * Counts as connected from the start, so that isNetworkAvailable holds no worker back before the
 * device has reported; a reported null counts as offline there.
 */
export const initialState: AppState = {
  loginLoading: false,
  isConnected: true,
  connectionType: 'unknown',
  hasFamilyMemberBeenOnBoarded: false,
  returns: 0,
  timesPutAway: 0,
  keyboardHeight: 0,
  codePushUpdateDownloaded: false,
  areRecordsAtRisk: false,
};

/**
 * Shared by each action that can end a sign-in, so that the loading mark does not outlast a
 * failure.
 */
const loginEnded = (state: AppState): AppState => ({ ...state, loginLoading: false });

export const appReducer = mappedReducer(initialState, {
  // The next carer's records are no safer.
  LOGOUT: ({ areRecordsAtRisk }) => ({ ...initialState, areRecordsAtRisk }),
  [persistence.RECORDS_AT_RISK]: (state, { areAtRisk }) => ({ ...state, areRecordsAtRisk: areAtRisk }),
  [types.SET_FAMILY_MEMBER_ON_BOARDING_STATUS]: (state, { hasFamilyMemberBeenOnBoarded }) => ({
    ...state,
    hasFamilyMemberBeenOnBoarded,
  }),
  // A count rather than a flag, so that two returns in a row are two changes. Signing out sets it
  // back to 0, as it does timesPutAway: compare for a difference, not for a higher number.
  [types.APP_RETURNED]: (state) => ({ ...state, returns: state.returns + 1 }),
  [types.BACKGROUND_APP]: (state) => ({ ...state, timesPutAway: state.timesPutAway + 1 }),
  [types.SET_KEYBOARD_HEIGHT]: (state, { keyboardHeight }) => ({
    ...state,
    keyboardHeight,
  }),
  [types.CHANGE_CONNECTION_STATUS]: (state, { isConnected, connectionType }) => ({
    ...state,
    isConnected,
    connectionType,
  }),
  [types.SET_CODE_PUSH_UPDATE_DOWNLOADED]: (state, { status }) => ({
    ...state,
    codePushUpdateDownloaded: status,
  }),
  LOGIN_WITH_PASSWORD: (state) => ({ ...state, loginLoading: true }),
  LOGIN_SUCCESS: loginEnded,
  LOGIN_FAILURE: loginEnded,
  STOP_LOADING: loginEnded,
});
