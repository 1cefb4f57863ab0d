/*
 * The actions of one download: a request, then a success with the days found or a failure. Each
 * carries the filters, whose recipientId tells the reducer which client's history to change.
 */
import type { HistoryDay, HistoryFilters } from './medicationTaskHistoryTypes';

export const types = {
  GET_RESIDENT_MEDICATION_TASK_HISTORY: 'GET_RESIDENT_MEDICATION_TASK_HISTORY',
  GET_RESIDENT_MEDICATION_TASK_HISTORY_SUCCESS: 'GET_RESIDENT_MEDICATION_TASK_HISTORY_SUCCESS',
  GET_RESIDENT_MEDICATION_TASK_HISTORY_FAILURE: 'GET_RESIDENT_MEDICATION_TASK_HISTORY_FAILURE',
} as const;

/** Pages are counted from 1, the latest days. */
export const getResidentMedicationTaskHistory = (page: number, filters: HistoryFilters) =>
  ({ type: types.GET_RESIDENT_MEDICATION_TASK_HISTORY, meta: { page }, filters }) as const;
/**
 * The page comes back from the request, because the reducer starts anew on page 1 and adds to what
 * it holds on others.
 */
export const getResidentMedicationTaskHistorySuccess = (
  payload: HistoryDay[],
  page: number,
  filters: HistoryFilters,
) =>
  ({ type: types.GET_RESIDENT_MEDICATION_TASK_HISTORY_SUCCESS, payload, meta: { page }, filters }) as const;
/**
 * Carries no page and no error: the reducer only ends the loading.
 */
export const getResidentMedicationTaskHistoryFailure = (filters: HistoryFilters) =>
  ({ type: types.GET_RESIDENT_MEDICATION_TASK_HISTORY_FAILURE, filters }) as const;
