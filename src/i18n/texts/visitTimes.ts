import { fromISO, isDateToday } from '@/i18n/times/dates';
import { writeDate, writePattern } from '@/i18n/times/writeDate';
import { capitalise } from '@/utils/capitalise';

/**
 * "09:00-09:30"; over midnight with the days: "22:00 Fri-06:00 Sat". For ISO times by the client's clock, which hold
 * what is to be printed.
 */
export function formatTimeRange(startAt: string, endAt: string): string {
  const isWithinDay = startAt.slice(0, 10) === endAt.slice(0, 10);
  return [startAt, endAt]
    .map((time) => time.slice(11, 16) + (isWithinDay ? '' : ` ${writePattern(fromISO(time), 'ccc')}`))
    .join('-');
}

/** When a visit is planned, with its day unless that is today: one client may have several. */
export function tellPlannedTimes({ start_at, end_at }: { start_at: string; end_at: string }): string {
  const start = fromISO(start_at);
  const times = formatTimeRange(start_at, end_at);
  return isDateToday(start) ? times : `${capitalise(writeDate(start, 'weekdayAndDate'))}, ${times}`;
}
