import { call, delay, put, race, select, spawn } from 'typed-redux-saga';
import { isInteractionCarer } from '@/domain/visitCarers';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import type { ActionOf } from '../actionOf';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { storeBeforeSending } from '../eventSender/eventSenderSteps';
import { passesAll } from '../passesAll';
import { getCurrentUser } from '../user/userSelectors';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { runUntilLogout } from '../watchers';
import { getVisitOrThrowError } from './activeVisit';
import { isPlannedAsOpenedOrAct, validateScheduledSameDayOrAct } from './checkInValidators';
import { validateDurationDiscrepancyOrAct, validateTaskCompletionOrAct } from './checkOutValidators';
import { maybeLinkVisits } from './partnerVisitLinks';
import { validatePresenceVerificationOrAct } from './presenceVerification';
import { completeVisit } from './visitCompletion';
import { getOngoingVisitId, shouldAutoCompleteVisitAfterCheckout } from './visitSelectors';
import type { CheckInOrOutEvent } from './visitTypes';

/**
 * The checks of an attempt, in order. One that fails shows a popup or opens a screen, from which the carer attempts it
 * again with the answer: all checks then run anew.
 */
const checkInValidators = [
  validateScheduledSameDayOrAct,
  isPlannedAsOpenedOrAct,
  validatePresenceVerificationOrAct,
];
const checkOutValidators = [
  validateTaskCompletionOrAct,
  validatePresenceVerificationOrAct,
  validateDurationDiscrepancyOrAct,
];

const returnToVisitPage = ({ care_recipient_id }: CheckInOrOutEvent) =>
  NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId: care_recipient_id });

/** For so long a carer waits for a storage that doesn't answer. */
const patienceInMs = 1000;

/** What the carer sees recorded is safe, even if the phone dies with the tap. */
function* returnOnceStored(event: CheckInOrOutEvent) {
  yield* race({ stored: call(storeBeforeSending), late: delay(patienceInMs) });
  // The carer may have gone on to the next client meanwhile.
  if ((yield* select(getOngoingVisitId)) === event.visit_id) returnToVisitPage(event);
}

const idsOf = ({ visit_id, care_recipient_id }: CheckInOrOutEvent) => ({ visit_id, care_recipient_id });

export function* attemptCheckIn(attempt: ActionOf<'ATTEMPT_CHECK_IN'>) {
  const visit = yield* call(getVisitOrThrowError);
  const { checkIn } = visit;
  if (!checkIn || checkIn.is_complete) return;
  if (!(yield* passesAll(checkInValidators, visit, attempt))) return;

  yield* put(queueEventForCollection(checkIn.event));
  yield* spawn(runUntilLogout, returnOnceStored, checkIn.event);
  yield* call(maybeLinkVisits, visit);
  void AnalyticsService.track('Check in - Report Submission', idsOf(checkIn.event));
}

export function* attemptCheckOut(attempt: ActionOf<'ATTEMPT_CHECK_OUT'>) {
  const visit = yield* call(getVisitOrThrowError);
  const { checkOut } = visit;
  if (!checkOut || checkOut.is_complete) return;

  const scheduledVisit = yield* select(getScheduledVisit, visit.visitId);
  const user = yield* select(getCurrentUser);
  if (scheduledVisit && user && isInteractionCarer(scheduledVisit, user.id)) {
    returnToVisitPage(checkOut.event);
    yield* put(queueEventForCollection(checkOut.event));
    void AnalyticsService.track('Check out - Interaction Carer', idsOf(checkOut.event));
    if (attempt.options?.automatic_visit_submission) yield* call(completeVisit);
    return;
  }

  // Whoever was asked for the reason alone is asked for nothing else.
  const checks = checkOut.is_proved ? [validateDurationDiscrepancyOrAct] : checkOutValidators;
  if (!(yield* passesAll(checks, visit, attempt))) return;
  yield* put(queueEventForCollection(checkOut.event));
  returnToVisitPage(checkOut.event);
  void AnalyticsService.track('Check out - Report Submission', idsOf(checkOut.event));
  if (yield* select(shouldAutoCompleteVisitAfterCheckout)) yield* call(completeVisit);
}
