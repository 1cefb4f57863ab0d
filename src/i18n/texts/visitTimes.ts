import { fromISO, isDateToday } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import { writeDate, writePattern } from '@/i18n/times/writeDate';
import { capitalise } from '@/utils/capitalise';

/**
 * "09:00-09:30"; with the days when not all of it is on the one that the reader thinks of: "22:00 Fri-06:00 Sat". For ISO
 * times by the client's clock, which hold what is to be printed.
 */
export function formatTimeRange(startAt: string, endAt: string, day = startAt.slice(0, 10)): string {
  const isWithinDay = startAt.startsWith(day) && endAt.startsWith(day);
  return [startAt, endAt]
    .map((time) => time.slice(11, 16) + (isWithinDay ? '' : ` ${writePattern(fromISO(time), 'ccc')}`))
    .join('-');
}

export interface TimesToTell {
  start_at: string;
  /** Nothing for a visit that was not planned: of that only the arrival is known. */
  end_at?: string;
}

/** Whether a page would tell the same, whatever else has changed in the visit. */
export const haveSameTimes = (one?: TimesToTell, other?: TimesToTell): boolean =>
  one?.start_at === other?.start_at && one?.end_at === other?.end_at;

/** Today's, and one that runs on from another day. */
export const isPlannedForNow = ({ start_at, end_at }: TimesToTell): boolean =>
  isDateToday(fromISO(start_at)) || (instant(start_at) <= Date.now() && Date.now() < instant(end_at));

/** When a visit is planned, with its day unless that is clear: one client may have several. */
export function tellPlannedTimes(planned: TimesToTell): string {
  const { start_at, end_at } = planned;
  const times = end_at ? formatTimeRange(start_at, end_at) : start_at.slice(11, 16);
  if (isPlannedForNow(planned)) return times;
  return `${capitalise(writeDate(fromISO(start_at), 'weekdayAndDate'))}, ${times}`;
}

/** The same of one moment: "12:45". */
export const tellMoment = (time: string): string =>
  tellPlannedTimes({ start_at: fromISO(time).toLocal().toISO() });
