/*
 * Downloads the agency's record and turns the one field needed from it into the action for the
 * reducer.
 */
import { buildPath } from '@/services/requests/http';
import { downloadForAgency } from '../downloadForAgency';
import { getAgencySettingsSuccess } from './agencySettingsActions';

interface AgencyRecord {
  /**
   * In seconds, so 1800 becomes 30 minutes. If it is missing, Number(undefined) / 60 gives NaN,
   * for which the selector returns the usual 30.
   */
  visit_starting_early_warning_threshold_in_seconds?: number;
}

/** How early a visit may be started without a warning. */
export const getAgencySettings = () =>
  downloadForAgency(
    (agencyId) => buildPath`/agencies/${agencyId}`,
    ({ visit_starting_early_warning_threshold_in_seconds: seconds }: AgencyRecord) =>
      getAgencySettingsSuccess({ threshold: Number(seconds) / 60 }),
  );
