import { fromISO } from '@/i18n/times/dates';
import { writePattern } from '@/i18n/times/writeDate';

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
