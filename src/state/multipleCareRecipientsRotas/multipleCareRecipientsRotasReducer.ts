import { mappedReducer } from '../mappedReducer';
import { types } from './multipleCareRecipientsRotasActions';
import type { MultipleCareRecipientsRotasState } from './multipleCareRecipientsRotasTypes';

export const initialState: MultipleCareRecipientsRotasState = { visits: [], loading: false, error: false };

export const multipleCareRecipientsRotasReducer = mappedReducer(initialState, {
  [types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS]: (state) => ({ ...state, loading: true, error: false }),
  [types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS_SUCCESS]: (state, { visits, syncDate }) => ({
    ...state,
    visits,
    loading: false,
    error: false,
    lastSyncAt: syncDate,
  }),
  [types.GET_MULTIPLE_CARE_RECIPIENT_ROTAS_FAILURE]: (state) => ({ ...state, loading: false, error: true }),
});
