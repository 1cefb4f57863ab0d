/*
 * Turns the visits in progress into the shape that screens show, scheduled or unscheduled. Each
 * visit is first built as an unscheduled one, with its client looked up by id and its state worked
 * out from the check-in and check-out records. Where the schedule knows the visit, planned times
 * are then laid over that result. The order of the started visits is kept throughout, because the
 * schedule entries are matched to them by position.
 */
import type { Named } from '@/domain/personNames';
import { traceSelector } from '@/services/vendors/tracing';
import { getCareRecipientMap } from '../careRecipients/careRecipientsSelectors';
import { createDeepEqualSelector } from '../createDeepEqualSelector';
import type { RootState } from '../rootState';
import { getScheduledVisit } from '../visits/visitsSelectors';
import { arrivalOfOtherDay } from './plannedTimesSelectors';
import { getAllStartedOngoingVisits } from './startedVisitsSelectors';
import type { OngoingVisit } from './visitTypes';

interface VisitInProgress {
  id: string;
  careRecipientId: string;
  caregiverId: string;
  /** Absent when the client is no longer linked. */
  careRecipient?: Named & { image_url?: string | null };
  state: 'not_started' | 'checked_in' | 'checked_out';
  checkedInAt: string | null;
  checkedOutAt: string | null;
}

interface UnscheduledVisit extends VisitInProgress {
  type: 'unscheduled';
}

/** A visit in progress, as banners and pickers show it. */
export type EnrichedOngoingVisit =
  | UnscheduledVisit
  /** With the planned times, by the client's clock. */
  | (VisitInProgress & { type: 'scheduled'; startAt: string; endAt: string });

/** What tells it from the client's other visits. */
export const timesOf = (visit: EnrichedOngoingVisit) =>
  visit.type === 'scheduled'
    ? { start_at: visit.startAt, end_at: visit.endAt }
    : arrivalOfOtherDay(visit.checkedInAt);

export function constructUnscheduledVisit(
  { visitId, careRecipientId, careGiverId, checkIn, checkOut }: OngoingVisit,
  recipients: ReturnType<typeof getCareRecipientMap>,
): UnscheduledVisit {
  // A check-out counts only together with a check-in: with a check-out alone the state is
  // 'not_started' and both times are null. The `is_complete` flags play no part, so an attempt
  // still being verified already shows as 'checked_in' or 'checked_out'.
  const isCheckedOut = !!checkIn && !!checkOut;
  return {
    id: visitId,
    type: 'unscheduled',
    careRecipientId,
    caregiverId: careGiverId,
    careRecipient: recipients[careRecipientId],
    state: isCheckedOut ? 'checked_out' : checkIn ? 'checked_in' : 'not_started',
    checkedInAt: checkIn?.event.timestamp ?? null,
    checkedOutAt: isCheckedOut ? checkOut.event.timestamp : null,
  };
}

/** Every visit in progress: the parked ones, then the active one. */
export const getEnrichedOngoingVisits = traceSelector(
  'getEnrichedOngoingVisits',
  createDeepEqualSelector(
    [
      getAllStartedOngoingVisits,
      getCareRecipientMap,
      (state: RootState) =>
        getAllStartedOngoingVisits(state).map(({ visitId }) => getScheduledVisit(state, visitId)),
    ],
    (visits, recipients, scheduledVisits) =>
      visits.map((visit, index): EnrichedOngoingVisit => {
        const unscheduled = constructUnscheduledVisit(visit, recipients);
        // The index fits because both lists are mapped from `getAllStartedOngoingVisits` in the
        // same order; filtering one of them alone would give visits the times of others.
        const scheduled = scheduledVisits[index];
        if (!scheduled) return unscheduled;
        // The client on the schedule entry wins; the linked one fills in only when that entry has
        // undefined there.
        const { start_at: startAt, end_at: endAt, careRecipient = unscheduled.careRecipient } = scheduled;
        return { ...unscheduled, type: 'scheduled', startAt, endAt, careRecipient };
      }),
  ),
);
