/*
 * Builds the two actions that change the network slice.
 */
import type { NetworkStateValues } from '@/domain/networkState';

/**
 * `as const` keeps each type a literal, by which a reducer's handlers know their payload.
 */
export const ActionTypes = {
  SET_SYNCING_EVENTS: 'SET_SYNCING_EVENTS',
  UPDATE_NETWORK_STATE: 'UPDATE_NETWORK_STATE',
} as const;

export const setSyncingEvents = (isSyncing: boolean) =>
  ({ type: ActionTypes.SET_SYNCING_EVENTS, isSyncing }) as const;
export const updateNetworkState = (networkState: NetworkStateValues) =>
  ({ type: ActionTypes.UPDATE_NETWORK_STATE, networkState }) as const;
