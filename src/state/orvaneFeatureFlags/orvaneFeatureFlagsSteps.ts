import { call, put, select } from 'typed-redux-saga';
import { apiClient } from '@/services/apiClient';
import { buildPath } from '@/services/http';
import { reportError } from '../errorStore/errorStoreActions';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { orvaneFlagsSucceeded } from './orvaneFeatureFlagsActions';
import { OrvaneFeatureFlag, type OrvaneFeatureFlags } from './orvaneFeatureFlagsTypes';

const query = Object.values(OrvaneFeatureFlag)
  .map((flag) => `flag=${flag}`)
  .join('&');

/** Downloads what the agency has switched on. Never fails: the last answer stays. */
export function* fetchOrvaneFeatureFlags() {
  const agencyId = yield* select(getCurrentUserAgencyId);
  if (!agencyId) return;
  try {
    const path = `${buildPath`/agencies/${agencyId}/feature-flags`}?${query}`;
    yield* put(orvaneFlagsSucceeded(yield* call(apiClient.get<OrvaneFeatureFlags>, path)));
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
  }
}
