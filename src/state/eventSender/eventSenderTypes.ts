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
  /** Absent on events that concern the carer alone. */
  care_recipient_id?: string;
  /** Set when the fact belongs to a visit. */
  visit_id?: string;
  media?: EventMedia[];
}

interface FailedAttempt {
  timestamp: string;
  reason: string;
}

export interface EventSenderState {
  /** Earliest first. */
  buffer: QueuedEvent[];
  /** Since the last batch that was delivered or refused. */
  failedAttempts: FailedAttempt[];
  /** When the delivery began that has not yet emptied the queue. */
  startedSendingAt?: string;
}
