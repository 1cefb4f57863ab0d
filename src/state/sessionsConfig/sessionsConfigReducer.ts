/*
 * Keeps the sessions answer in the store just as the payload brings it, so that parsing is left to
 * whoever reads it.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './sessionsConfigActions';
import type { SessionsConfigState } from './sessionsConfigTypes';

export const initialState: SessionsConfigState = {};

export const sessionsConfigReducer = mappedReducer(initialState, {
  [types.GET_SESSIONS_CONFIG_SUCCESS]: (state, { payload }) => ({
    ...state,
    sessionsConfig: payload.sessionsConfig,
  }),
});
