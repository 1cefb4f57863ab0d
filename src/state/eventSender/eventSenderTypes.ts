import type { EventMedia } from '@/domain/media';

/** One recorded fact, delivered as it was queued. Whoever records it adds the fields of its kind. */
export interface QueuedEvent {
  /** A random UUID, by which the delivered event leaves the queue. */
  id: string;
  event_type: string;
  /** When it happened, ISO 8601. */
  timestamp: string;
  /** Absent on links of partner visits, which name a `user_id`. */
  caregiver_id?: string;
  user_id?: string;
  /** Absent on events that concern the carer alone. */
  care_recipient_id?: string;
  /** Set when the fact belongs to a visit. */
  visit_id?: string;
  media?: EventMedia[];
  /** For a withdrawal, which names no visit: that of the withdrawn event. It stays on the phone. */
  visit_of_withdrawn?: string;
}

export const authorOf = ({ caregiver_id, user_id }: QueuedEvent) => caregiver_id ?? user_id;

/** Events of one visit are delivered in the order in which they were queued. Empty for those of none. */
export const visitOf = ({ visit_id, visit_of_withdrawn }: QueuedEvent): string =>
  visit_id || visit_of_withdrawn || '';

/** What the service did not take. It may have been mistaken, so the event is offered again later. */
export interface RefusedEvent {
  event: QueuedEvent;
  /** ISO 8601. */
  refusedAt: string;
}

interface FailedAttempt {
  timestamp: string;
  reason: string;
}

export interface EventSenderState {
  /** Earliest first, but each visit's in the order in which they were queued. */
  buffer: QueuedEvent[];
  /** Outlives a logout: each goes out only under the sign-in of the carer who recorded it. */
  refused: RefusedEvent[];
  /** Since the last batch that was delivered or refused. */
  failedAttempts: FailedAttempt[];
  /** When the delivery began that has not yet emptied the queue. */
  startedSendingAt?: string;
}
