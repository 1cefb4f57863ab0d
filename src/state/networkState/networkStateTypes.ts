import type { NetworkStateValues } from '@/domain/networkState';

export interface NetworkStateState {
  /** Records have been waiting to be sent for three seconds or longer. */
  syncingEvents: boolean;
  /** What the connectivity monitor said last. */
  networkStatus: NetworkStateValues;
}
