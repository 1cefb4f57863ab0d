import { Settings } from 'luxon';
import { fromISOSetZone, getNow } from './dates';
import { writePattern } from './writeDate';

/** A day, or the days from one to the other, as short as can be: "05 Mar", "05-09 Mar", "28 Feb - 03 Mar". */
export function formatInterval(from: string, until: string | undefined, timezone: string): string {
  const start = fromISOSetZone(from, timezone);
  const end = until ? fromISOSetZone(until, timezone) : start;
  const thisYear = getNow().year;
  // "05.-09. März"
  const day = Settings.defaultLocale?.startsWith('de') ? 'dd.' : 'dd';
  const isSameYear = start.year === end.year;
  const last = writePattern(end, isSameYear && end.year === thisYear ? `${day} MMM` : `${day} MMM yyyy`);
  if (start.toISODate() === end.toISODate()) return last;
  if (isSameYear && start.month === end.month) return `${writePattern(start, day)}-${last}`;
  return `${writePattern(start, isSameYear ? `${day} MMM` : `${day} MMM yyyy`)} - ${last}`;
}
