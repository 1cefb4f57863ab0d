import type { EventMedia } from '@/domain/media';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { msPerMinute } from '@/utils/timeUnits';
import type { Refusal } from '../refusals';

/** Delivered as it was queued. */
export type QueuedEvent = RecordedEvent & {
  media?: EventMedia[];
  /** For a withdrawal, which names no visit: that of the withdrawn event. It stays on the phone. */
  visit_of_withdrawn?: string;
  /** For a dose: its name, which the carer is told when the services refuse the record. It stays on the phone. */
  medicine?: string;
};

export const authorOf = (event: QueuedEvent) => ('user_id' in event ? event.user_id : event.caregiver_id);

/** Events of one visit are delivered in the order in which they were queued. Empty for those of none. */
export const visitOf = (event: QueuedEvent): string =>
  event.visit_id || event.visit_of_withdrawn || ('partner_visit_id' in event && event.partner_visit_id) || '';

/** Why a check-in is withdrawn. */
export const checkedInToWrongVisit = 'Caregiver checked in to the wrong visit';

/** Whether it waited for a signal: a colleague, or the office, may have done something about it meanwhile. */
export const hasWaited = ({ timestamp }: QueuedEvent): boolean =>
  Date.now() - Date.parse(timestamp) > msPerMinute;

export interface RefusedEvent extends Refusal {
  event: QueuedEvent;
  /** Under whose sign-in it was recorded; unknown for those of older versions of the app. */
  agencyId?: string;
  /** The carer has read that the office lacks it. */
  isTold?: boolean;
}

/** A record that the services took in a while ago. */
export interface AcceptedEvent {
  /** That of the event. */
  id: string;
  /** ISO 8601. */
  acceptedAt: string;
  event: QueuedEvent;
}

interface FailedAttempt {
  timestamp: string;
  reason: string;
}

export interface EventSenderState {
  /** Earliest first, but each visit's in the order in which they were queued. */
  buffer: QueuedEvent[];
  /** Outlives a logout: each goes out only under the sign-in, and the agency, of the carer who recorded it. */
  refused: RefusedEvent[];
  /** The latest: an answer that was asked for before does not know them. */
  accepted: AcceptedEvent[];
  /** Since the last batch that was delivered or refused. */
  failedAttempts: FailedAttempt[];
  /** When the delivery began that has not yet emptied the queue. */
  startedSendingAt?: string;
}
