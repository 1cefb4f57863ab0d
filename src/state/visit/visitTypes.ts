import type { News2Score } from '@/domain/news2';
import type { PresenceProofs, PresenceVerificationMethod } from '@/domain/presenceVerification';
import type { AnsweredChecks, ObservationType, RecordedEvent, VisitEventType } from '@/domain/recordedEvents';
import type { Sbard } from '@/domain/sbard';

/** The methods that one attempt records, each (but "none") with its own record. */
export interface PresenceVerification extends Partial<PresenceProofs> {
  presence_verification_method: PresenceVerificationMethod[];
}

/** What an attempt brings along: the checks that the carer has answered, and what was recorded. */
export interface VisitValidationOptions extends AnsweredChecks {
  presence_verification?: PresenceVerification;
  /** The carer has said that the visit in progress is meant, though the next one is due. */
  skip_which_visit?: boolean;
  /** The carer gives up what was entered in the visit before. */
  skip_half_written?: boolean;
}

export type VisitEvent = RecordedEvent<VisitEventType>;
export type CheckInOrOutEvent = RecordedEvent<'check_in' | 'check_out'>;

export interface AttemptRecord {
  /** As it will be queued. */
  event: CheckInOrOutEvent;
  /** The event has been queued. */
  is_complete: boolean;
  completed_verification_steps: PresenceVerificationMethod[];
}

export interface CheckInRecord extends AttemptRecord {
  skip_scheduled_same_day_warning?: boolean;
}

export interface CheckOutRecord extends AttemptRecord {
  /** The visit is to be completed as soon as the event has been queued. */
  automatic_visit_submission?: boolean;
  /** The carer has left, at the event's time: nothing but the reason for it is missing. */
  is_proved?: boolean;
}

/** ISO 8601. */
export interface PlannedTimes {
  start_at: string;
  end_at: string;
}

/** A visit that a carer has opened, from its start to the submitted report. */
export interface OngoingVisit {
  visitId: string;
  careRecipientId: string;
  careGiverId: string;
  /** The own visit that says what is to be done. */
  visitPlanId: string | null;
  observations: RecordedEvent<ObservationType>[];
  displayRequiredCheckInPopup: boolean;
  hasDisplayedMedicationWarning: boolean;
  hasAlreadyQueuedEvents?: boolean;
  /** As it was planned when it began: the office may have taken it from the carer's list since. */
  planned?: PlannedTimes;
  /**
   * When the form was opened in which something other than coming and leaving was last recorded; null until then. Older
   * versions kept none.
   */
  recordedAt?: string | null;
  /** When the phone learned that the client is no longer the carer's. */
  clientGoneAt?: string;
  checkIn?: CheckInRecord;
  checkOut?: CheckOutRecord;
  /** What waits for the report to be submitted, the latest last: a long visit holds several. */
  news2?: News2Score[];
  sbard?: Sbard[];
  /** When it was last put aside for another client. */
  parkedAt?: string;
}

/** The active visit; without an id there is none. */
export type VisitState = Omit<OngoingVisit, 'visitId'> & { visitId: string | null };

/** Started visits that the carer will go on with, by visit id. */
export type InactiveOngoingVisitsState = Record<string, OngoingVisit>;
