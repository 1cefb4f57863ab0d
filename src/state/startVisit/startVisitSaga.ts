/*
 * Takes each attempt to start a visit and decides between going back to a half-done check-in,
 * starting a new visit, resuming one that was put aside, and a popup about a visit in the way. The
 * check-in is looked for first, then comes the question of which visit is meant, and only then is
 * the path for one or for several clients chosen. Both paths run their checks before they put an
 * action, and open the page after it. A check that returns false ends the attempt; agreeing in a
 * popup can send it again, and it then goes through everything anew.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { closeWithoutAsking } from '@/services/phone/openForms';
import AnalyticsService from '@/services/vendors/analytics';
import { traceSaga } from '@/services/vendors/tracing';
import { type Check, passesAll } from '../passesAll';
import { getStartedInactiveOngoingVisit } from '../visit/startedVisitsSelectors';
import { resumeVisit, startVisit, types } from '../visit/visitActions';
import { getOngoingVisit, isCheckInHalfDone } from '../visit/visitSelectors';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { isVisitInCurrentAgencyOrAct } from './agencyCheck';
import {
  determineHandlingOfVisitStartAttempt,
  VisitStartAttemptResult,
} from './determineHandlingOfVisitStartAttempt';
import { mayCloseFormsOrAct } from './halfWrittenCheck';
import { openCareRecipientVisitPopup } from './openCareRecipientVisitPopup';
import {
  fastTrackCurrentVisit,
  hasNoCurrentVisitOrAct,
  isStillPlannedOrAct,
  navigateToCareRecipientIfRequired,
} from './runningVisitChecks';
import {
  hasCorrectCareRecipientIdOrAct,
  hasNoIncompleteScheduledVisitsOrAct,
  mayStartVisitOrAct,
  showPairedVisitPopupIfRequired,
} from './scheduledVisitChecks';
import type { StartAttempt } from './startVisitTypes';
import { hasAlignedVisitPlanOrAct, isNotTooEarlyOrAct, hasVisitPlanOrAct } from './visitPlanChecks';
import { isVisitMeantOrAct } from './whichVisit';

/**
 * The order is the order of the questions. mayCloseFormsOrAct is last, so that a half-written form
 * is given up only when nothing else holds back the start.
 */
const singleClientChecks: Check<[StartAttempt]>[] = [
  fastTrackCurrentVisit,
  hasNoCurrentVisitOrAct,
  isVisitInCurrentAgencyOrAct,
  isStillPlannedOrAct,
  navigateToCareRecipientIfRequired,
  mayStartVisitOrAct,
  hasNoIncompleteScheduledVisitsOrAct,
  showPairedVisitPopupIfRequired,
  hasVisitPlanOrAct,
  hasAlignedVisitPlanOrAct,
  isNotTooEarlyOrAct,
  hasCorrectCareRecipientIdOrAct,
  mayCloseFormsOrAct,
];
/**
 * For a visit that was begun before and put aside: the questions about its plan, its time and the
 * right to start it are left out.
 */
const resumeChecks: Check<[StartAttempt]>[] = [
  navigateToCareRecipientIfRequired,
  hasCorrectCareRecipientIdOrAct,
];
/** Whatever keeps the records of the next client from the wrong visit. */
const multiClientChecks = [
  isStillPlannedOrAct,
  ...resumeChecks,
  mayStartVisitOrAct,
  hasNoIncompleteScheduledVisitsOrAct,
  hasVisitPlanOrAct,
  hasAlignedVisitPlanOrAct,
  isNotTooEarlyOrAct,
];

function openVisitPage(careRecipientId: string) {
  NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId });
  // The way back from the visit leads past the choice of its plan.
  NavigationService.close(MainStackScreen.SELECT_VISIT_PLAN);
}

/** What the services tell of the visit: when it is planned, and whether the carer has begun it on another phone. */
function* getWhatIsKnown({ visitId, careGiverId }: StartAttempt) {
  const visit = yield* select(getScheduledVisit, visitId);
  if (!visit) return {};
  const { start_at, end_at, caregivers } = visit;
  const isInProgress = getVisitStatus(visit, careGiverId) === VisitStatus.IN_PROGRESS;
  // The arrival is read from this carer's own entry, and only while the visit is in progress for
  // them; otherwise arrivedAt stays undefined.
  const carer = isInProgress ? caregivers?.find(({ user }) => user.id === careGiverId) : undefined;
  return { planned: { start_at, end_at }, arrivedAt: carer?.actual_start_at };
}

function* attemptSingleClientVisitStart(attempt: StartAttempt) {
  if (!(yield* passesAll(singleClientChecks, attempt))) return false;
  const { careRecipientId, careGiverId, visitId, visitPlanId } = attempt;
  void AnalyticsService.track('Go To Visit', { visit_id: visitId, caregiver_id: careGiverId });
  const known = yield* call(getWhatIsKnown, attempt);
  yield* put(startVisit(careRecipientId, careGiverId, visitId, visitPlanId, null, known));
  // The page is opened from within closeWithoutAsking because the last check has already dealt
  // with half-written forms.
  closeWithoutAsking(() => openVisitPage(careRecipientId));
  return true;
}

function* startMultiClientVisit(attempt: StartAttempt) {
  const { careRecipientId, careGiverId, visitId, visitPlanId } = attempt;
  // A match means that this visit was begun earlier and put aside. It then needs only the short
  // list of checks and is resumed with what it holds, instead of being started a second time.
  const parked = yield* select(getStartedInactiveOngoingVisit, visitId);
  if (!(yield* passesAll([...(parked ? resumeChecks : multiClientChecks), mayCloseFormsOrAct], attempt)))
    return false;
  // Read before the put, which makes another visit the active one; both the action and the
  // tracking need the one that is left.
  const previous = yield* select(getOngoingVisit);
  const known = yield* call(getWhatIsKnown, attempt);
  yield* put(
    parked
      ? resumeVisit(parked, previous)
      : startVisit(careRecipientId, careGiverId, visitId, visitPlanId, previous, known),
  );
  void AnalyticsService.track(parked ? 'Resumed multi-client visit' : 'Started multi-client visit', {
    previous_visit_id: previous?.visitId,
    previous_caregiver_id: previous?.careGiverId,
    previous_care_recipient_id: previous?.careRecipientId,
    visit_id: visitId,
    caregiver_id: careGiverId,
    care_recipient_id: careRecipientId,
  });
  closeWithoutAsking(() => openVisitPage(parked?.careRecipientId ?? careRecipientId));
  return true;
}

/** Whoever comes back to a half-done check-in goes on with it: all that is asked before it has been answered. */
function* resumesCheckIn({ careRecipientId, visitId }: StartAttempt) {
  const active = yield* select(getOngoingVisit);
  if (!active || active.careRecipientId !== careRecipientId) return false;
  // Without a visitId, only an active visit that was not planned is meant. If the client's active
  // visit is a planned one, an unplanned attempt gives false here and goes on to the questions.
  const isMeant = visitId ? visitId === active.visitId : !active.planned;
  return isMeant && (yield* select(isCheckInHalfDone));
}

/** True when a visit was started or resumed. */
function* attemptStartVisit(attempt: StartAttempt) {
  // Only the page is opened: no action is put, so the visit and its half-done check-in stay as
  // they are.
  if (yield* call(resumesCheckIn, attempt)) {
    openVisitPage(attempt.careRecipientId);
    return true;
  }
  if (!(yield* call(isVisitMeantOrAct, attempt))) return false;
  const handling = yield* select(determineHandlingOfVisitStartAttempt, attempt);
  switch (handling.outcome) {
    case VisitStartAttemptResult.ATTEMPT_SINGLE_CLIENT_VISIT_START:
      return yield* call(attemptSingleClientVisitStart, attempt);
    case VisitStartAttemptResult.START_MULTI_CLIENT_VISIT:
      return yield* call(startMultiClientVisit, attempt);
    case VisitStartAttemptResult.SHOW_CARE_RECIPIENT_VISIT_POPUP: {
      const { reason, conflictingCareRecipientId, conflictingVisitId } = handling;
      void AnalyticsService.trackV2('Visit start failed', {
        reason,
        attempted_care_recipient_id: attempt.careRecipientId,
        attempted_visit_id: attempt.visitId,
        conflicting_care_recipient_id: conflictingCareRecipientId,
        ...(conflictingVisitId && { conflicting_visit_id: conflictingVisitId }),
      });
      yield* call(openCareRecipientVisitPopup, conflictingCareRecipientId, attempt.careRecipientId);
      return false;
    }
  }
}

export function* startVisitSaga() {
  // takeLatest cancels an attempt that is still running when a new one comes, so a second tap
  // replaces the first and two attempts never run side by side.
  yield* takeLatest(types.ATTEMPT_START_VISIT, traceSaga('attemptStartVisit', attemptStartVisit));
}
