import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

/** The device's own word on its connection; gates every worker that makes requests. */
export const isNetworkAvailable = traceSelector(
  'isNetworkAvailable',
  (state: RootState) => state.app.isConnected,
);

export const isWifiEnabled = traceSelector(
  'isWifiEnabled',
  (state: RootState) => !!state.app.isConnected && state.app.connectionType === 'wifi',
);

export const getTimesPutAway = ({ app }: RootState) => app.timesPutAway;

export const isCodePushUpdateDownloaded = traceSelector(
  'isCodePushUpdateDownloaded',
  (state: RootState) => state.app.codePushUpdateDownloaded,
);
