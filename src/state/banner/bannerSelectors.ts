import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import { isCareCircleMember } from '../user/careCircleSelectors';
import { textOfBanner, type CarerApplicationBanner } from './bannerTypes';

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

export const isBannerFolded = (state: RootState, banner: CarerApplicationBanner) =>
  state.banner.folded.includes(textOfBanner(banner));
