import { call, select } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { captureException } from '@/services/errorReporting';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { getOngoingVisit, hasStartedVisit } from '../visit/visitSelectors';
import { getScheduledVisit, getVisitsEnrichedWithPendingEvents } from '../visits/visitsSelectors';
import { openCareRecipientVisitPopup } from './openCareRecipientVisitPopup';
import type { StartAttempt } from './startVisitTypes';

/** Opens the client's page, from which the carer reads the care log and then starts. */
function* openCareRecipient(careRecipientId: string, visitId: string | null) {
  const fullname = getFullname(yield* select(getRecipientById, careRecipientId), 'Client');
  NavigationService.navigate(MainStackScreen.CARE_RECIPIENT, { careRecipientId, fullname, visitId });
}

/** A client whose visit is in progress: the carer goes on with it, whichever of their visits was tapped. */
export function* fastTrackCurrentVisit({ careRecipientId, options }: StartAttempt) {
  const active = yield* select(getOngoingVisit);
  if (!active || !(yield* select(hasStartedVisit)) || active.careRecipientId !== careRecipientId) return true;
  const readsLogFirst = yield* select(isGranted, AgencyPermissions.VIEW_LOG_BEFORE_VISIT);
  if (readsLogFirst && !options.skip_navigate_to_care_recipient) {
    yield* call(openCareRecipient, careRecipientId, active.visitId);
  } else {
    NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId });
  }
  return false;
}

export function* hasNoCurrentVisitOrAct({ careRecipientId }: StartAttempt) {
  const active = yield* select(getOngoingVisit);
  if (!active || !(yield* select(hasStartedVisit))) return true;
  yield* call(openCareRecipientVisitPopup, active.careRecipientId, careRecipientId);
  return false;
}

/** Where the agency wants the care log read before a visit; a completed visit is never started again. */
export function* navigateToCareRecipientIfRequired(attempt: StartAttempt) {
  const { careRecipientId, careGiverId, visitId, visitPlanId, options } = attempt;
  if (options.skip_navigate_to_care_recipient) return true;
  const readsLogFirst = yield* select(isGranted, AgencyPermissions.VIEW_LOG_BEFORE_VISIT);
  // With what waits to be sent: the report of a completed visit may not have arrived yet.
  const scheduledVisit =
    (yield* select(getVisitsEnrichedWithPendingEvents)).find(({ id }) => id === visitId) ??
    (yield* select(getScheduledVisit, visitId));
  const isCompleted =
    !!scheduledVisit && getVisitStatus(scheduledVisit, careGiverId) === VisitStatus.COMPLETED;
  const isMissing = !!visitId && !scheduledVisit;
  if (isMissing) {
    captureException(new Error('navigateToCareRecipientIfRequired: could not find scheduled visit'), {
      visit_id: visitId,
      care_recipient_id: careRecipientId,
      caregiver_id: careGiverId,
      visit_plan_id: visitPlanId,
    });
  }
  if (!readsLogFirst && !isCompleted && !isMissing) return true;
  yield* call(openCareRecipient, careRecipientId, isCompleted ? null : visitId);
  return false;
}
