import { fromISOSetZone, getDeviceTime } from './dates';

/** A day, or the days from one to the other, as short as can be: "05 Mar", "05-09 Mar", "28 Feb - 03 Mar". */
export function formatInterval(from: string, until: string | undefined, timezone: string): string {
  const start = fromISOSetZone(from, timezone);
  const end = until ? fromISOSetZone(until, timezone) : start;
  const thisYear = getDeviceTime().year;
  // "05.-09. März"
  const day = end.locale?.startsWith('de') ? 'dd.' : 'dd';
  const endFormat = end.year === thisYear && start.year === thisYear ? `${day} MMM` : `${day} MMM yyyy`;
  const last = end.toFormat(endFormat);
  if (start.hasSame(end, 'day')) return last;
  if (start.hasSame(end, 'month')) return `${start.toFormat(day)}-${last}`;
  return `${start.toFormat(start.year === end.year ? `${day} MMM` : `${day} MMM yyyy`)} - ${last}`;
}
