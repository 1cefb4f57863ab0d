/**
 * Names and makes the action that brings the agency's threshold, in minutes, to the reducer.
 */
export const types = {
  GET_EARLY_VISIT_WARNING_THRESHOLD_SUCCESS: 'GET_EARLY_VISIT_WARNING_THRESHOLD_SUCCESS',
} as const;

export const getAgencySettingsSuccess = (payload: { threshold: number }) =>
  ({ type: types.GET_EARLY_VISIT_WARNING_THRESHOLD_SUCCESS, payload }) as const;
