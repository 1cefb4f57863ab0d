import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import { initialState } from './agencySettingsReducer';

/** Minutes; the usual ones when the agency has none. */
export const getAgencyVisitTimeThreshold = traceSelector(
  'getAgencyVisitTimeThreshold',
  ({ agencySettings }: RootState): number => agencySettings.threshold || initialState.threshold,
);
