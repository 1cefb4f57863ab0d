/*
 * Starts the download of the staff directory when it is asked for, and gives the watcher the
 * failure action that belongs to it.
 */
import { traceSaga } from '@/services/vendors/tracing';
import { takeLatestWhileOnline } from '../watchers';
import { fetchCaregiversOrManagersFailure, types } from './caregiversActions';
import { fetchCaregiversOrManagers } from './caregiversSteps';

export function* caregiverOrManagersSaga() {
  yield* takeLatestWhileOnline(
    types.FETCH_CAREGIVERS_OR_MANAGERS,
    traceSaga('fetchCaregiversOrManagers', fetchCaregiversOrManagers),
    fetchCaregiversOrManagersFailure,
  );
}
