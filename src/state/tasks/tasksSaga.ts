/*
 * Starts the downloads, checks and reports that follow from task, visit and queue actions. A
 * client's download fetches today first and the days before after it, and decides whether a
 * failure is retried, shown or left to another page. Reducers have handled an action before its
 * saga runs, so the steps read a store that already holds the answer which started them.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { getNow } from '@/i18n/times/dates';
import { type HttpError, isRefusal } from '@/services/HttpError';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { types as app } from '../app/appActions';
import { getTimesPutAway } from '../app/appSelectors';
import { types as queue } from '../eventSender/eventSenderActions';
import { shouldShowReloginScreen } from '../relogin/reloginSelectors';
import { showSnackbar } from '../snackbar/snackbarActions';
import { getOngoingVisitOf } from '../visit/visitSelectors';
import { refreshVisit, types as visits } from '../visits/visitsActions';
import { runUntilLogout, takeLatestWhileOnline } from '../watchers';
import { askAfterLateDoses, tellOfDosesGivenTwice } from './dosesGivenTwice';
import { reportTasks, reportUnplannedTask, reportUnplannedTaskRemoved } from './taskRecords';
import { getResidentTasks, getResidentTasksFailure, types } from './tasksActions';
import { getRecipientZone } from './tasksSelectors';
import { downloadEarlierDoses, downloadEarlierDosesOfVisits, downloadTodaysTasks } from './tasksSteps';

function* downloadResidentTasks({ recipientId, isQuiet }: ActionOf<'GET_RESIDENT_TASKS'>) {
  const zone = yield* select(getRecipientZone, recipientId);
  // A dose that the office changes is another one: the visit must name it, too, or nobody asks for it.
  const visit = yield* select(getOngoingVisitOf, recipientId);
  if (visit?.visitPlanId) yield* put(refreshVisit(recipientId, visit.visitPlanId));
  // Read once for both steps: the earlier days end a millisecond before today begins. With a
  // second reading after midnight the two windows would no longer fit together.
  const now = getNow(zone);
  const timesPutAway = yield* select(getTimesPutAway);
  // The order is needed because downloadEarlierDoses works out how far to look back from the
  // medicines just stored. It doesn't run when today's download has failed.
  const error =
    (yield* call(downloadTodaysTasks, recipientId, now)) ??
    (yield* call(downloadEarlierDoses, recipientId, now));
  if (!error) return;
  // The app was put away while the download ran, so it is asked for once more, quietly: should
  // that fail as well, no message appears.
  if (timesPutAway !== (yield* select(getTimesPutAway))) {
    yield* put(getResidentTasks(recipientId, true));
    return;
  }
  // Whoever has lost the client is told so, and the page that asks for a new sign-in says what is wrong.
  const isExplained = isRefusal((error as HttpError).status) || (yield* select(shouldShowReloginScreen));
  if (!isQuiet && !isExplained)
    yield* put(showSnackbar({ message: i18n.t('tasks.download.error'), error: true }));
}

export function* tasksSaga() {
  yield* takeLatestWhileOnline(
    types.GET_RESIDENT_TASKS,
    traceSaga('getResidentTasks', downloadResidentTasks),
    ({ recipientId }) => getResidentTasksFailure(recipientId),
    ({ recipientId }) => recipientId,
  );
  // Both actions bring medicines, from which the days to fetch are worked out. Clients already
  // served today are skipped, so repeated lists cost little.
  yield* takeLatestWhileOnline(
    [visits.GET_VISITS_SUCCESS, types.GET_CARE_GIVER_TASKS_SUCCESS],
    traceSaga('downloadEarlierDosesOfVisits', downloadEarlierDosesOfVisits),
  );
  // A newer action cancels the run before it, so a burst of answers ends in one check on the
  // latest state.
  yield* takeLatest(
    [
      app.REINITIALIZE_APP,
      visits.GET_VISITS_SUCCESS,
      visits.REFRESH_VISIT_SUCCESS,
      types.GET_CARE_GIVER_TASKS_SUCCESS,
      types.GET_RESIDENT_TASKS_SUCCESS,
      types.GET_EARLIER_DOSES_SUCCESS,
    ],
    runUntilLogout,
    tellOfDosesGivenTwice,
  );
  yield* takeEvery(queue.EVENTS_COLLECTED, traceSaga('askAfterLateDoses', askAfterLateDoses));
  yield* takeEvery(types.REPORT_TASKS, traceSaga('reportTasks', reportTasks));
  yield* takeEvery(types.REPORT_UNPLANNED_TASK, traceSaga('reportUnplannedTask', reportUnplannedTask));
  // By now the reducer has taken the task out of the store, so what is reported must come from the
  // action.
  yield* takeEvery(
    types.REMOVE_UNPLANNED_TASK,
    traceSaga('reportUnplannedTaskRemoved', reportUnplannedTaskRemoved),
  );
}
