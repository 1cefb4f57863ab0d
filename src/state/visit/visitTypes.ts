import type { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import type { News2Values } from '@/domain/news2';
import type { PresenceVerificationMethod } from '@/domain/presenceVerification';
import type { ValueOf } from '@/utils/ValueOf';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';

export const SbardFormKeys = {
  situation: 'situation',
  background: 'background',
  assessment: 'assessment',
  recommendation: 'recommendation',
  decision: 'decision',
} as const;
export type SbardValues = Partial<Record<ValueOf<typeof SbardFormKeys>, string>>;

/** The methods that one attempt records, each (but "none") with its own record. */
export interface PresenceVerification {
  presence_verification_method: PresenceVerificationMethod[];
  geo?: { geo_timestamp: string; [field: string]: unknown };
  otp?: { otp_timestamp: string; [field: string]: unknown };
  qr?: { qr_timestamp: string; [field: string]: unknown };
}

/** What an attempt brings along: the checks that the carer has answered, and what was recorded. */
export interface VisitValidationOptions {
  skip_navigate_to_care_recipient?: boolean;
  skip_unscheduled_visit_warning?: boolean;
  skip_paired_visit_popup?: boolean;
  skip_visit_plan_selection?: boolean;
  skip_misaligned_visit_plan_warning?: boolean;
  skip_scheduled_same_day_warning?: boolean;
  skip_visit_task_validation?: boolean;
  automatic_visit_submission?: boolean;
  automatic_submission_reason?: AutomaticVisitSubmissionReason;
  visit_duration_discrepancy_reason?: string;
  presence_verification?: PresenceVerification;
}

/** Any event of a visit, with the fields of its kind. */
export interface VisitEvent extends QueuedEvent {
  visit_id: string;
  caregiver_id: string;
  care_recipient_id: string;
  [field: string]: unknown;
}

export interface CheckInOrOutEvent extends VisitEvent {
  presence_verification_method?: PresenceVerificationMethod[];
  geo_timestamp?: string;
  otp_timestamp?: string;
  qr_timestamp?: string;
}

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
  observations: VisitEvent[];
  displayRequiredCheckInPopup: boolean;
  hasDisplayedMedicationWarning: boolean;
  hasAlreadyQueuedEvents?: boolean;
  checkIn?: CheckInRecord;
  checkOut?: CheckOutRecord;
  /** What waits for the report to be submitted. */
  news2?: News2Values;
  sbard?: SbardValues;
  /** When it was last put aside for another client. */
  parkedAt?: string;
}

/** The active visit; without an id there is none. */
export type VisitState = Omit<OngoingVisit, 'visitId'> & { visitId: string | null };
