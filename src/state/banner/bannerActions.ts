/*
 * Defines the messages about banners that go to the saga and the reducer: a request for one
 * client's, the answers to be stored, and the folding of a notice.
 */
import type { CarerApplicationBanner } from './bannerTypes';

export const types = {
  GET_RESIDENT_BANNER: 'GET_RESIDENT_BANNER',
  GET_RESIDENT_BANNER_SUCCESS: 'GET_RESIDENT_BANNER_SUCCESS',
  GET_AGENCY_BANNER_SUCCESS: 'GET_AGENCY_BANNER_SUCCESS',
  FOLD_BANNER: 'FOLD_BANNER',
} as const;

/**
 * While a request for the same client is under way, the saga drops further ones.
 */
export const getResidentBanner = (recipientId: string) =>
  ({ type: types.GET_RESIDENT_BANNER, recipientId }) as const;
/** Null: there is none. */
export const getResidentBannerSuccess = (recipientId: string, banner: CarerApplicationBanner | null) =>
  ({ type: types.GET_RESIDENT_BANNER_SUCCESS, recipientId, banner }) as const;
export const getAgencyBannerSuccess = (banner: CarerApplicationBanner | null) =>
  ({ type: types.GET_AGENCY_BANNER_SUCCESS, banner }) as const;
/** The carer has read it, or opens it again. */
export const foldBanner = (banner: CarerApplicationBanner, isFolded: boolean) =>
  ({ type: types.FOLD_BANNER, banner, isFolded }) as const;
