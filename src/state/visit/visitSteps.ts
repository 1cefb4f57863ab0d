import { call, put, select } from 'typed-redux-saga';
import { queueEventForCollection } from '../eventSender/eventSenderActions';
import { getAllStartedOngoingVisits, getStartedOngoingVisitByVisitId } from './startedVisitsSelectors';
import type { forceAutomaticVisitSubmission as forceSubmission } from './visitActions';
import { submitReport } from './visitCompletion';
import { createCheckoutEvent } from './visitEvents';
import { getOngoingVisitId } from './visitSelectors';

function* getVisitsToSubmit(visitId?: string) {
  if (visitId) return [yield* select(getStartedOngoingVisitByVisitId, visitId)].filter((visit) => !!visit);
  const activeId = yield* select(getOngoingVisitId);
  const started = yield* select(getAllStartedOngoingVisits);
  return [...started].sort(
    (one, other) => Number(other.visitId === activeId) - Number(one.visitId === activeId),
  );
}

/** Submits a visit without the carer, or all that are in progress, the active one first. */
export function* forceAutomaticVisitSubmission({ reason, visitId }: ReturnType<typeof forceSubmission>) {
  const submission = { automatic_submission_reason: reason };
  for (const visit of yield* call(getVisitsToSubmit, visitId)) {
    const { checkIn, checkOut } = visit;
    // Who proved the arrival in part has arrived. Whoever was only asked for a proof has nothing to check out of.
    const hasArrived = !!checkIn && (checkIn.is_complete || checkIn.completed_verification_steps.length > 0);
    if (hasArrived && !checkIn.is_complete) yield* put(queueEventForCollection(checkIn.event));
    if (hasArrived && !checkOut?.is_complete) {
      yield* put(queueEventForCollection(createCheckoutEvent(visit, visit.visitId, submission)));
    }
    yield* call(submitReport, visit, submission);
  }
}
