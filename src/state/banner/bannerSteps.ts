/*
 * Fetches the banner of a client or of the agency and dispatches the result, null included, to be
 * stored. A failed request is reported instead, which leaves the banner stored earlier in place.
 */
import { call, put, select } from 'typed-redux-saga';
import { apiClient } from '@/services/requests/apiClient';
import { buildPath } from '@/services/requests/http';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { getAgencyBannerSuccess, getResidentBannerSuccess } from './bannerActions';
import type { CarerApplicationBanner } from './bannerTypes';

/** Whatever is no banner counts as none; an answer without a body is the response itself. */
async function fetchBanner(path: string): Promise<CarerApplicationBanner | null> {
  const answer = await apiClient.get<Partial<CarerApplicationBanner> | null>(path);
  // Both fields are checked by type, so { is_active: false, title: 'x' } passes as a banner that
  // is switched off, while an array or null gives null.
  const isBanner = typeof answer?.is_active === 'boolean' && typeof answer.title === 'string';
  return isBanner ? (answer as CarerApplicationBanner) : null;
}

export function* getResidentBannerDetails({ recipientId }: ActionOf<'GET_RESIDENT_BANNER'>) {
  try {
    const path = buildPath`/resident/${recipientId}/carer-application/banner`;
    yield* put(getResidentBannerSuccess(recipientId, yield* call(fetchBanner, path)));
  } catch (error) {
    yield* put(reportError(error));
  }
}

export function* getAgencyBannerDetails() {
  const agencyId = yield* select(getCurrentUserAgencyId);
  // Without an agency there is no path to ask, and what is stored stays untouched.
  if (!agencyId) return;
  try {
    const path = buildPath`/agencies/${agencyId}/carer-application/banner`;
    yield* put(getAgencyBannerSuccess(yield* call(fetchBanner, path)));
  } catch (error) {
    yield* put(reportError(error));
  }
}
