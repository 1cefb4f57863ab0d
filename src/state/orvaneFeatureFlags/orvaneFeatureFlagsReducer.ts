/*
 * Keeps the agency's last downloaded flags. An answer replaces the earlier one as a whole, so a
 * flag missing from it falls back to its default.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './orvaneFeatureFlagsActions';
import type { OrvaneFeatureFlagsState } from './orvaneFeatureFlagsTypes';

export const initialState: OrvaneFeatureFlagsState = { orvaneFeatureFlags: undefined };

export const orvaneFeatureFlagsReducer = mappedReducer(initialState, {
  [types.ORVANE_FLAGS_SUCCEEDED]: (state, { orvaneFeatureFlags }) => ({
    ...state,
    orvaneFeatureFlags,
  }),
});
