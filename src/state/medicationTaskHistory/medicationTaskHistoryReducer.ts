/*
 * Keeps the downloaded days by client. A request or a failure changes only the loading mark, while
 * a success adds its days through addPage.
 */
import type { ActionOf } from '../actionOf';
import { mappedReducer } from '../mappedReducer';
import type {
  HistoryFilters,
  MedicationHistory,
  MedicationTaskHistoryState,
} from './medicationTaskHistoryTypes';

export const initialState: MedicationTaskHistoryState = {};

/**
 * Also what a client without an entry starts from, so a first request gives an empty list that is
 * loading.
 */
export const nothingYet: MedicationHistory = { items: [], loading: false, pages: 0 };

/**
 * Later spreads win: defaults, then what is held, then the changes.
 */
const change = (
  state: MedicationTaskHistoryState,
  { recipientId }: HistoryFilters,
  changes: Partial<MedicationHistory>,
): MedicationTaskHistoryState => ({
  ...state,
  [recipientId]: { ...nothingYet, ...state[recipientId], ...changes },
});

/** The first page begins anew, for all clients: one client's days are as much as the phone has to hold. */
function addPage(
  state: MedicationTaskHistoryState,
  { payload, meta: { page }, filters }: ActionOf<'GET_RESIDENT_MEDICATION_TASK_HISTORY_SUCCESS'>,
) {
  const before = page === 1 ? {} : state;
  const { items, pages } = before[filters.recipientId] ?? nothingYet;
  // A day that arrives again replaces the one held and moves to the end: days A and B followed by
  // a page of B and C give A, new B, C.
  const dates = new Set(payload.map(({ date }) => date));
  return change(before, filters, {
    items: [...items.filter(({ date }) => !dates.has(date)), ...payload],
    loading: false,
    lastSyncAt: new Date().toISOString(),
    pages: pages + 1,
  });
}

export const medicationTaskHistoryReducer = mappedReducer(initialState, {
  GET_RESIDENT_MEDICATION_TASK_HISTORY: (state, { filters }) => change(state, filters, { loading: true }),
  GET_RESIDENT_MEDICATION_TASK_HISTORY_SUCCESS: addPage,
  GET_RESIDENT_MEDICATION_TASK_HISTORY_FAILURE: (state, { filters }) =>
    change(state, filters, { loading: false }),
});
