import type { CareLogItem } from '@/domain/careLog';
import type { CareLogFilters } from './careLogTypes';

export const types = {
  GET_CARE_LOG: 'GET_CARE_LOG',
  GET_CARE_LOG_SUCCESS: 'GET_CARE_LOG_SUCCESS',
  GET_CARE_LOG_FAILURE: 'GET_CARE_LOG_FAILURE',
} as const;

/** Pages count from 1. `isManual`: the carer pulled to refresh. */
export const getCareLog = (page: number, filters: CareLogFilters = {}, isManual = false) =>
  ({ type: types.GET_CARE_LOG, meta: { page }, filters, isManual }) as const;
/** `newest`: the first page as it is now, when a further one was asked for. */
export const getCareLogSuccess = (
  payload: CareLogItem[],
  page: number,
  filters: CareLogFilters,
  newest: CareLogItem[] = [],
) => ({ type: types.GET_CARE_LOG_SUCCESS, payload, meta: { page }, filters, newest }) as const;
export const getCareLogFailure = (filters: CareLogFilters) =>
  ({ type: types.GET_CARE_LOG_FAILURE, filters }) as const;
