import { call, put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { getLeavingTime } from './plannedTimesSelectors';
import { getAllStartedOngoingVisits, getStartedOngoingVisitByVisitId } from './startedVisitsSelectors';
import { submitReport } from './visitCompletion';
import { createCheckoutEvent } from './visitEvents';
import { getOngoingVisitId } from './visitSelectors';

/** For what was written in a visit that is no longer the active one. */
export const notRecorded = (context: { active_visit_id?: string | null; [detail: string]: unknown }) =>
  reportError(new ErrorWithContext('Something was written in another visit', context), {
    message: i18n.t(
      context.active_visit_id ? 'visit_saga.not_recorded_after_switch' : 'visit_saga.not_recorded',
    ),
  });

/** To be asked before something is recorded: when the visit is not the active one any more, the carer is told. */
export function* isStillActive(visitId: string | null | undefined) {
  const active_visit_id = yield* select(getOngoingVisitId);
  if (visitId && visitId === active_visit_id) return true;
  yield* put(notRecorded({ active_visit_id, visit_id: visitId }));
  return false;
}

function* getVisitsToSubmit(visitId?: string) {
  if (visitId) return [yield* select(getStartedOngoingVisitByVisitId, visitId)].filter((visit) => !!visit);
  const activeId = yield* select(getOngoingVisitId);
  const started = yield* select(getAllStartedOngoingVisits);
  return [...started].sort(
    (one, other) => Number(other.visitId === activeId) - Number(one.visitId === activeId),
  );
}

/** Submits a visit without the carer, or all that are in progress, the active one first. */
export function* forceAutomaticVisitSubmission({
  reason,
  visitId,
}: ActionOf<'FORCE_AUTOMATIC_VISIT_SUBMISSION'>) {
  for (const visit of yield* call(getVisitsToSubmit, visitId)) {
    const { checkIn, checkOut } = visit;
    const submission = {
      automatic_submission_reason: reason,
      timestamp: yield* select(getLeavingTime, visit),
    };
    // Whoever has not come has nothing to check out of.
    if (checkIn?.is_complete && !checkOut?.is_complete) {
      const event = checkOut?.is_proved ? checkOut.event : createCheckoutEvent(visit, visit.visitId);
      yield* put(queueEventForCollection({ ...event, ...submission }));
    }
    yield* call(submitReport, visit, submission);
  }
}
