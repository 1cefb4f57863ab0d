import { mappedReducer } from '../mappedReducer';
import { types } from './snackbarActions';
import type { SnackbarState } from './snackbarTypes';

const leastTimeShownInMs = 1000;

export const initialState = null as SnackbarState;

export const snackbarReducer = mappedReducer(initialState, {
  [types.SHOW_SNACKBAR]: (_, { snackbar }) => snackbar,
  // It may name a medicine.
  SHOW_PASSCODE_SCREEN: () => null,
  // A new try takes back what was said of the last one.
  LOGIN_WITH_PASSWORD: () => null,
  // The clock may have been set back meanwhile: a message must not stay for that.
  [types.DISMISS_SNACKBAR]: (state) =>
    state && Math.abs(Date.now() - state.timestamp) > leastTimeShownInMs ? null : state,
});
