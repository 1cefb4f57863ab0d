/*
 * Holds how many minutes early a visit may start without a warning, 30 to begin with.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './agencySettingsActions';
import type { AgencySettingsState } from './agencySettingsTypes';

export const initialState: AgencySettingsState = { threshold: 30 };

export const agencySettingsReducer = mappedReducer(initialState, {
  // Stores 0 or NaN as they come; getAgencyVisitTimeThreshold reads either as the initial 30.
  [types.GET_EARLY_VISIT_WARNING_THRESHOLD_SUCCESS]: (state, { payload }) => ({
    ...state,
    threshold: payload.threshold,
  }),
});
