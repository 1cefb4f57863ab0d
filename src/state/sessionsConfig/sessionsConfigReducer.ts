import { mappedReducer } from '../mappedReducer';
import { types, type getSessionsConfigSuccess } from './sessionsConfigActions';
import type { SessionsConfigState } from './sessionsConfigTypes';

export const initialState: SessionsConfigState = {};

export const sessionsConfigReducer = mappedReducer(initialState, {
  [types.GET_SESSIONS_CONFIG_SUCCESS]: (state, { payload }: ReturnType<typeof getSessionsConfigSuccess>) => ({
    ...state,
    sessionsConfig: payload.sessionsConfig,
  }),
});
