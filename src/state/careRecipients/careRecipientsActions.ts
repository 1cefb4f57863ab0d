/*
 * Makes the actions for downloading clients, for choosing whose tasks are kept in sync, and for
 * the notice about limited care plans. The list and the single record share one refreshing flag in
 * the reducer: either request raises it, and it falls with a success or a failure. A request that
 * is answered by neither leaves it up until the app restarts.
 */
import type { CareRecipientRecord } from './careRecipientsTypes';

export const types = {
  GET_RESIDENTS_LIST: 'GET_RESIDENTS_LIST',
  GET_RESIDENTS_LIST_SUCCESS: 'GET_RESIDENTS_LIST_SUCCESS',
  GET_RESIDENTS_LIST_FAILED: 'GET_RESIDENTS_LIST_FAILED',
  GET_RESIDENT: 'GET_RESIDENT',
  GET_RESIDENT_SUCCESS: 'GET_RESIDENT_SUCCESS',
  GET_RESIDENT_FAILURE: 'GET_RESIDENT_FAILURE',
  ADD_CARE_RECIPIENTS_TO_KEEP_SYNCED: 'ADD_CARE_RECIPIENTS_TO_KEEP_SYNCED',
  CLEAR_KEEP_SYNCED: 'CLEAR_KEEP_SYNCED',
  SET_LOADING: 'SET_LOADING',
  SET_CARE_PLAN_LIMIT_MODAL_ACKNOWLEDGED_AT: 'SET_CARE_PLAN_LIMIT_MODAL_ACKNOWLEDGED_AT',
} as const;

export const getResidentsList = (isManual = false) => ({ type: types.GET_RESIDENTS_LIST, isManual }) as const;
/**
 * Takes the complete list: a client who is not in it is gone from the store.
 */
export const getResidentsListSuccess = (payload: CareRecipientRecord[]) =>
  ({ type: types.GET_RESIDENTS_LIST_SUCCESS, payload }) as const;
/**
 * Lowers the flag only; the clients and the time of the last download stay.
 */
export const getResidentsListFailed = () => ({ type: types.GET_RESIDENTS_LIST_FAILED }) as const;
export const getResident = (recipientId: string) => ({ type: types.GET_RESIDENT, recipientId }) as const;
/**
 * Updates a client who is already in the list and adds nobody.
 */
export const getResidentSuccess = (payload: CareRecipientRecord) =>
  ({ type: types.GET_RESIDENT_SUCCESS, payload }) as const;
export const getResidentFailure = () => ({ type: types.GET_RESIDENT_FAILURE }) as const;

/** From now on today the tasks of these clients are downloaded whenever the app opens. */
export const addCareRecipientsToKeepSynced = (careRecipientIds: string[]) =>
  ({ type: types.ADD_CARE_RECIPIENTS_TO_KEEP_SYNCED, careRecipientIds }) as const;
/**
 * Empties the list of ids and notes when that was done.
 */
export const clearKeepSynced = () => ({ type: types.CLEAR_KEEP_SYNCED }) as const;
/** Whether that download is running. */
export const setLoading = (loading: boolean) => ({ type: types.SET_LOADING, loading }) as const;

/** The carer has read that not all care plans are on the phone. */
export const setCarePlanLimitModalAcknowledgedAt = () =>
  ({ type: types.SET_CARE_PLAN_LIMIT_MODAL_ACKNOWLEDGED_AT }) as const;
