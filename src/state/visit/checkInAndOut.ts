import { call, put, select } from 'typed-redux-saga';
import { isInteractionCarer } from '@/domain/visitCarers';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/analytics';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { passesAll } from '../passesAll';
import { getCurrentUser } from '../user/userSelectors';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { getVisitOrThrowError } from './activeVisit';
import { validateScheduledSameDayOrAct } from './checkInValidators';
import { validateDurationDiscrepancyOrAct, validateTaskCompletionOrAct } from './checkOutValidators';
import { maybeLinkVisits } from './partnerVisitLinks';
import { validatePresenceVerificationOrAct } from './presenceVerification';
import type * as actions from './visitActions';
import { completeVisit } from './visitCompletion';
import { shouldAutoCompleteVisitAfterCheckout } from './visitSelectors';
import type { CheckInOrOutEvent } from './visitTypes';

/**
 * The checks of an attempt, in order. One that fails shows a popup or opens a screen, from which the carer attempts it
 * again with the answer: all checks then run anew.
 */
const checkInValidators = [validateScheduledSameDayOrAct, validatePresenceVerificationOrAct];
const checkOutValidators = [
  validateTaskCompletionOrAct,
  validatePresenceVerificationOrAct,
  validateDurationDiscrepancyOrAct,
];

const returnToVisitPage = ({ care_recipient_id }: CheckInOrOutEvent) =>
  NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId: care_recipient_id });

const idsOf = ({ visit_id, care_recipient_id }: CheckInOrOutEvent) => ({ visit_id, care_recipient_id });

export function* attemptCheckIn(attempt: ReturnType<typeof actions.attemptCheckIn>) {
  const visit = yield* call(getVisitOrThrowError);
  const { checkIn } = visit;
  if (!checkIn || checkIn.is_complete) return;
  if (!(yield* passesAll(checkInValidators, visit, attempt))) return;

  returnToVisitPage(checkIn.event);
  yield* put(queueEventForCollection(checkIn.event));
  yield* call(maybeLinkVisits, visit);
  void AnalyticsService.track('Check in - Report Submission', idsOf(checkIn.event));
}

export function* attemptCheckOut(attempt: ReturnType<typeof actions.attemptCheckOut>) {
  const visit = yield* call(getVisitOrThrowError);
  const { checkOut } = visit;
  if (!checkOut || checkOut.is_complete) return;

  const scheduledVisit = yield* select(getScheduledVisit, visit.visitId);
  const user = yield* select(getCurrentUser);
  if (scheduledVisit && user && isInteractionCarer(scheduledVisit, user.id)) {
    returnToVisitPage(checkOut.event);
    yield* put(queueEventForCollection(checkOut.event));
    void AnalyticsService.track('Check out - Interaction Carer', idsOf(checkOut.event));
    return;
  }

  if (!(yield* passesAll(checkOutValidators, visit, attempt))) return;
  returnToVisitPage(checkOut.event);
  yield* put(queueEventForCollection(checkOut.event));
  void AnalyticsService.track('Check out - Report Submission', idsOf(checkOut.event));
  if (yield* select(shouldAutoCompleteVisitAfterCheckout)) yield* call(completeVisit);
}
