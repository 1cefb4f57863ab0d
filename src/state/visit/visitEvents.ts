/*
 * Builds the events of a visit and merges repeated check-in or check-out attempts into one event.
 * createVisitEvent fills in the fields that tie an event to its visit, and the attempt creators
 * use it after flattening the validation options into event fields. mergeCheckInOrOutEventOptions
 * later lays a further attempt over the stored event, with its own rules for the time and for the
 * list of methods. The set at the end decides which queued events count as observations.
 */
import { v4 as uuid } from 'uuid';
import { EventType } from '@/domain/eventTypes';
import { ObservationGroupingMapping } from '@/domain/observationGroupings';
import type { EventFields, ObservationType, RecordedEvent, VisitEventType } from '@/domain/recordedEvents';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import type {
  CheckInOrOutEvent,
  OngoingVisit,
  PresenceVerification,
  VisitEvent,
  VisitValidationOptions,
} from './visitTypes';

type Envelope = Pick<VisitEvent, 'id' | 'timestamp' | 'visit_id' | 'caregiver_id' | 'care_recipient_id'>;

/** An event of the visit; what is given wins, so that an observation keeps its own id, time and client. */
export const createVisitEvent = <Type extends VisitEventType>(
  visit: Pick<OngoingVisit, 'visitId' | 'careGiverId' | 'careRecipientId'>,
  fields: { event_type: Type } & EventFields[Type] & Partial<Envelope>,
) =>
  ({
    ...fields,
    id: fields.id ?? uuid(),
    visit_id: fields.visit_id ?? visit.visitId,
    caregiver_id: fields.caregiver_id ?? visit.careGiverId,
    timestamp: fields.timestamp ?? new Date().toISOString(),
    care_recipient_id: fields.care_recipient_id ?? visit.careRecipientId,
  }) as RecordedEvent<Type>;

/** Reasons are always written: an attempt without one takes back that of the attempt before. */
function formatVisitValidationOptionsForEvent(options: VisitValidationOptions = {}) {
  const { presence_verification: presence } = options;
  // Options without a presence pass through as they are, so a reason they don't mention keeps its
  // earlier value in a merge. With a presence both reason keys are written even when undefined,
  // and that undefined overwrites the earlier reason.
  if (!presence) return options;
  return {
    automatic_submission_reason: options.automatic_submission_reason,
    ...presence.geo,
    ...presence.otp,
    ...presence.qr,
    presence_verification_method: presence.presence_verification_method,
    visit_duration_discrepancy_reason: options.visit_duration_discrepancy_reason,
  };
}

/**
 * The visit_id is passed explicitly and so wins over the id in the visit.
 */
const createAttemptEvent =
  (event_type: 'check_in' | 'check_out') =>
  (visit: OngoingVisit, visit_id: string, options?: VisitValidationOptions): CheckInOrOutEvent =>
    createVisitEvent(visit, { event_type, visit_id, ...formatVisitValidationOptionsForEvent(options) });

export const createCheckinEvent = createAttemptEvent(EventType.check_in);
export const createCheckoutEvent = createAttemptEvent(EventType.check_out);

/**
 * Union in order of first appearance: an event with geo and an attempt with geo and otp give geo,
 * otp.
 */
const methodsOf = (event: CheckInOrOutEvent, presence?: PresenceVerification) => [
  ...new Set([
    ...(event.presence_verification_method ?? []),
    ...(presence?.presence_verification_method ?? []),
  ]),
];

/** The time of the attempt that recorded the first proof. */
const updateCheckInEventTimestamp = (event: CheckInOrOutEvent) =>
  event.presence_verification_method?.length ? event.timestamp : new Date().toISOString();

/** The time of the latest proof, or now. */
function updateCheckOutEventTimestamp(event: CheckInOrOutEvent, presence?: PresenceVerification) {
  const methods = methodsOf(event, presence);
  const times = methods
    .map((method) => {
      if (method === 'geo') return event.geo_timestamp || presence?.geo?.geo_timestamp;
      if (method === 'otp') return event.otp_timestamp || presence?.otp?.otp_timestamp;
      if (method === 'qr') return event.qr_timestamp || presence?.qr?.qr_timestamp;
      return undefined;
    })
    .filter((time) => time !== undefined)
    .filter((time) => !Number.isNaN(Date.parse(time)));
  // A plain confirmation proves no time, so one 'none' among the methods makes it now, even beside
  // a dated proof. Times that are missing or can't be parsed were dropped above; the check for an
  // empty list also keeps reduce from throwing. With geo at 17:05 and qr at 17:02 the result is
  // 17:05.
  if (methods.includes('none') || !times.length) return new Date().toISOString();
  return times.reduce((latest, time) => (Date.parse(time) > Date.parse(latest) ? time : latest));
}

/** The event of the attempts so far, with what a further one brings. */
export function mergeCheckInOrOutEventOptions(
  event: CheckInOrOutEvent,
  options: VisitValidationOptions = {},
): CheckInOrOutEvent {
  const presence = options.presence_verification;
  // The order of the spreads matters: timestamp and methods come last, because the options would
  // otherwise replace the gathered methods with those of the latest attempt. Both are worked out
  // from the event as it was before the merge. Its id stays, so further attempts remain the same
  // event.
  return {
    ...event,
    ...formatVisitValidationOptionsForEvent(options),
    timestamp:
      event.event_type === EventType.check_in
        ? updateCheckInEventTimestamp(event)
        : updateCheckOutEventTimestamp(event, presence),
    presence_verification_method: methodsOf(event, presence),
  };
}

/**
 * Typed as a set of strings so that the event_type of any queued event can be looked up in it.
 */
const visitObservations: ReadonlySet<string> = new Set([
  ...Object.values(ObservationGroupingMapping).flat(),
  EventType.bowel_movement_observation_recorded,
  EventType.urination_observation_recorded,
]);

export const isVisitObservation = (event: QueuedEvent): event is RecordedEvent<ObservationType> =>
  visitObservations.has(event.event_type);
