import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import type { OrvaneFeatureFlag } from './orvaneFeatureFlagsTypes';

/** The default counts until the agency's own choice is known. */
export const orvaneFeatureFlagEnabledForAgency = traceSelector(
  'orvaneFeatureFlagEnabledForAgency',
  (state: RootState, flag: OrvaneFeatureFlag, defaultValue: boolean): boolean =>
    state.orvaneFeatureFlags.orvaneFeatureFlags?.[flag] ?? defaultValue,
);
