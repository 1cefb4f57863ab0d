import { getFullname } from '@/domain/personNames';
import { whatBecameOf } from '@/domain/visitCarers';
import { i18n } from '@/i18n/i18n';
import { tellMoment, tellPlannedTimes, type TimesToTell } from '@/i18n/texts/visitTimes';
import { instant, isDateToday } from '@/i18n/times/agencyTimes';
import { fromISO } from '@/i18n/times/dates';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import type { RootState } from '../rootState';
import { getScheduledVisit } from '../visits/visitsSelectors';
import type { OngoingVisit, PlannedTimes } from './visitTypes';

type NamedVisit = Pick<OngoingVisit, 'careRecipientId' | 'planned' | 'checkIn'> & { visitId: string | null };

/** As the office has it now, or had it when the visit began. Nothing for a visit that was not planned. */
export const getPlannedTimes = (state: RootState, visit?: NamedVisit | null): PlannedTimes | undefined =>
  visit ? (getScheduledVisit(state, visit.visitId) ?? visit.planned) : undefined;

/** One that nobody had planned goes on until its carer ends it. */
export function getWhatBecameOf(state: RootState, { visitId, careGiverId, planned }: OngoingVisit) {
  const scheduled = getScheduledVisit(state, visitId);
  return scheduled || planned ? whatBecameOf(scheduled, careGiverId) : 'planned';
}

/** Of a visit that was not planned: a client may be visited today, too. */
export const arrivalOfOtherDay = (arrivedAt?: string | null): TimesToTell | undefined =>
  arrivedAt && !isDateToday(arrivedAt) ? { start_at: fromISO(arrivedAt).toLocal().toISO() } : undefined;

/**
 * The end of a visit that nobody ends: when the carer was there last, as far as anybody knows. Whoever notices it later was
 * not there until then.
 */
export function getLeavingTime(state: RootState, visit: OngoingVisit): string {
  const { checkIn, checkOut, recordedAt, observations, clientGoneAt } = visit;
  if (checkOut?.is_complete || checkOut?.is_proved) return checkOut.event.timestamp;
  const now = Date.now();
  const signs = [
    Math.min(instant(getPlannedTimes(state, visit)?.end_at), clientGoneAt ? instant(clientGoneAt) : now),
    instant(checkIn?.event.timestamp),
    instant(recordedAt ?? observations.at(-1)?.timestamp),
  ];
  const last = Math.max(...signs.filter((time) => !Number.isNaN(time)));
  return new Date(Math.min(last, now)).toISOString();
}

/** "End of the visit: 12:45". */
export const nameEnd = (state: RootState, visit: OngoingVisit) =>
  i18n.t('in_progress_visits_banner.visit_end', { time: tellMoment(getLeavingTime(state, visit)) });

/** What tells the visit from the client's others. */
export const getTimesToTell = (state: RootState, visit?: NamedVisit | null) =>
  getPlannedTimes(state, visit) ?? arrivalOfOtherDay(visit?.checkIn?.event.timestamp);

/** "Visit with Ivy Marlowe, 12:30-13:00". */
export function nameVisit(state: RootState, visit: NamedVisit): string {
  const careRecipientName = getFullname(getRecipientById(state, visit.careRecipientId));
  const times = getTimesToTell(state, visit);
  return [i18n.t('visit_page.visit_with_cr_name', { careRecipientName }), times && tellPlannedTimes(times)]
    .filter(Boolean)
    .join(', ');
}
