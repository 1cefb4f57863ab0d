import { mappedReducer } from '../mappedReducer';
import { types, type showSnackbar } from './snackbarActions';
import type { SnackbarState } from './snackbarTypes';

const leastTimeShownInMs = 1000;

export const initialState = null as SnackbarState;

export const snackbarReducer = mappedReducer(initialState, {
  [types.SHOW_SNACKBAR]: (_, { snackbar }: ReturnType<typeof showSnackbar>) => snackbar,
  [types.DISMISS_SNACKBAR]: (state) =>
    state && Date.now() - state.timestamp > leastTimeShownInMs ? null : state,
});
