import { DateTime } from 'luxon';
import { actionChannel, call, delay, put, race, select, take, takeEvery } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { readShift, type ScheduledShift } from '@/domain/shifts';
import { getNow, getToday } from '@/i18n/times/dates';
import { apiClient } from '@/services/requests/apiClient';
import { buildQuery } from '@/services/requests/http';
import { traceSaga } from '@/services/vendors/tracing';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { types as appTypes } from '../app/appActions';
import { isNetworkAvailable } from '../app/appSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { types as userTypes } from '../user/userActions';
import { getCurrentTimezone, getCurrentUser } from '../user/userSelectors';
import { types as visitsTypes } from '../visits/visitsActions';
import { runUntilLogout, takeLatestWhileOnline } from '../watchers';
import { sendActualsIfNetworkAvailableSaga } from './sendActuals';
import { getUnknownDaysBefore, getUnprovenDays } from './shiftTimes';
import { getShifts, getShiftsFailure, getShiftsSuccess, types } from './shiftsActions';
import { getSelectedDate, getShiftsPerDay, isActualDue, isDayMissing } from './shiftsSelectors';

async function fetchShifts(start: DateTime, end: DateTime, userId: string): Promise<ScheduledShift[]> {
  const query = buildQuery({
    start: start.toISO()!,
    end: end.toISO()!,
    caregiver_id: userId,
    'include_additional_fields[0]': 'note',
  });
  const answer = await apiClient.requestShifts(`/shifts?${query}`);
  // Anything else must not look like a day without shifts.
  if (!Array.isArray(answer)) throw new ErrorWithContext('The answer holds no list of shifts');
  return answer.flatMap((entry) => readShift(entry) ?? []);
}

const mayViewShifts = (state: RootState) => isGranted(state, AgencyPermissions.SHIFTS_VIEW);

function* getShiftsSaga({ payload: { date } }: ReturnType<typeof getShifts>) {
  try {
    const user = yield* select(getCurrentUser);
    if (!user || !(yield* select(mayViewShifts))) {
      yield* put(getShiftsFailure(date));
      return;
    }
    const zone = yield* select(getCurrentTimezone);
    const askedAt = Date.now();
    const day = DateTime.fromISO(date, { zone });
    const shifts = yield* call(fetchShifts, day.startOf('day'), day.endOf('day'), user.id);
    yield* put(getShiftsSuccess(shifts, date, getNow(zone).toISO()!, zone, askedAt));
  } catch (error) {
    yield* put(getShiftsFailure(date));
    yield* put(reportError(error));
  }
}

function* onDateSelected() {
  yield* put(getShifts(yield* select(getSelectedDate)));
}

const getSlice = ({ shifts }: RootState) => shifts;
const canDownload = (state: RootState) => !!isNetworkAvailable(state) && mayViewShifts(state);
const getTodaysDate = (state: RootState) => getToday(getCurrentTimezone(state)).toISODate();

/** What was done here first, then the news: the lists hold it already. */
function* retryIfNetworkAvailable() {
  yield* call(sendActualsIfNetworkAvailableSaga);
  if (!(yield* select(canDownload))) return;
  const today = yield* select(getTodaysDate);
  const slice = yield* select(getSlice);
  const earlier = [...getUnknownDaysBefore(slice, today), ...getUnprovenDays(slice)];
  const days = new Set([today, yield* select(getSelectedDate), ...earlier]);
  for (const date of days) yield* put(getShifts(date));
}

/**
 * Where the shift begins there may be no signal any more, and its page not have been opened yet. Days whose times were
 * sent tell whether these have arrived. Whoever comes back from another agency, or to a new phone, may have a shift open
 * that began before today.
 */
function* getShiftsInTime() {
  if (!(yield* select(canDownload))) return;
  const today = yield* select(getTodaysDate);
  const missing = (yield* select(isDayMissing, today)) ? [today] : [];
  const slice = yield* select(getSlice);
  const earlier = getUnknownDaysBefore(slice, today);
  for (const date of new Set([...missing, ...earlier, ...getUnprovenDays(slice)])) {
    if (!(yield* select(getShiftsPerDay, date)).loading) yield* put(getShifts(date));
  }
}

/** After a failure of the service. The carer can bring it about too, with a look at the shifts. */
function* tryAgain() {
  if (yield* select(isActualDue)) yield* call(sendActualsIfNetworkAvailableSaga);
}

/** The longest that a time waits for its next chance. */
const pauseInMs = 60_000;

/** What begins a delivery. */
const deliveries = {
  [types.SHIFT_CHECK_IN]: traceSaga('shiftCheckIn', sendActualsIfNetworkAvailableSaga),
  [types.SHIFT_CHECK_OUT]: traceSaga('shiftCheckOut', sendActualsIfNetworkAvailableSaga),
  [appTypes.CHANGE_CONNECTION_STATUS]: traceSaga('retryIfNetworkAvailable', retryIfNetworkAvailable),
  [appTypes.APP_RETURNED]: retryIfNetworkAvailable,
  [userTypes.LOGIN_SUCCESS]: sendActualsIfNetworkAvailableSaga,
  [types.GET_SHIFTS]: tryAgain,
};

export function* shiftsSaga() {
  yield* takeEvery(types.SHIFTS_SELECT_DATE, traceSaga('onDateSelected', onDateSelected));
  yield* takeLatestWhileOnline(
    types.GET_SHIFTS,
    traceSaga('getShiftsSaga', getShiftsSaga),
    ({ payload }) => getShiftsFailure(payload.date),
    ({ payload }) => payload.date,
  );
  // After the visits, which the carer waits for.
  yield* takeEvery(
    [visitsTypes.GET_VISITS_SUCCESS, visitsTypes.GET_VISITS_FAILURE, appTypes.APP_STATE_UPDATE],
    traceSaga('getShiftsInTime', getShiftsInTime),
  );
  // One after the other: a time that is on its way must not be sent again.
  const triggers = yield* actionChannel(Object.keys(deliveries));
  for (;;) {
    const { trigger } = yield* race({ trigger: take(triggers), pause: delay(pauseInMs) });
    yield* call(runUntilLogout, trigger ? deliveries[trigger.type as keyof typeof deliveries] : tryAgain);
  }
}
