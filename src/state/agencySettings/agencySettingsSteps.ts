import { call, put, select } from 'typed-redux-saga';
import { apiClient } from '@/services/apiClient';
import { buildPath } from '@/services/http';
import { reportError } from '../errorStore/errorStoreActions';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { getAgencySettingsSuccess } from './agencySettingsActions';

interface AgencyRecord {
  visit_starting_early_warning_threshold_in_seconds?: number;
}

/** Downloads how early a visit may be started without a warning. Never fails: the stored value stays. */
export function* getAgencySettings() {
  const agencyId = yield* select(getCurrentUserAgencyId);
  if (!agencyId) return;
  try {
    const agency = yield* call(apiClient.get<AgencyRecord>, buildPath`/agencies/${agencyId}`);
    const seconds = Number(agency.visit_starting_early_warning_threshold_in_seconds);
    yield* put(getAgencySettingsSuccess({ threshold: seconds / 60 }));
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
  }
}
