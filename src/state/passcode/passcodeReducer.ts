/*
 * Keeps whether a passcode is set, whether its screen is due, whether the app is covered, and how
 * the last entry went. Entries and reset checks set `loading`, and their answers clear it; the
 * saga reads it to learn whether the screen has come up anew meanwhile.
 */
import { mappedReducer } from '../mappedReducer';
import { LogoutReason } from '../user/userTypes';
import { types } from './passcodeActions';
import type { PasscodeState } from './passcodeTypes';

export const initialState: PasscodeState = {
  showPasscodeScreen: false,
  loading: false,
  hasPasscodeSet: false,
  isCovered: false,
  passcodeSkipInProgress: false,
};

/**
 * The old result goes, so that an earlier "wrong" does not stand beside the new entry;
 * `blockedUntil` stays until the next result.
 */
const startChecking = (state: PasscodeState): PasscodeState => ({
  ...state,
  loading: true,
  result: undefined,
});

export const passcodeReducer = mappedReducer(initialState, {
  // It guards the other agency, too: who has entered it has done so there, and who owes it still does.
  LOGOUT: (state, { reason }) => (reason === LogoutReason.SWITCHING_AGENCY ? state : initialState),
  // Covers the app as soon as it leaves the foreground, if there is a passcode. Coming back does
  // not uncover it: that takes UNCOVER_APP.
  APP_STATE_UPDATE: (state, { appState }) =>
    appState === 'active' || !state.hasPasscodeSet ? state : { ...state, isCovered: true },
  [types.UNCOVER_APP]: (state) => (state.isCovered ? { ...state, isCovered: false } : state),
  // Clearing `loading` also tells a passcode creation under way that the screen is due again.
  [types.SHOW_PASSCODE_SCREEN]: (state) => ({
    ...state,
    showPasscodeScreen: true,
    loading: false,
    result: undefined,
  }),
  [types.HIDE_PASSCODE_SCREEN]: (state) => ({
    ...state,
    showPasscodeScreen: false,
    loading: false,
    result: undefined,
  }),
  [types.SET_HAS_PASSCODE]: (state, { hasPasscodeSet }) => ({
    ...state,
    hasPasscodeSet,
  }),
  [types.CHECK_PASSCODE]: startChecking,
  [types.SET_PASSCODE]: startChecking,
  [types.PASSCODE_RESULT]: (state, { result, blockedUntil }) => ({
    ...state,
    loading: false,
    result,
    blockedUntil,
  }),
  [types.CHECK_PASSCODE_RESET]: (state) => ({ ...state, loading: true }),
  [types.PASSCODE_RESET_CHECKED]: (state) => ({ ...state, loading: false }),
});
