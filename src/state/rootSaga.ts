/*
 * Starts the app's workers and keeps each one going by itself. The root saga forks a supervising
 * loop for each worker; the loop calls the worker, reports what it throws and starts it again. As
 * exceptions end in that loop, a failing worker doesn't bring down the others.
 */
import { all, call, delay, fork } from 'typed-redux-saga';
import envConfig from '@/services/envConfig';
import { captureException } from '@/services/vendors/errorReporting';
import { analyticsSaga } from './analytics/analyticsSaga';
import { initSaga } from './app/initSaga';
import { appUpdateSaga } from './appUpdate/appUpdateSaga';
import { bannerSaga } from './banner/bannerSaga';
import { caregiverOrManagersSaga } from './caregivers/caregiverOrManagersSaga';
import { careLogSaga } from './careLog/careLogSaga';
import { carePlanSaga } from './carePlan/carePlanSaga';
import { deepLinkSaga } from './deepLink/deepLinkSaga';
import { errorSaga } from './errorStore/errorSaga';
import { eventSubmissionSaga } from './eventSender/eventSubmissionSaga';
import { familyMembersSaga } from './familyMembers/familyMembersSaga';
import { garbageCollector } from './garbageCollector/garbageCollector';
import { halfWrittenSaga } from './halfWritten/halfWrittenSaga';
import { mediaSenderSaga } from './mediaSender/mediaSenderSaga';
import { medicationHistorySaga } from './medicationTaskHistory/medicationHistorySaga';
import { monitoringSaga } from './networkState/monitoringSaga';
import { nhsWebviewSaga } from './nhsWebView/nhsWebviewSaga';
import { goodbyeSaga } from './oAuth/goodbyeSaga';
import { loginSaga } from './oAuth/loginSaga';
import { oauthSaga } from './oAuth/oauthSaga';
import { passcodeSaga } from './passcode/passcodeSaga';
import { popupSaga } from './popup/popupSaga';
import { profileSaga } from './profile/profileSaga';
import { receiptsSaga } from './receipts/receiptsSaga';
import { shiftsSaga } from './shifts/shiftsSaga';
import { snackbarSaga } from './snackbar/snackbarSaga';
import { startVisitSaga } from './startVisit/startVisitSaga';
import { tasksSaga } from './tasks/tasksSaga';
import { userSaga } from './user/userSaga';
import { visitSaga } from './visit/visitSaga';
import { visitsSaga } from './visits/visitsSaga';

type Worker = () => Generator;

/** In starting order: it decides which worker sees an action first. */
const workers: Worker[] = [
  analyticsSaga,
  appUpdateSaga,
  bannerSaga,
  careLogSaga,
  carePlanSaga,
  caregiverOrManagersSaga,
  deepLinkSaga,
  errorSaga,
  eventSubmissionSaga,
  familyMembersSaga,
  initSaga,
  loginSaga,
  mediaSenderSaga,
  medicationHistorySaga,
  monitoringSaga,
  nhsWebviewSaga,
  oauthSaga,
  passcodeSaga,
  popupSaga,
  profileSaga,
  receiptsSaga,
  snackbarSaga,
  startVisitSaga,
  tasksSaga,
  userSaga,
  visitSaga,
  visitsSaga,
  garbageCollector,
  goodbyeSaga,
  halfWrittenSaga,
  shiftsSaga,
];

/** Keeps a worker running: started anew after an exception, which is reported; one that returned is done. */
function* restarting(worker: Worker) {
  for (;;) {
    try {
      // Waits for the worker and for what it has forked. An exception in an attached fork also
      // ends the worker and arrives in the `catch` below. The new start begins at the top: local
      // variables and channels are made anew, such as the failure count of `receiptsSaga`, and
      // only what is in the store carries over. Actions dispatched in between are missed.
      yield* call(worker);
      return;
    } catch (error) {
      captureException(error);
      if (envConfig.ENV === 'dev') console.error(error);
      // A worker that fails at once at every start must not hold the only thread.
      yield* delay(0);
    }
  }
}

/**
 * A fork doesn't block, so the next worker can start while this one runs. It stays attached:
 * cancelling the parent cancels the worker.
 */
export const forkAutoRestarting = (worker: Worker) => fork(restarting, worker);

export function* rootSaga() {
  // Completes as soon as all are forked, but the root saga lives on while any worker runs.
  yield* all(workers.map(forkAutoRestarting));
}
