import { instant } from '@/i18n/times/agencyTimes';
import { traceSelector } from '@/services/vendors/tracing';
import { msPerMinute } from '@/utils/timeUnits';
import type { RootState } from '../rootState';
import { initialState } from './agencySettingsReducer';

/** Minutes; the usual ones when the agency has none. */
export const getAgencyVisitTimeThreshold = traceSelector(
  'getAgencyVisitTimeThreshold',
  ({ agencySettings }: RootState): number => agencySettings.threshold || initialState.threshold,
);

/** Whether it would be too early to begin what is planned for that time. */
export const isTooEarlyFor = (state: RootState, startAt: string): boolean =>
  instant(startAt) - getAgencyVisitTimeThreshold(state) * msPerMinute >= Date.now();
