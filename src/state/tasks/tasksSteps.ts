import type { DateTime } from 'luxon';
import { all, call, put, select } from 'typed-redux-saga';
import { getLookBack } from '@/domain/recentDoses';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { getNow } from '@/i18n/times/dates';
import { instant, isDateToday } from '@/i18n/times/agencyTimes';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { fetchCaregiverTasks, fetchMedicationHistory, fetchResidentTasks } from '@/services/records/tasks';
import AnalyticsService from '@/services/vendors/analytics';
import { setAttributes } from '@/services/vendors/tracing';
import {
  addCareRecipientsToKeepSynced,
  clearKeepSynced,
  setLoading,
} from '../careRecipients/careRecipientsActions';
import {
  CARE_PLAN_DOWNLOAD_LIMIT,
  getAllCareRecipientsIds,
  getKeepSyncedIds,
  getKeepSyncedLastReset,
  hasLimitedCarePlanDownloads,
} from '../careRecipients/careRecipientsSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { hasPermissionOnAnyRecipient } from '../user/careCircleSelectors';
import { getCurrentUser } from '../user/userSelectors';
import { getCareRecipientIdsForTodaysVisits } from '../visits/visitsSelectors';
import {
  getCareGiverTasksSuccess,
  getEarlierDosesSuccess,
  getResidentTasksFailure,
  getResidentTasksSuccess,
} from './tasksActions';
import { getEarlierDoses, getTasksForCareRecipient } from './tasksSelectors';

/** Today's tasks of one client; answers the error when they could not be had. */
export function* downloadTodaysTasks(recipientId: string, now = getNow()) {
  try {
    const window = { begin: now.startOf('day'), end: now.endOf('day') };
    const tasks = yield* call(fetchResidentTasks, recipientId, window);
    yield* put(
      getResidentTasksSuccess(tasks, recipientId, window.begin.toISO(), window.end.toISO(), now.toISO()),
    );
    return undefined;
  } catch (error) {
    yield* put(getResidentTasksFailure(recipientId));
    return error;
  }
}

/** The days before today on which a dose may still count for the next one; none where the client takes no medicine. */
function* getDaysOfEarlierDoses(recipientId: string, now: DateTime) {
  const medicines = (yield* select(getTasksForCareRecipient, recipientId)).filter(isMedicationTaskInstance);
  if (!medicines.length) return undefined;
  const begin = now.minus({ milliseconds: Math.max(...medicines.map(getLookBack)) }).startOf('day');
  return { begin, end: now.startOf('day').minus(1) };
}

/** Who gives something shortly after midnight must know of the evening before. Answers the error like the above. */
export function* downloadEarlierDoses(recipientId: string, now: DateTime) {
  try {
    const window = yield* call(getDaysOfEarlierDoses, recipientId, now);
    if (!window) return undefined;
    const doses = yield* call(fetchMedicationHistory, recipientId, window);
    const days = [window.begin.toISO(), window.end.toISO()] as const;
    yield* put(getEarlierDosesSuccess(doses, recipientId, ...days, now.toISO()));
    return undefined;
  } catch (error) {
    return error;
  }
}

/** Once a day for everybody who is visited: there may be no signal at the door. A page of a dose asks again. */
export function* downloadEarlierDosesOfVisits() {
  const now = getNow();
  for (const id of yield* select(getCareRecipientIdsForTodaysVisits, now)) {
    const known = yield* select(getEarlierDoses, id);
    const window = yield* call(getDaysOfEarlierDoses, id, now);
    if (!window || (isDateToday(known?.syncedAt) && instant(known?.beginDate) <= +window.begin)) continue;
    yield* call(downloadEarlierDoses, id, now);
  }
}

function* downloadEverybodysTasks(caregiverId: string) {
  const now = getNow();
  const window = { begin: now.startOf('day'), end: now.plus({ days: 1 }).endOf('day') };
  const tasks = yield* call(fetchCaregiverTasks, caregiverId, window);
  void AnalyticsService.trackV2('Caregiver tasks fetched', {
    caregiver_id: caregiverId,
    number_of_tasks_per_recipient: Object.fromEntries(
      Object.entries(tasks).map(([id, { length }]) => [id, length]),
    ),
  });
  yield* put(getCareGiverTasksSuccess(window.begin.toISO(), window.end.toISO(), tasks, now.toISO()));
}

/** Today's visits come first; the day's first choice is cut, later ones keep what was added meanwhile. */
function* getCareRecipientsIdsForSyncing() {
  const linked = yield* select(getAllCareRecipientsIds);
  const isFirstToday = !isDateToday(yield* select(getKeepSyncedLastReset));
  const known = isFirstToday ? linked : yield* select(getKeepSyncedIds);
  if (isFirstToday) yield* put(clearKeepSynced());
  const visited = yield* select(getCareRecipientIdsForTodaysVisits, getNow());
  const ids = [...new Set([...visited, ...known])].filter((id) => linked.includes(id));
  return isFirstToday ? ids.slice(0, CARE_PLAN_DOWNLOAD_LIMIT) : ids;
}

/** Each answer counts for itself: one client who is no longer linked must not keep the others' tasks away. */
function* downloadTasksToKeepSynced() {
  const ids = yield* call(getCareRecipientsIdsForSyncing);
  yield* put(addCareRecipientsToKeepSynced(ids));
  yield* put(setLoading(true));
  const errors = yield* all(ids.map((id) => call(downloadTodaysTasks, id)));
  yield* put(setLoading(false));
  const error = errors.find((one) => one !== undefined);
  if (error) throw error;
}

/** Whenever the app opens: what is to be done for the carer's clients. False when it could not be had. */
export function* getCareGiverTasks() {
  const user = yield* select(getCurrentUser);
  if (!user) return undefined;
  const permissionTemplate = RecipientPermissionTemplate.TASKS_VIEW;
  if (!(yield* select(hasPermissionOnAnyRecipient, { permissionTemplate }))) return undefined;
  const isLimited = yield* select(hasLimitedCarePlanDownloads);
  setAttributes({ mcagb_enabled: isLimited });
  try {
    if (isLimited) yield* call(downloadTasksToKeepSynced);
    else yield* call(downloadEverybodysTasks, user.id);
    return true;
  } catch (error) {
    yield* put(reportError(error));
    return false;
  }
}
