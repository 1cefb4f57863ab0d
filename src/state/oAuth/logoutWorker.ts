import { all, call, delay, put, race, select } from 'typed-redux-saga';
import { signedOutTexts } from '@/i18n/i18n';
import { files } from '@/services/disk/files';
import { notificationTray } from '@/services/phone/notifications';
import { forgetWebPages } from '@/services/ownModule';
import { endPushRegistration } from '@/services/phone/pushToken';
import { goodbyes } from '@/services/records/goodbyes';
import { numberOfCode } from '@/services/requests/numberOfCode';
import { queryClient } from '@/services/requests/queryClient';
import { deleteAuthenticationToken, endSession, readStoredToken } from '@/services/requests/session';
import { otpDevices } from '@/services/secrets/otpDevices';
import { deletePasscode } from '@/services/secrets/passcode';
import { secureStorage } from '@/services/secrets/secureStorage';
import { captureException } from '@/services/vendors/errorReporting';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { getPathsOfUnsentPhotos } from '../mediaSender/mediaSenderSelectors';
import { sayGoodbyes } from './goodbyeSaga';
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
    secureStorage.deleteItem('currentResident'),
    numberOfCode.forget(),
    forgetWebPages(),
    secureStorage.setItem('isDeviceIdRegistered', 'false'),
    // A switch has put those of the other agency in the place of the first three.
    ...(isSwitching
      ? []
      : [
          deleteAuthenticationToken(),
          secureStorage.deleteItem('user'),
          otpDevices.forget(),
          deletePasscode(),
          forgetStoredState(),
          files.discardAll(waitingPhotos),
          notificationTray.clear(),
        ]),
  ]);
  await queryClient.cancelQueries();
  queryClient.clear();
  return deletions.flatMap((deletion) => (deletion.status === 'rejected' ? [deletion.reason] : []));
}

/** An iPhone does so at once, Android needs a signal for it. */
const endNotifications = () => endPushRegistration().catch(() => undefined);

/**
 * First the phone forgets, then the services are told: an app that is killed in between leaves no more behind than what it
 * has to tell them.
 */
export function* logoutWorker({ reason }: ActionOf<'LOGOUT'>) {
  isRunning = true;
  let isKept = false;
  try {
    endSession();
    const token = yield* call(() => readStoredToken().catch(() => undefined));
    const deviceId = yield* call(() => secureStorage.getItem('deviceId').catch(() => null));
    const isSwitching = reason === LogoutReason.SWITCHING_AGENCY;
    // At a switch the service would void the token of the new agency too.
    const hasToTell = !!token && !isSwitching;
    if (hasToTell) yield* call(() => goodbyes.keep(token, deviceId).catch(captureException));
    for (const failure of yield* call(forgetOnDevice, isSwitching, yield* select(getPathsOfUnsentPhotos))) {
      yield* put(reportError(failure, { skipDisplay: true }));
    }
    // What a full phone could not delete signs the carer in again at the next start.
    isKept = !!(yield* call(() => secureStorage.getItem('token').catch(() => null)));
    if (hasToTell) yield* race([all([call(endNotifications), call(sayGoodbyes)]), delay(longestGoodbyeInMs)]);
  } finally {
    isRunning = false;
  }
  yield* put(logoutComplete(reason));
  if (reason === LogoutReason.SWITCHING_AGENCY || reason === LogoutReason.TOKEN_NOT_FOUND) return;
  const text = isKept ? 'global.phone_full' : 'oauth_saga.logout.success';
  yield* put(showSnackbar({ message: signedOutTexts().t(text), error: isKept }));
}
