/*
 * Downloads the present agency's flags and passes them on through orvaneFlagsSucceeded.
 */
import { buildPath } from '@/services/requests/http';
import { downloadForAgency } from '../downloadForAgency';
import { orvaneFlagsSucceeded } from './orvaneFeatureFlagsActions';
import { OrvaneFeatureFlag } from './orvaneFeatureFlagsTypes';

/**
 * Names each flag of the enum, joined as in "flag=A&flag=B", so a new member is asked for without
 * a change here.
 */
const query = Object.values(OrvaneFeatureFlag)
  .map((flag) => `flag=${flag}`)
  .join('&');

/** What the agency has switched on. */
export const fetchOrvaneFeatureFlags = () =>
  downloadForAgency(
    (agencyId) => `${buildPath`/agencies/${agencyId}/feature-flags`}?${query}`,
    orvaneFlagsSucceeded,
  );
