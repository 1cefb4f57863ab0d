import { DateTime, Settings } from 'luxon';
import { capitalise } from '@/utils/capitalise';
import { clockFields } from '@/utils/clockFields';
import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { readISO, readQuickly } from './dates';
import { dayWord } from './relativeTimeFormat';
import { writeDate, writePattern } from './writeDate';

/*
 * Times as the app's clock tells them, which is the agency's (see zoneClock.ts). Nothing here raises: what is no time prints as an empty text, is
 * neither today nor in the future, and compares as not-a-number.
 */

/** ISO 8601 text or a date. A text without an offset is the agency's time. */
export type TimeValue = string | Date | null | undefined;

export interface Timestamped {
  timestamp: string;
}

export interface EventRecord extends Timestamped {
  event_type: string;
  caregiver_id?: string;
}

/** For comparisons: milliseconds, or not-a-number for what is no time. */
export function instant(value: TimeValue): number {
  if (value instanceof Date) return value.getTime();
  const quick = value ? readQuickly(value) : NaN;
  return Number.isNaN(quick) ? (readISO(value)?.toMillis() ?? NaN) : quick;
}

/** Nothing for what is no time. */
export function readTime(value: TimeValue): DateTime | undefined {
  const millis = instant(value);
  return Number.isNaN(millis) ? undefined : DateTime.fromMillis(millis);
}

function dayOf(millis: number): number {
  return Math.floor(clockFields(millis).getTime() / msPerDay);
}

export function compareEventsByTimestampAsc(a: Timestamped, b: Timestamped): number {
  return instant(a.timestamp) - instant(b.timestamp);
}

export function compareEventsByTimestampDesc(a: Timestamped, b: Timestamped): number {
  return compareEventsByTimestampAsc(b, a);
}

/** Calendar days from today to the value: yesterday is -1, tomorrow 1. */
export function daysDifference(value: TimeValue): number {
  return dayOf(instant(value)) - dayOf(Date.now());
}

export function isDateToday(value: TimeValue): boolean {
  return daysDifference(value) === 0;
}

/** Tomorrow or later. */
export function isDateInFuture(value: TimeValue): boolean {
  return daysDifference(value) > 0;
}

export type DatePattern = 'HH:mm' | 'dd MMM yy' | 'MMM dd' | 'MMM yyyy' | 'dd MMMM yyyy' | 'DDD';

/** Prints in the app's language; "DDD" is the date with the month's full name, in the order of that language. */
export function formatDate(value: TimeValue, pattern: DatePattern): string {
  const date = readTime(value);
  if (!date) return '';
  return pattern === 'DDD' ? writeDate(date, 'longDate') : writePattern(date, pattern);
}

export function getTime(value: TimeValue): string {
  return formatDate(value, 'HH:mm');
}

const nearDays = [-1, 0, 1] as const;

/** "Today", "Yesterday", "Tomorrow" or the date. */
export function formatTimeForNotices(value: TimeValue, pattern: DatePattern = 'dd MMM yy'): string {
  const date = readTime(value);
  const difference = daysDifference(value);
  const days = nearDays.find((near) => near === difference);
  if (!date || days === undefined) return formatDate(value, pattern);
  return capitalise(dayWord(days, Settings.defaultLocale ?? ''));
}

/** "Today @ 09:30". */
export function getDateTime(value: TimeValue): string {
  return readTime(value) ? `${formatTimeForNotices(value)} @ ${getTime(value)}` : '';
}

/** How old a message is: "42s", "12m", then its date. */
export function formatNotificationTime(value: TimeValue): string {
  const date = readTime(value);
  if (!date) return '';
  const now = DateTime.local();
  // The server's clock may be a little ahead of the phone's.
  const elapsed = Math.max(0, now.toMillis() - date.toMillis());
  if (elapsed < msPerMinute) return `${Math.floor(elapsed / 1000)}s`;
  if (elapsed < 60 * msPerMinute) return `${Math.floor(elapsed / msPerMinute)}m`;
  return now.diff(date, 'days').days < 365 ? writeDate(date, 'shortDate') : writePattern(date, 'MMM yyyy');
}

/** "9am", "9:30am", in the value's own zone. */
export function formatTime12H(value: DateTime): string {
  return writePattern(value, value.minute === 0 ? 'ha' : 'h:mma');
}

/** "5 Mar, 14:07". */
export function readableDateStringWithTime(value: string): string {
  const date = readTime(value);
  return date ? writeDate(date, 'dateAndTime') : '';
}

/** ISO 8601 with the offset, to the second. */
export const toSecond = (time: DateTime): string => time.toFormat("yyyy-MM-dd'T'HH:mm:ssZZ");

/** That time, or now, as some kinds of record tell it: with the agency's offset, to the second. */
export const localTimestamp = (time?: string): string =>
  toSecond(time ? DateTime.fromISO(time) : DateTime.local());

/** The day of the one, at the hour and minute of the other: on the agency's clock, whatever happened to it in between. */
export function mergeDateAndTime(
  date: string,
  { hours, minutes }: { hours: number; minutes: number },
): string {
  return DateTime.fromISO(date).set({ hour: hours, minute: minutes }).toISO();
}
