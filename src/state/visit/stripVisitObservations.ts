import type { AttemptRecord, OngoingVisit } from './visitTypes';

const progressOf = (attempt?: AttemptRecord) =>
  attempt && {
    is_complete: attempt.is_complete,
    completed_verification_steps: attempt.completed_verification_steps,
  };

/** What product analytics may know of a visit: which one it is and how far it has come, nothing that was recorded. */
export const stripVisitObservations = (visit?: OngoingVisit | null) =>
  visit && {
    visitId: visit.visitId,
    careRecipientId: visit.careRecipientId,
    careGiverId: visit.careGiverId,
    visitPlanId: visit.visitPlanId,
    observations: visit.observations.map(({ id }) => id),
    checkIn: progressOf(visit.checkIn),
    checkOut: progressOf(visit.checkOut),
  };
