/*
 * Holds one rota per client with the state of its download. Starting, finishing or failing a
 * download goes through `changeRota`, while a new client list drops the rotas of clients no longer
 * on it.
 */
import {
  downloadDone,
  downloadFailed,
  downloadsOfClients,
  downloadStarted,
  recentDownloads,
  type Download,
} from '../download';
import { mappedReducer } from '../mappedReducer';
import { types } from './careRecipientRotaActions';
import type { CareRecipientRota, CareRecipientRotaState } from './careRecipientRotaTypes';

export const initialState: CareRecipientRotaState = {};

/** What was last downloaded stays until something newer arrives. It reaches a week ahead: by then all of it is over. */
function changeRota(
  state: CareRecipientRotaState,
  recipientId: string,
  change: Download & Partial<CareRecipientRota>,
): CareRecipientRotaState {
  const recent = recentDownloads(state);
  // The order matters: no visits by default, then what is still recent, then the change. A failure
  // thus keeps the earlier visits, unless they were too old and have just been dropped.
  return { ...recent, [recipientId]: { visits: [], ...recent[recipientId], ...change } };
}

export const careRecipientRotaReducer = mappedReducer(initialState, {
  GET_RESIDENTS_LIST_SUCCESS: (state, { payload }) => downloadsOfClients(state, payload),
  [types.GET_CARE_RECIPIENT_ROTA]: (state, { recipientId }) =>
    changeRota(state, recipientId, downloadStarted),
  [types.GET_CARE_RECIPIENT_ROTA_SUCCESS]: (state, { recipientId, visits, syncDate }) =>
    changeRota(state, recipientId, { visits, ...downloadDone(syncDate) }),
  [types.GET_CARE_RECIPIENT_ROTA_FAILURE]: (state, { recipientId }) =>
    changeRota(state, recipientId, downloadFailed),
});
