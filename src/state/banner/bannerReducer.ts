import { mappedReducer } from '../mappedReducer';
import { types, type getAgencyBannerSuccess, type getResidentBannerSuccess } from './bannerActions';
import type { BannerState } from './bannerTypes';

export const initialState: BannerState = { agencyBanner: null, bannersByCareRecipient: {} };

export const bannerReducer = mappedReducer(initialState, {
  [types.GET_AGENCY_BANNER_SUCCESS]: (state, { banner }: ReturnType<typeof getAgencyBannerSuccess>) => ({
    ...state,
    agencyBanner: banner,
  }),
  [types.GET_RESIDENT_BANNER_SUCCESS]: (
    state,
    { recipientId, banner }: ReturnType<typeof getResidentBannerSuccess>,
  ) => ({ ...state, bannersByCareRecipient: { ...state.bannersByCareRecipient, [recipientId]: banner } }),
});
