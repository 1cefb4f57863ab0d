/*
 * Delivers the staged check-ins and check-outs to the service one after another. A delivered time
 * is reported as a success, which moves it out of the staged list; a refused one is marked and
 * told by putAside; after another failure it simply stays staged for the next run.
 */
import { call, put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { type HttpError, isRefusal } from '@/services/HttpError';
import { apiClient } from '@/services/requests/apiClient';
import { buildPath } from '@/services/requests/http';
import { captureException } from '@/services/vendors/errorReporting';
import { isNetworkAvailable } from '../app/appSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { storeBeforeSending } from '../eventSender/eventSenderSteps';
import { showSnackbar } from '../snackbar/snackbarActions';
import { getCurrentTimezone, getCurrentUser, isUserLoggedIn } from '../user/userSelectors';
import { sendShiftActualRefused, sendShiftActualSuccess } from './shiftsActions';
import { getStagedActuals } from './shiftsSelectors';
import type { ShiftActual } from './shiftsTypes';

/** The carer and error reporting hear of it once, and the page of the shift goes on saying it. */
function* putAside({ id, type, timestamp, refusal }: ShiftActual) {
  // The refusal carries the carer and the agency, so that the time can be found again at their
  // next sign-in.
  const user = yield* select(getCurrentUser);
  yield* put(sendShiftActualRefused(id, user?.id, user?.agency_id));
  // `refusal` comes from the copy read before the action above, so it is set only if an earlier
  // attempt was refused too.
  if (refusal) return;
  captureException(new Error('The service refused the time of a shift'), { id, type });
  const time = toTime(fromISOSetZone(timestamp, yield* select(getCurrentTimezone)));
  const message =
    type === 'in'
      ? i18n.t('shifts.checked_in', { humanCheckInTime: time })
      : i18n.t('shifts.checked_out', { humanCheckOutTime: time });
  yield* put(showSnackbar({ message: `${message}. ${i18n.t('shifts.time_refused')}`, error: true }));
}

function* sendActual(actual: ShiftActual) {
  const { id, type, shiftId, timestamp } = actual;
  try {
    const path = buildPath`/shifts/${shiftId}/${type === 'in' ? 'check-in' : 'check-out'}`;
    yield* call(() => apiClient.requestShifts(path, 'post', { timestamp }, { jsonHandling: false }));
    yield* put(sendShiftActualSuccess(id, shiftId, timestamp));
  } catch (error) {
    // An answer such as 503 is reported here but is no refusal, so the time stays as it was.
    // Catching the error also lets the loop go on to the next time.
    yield* put(reportError(error));
    if (isRefusal((error as HttpError).status)) yield* call(putAside, actual);
  }
}

/** The oldest first. What fails stays, and holds up nothing. */
export function* sendActualsIfNetworkAvailableSaga() {
  if (!(yield* select(getStagedActuals)).length) return;
  yield* call(storeBeforeSending);
  // Sign-in and network are checked after the wait for storing, as both may have changed
  // meanwhile; the list is read anew for the same reason.
  if (!(yield* select(isUserLoggedIn)) || !(yield* select(isNetworkAvailable))) return;
  for (const actual of yield* select(getStagedActuals)) yield* call(sendActual, actual);
}
