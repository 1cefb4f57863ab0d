import type { DateTime } from 'luxon';
import { fromISOSetZone, getDeviceTime } from './dates';
import { wordsLocale } from './formats';

/** A day, or the days from one to the other, as short as can be: "05 Mar", "05-09 Mar", "28 Feb - 03 Mar". */
export function formatInterval(from: string, until: string | undefined, timezone: string): string {
  const start = fromISOSetZone(from, timezone);
  const end = until ? fromISOSetZone(until, timezone) : start;
  const thisYear = getDeviceTime().year;
  const locale = wordsLocale(end.locale ?? '');
  const write = (value: DateTime, pattern: string) => value.toFormat(pattern, { locale });
  // "05.-09. März"
  const day = locale.startsWith('de') ? 'dd.' : 'dd';
  const isSameYear = start.year === end.year;
  const last = write(end, isSameYear && end.year === thisYear ? `${day} MMM` : `${day} MMM yyyy`);
  if (start.toISODate() === end.toISODate()) return last;
  if (isSameYear && start.month === end.month) return `${write(start, day)}-${last}`;
  return `${write(start, isSameYear ? `${day} MMM` : `${day} MMM yyyy`)} - ${last}`;
}
