import type { News2Times, News2Values } from '@/domain/news2';
import type { PresenceProofs, PresenceVerificationMethod } from '@/domain/presenceVerification';
import type { AnsweredChecks, ObservationType, RecordedEvent, VisitEventType } from '@/domain/recordedEvents';
import type { SbardValues } from '@/domain/sbard';

/** The methods that one attempt records, each (but "none") with its own record. */
export interface PresenceVerification extends Partial<PresenceProofs> {
  presence_verification_method: PresenceVerificationMethod[];
}

/** What an attempt brings along: the checks that the carer has answered, and what was recorded. */
export interface VisitValidationOptions extends AnsweredChecks {
  presence_verification?: PresenceVerification;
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
  checkIn?: CheckInRecord;
  checkOut?: CheckOutRecord;
  /** What waits for the report to be submitted. */
  news2?: News2Values;
  news2Times?: News2Times;
  sbard?: SbardValues;
  /** When it was last put aside for another client. */
  parkedAt?: string;
}

/** The active visit; without an id there is none. */
export type VisitState = Omit<OngoingVisit, 'visitId'> & { visitId: string | null };
