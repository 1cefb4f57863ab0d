/*
 * Holds one list of visits for several clients, together with the state of its download. A success
 * replaces the whole list, and a new list of clients removes the visits of those no longer on it.
 */
import { downloadDone, downloadFailed, downloadStarted, notDownloaded } from '../download';
import { mappedReducer } from '../mappedReducer';
import { types } from './multipleCareRecipientsRotasActions';
import type { MultipleCareRecipientsRotasState } from './multipleCareRecipientsRotasTypes';

export const initialState: MultipleCareRecipientsRotasState = { visits: [], ...notDownloaded };

export const multipleCareRecipientsRotasReducer = mappedReducer(initialState, {
  GET_RESIDENTS_LIST_SUCCESS: (state, { payload }) => {
    // Visits without a client stay, as there is no id to look for.
    const visits = state.visits.filter(
      ({ careRecipient }) => !careRecipient || payload.some(({ id }) => id === careRecipient.id),
    );
    // The same object is returned when nothing was removed, so selectors don't see a change.
    return visits.length < state.visits.length ? { ...state, visits } : state;
  },
  [types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS]: (state) => ({ ...state, ...downloadStarted }),
  [types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS_SUCCESS]: (state, { visits, syncDate }) => ({
    ...state,
    visits,
    ...downloadDone(syncDate),
  }),
  [types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS_FAILURE]: (state) => ({ ...state, ...downloadFailed }),
});
