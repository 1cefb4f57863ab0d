/*
 * Reads the region from its slice, traced under its name.
 */
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

export const regionSettingsFromState = traceSelector(
  'regionSettingsFromState',
  (state: RootState) => state.regionSettings.region,
);
