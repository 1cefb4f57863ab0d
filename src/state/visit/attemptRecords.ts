import { msPerMinute } from '@/utils/timeUnits';
import { createCheckinEvent, createCheckoutEvent, mergeCheckInOrOutEventOptions } from './visitEvents';
import type {
  AttemptRecord,
  CheckInOrOutEvent,
  CheckInRecord,
  CheckOutRecord,
  OngoingVisit,
  VisitValidationOptions,
} from './visitTypes';

/*
 * The life of a check-in or a check-out:
 *
 *   begun      the carer has pressed the button, and may have given some of the proofs. It can be gone on with for ten
 *              minutes, then it begins anew.
 *   proved     a leaving alone: nothing but its reason is missing. It keeps its time until the carer gives the reason, or
 *              goes back to the client.
 *   complete   its event has been queued.
 */

const resumableInMs = 10 * msPerMinute;

const isRecent = ({ timestamp }: CheckInOrOutEvent) => {
  const age = Date.now() - Date.parse(timestamp);
  return age >= 0 && age < resumableInMs;
};

/** Nothing when it is to begin anew. */
const toGoOnWith = <Attempt extends AttemptRecord>(attempt?: Attempt) =>
  attempt && isRecent(attempt.event) ? attempt : undefined;

export const isHalfDone = (attempt?: AttemptRecord): boolean =>
  !attempt?.is_complete && !!toGoOnWith(attempt)?.completed_verification_steps.length;

/** Whether an attempt goes on with what was asked. Any other was begun by the carer. */
const isAnswer = (options?: VisitValidationOptions): boolean =>
  !!options?.presence_verification || !!options?.skip_visit_task_validation;

export const recordOf = (event: CheckInOrOutEvent): AttemptRecord => ({
  event,
  is_complete: false,
  completed_verification_steps: event.presence_verification_method ?? [],
});

export function nextCheckIn(visit: OngoingVisit, options?: VisitValidationOptions): CheckInRecord {
  const begun = toGoOnWith(visit.checkIn);
  const event = begun
    ? mergeCheckInOrOutEventOptions(begun.event, options)
    : createCheckinEvent(visit, visit.visitId, options);
  return {
    ...recordOf(event),
    skip_scheduled_same_day_warning:
      options?.skip_scheduled_same_day_warning ?? begun?.skip_scheduled_same_day_warning ?? false,
  };
}

export function nextCheckOut(visit: OngoingVisit, options?: VisitValidationOptions): CheckOutRecord {
  if (visit.checkOut?.is_proved) {
    const { visit_duration_discrepancy_reason } = options ?? {};
    return { ...visit.checkOut, event: { ...visit.checkOut.event, visit_duration_discrepancy_reason } };
  }
  const begun = toGoOnWith(visit.checkOut);
  const event = begun
    ? mergeCheckInOrOutEventOptions(begun.event, options)
    : createCheckoutEvent(visit, visit.visitId, options);
  // However long the carer thinks about an answer, also over night, the leaving was when it was asked for.
  const isTimeKnown = isAnswer(options) && !event.presence_verification_method?.length;
  // Whoever only checks out this time does not hand in the report.
  const automatic_visit_submission =
    options?.automatic_visit_submission ??
    (isAnswer(options) && !!visit.checkOut?.automatic_visit_submission);
  return {
    ...recordOf({
      ...event,
      timestamp: (isTimeKnown && visit.checkOut?.event.timestamp) || event.timestamp,
      automatic_visit_submission: automatic_visit_submission || undefined,
    }),
    automatic_visit_submission,
  };
}

/** Of a visit that the carer has begun on another phone. */
export const checkInOfOtherPhone = (visit: OngoingVisit, arrivedAt: string): CheckInRecord => ({
  ...recordOf({ ...createCheckinEvent(visit, visit.visitId), timestamp: arrivedAt }),
  is_complete: true,
});
