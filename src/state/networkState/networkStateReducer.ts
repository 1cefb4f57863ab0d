/*
 * Keeps two independent facts about the network: whether records are waiting, and how the
 * connection was last judged. Each handler replaces its own field and leaves the other.
 */
import { NetworkStateValues } from '@/domain/networkState';
import { mappedReducer } from '../mappedReducer';
import { ActionTypes } from './networkStateActions';
import type { NetworkStateState } from './networkStateTypes';

/**
 * Counts as online until the first update says otherwise.
 */
export const initialNetworkState: NetworkStateState = {
  syncingEvents: false,
  networkStatus: NetworkStateValues.Online,
};

export const networkReducer = mappedReducer(initialNetworkState, {
  [ActionTypes.SET_SYNCING_EVENTS]: (state, { isSyncing }) => ({
    ...state,
    syncingEvents: isSyncing,
  }),
  [ActionTypes.UPDATE_NETWORK_STATE]: (state, { networkState }) => ({
    ...state,
    networkStatus: networkState,
  }),
});
