/*
 * Picks events out of a visit's report and works out from them how far the visit has come. Both
 * getters narrow the list through filterVisitEvents and then take an entry by position, so first
 * and last mean the order of the list, not of the timestamps. visitProgress unwraps the report for
 * visitProgressFromEvents, which takes a bare list.
 */
import { EventType } from './eventTypes';
import { Progress } from './visits';

interface VisitEvent {
  event_type: string;
  caregiver_id?: string;
}

interface VisitReport<Event extends VisitEvent> {
  visit_events: readonly Event[];
}

export function filterVisitEvents<Event extends VisitEvent>(
  visit: VisitReport<Event>,
  type: EventType,
): Event[] {
  return visit.visit_events.filter(({ event_type }) => event_type === type);
}

/** The first event of the type, or the last when the choice says so. */
export function getVisitEvent<Event extends VisitEvent>(
  visit: VisitReport<Event>,
  type: EventType,
  choice: { first?: boolean; last?: boolean } = { first: true },
): Event | undefined {
  // A choice that is passed replaces the default whole: { last: true } leaves first undefined, so
  // the index is -1. An empty list gives undefined.
  return filterVisitEvents(visit, type).at(choice.first ? 0 : -1);
}

export function getCaregiverVisitEvent<Event extends VisitEvent>(
  visit: VisitReport<Event>,
  type: EventType,
  caregiverId: string,
  { last = false }: { last?: boolean } = {},
): Event | undefined {
  return filterVisitEvents(visit, type)
    .filter(({ caregiver_id }) => caregiver_id === caregiverId)
    .at(last ? -1 : 0);
}

/** For the carer who recorded it. */
export const endsVisit = ({ event_type }: VisitEvent): boolean =>
  event_type === EventType.visit_completed || event_type === EventType.visit_cancelled;

/** Complete as soon as everybody who checked in has handed in a report. */
export function visitProgressFromEvents(events: readonly VisitEvent[]): Progress {
  // Carers who occur twice stay twice in the result, which does no harm: it is used for its length
  // and for membership.
  const caregiversOf = (...types: string[]) =>
    events.filter(({ event_type }) => types.includes(event_type)).map(({ caregiver_id }) => caregiver_id);

  // Tested first, so that a cancellation wins over reports already completed.
  if (caregiversOf(EventType.visit_cancelled).length > 0) return Progress.CANCELLED;
  const checkedIn = caregiversOf(EventType.check_in, EventType.visit_check_in_timestamp_overridden);
  const completed = caregiversOf(EventType.visit_completed);
  // every() is true of an empty list, so without the length test a visit with no events would
  // count as complete. With check-ins of a and b and a report from a alone, b is not found and the
  // visit stays in progress.
  const isComplete = completed.length > 0 && checkedIn.every((caregiver) => completed.includes(caregiver));
  return isComplete ? Progress.COMPLETED : Progress.IN_PROGRESS;
}

export function visitProgress(visit: VisitReport<VisitEvent>): Progress {
  return visitProgressFromEvents(visit.visit_events);
}
