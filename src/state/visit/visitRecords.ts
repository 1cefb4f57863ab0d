import { EventType } from '@/domain/eventTypes';
import { endsVisit } from '@/domain/visitEvents';
import { getTimeOfOpening } from '@/services/phone/openForms';
import type { ActionOf } from '../actionOf';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { recordOf } from './attemptRecords';
import { isVisitObservation } from './visitEvents';
import type { AttemptRecord, VisitState } from './visitTypes';

/*
 * How a visit takes over what was recorded in it, be it the active one or put aside by now. What was recorded in any other
 * leaves it alone.
 */

export const isOfAnotherVisit = ({ visitId }: VisitState, writtenIn?: string) =>
  !!writtenIn && writtenIn !== visitId;

/** A late answer: to a question of another visit, or once the event has been queued. */
export const isTooLate = (visit: VisitState, attempt?: AttemptRecord, writtenIn?: string) =>
  !!attempt?.is_complete || isOfAnotherVisit(visit, writtenIn);

/** Whoever records something has not left yet. */
export const withRecord = <Visit extends VisitState>(visit: Visit): Visit => ({
  ...visit,
  recordedAt: new Date(getTimeOfOpening()).toISOString(),
  checkOut: visit.checkOut?.is_complete ? visit.checkOut : undefined,
});

/** Notes when the phone learned that the client is no longer the carer's. */
export function withClients<Visit extends VisitState>(
  visit: Visit,
  { payload }: ActionOf<'GET_RESIDENTS_LIST_SUCCESS'>,
): Visit {
  const isGone = !payload.some(({ id }) => id === visit.careRecipientId);
  if (!visit.visitId || isGone === !!visit.clientGoneAt) return visit;
  return { ...visit, clientGoneAt: isGone ? new Date().toISOString() : undefined };
}

export function withEvent<Visit extends VisitState>(visit: Visit, event: QueuedEvent): Visit {
  if (event.event_type === EventType.event_rejected) {
    const { rejected_event_id } = event;
    const observations = visit.observations.filter(({ id }) => id !== rejected_event_id);
    return observations.length === visit.observations.length ? visit : { ...visit, observations };
  }
  if (!visit.visitId || event.visit_id !== visit.visitId || endsVisit(event)) return visit;

  const begun = { ...visit, hasAlreadyQueuedEvents: true };
  if (event.event_type === EventType.check_in)
    return { ...begun, checkIn: { ...(visit.checkIn ?? recordOf(event)), is_complete: true } };
  if (event.event_type === EventType.check_out)
    return { ...begun, checkOut: { ...(visit.checkOut ?? recordOf(event)), is_complete: true } };
  const observations = isVisitObservation(event) ? [...visit.observations, event] : visit.observations;
  return withRecord({ ...begun, observations });
}
