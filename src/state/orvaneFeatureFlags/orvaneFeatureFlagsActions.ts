/*
 * Defines the one action that carries an agency's downloaded flags to the reducer.
 */
import type { OrvaneFeatureFlags } from './orvaneFeatureFlagsTypes';

export const types = { ORVANE_FLAGS_SUCCEEDED: 'ORVANE_FLAGS_SUCCEEDED' } as const;

export const orvaneFlagsSucceeded = (orvaneFeatureFlags: OrvaneFeatureFlags) =>
  ({ type: types.ORVANE_FLAGS_SUCCEEDED, orvaneFeatureFlags }) as const;
