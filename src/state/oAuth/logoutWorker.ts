import { call, put, select } from 'typed-redux-saga';
import { signedOutTexts } from '@/i18n/i18n';
import { files } from '@/services/disk/files';
import { notificationTray } from '@/services/phone/notifications';
import { deregisterPushToken } from '@/services/records/pushRegistration';
import { numberOfCode } from '@/services/requests/numberOfCode';
import { requestLogout, type TokenResponse } from '@/services/requests/oauth';
import { queryClient } from '@/services/requests/queryClient';
import { deleteAuthenticationToken, endSession, readStoredToken } from '@/services/requests/session';
import { otpDevices } from '@/services/secrets/otpDevices';
import { deletePasscode } from '@/services/secrets/passcode';
import { secureStorage } from '@/services/secrets/secureStorage';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { getPathsOfUnsentPhotos } from '../mediaSender/mediaSenderSelectors';
import { manuallyPersistState } from '../persistence/persistenceHolder';
import { forgetCopies } from '../persistence/storedState';
import { showSnackbar } from '../snackbar/snackbarActions';
import { logoutComplete } from '../user/userActions';
import { LogoutReason } from '../user/userTypes';

/** A dead connection must not keep the next carer waiting. */
const longestGoodbyeInMs = 5000;

let isRunning = false;

export const isLogoutRunning = () => isRunning;

/** In this order: writing the emptied store keeps copies of what it held. */
async function forgetStoredState() {
  await manuallyPersistState();
  await forgetCopies();
}

async function forgetOnDevice(isSwitching: boolean, waitingPhotos: readonly string[]) {
  const deletions = await Promise.allSettled([
    deleteAuthenticationToken(),
    secureStorage.deleteItem('user'),
    secureStorage.deleteItem('currentResident'),
    otpDevices.forget(),
    numberOfCode.forget(),
    secureStorage.setItem('isDeviceIdRegistered', 'false'),
    ...(isSwitching
      ? []
      : [deletePasscode(), forgetStoredState(), files.discardAll(waitingPhotos), notificationTray.clear()]),
  ]);
  await queryClient.cancelQueries();
  queryClient.clear();
  return deletions.flatMap((deletion) => (deletion.status === 'rejected' ? [deletion.reason] : []));
}

async function sayGoodbye(token: TokenResponse, deviceId: string | null) {
  const options = { accessToken: token.access_token, timeoutInMs: longestGoodbyeInMs };
  await Promise.allSettled([
    requestLogout(token, longestGoodbyeInMs),
    deregisterPushToken(deviceId, options),
  ]);
}

/** First the phone forgets, then the services are told: an app that is killed in between leaves no secret behind. */
export function* logoutWorker({ reason }: ActionOf<'LOGOUT'>) {
  isRunning = true;
  try {
    endSession();
    const token = yield* call(() => readStoredToken().catch(() => undefined));
    const deviceId = yield* call(() => secureStorage.getItem('deviceId').catch(() => null));
    const isSwitching = reason === LogoutReason.SWITCHING_AGENCY;
    for (const failure of yield* call(forgetOnDevice, isSwitching, yield* select(getPathsOfUnsentPhotos))) {
      yield* put(reportError(failure, { skipDisplay: true }));
    }
    // The service would void the token of the new agency too.
    if (token && !isSwitching) yield* call(sayGoodbye, token, deviceId);
  } finally {
    isRunning = false;
  }
  yield* put(logoutComplete(reason));
  if (reason !== LogoutReason.SWITCHING_AGENCY && reason !== LogoutReason.TOKEN_NOT_FOUND) {
    yield* put(showSnackbar({ message: signedOutTexts().t('oauth_saga.logout.success') }));
  }
}
