/*
 * Downloads the staff directory into the state and returns whether that went well, so a caller
 * needs no error handling of its own.
 */
import { call, put, select } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { fetchList } from '@/services/requests/fetchList';
import { isGranted } from '../permissions/permissionsSelectors';
import { fetchCaregiversOrManagersFailure, fetchCaregiversOrManagersSuccess } from './caregiversActions';
import type { CaregiverSummary } from './caregiversTypes';

/** The agency's staff, for those who may see the directory. */
export function* fetchCaregiversOrManagers() {
  // Without the permission nothing is requested or changed, and this counts as success, not as a
  // failed download.
  if (!(yield* select(isGranted, AgencyPermissions.CARE_MANAGERS_LIST))) return true;
  try {
    yield* put(fetchCaregiversOrManagersSuccess(yield* call(fetchList<CaregiverSummary>, '/caregivers')));
    return true;
  } catch {
    yield* put(fetchCaregiversOrManagersFailure());
    return false;
  }
}
