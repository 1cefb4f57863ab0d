import { traceSelector } from '@/services/tracing';
import type { CarerApplicationBanner } from '../banner/bannerTypes';
import type { RootState } from '../rootState';
import { isCareCircleMember } from '../user/careCircleSelectors';

/** The device's own word on its connection; gates every worker that makes requests. */
export const isNetworkAvailable = traceSelector(
  'isNetworkAvailable',
  (state: RootState) => state.app.isConnected,
);

export const isWifiEnabled = traceSelector(
  'isWifiEnabled',
  (state: RootState) => !!state.app.isConnected && state.app.connectionType === 'wifi',
);

export const isCodePushUpdateDownloaded = traceSelector(
  'isCodePushUpdateDownloaded',
  (state: RootState) => state.app.codePushUpdateDownloaded,
);

/** The notice for the top of a page: the client's own, where the page is about one, else the agency's. */
export const getAppBanner = traceSelector(
  'getAppBanner',
  (state: RootState, careRecipientId?: string): CarerApplicationBanner | null => {
    if (isCareCircleMember(state)) return null;
    const { agencyBanner, bannersByCareRecipient } = state.banner;
    const ownBanner = careRecipientId ? bannersByCareRecipient[careRecipientId] : null;
    // One that is switched off must not hide what the agency has to say.
    return ownBanner?.is_active ? ownBanner : agencyBanner;
  },
);
