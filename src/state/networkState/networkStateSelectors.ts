import { NetworkStateValues } from '@/domain/networkState';
import type { RootState } from '../rootState';

/** Whether what is recorded now leaves the phone at once. */
export const isSendingAtOnce = ({ app, networkState }: RootState) =>
  !!app.isConnected && networkState.networkStatus === NetworkStateValues.Online;
