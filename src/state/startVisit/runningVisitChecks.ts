import { call, put, select } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { whatBecameOf } from '@/domain/visitCarers';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { tellThatOver } from '../visit/endsElsewhereSteps';
import { getOngoingVisit, hasStartedVisit } from '../visit/visitSelectors';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { openCareRecipientVisitPopup } from './openCareRecipientVisitPopup';
import type { StartAttempt } from './startVisitTypes';

/** Opens the client's page, from which the carer reads the care log and then starts. */
function* openCareRecipient(careRecipientId: string, visitId: string | null) {
  const fullname = getFullname(yield* select(getRecipientById, careRecipientId), 'Client');
  NavigationService.navigate(MainStackScreen.CARE_RECIPIENT, { careRecipientId, fullname, visitId });
}

const getWhatBecameOf = (state: RootState, { careGiverId, visitId }: StartAttempt) =>
  whatBecameOf(getScheduledVisit(state, visitId), careGiverId);

/**
 * A client whose visit is in progress: the carer goes on with it, but never takes it for the next one of the day. That
 * one has to wait until the forgotten visit is finished.
 */
export function* fastTrackCurrentVisit(attempt: StartAttempt) {
  const { careRecipientId, visitId, options } = attempt;
  const active = yield* select(getOngoingVisit);
  if (!active || !(yield* select(hasStartedVisit)) || active.careRecipientId !== careRecipientId) return true;
  if (visitId !== active.visitId && (yield* select(getWhatBecameOf, attempt)) === 'planned') {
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
export function* isStillPlannedOrAct(attempt: StartAttempt) {
  if (!attempt.visitId) return true;
  const became = yield* select(getWhatBecameOf, attempt);
  // From the list, a finished one leads to its client.
  const isOver =
    became === 'finished' ? attempt.options.skip_navigate_to_care_recipient : became === 'taken away';
  if (isOver) yield* put(tellThatOver(became));
  return !isOver;
}

/** Where the agency wants the care log read before a visit; a completed visit is never started again. */
export function* navigateToCareRecipientIfRequired(attempt: StartAttempt) {
  const { careRecipientId, visitId, options } = attempt;
  if (options.skip_navigate_to_care_recipient) return true;
  const readsLogFirst = yield* select(isGranted, AgencyPermissions.VIEW_LOG_BEFORE_VISIT);
  const isCompleted = (yield* select(getWhatBecameOf, attempt)) === 'finished';
  if (!readsLogFirst && !isCompleted) return true;
  yield* call(openCareRecipient, careRecipientId, isCompleted ? null : visitId);
  return false;
}
