import { NetworkStateValues } from '@/domain/networkState';
import { mappedReducer } from '../mappedReducer';
import { ActionTypes, type setSyncingEvents, type updateNetworkState } from './networkStateActions';
import type { NetworkStateState } from './networkStateTypes';

export const initialNetworkState: NetworkStateState = {
  syncingEvents: false,
  networkStatus: NetworkStateValues.Online,
};

export const networkReducer = mappedReducer(initialNetworkState, {
  [ActionTypes.SET_SYNCING_EVENTS]: (state, { isSyncing }: ReturnType<typeof setSyncingEvents>) => ({
    ...state,
    syncingEvents: isSyncing,
  }),
  [ActionTypes.UPDATE_NETWORK_STATE]: (state, { networkState }: ReturnType<typeof updateNetworkState>) => ({
    ...state,
    networkStatus: networkState,
  }),
});
