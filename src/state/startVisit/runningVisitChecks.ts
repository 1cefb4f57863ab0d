import { call, put, select } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { isCalledOff, type ScheduledVisit } from '@/domain/scheduledVisits';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { getToday } from '@/i18n/times/dates';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { captureException } from '@/services/vendors/errorReporting';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { getCurrentTimezone } from '../user/userSelectors';
import { tellThatGone } from '../visit/endsElsewhereSteps';
import { getOngoingVisit, hasStartedVisit } from '../visit/visitSelectors';
import {
  getLastVisitsSynchronisationTime,
  getScheduledVisit,
  getVisitsEnrichedWithPendingEvents,
} from '../visits/visitsSelectors';
import { openCareRecipientVisitPopup } from './openCareRecipientVisitPopup';
import type { StartAttempt } from './startVisitTypes';

/** Opens the client's page, from which the carer reads the care log and then starts. */
function* openCareRecipient(careRecipientId: string, visitId: string | null) {
  const fullname = getFullname(yield* select(getRecipientById, careRecipientId), 'Client');
  NavigationService.navigate(MainStackScreen.CARE_RECIPIENT, { careRecipientId, fullname, visitId });
}

/** The planned visit, with what waits to be sent: the report of a completed one may not have arrived yet. */
export function* getVisitAsRecorded(visitId: string | null) {
  const enriched = yield* select(getVisitsEnrichedWithPendingEvents);
  return enriched.find(({ id }) => id === visitId) ?? (yield* select(getScheduledVisit, visitId));
}

const isCompletedBy = (careGiverId: string, visit: ScheduledVisit) =>
  getVisitStatus(visit, careGiverId) === VisitStatus.COMPLETED;

/**
 * A client whose visit is in progress: the carer goes on with it, but never takes it for the next one of the day. That
 * one has to wait until the forgotten visit is finished.
 */
export function* fastTrackCurrentVisit({ careRecipientId, careGiverId, visitId, options }: StartAttempt) {
  const active = yield* select(getOngoingVisit);
  if (!active || !(yield* select(hasStartedVisit)) || active.careRecipientId !== careRecipientId) return true;
  const planned = visitId === active.visitId ? undefined : yield* call(getVisitAsRecorded, visitId);
  if (planned && !isCompletedBy(careGiverId, planned)) {
    yield* call(openCareRecipientVisitPopup, careRecipientId, careRecipientId);
    return false;
  }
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

/** The page from which the carer starts may have been open while the office, or another phone, ended the visit. */
export function* isStillPlannedOrAct({ careGiverId, visitId, options }: StartAttempt) {
  if (!visitId) return true;
  const visit = yield* call(getVisitAsRecorded, visitId);
  const isLookedUp = !!options.skip_navigate_to_care_recipient;
  const today = getToday(yield* select(getCurrentTimezone)).toISODate();
  const isOver = visit
    ? isCalledOff(visit) || (isLookedUp && isCompletedBy(careGiverId, visit))
    : isLookedUp && !!(yield* select(getLastVisitsSynchronisationTime, today));
  if (isOver) yield* put(tellThatGone());
  return !isOver;
}

/** Where the agency wants the care log read before a visit; a completed visit is never started again. */
export function* navigateToCareRecipientIfRequired(attempt: StartAttempt) {
  const { careRecipientId, careGiverId, visitId, visitPlanId, options } = attempt;
  if (options.skip_navigate_to_care_recipient) return true;
  const readsLogFirst = yield* select(isGranted, AgencyPermissions.VIEW_LOG_BEFORE_VISIT);
  const scheduledVisit = yield* call(getVisitAsRecorded, visitId);
  const isCompleted = !!scheduledVisit && isCompletedBy(careGiverId, scheduledVisit);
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
