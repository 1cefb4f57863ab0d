import { NetworkStateValues } from '@/domain/networkState';
import type { RootState } from '../rootState';

/** Whether what is recorded now leaves the phone at once: a good connection says little while the services take nothing. */
export const isSendingAtOnce = ({ app, networkState, eventSender }: RootState) =>
  !!app.isConnected &&
  networkState.networkStatus === NetworkStateValues.Online &&
  !eventSender.failedAttempts.length;
