import { call, put, select, takeEvery } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { getNow } from '@/i18n/times/dates';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { shouldShowReloginScreen } from '../relogin/reloginSelectors';
import { showSnackbar } from '../snackbar/snackbarActions';
import { takeLatestWhileOnline } from '../watchers';
import { reportTasks, reportUnplannedTask, reportUnplannedTaskRemoved } from './taskRecords';
import { getResidentTasksFailure, types } from './tasksActions';
import { getRecipientZone } from './tasksSelectors';
import { downloadTodaysTasks } from './tasksSteps';

function* getResidentTasks({ recipientId, isQuiet }: ActionOf<'GET_RESIDENT_TASKS'>) {
  const zone = yield* select(getRecipientZone, recipientId);
  const error = yield* call(downloadTodaysTasks, recipientId, getNow(zone));
  // The page that asks for a new sign-in says what is wrong.
  if (error && !isQuiet && !(yield* select(shouldShowReloginScreen)))
    yield* put(showSnackbar({ message: i18n.t('tasks.download.error'), error: true }));
}

export function* tasksSaga() {
  yield* takeLatestWhileOnline(
    types.GET_RESIDENT_TASKS,
    traceSaga('getResidentTasks', getResidentTasks),
    ({ recipientId }) => getResidentTasksFailure(recipientId),
    ({ recipientId }) => recipientId,
  );
  yield* takeEvery(types.REPORT_TASKS, traceSaga('reportTasks', reportTasks));
  yield* takeEvery(types.REPORT_UNPLANNED_TASK, traceSaga('reportUnplannedTask', reportUnplannedTask));
  yield* takeEvery(
    types.REMOVE_UNPLANNED_TASK,
    traceSaga('reportUnplannedTaskRemoved', reportUnplannedTaskRemoved),
  );
}
