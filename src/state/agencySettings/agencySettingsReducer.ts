import { mappedReducer } from '../mappedReducer';
import { types, type getAgencySettingsSuccess } from './agencySettingsActions';
import type { AgencySettingsState } from './agencySettingsTypes';

export const initialState: AgencySettingsState = { threshold: 30 };

export const agencySettingsReducer = mappedReducer(initialState, {
  [types.GET_EARLY_VISIT_WARNING_THRESHOLD_SUCCESS]: (
    state,
    { payload }: ReturnType<typeof getAgencySettingsSuccess>,
  ) => ({ ...state, threshold: payload.threshold }),
});
