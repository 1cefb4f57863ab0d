import { v4 as uuid } from 'uuid';
import type { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import type { News2Values } from '@/domain/news2';
import type { EventFields, ObservationType, RecordedEvent } from '@/domain/recordedEvents';
import type { SbardValues } from '@/domain/sbard';
import type { Destination } from '@/navigation/routeParams';
import type { OngoingVisit, PlannedTimes, VisitValidationOptions } from './visitTypes';

export const types = {
  ATTEMPT_START_VISIT: 'ATTEMPT_START_VISIT',
  START_VISIT: 'START_VISIT',
  RESUME_VISIT: 'RESUME_VISIT',
  CLEAR_VISIT: 'CLEAR_VISIT',
  CANCEL_VISIT: 'CANCEL_VISIT',
  COMPLETE_VISIT: 'COMPLETE_VISIT',
  VISIT_COMPLETED: 'VISIT_COMPLETED',
  ATTEMPT_CHECK_IN: 'ATTEMPT_CHECK_IN',
  ATTEMPT_CHECK_OUT: 'ATTEMPT_CHECK_OUT',
  TAKE_BACK_CHECK_IN: 'TAKE_BACK_CHECK_IN',
  CHECK_IN_TAKEN_BACK: 'CHECK_IN_TAKEN_BACK',
  CHECK_OUT_PROVED: 'CHECK_OUT_PROVED',
  CHECK_OUT_TAKEN_BACK: 'CHECK_OUT_TAKEN_BACK',
  ADD_OBSERVATION: 'ADD_OBSERVATION',
  ADD_OBSERVATIONS: 'ADD_OBSERVATIONS',
  CLEAR_OBSERVATIONS: 'CLEAR_OBSERVATIONS',
  CLEAR_OBSERVATION: 'CLEAR_OBSERVATION',
  PROMPT_CHECK_IN: 'PROMPT_CHECK_IN',
  DISPLAY_REQUIRED_CHECK_IN_POPUP: 'DISPLAY_REQUIRED_CHECK_IN_POPUP',
  HIDE_REQUIRED_CHECK_IN_POPUP: 'HIDE_REQUIRED_CHECK_IN_POPUP',
  VALIDATE_DOUBLE_UP_VISIT: 'VALIDATE_DOUBLE_UP_VISIT',
  FORCE_AUTOMATIC_VISIT_SUBMISSION: 'FORCE_AUTOMATIC_VISIT_SUBMISSION',
  RECORD_NEWS2_VITAL_SIGNS: 'RECORD_NEWS2_VITAL_SIGNS',
  HAND_IN_NEWS2: 'HAND_IN_NEWS2',
  RECORD_SBARD_CONCERN: 'RECORD_SBARD_CONCERN',
} as const;

/** Asks to start a visit, or to go on with it. Without a visit id it is one that was not planned. */
export const attemptStartVisit = (
  careRecipientId: string,
  careGiverId: string,
  visitId: string | null,
  visitPlanId: string | null = null,
  options: VisitValidationOptions = {},
) =>
  ({ type: types.ATTEMPT_START_VISIT, options, careRecipientId, careGiverId, visitId, visitPlanId }) as const;

/** Leads the carer back into a visit in progress, which becomes the active one when it was put aside. */
export const continueVisit = (visit: Pick<OngoingVisit, 'careRecipientId' | 'careGiverId' | 'visitId'>) =>
  attemptStartVisit(visit.careRecipientId, visit.careGiverId, visit.visitId, null, {
    skip_navigate_to_care_recipient: true,
  });

interface KnownOfVisit {
  planned?: PlannedTimes;
  /** When the carer came, as the services tell it: the visit was begun on another phone. */
  arrivedAt?: string | null;
}

/** `visitToMakeInactive` is parked: the carer goes on with it later. */
export const startVisit = (
  careRecipientId: string,
  careGiverId: string,
  visitId: string | null,
  visitPlanId: string | null,
  visitToMakeInactive?: OngoingVisit | null,
  known: KnownOfVisit = {},
) =>
  ({
    type: types.START_VISIT,
    careRecipientId,
    careGiverId,
    visitId: visitId || uuid(),
    visitPlanId,
    visitToMakeInactive,
    known,
  }) as const;
/** Brings a parked visit back. */
export const resumeVisit = (visit: OngoingVisit, visitToMakeInactive?: OngoingVisit | null) =>
  ({ type: types.RESUME_VISIT, visit, visitToMakeInactive }) as const;

/** Forgets a visit that has not begun: the active one, or only this one. */
export const clearVisit = (visitId?: string) => ({ type: types.CLEAR_VISIT, visitId }) as const;
/** @public */
export const cancelVisit = (visitState: OngoingVisit) => ({ type: types.CANCEL_VISIT, visitState }) as const;

/*
 * Whoever records something names the visit in which it was written: nothing is recorded when that one is no longer
 * active. Without an id it is the active visit, whichever that is.
 */

export const completeVisit = (visitId?: string) => ({ type: types.COMPLETE_VISIT, visitId }) as const;
export const visitCompleted = (visitId: string) => ({ type: types.VISIT_COMPLETED, visitId }) as const;
/** Submits a visit without the carer; without a visit id all that are in progress. */
export const forceAutomaticVisitSubmission = (reason: AutomaticVisitSubmissionReason, visitId?: string) =>
  ({ type: types.FORCE_AUTOMATIC_VISIT_SUBMISSION, reason, visitId }) as const;

export const attemptCheckIn = (options?: VisitValidationOptions, visitId?: string) =>
  ({ type: types.ATTEMPT_CHECK_IN, options, visitId }) as const;
export const attemptCheckOut = (options?: VisitValidationOptions, visitId?: string) =>
  ({ type: types.ATTEMPT_CHECK_OUT, options, visitId }) as const;
/** For a check-in to the wrong visit, as long as nothing else was recorded there. */
export const takeBackCheckIn = (visitId: string) => ({ type: types.TAKE_BACK_CHECK_IN, visitId }) as const;
export const checkInTakenBack = (visitId: string) => ({ type: types.CHECK_IN_TAKEN_BACK, visitId }) as const;
/** Nothing but its reason is missing. */
export const checkOutProved = (visitId: string) => ({ type: types.CHECK_OUT_PROVED, visitId }) as const;
/** Instead of a reason: the carer has not left yet. */
export const checkOutTakenBack = (visitId: string) =>
  ({ type: types.CHECK_OUT_TAKEN_BACK, visitId }) as const;
/** Says that the carer has to check in before going on. */
export const promptCheckIn = () => ({ type: types.PROMPT_CHECK_IN }) as const;
export const displayRequiredCheckInPopup = () => ({ type: types.DISPLAY_REQUIRED_CHECK_IN_POPUP }) as const;
export const hideRequiredCheckInPopup = () => ({ type: types.HIDE_REQUIRED_CHECK_IN_POPUP }) as const;
/** Opens the screen, after a reminder when two carers share the visit. */
export const validateDoubleUpVisit = (visitId: string, ...destination: Destination) =>
  ({ type: types.VALIDATE_DOUBLE_UP_VISIT, visitId, destination }) as const;

/** Its own fields; the visit, the carer and the client are added when it is queued. */
export type Observation = {
  [Type in ObservationType]: { event_type: Type } & EventFields[Type] &
    Partial<Pick<RecordedEvent, 'id' | 'timestamp' | 'care_recipient_id'>>;
}[ObservationType];

export const addObservation = (observation: Observation, visitId?: string) =>
  ({ type: types.ADD_OBSERVATION, observation, visitId }) as const;
export const addObservations = (observations: Observation[], visitId?: string) =>
  ({ type: types.ADD_OBSERVATIONS, observations, visitId }) as const;
export const clearObservations = <Type extends ObservationType>(
  eventType: Type,
  matcher?: (observation: RecordedEvent<Type>) => boolean,
  options?: { requireConfirmation?: boolean },
  visitId?: string,
) => ({ type: types.CLEAR_OBSERVATIONS, eventType, matcher, options, visitId }) as const;
export const clearObservation = (eventId: string, caregiverId: string) =>
  ({ type: types.CLEAR_OBSERVATION, eventId, caregiverId }) as const;

const now = () => new Date().toISOString();

/** A key without a value clears that reading. */
export const recordNews2VitalSigns = (form: News2Values, visitId?: string, timestamp = now()) =>
  ({ type: types.RECORD_NEWS2_VITAL_SIGNS, form, visitId, timestamp }) as const;
/** The carer has read whom to call: what is entered from now on is another score. */
export const handInNews2 = (visitId?: string) => ({ type: types.HAND_IN_NEWS2, visitId }) as const;
export const recordSbardConcern = (form: SbardValues, visitId?: string, timestamp = now()) =>
  ({ type: types.RECORD_SBARD_CONCERN, form, visitId, timestamp }) as const;
