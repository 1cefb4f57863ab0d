/*
 * Holds the linked clients, the flags of running downloads and the ids to keep in sync. Each case
 * returns a new state. Records pass through reuseRecords, so that unchanged clients stay the same
 * objects, which the storage relies on to rewrite only what changed.
 */
import { getNow } from '@/i18n/times/dates';
import { reuseRecords } from '@/utils/reuseRecords';
import { mappedReducer } from '../mappedReducer';
import { types } from './careRecipientsActions';
import type { CareRecipientsState } from './careRecipientsTypes';

export const initialState: CareRecipientsState = {
  residents: [],
  refreshingRecipients: false,
  keepSynced: [],
  loading: false,
};

const refreshing = (refreshingRecipients: boolean) => (state: CareRecipientsState) => ({
  ...state,
  refreshingRecipients,
});

export const careRecipientsReducer = mappedReducer(initialState, {
  [types.GET_RESIDENTS_LIST]: refreshing(true),
  [types.GET_RESIDENTS_LIST_SUCCESS]: (state, { payload }) => ({
    ...state,
    residents: reuseRecords(state.residents, payload),
    refreshingRecipients: false,
    residentsLastSyncAt: getNow().toISO(),
  }),
  [types.GET_RESIDENTS_LIST_FAILED]: refreshing(false),
  [types.GET_RESIDENT]: refreshing(true),
  // Walks the clients already there, so a record with an unknown id changes none of them, and
  // neither does a missing payload. The flag falls either way.
  [types.GET_RESIDENT_SUCCESS]: (state, { payload }) => ({
    ...state,
    residents: reuseRecords(
      state.residents,
      state.residents.map((resident) => (resident.id === payload?.id ? payload : resident)),
    ),
    refreshingRecipients: false,
  }),
  [types.GET_RESIDENT_FAILURE]: refreshing(false),
  // The Set drops repeats and keeps the first place: a, c and then b, a give a, c, b. Missing ids
  // add nothing.
  [types.ADD_CARE_RECIPIENTS_TO_KEEP_SYNCED]: (state, { careRecipientIds }) => ({
    ...state,
    keepSynced: [...new Set([...state.keepSynced, ...(careRecipientIds ?? [])])],
  }),
  [types.CLEAR_KEEP_SYNCED]: (state) => ({
    ...state,
    keepSynced: [],
    keepSyncedLastReset: new Date().toISOString(),
  }),
  [types.SET_LOADING]: (state, { loading }) => ({ ...state, loading }),
  [types.SET_CARE_PLAN_LIMIT_MODAL_ACKNOWLEDGED_AT]: (state) => ({
    ...state,
    carePlanLimitPopupLastAcknowledgedAt: new Date().toISOString(),
  }),
});
