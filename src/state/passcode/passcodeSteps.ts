import { call, put, select, spawn } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { AgencyPermissions } from '@/domain/permissions';
import { apiClient } from '@/services/requests/apiClient';
import { buildPath } from '@/services/requests/http';
import { deletePasscode, hasPasscode } from '@/services/secrets/passcode';
import { reportError } from '../errorStore/errorStoreActions';
import { isEventTypeQueued } from '../eventSender/eventSenderSelectors';
import { permissionResolver } from '../permissions/permissionsSelectors';
import { waitUntilRestored } from '../persistence/persistenceSteps';
import type { RootState } from '../rootState';
import { isCareCircleMember } from '../user/careCircleSelectors';
import { getAgencies, getCurrentUser, hasBeenCareCircleMember, isUserLoggedIn } from '../user/userSelectors';
import { runUntilLogout } from '../watchers';
import { setHasPasscode, showPasscodeScreen } from './passcodeActions';

const isPasscodeForUser = (state: RootState) =>
  isUserLoggedIn(state) &&
  (permissionResolver(AgencyPermissions.PASSCODE_VIEW)(state) ||
    isCareCircleMember(state) ||
    hasBeenCareCircleMember(state));

/** Deletes the passcode when the agency has reset it; tells whether it did. Fails when the service cannot be asked. */
export function* forgetPasscodeIfReset() {
  const user = yield* select(getCurrentUser);
  if (!user) return false;
  const answer = yield* call(
    apiClient.get<{ should_reset_passcode?: boolean }>,
    buildPath`/caregivers/${user.id}/should-reset-passcode`,
  );
  if (answer.should_reset_passcode !== true) return false;
  // Until the service has heard of the new passcode it goes on asking for the reset.
  yield* call(waitUntilRestored);
  if (yield* select(isEventTypeQueued, EventType.phone_passcode_set)) return false;
  yield* call(deletePasscode);
  yield* put(setHasPasscode(false));
  return true;
}

function* checkPasscodeReset() {
  try {
    yield* call(forgetPasscodeIfReset);
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
  }
}

/** Each agency shows the messages and visits of the others: the passcode that one of them asks for guards them all. */
const canBeOfOtherAgency = (state: RootState) => isUserLoggedIn(state) && getAgencies(state).length > 1;

/** Locks the app where the passcode applies to the user. The checks are for a passcode that may exist already. */
export function* showPasscodeIfEnabled(skipChecks: boolean) {
  const isAskedFor = yield* select(isPasscodeForUser);
  if (!isAskedFor && (skipChecks || !(yield* select(canBeOfOtherAgency)))) return;
  if (!skipChecks) {
    // A locked store must not let anybody choose a new passcode.
    const isSet = yield* call(() => hasPasscode().catch(() => isAskedFor));
    if (!isAskedFor && !isSet) return;
    yield* put(setHasPasscode(isSet));
    yield* spawn(runUntilLogout, checkPasscodeReset);
  }
  yield* put(showPasscodeScreen());
}
