import { downloadDone, downloadFailed, downloadStarted, type Download } from '../download';
import { mappedReducer } from '../mappedReducer';
import { types } from './careRecipientRotaActions';
import type { CareRecipientRota, CareRecipientRotaState } from './careRecipientRotaTypes';

export const initialState: CareRecipientRotaState = {};

/** What was last downloaded stays until something newer arrives. */
const changeRota = (
  state: CareRecipientRotaState,
  recipientId: string,
  change: Download & Partial<CareRecipientRota>,
): CareRecipientRotaState => ({
  ...state,
  [recipientId]: { visits: [], ...state[recipientId], ...change },
});

export const careRecipientRotaReducer = mappedReducer(initialState, {
  [types.GET_CARE_RECIPIENT_ROTA]: (state, { recipientId }) =>
    changeRota(state, recipientId, downloadStarted),
  [types.GET_CARE_RECIPIENT_ROTA_SUCCESS]: (state, { recipientId, visits, syncDate }) =>
    changeRota(state, recipientId, { visits, ...downloadDone(syncDate) }),
  [types.GET_CARE_RECIPIENT_ROTA_FAILURE]: (state, { recipientId }) =>
    changeRota(state, recipientId, downloadFailed),
});
