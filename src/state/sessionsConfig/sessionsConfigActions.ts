/**
 * Carries a sessions config, left `unknown` for its readers to narrow.
 */
export const types = { GET_SESSIONS_CONFIG_SUCCESS: 'GET_SESSIONS_CONFIG_SUCCESS' } as const;

export const getSessionsConfigSuccess = (payload: { sessionsConfig: unknown }) =>
  ({ type: types.GET_SESSIONS_CONFIG_SUCCESS, payload }) as const;
