/*
 * Connects visit actions to the sagas that carry them out. Each call forks a watcher and returns
 * at once, so visitSaga runs straight through and then stays alive through its attached forks. An
 * error that escapes a worker therefore ends the other watchers too.
 */
import { takeEvery, takeLatest } from 'typed-redux-saga';
import { traceSaga } from '@/services/vendors/tracing';
import { types as collection } from '../eventSender/eventSenderActions';
import { types as visits } from '../visits/visitsActions';
import { runUntilLogout } from '../watchers';
import { inItsVisit } from './activeVisit';
import { attemptCheckIn, attemptCheckOut } from './checkInAndOut';
import { takeBackCheckInOf } from './takeBackSteps';
import { closeVisitsThatAreOver } from './endsElsewhereSteps';
import { unlinkPartnerVisitFromOrvaneVisit } from './partnerVisitLinks';
import { types } from './visitActions';
import { autoSetInactiveVisitAsActive, cancelVisit, completeVisit } from './visitCompletion';
import {
  addObservation,
  addObservations,
  clearObservation,
  clearObservations,
  tellOfAlert,
  tellWhenOfAnotherVisit,
} from './visitObservations';
import { promptCheckIn, validateDoubleUpVisit } from './visitPrompts';
import { forceAutomaticVisitSubmission } from './visitSteps';

/** No worker but one waits for anything, so that each is done before the next action is seen. */
export function* visitSaga() {
  // A second COMPLETE_VISIT cancels a completion that is still running, whereas takeEvery would
  // let both go on.
  yield* takeLatest(types.COMPLETE_VISIT, inItsVisit(traceSaga('completeVisit', completeVisit)));
  // Two observations in quick succession each get a run of their own, and neither cancels the
  // other.
  yield* takeEvery(types.ADD_OBSERVATION, traceSaga('addObservation', addObservation));
  yield* takeEvery(types.ADD_OBSERVATIONS, traceSaga('addObservations', addObservations));
  yield* takeEvery(collection.EVENTS_COLLECTED, traceSaga('tellOfAlert', tellOfAlert));
  yield* takeEvery([types.RECORD_NEWS2_VITAL_SIGNS, types.RECORD_SBARD_CONCERN], tellWhenOfAnotherVisit);
  yield* takeEvery(types.ATTEMPT_CHECK_OUT, inItsVisit(traceSaga('attemptCheckOut', attemptCheckOut)));
  yield* takeEvery(types.ATTEMPT_CHECK_IN, inItsVisit(traceSaga('attemptCheckIn', attemptCheckIn)));
  yield* takeEvery(types.CLEAR_OBSERVATIONS, inItsVisit(traceSaga('clearObservations', clearObservations)));
  yield* takeEvery(types.CLEAR_OBSERVATION, traceSaga('clearObservation', clearObservation));
  yield* takeEvery(types.CANCEL_VISIT, traceSaga('cancelVisit', cancelVisit));
  yield* takeEvery(types.TAKE_BACK_CHECK_IN, traceSaga('takeBackCheckInOf', takeBackCheckInOf));
  yield* takeEvery(types.PROMPT_CHECK_IN, traceSaga('promptCheckIn', promptCheckIn));
  yield* takeEvery(types.VALIDATE_DOUBLE_UP_VISIT, traceSaga('validateDoubleUpVisit', validateDoubleUpVisit));
  // For a visit with a completed check-in but no completed check-out, the worker queues a
  // check-out event before it submits the report.
  yield* takeEvery(
    types.FORCE_AUTOMATIC_VISIT_SUBMISSION,
    traceSaga('forceAutomaticVisitSubmission', forceAutomaticVisitSubmission),
  );
  yield* takeEvery(
    visits.UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT,
    traceSaga('unlinkPartnerVisitFromOrvaneVisit', unlinkPartnerVisitFromOrvaneVisit),
  );
  // The traced saga is passed to runUntilLogout as its first argument, and takeLatest appends the
  // action after it. A newer load of either type cancels the run before.
  yield* takeLatest(
    [visits.GET_VISITS_SUCCESS, visits.REFRESH_VISIT_SUCCESS],
    runUntilLogout,
    traceSaga('closeVisitsThatAreOver', closeVisitsThatAreOver),
  );
  // Four separate watchers share this worker, so a run is cancelled only by a repeat of its own
  // action type: CLEAR_VISIT doesn't stop one begun by VISIT_COMPLETED.
  const resumeNext = traceSaga('autoSetInactiveVisitAsActive', autoSetInactiveVisitAsActive);
  yield* takeLatest(types.VISIT_COMPLETED, resumeNext);
  // CANCEL_VISIT also starts cancelVisit, whose watcher is forked earlier and so gets the action
  // first. Keep that order.
  yield* takeLatest(types.CANCEL_VISIT, resumeNext);
  yield* takeLatest(types.CHECK_IN_TAKEN_BACK, resumeNext);
  yield* takeLatest(types.CLEAR_VISIT, resumeNext);
}
