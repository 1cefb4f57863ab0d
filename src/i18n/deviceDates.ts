import { DateTime } from 'luxon';
import { EventType } from '@/domain/eventTypes';
import { msPerMinute } from '@/utils/timeUnits';
import { calendarDay, readISO } from './dates';
import { dayWord } from './relativeTimeFormat';
import type { Translate } from './i18n';

/*
 * Times as the phone's own clock tells them. Nothing here raises: what is no time prints as an empty text, is
 * neither today nor in the future, and compares as not-a-number.
 */

/** ISO 8601 text or a date. A text without an offset is the phone's own time. */
export type DeviceTime = string | Date | null | undefined;

interface Timestamped {
  timestamp: string;
}

export interface EventRecord extends Timestamped {
  event_type: string;
  caregiver_id?: string;
}

const fullDateTime = /^\d{4}-\d\d-\d\dT/;

/** For comparisons: milliseconds, or not-a-number for what is no time. */
export function instant(value: DeviceTime): number {
  if (value instanceof Date) return value.getTime();
  // Lists of thousands are sorted and searched by time: the platform reads the usual form much faster.
  const quick = value && fullDateTime.test(value) ? Date.parse(value) : NaN;
  return Number.isNaN(quick) ? (readISO(value)?.toMillis() ?? NaN) : quick;
}

function read(value: DeviceTime): DateTime | undefined {
  const millis = instant(value);
  return Number.isNaN(millis) ? undefined : DateTime.fromMillis(millis);
}

function deviceDay(millis: number): number {
  const date = new Date(millis);
  return calendarDay({ year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() });
}

export function compareEventsByTimestampAsc(a: Timestamped, b: Timestamped): number {
  return instant(a.timestamp) - instant(b.timestamp);
}

export function compareEventsByTimestampDesc(a: Timestamped, b: Timestamped): number {
  return compareEventsByTimestampAsc(b, a);
}

/** Calendar days from today to the value: yesterday is -1, tomorrow 1. */
export function daysDifference(value: DeviceTime): number {
  return deviceDay(instant(value)) - deviceDay(Date.now());
}

export function isDateToday(value: DeviceTime): boolean {
  return daysDifference(value) === 0;
}

/** Tomorrow or later. */
export function isDateInFuture(value: DeviceTime): boolean {
  return daysDifference(value) > 0;
}

export type DatePattern = 'HH:mm' | 'dd MMM yy' | 'MMM dd' | 'MMM d' | 'MMM yyyy' | 'dd MMMM yyyy' | 'DDD';

/** Prints in the app's language; "DDD" is the date with the month's full name, in the order of that language. */
export function formatDate(value: DeviceTime, pattern: DatePattern): string {
  return read(value)?.toFormat(pattern) ?? '';
}

export function getTime(value: DeviceTime): string {
  return formatDate(value, 'HH:mm');
}

/** "Today", "Yesterday" or the date. */
export function formatTimeForNotices(value: DeviceTime, pattern: DatePattern = 'dd MMM yy'): string {
  const date = read(value);
  const days = daysDifference(value);
  if (!date || (days !== 0 && days !== -1)) return formatDate(value, pattern);
  const word = dayWord(days, date.locale ?? '');
  return word.charAt(0).toUpperCase() + word.slice(1);
}

/** "Today @ 09:30". */
export function getDateTime(value: DeviceTime): string {
  return read(value) ? `${formatTimeForNotices(value)} @ ${getTime(value)}` : '';
}

/** How old a message is: "42s", "12m", then its date. */
export function formatNotificationTime(value: DeviceTime): string {
  const date = read(value);
  if (!date) return '';
  const now = DateTime.local();
  // The server's clock may be a little ahead of the phone's.
  const elapsed = Math.max(0, now.toMillis() - date.toMillis());
  if (elapsed < msPerMinute) return `${Math.floor(elapsed / 1000)}s`;
  if (elapsed < 60 * msPerMinute) return `${Math.floor(elapsed / msPerMinute)}m`;
  return date.toFormat(now.diff(date, 'days').days < 365 ? 'MMM d' : 'MMM yyyy');
}

/** "9am", "9:30am", in the value's own zone. */
export function formatTime12H(value: DateTime): string {
  return value.toFormat(value.minute === 0 ? 'ha' : 'h:mma');
}

/** "5 Mar, 14:07". */
export function readableDateStringWithTime(value: string): string {
  const format = {
    day: 'numeric',
    month: 'short',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  } as const;
  return read(value)?.toLocaleString(format) ?? '';
}

/** Now, to the second and with the phone's offset: 2024-03-05T14:07:09+00:00. */
export function getLocalTimestamp(): string {
  return DateTime.local().toFormat("yyyy-MM-dd'T'HH:mm:ssZZ");
}

/** The earliest check-in and the latest check-out; of equal times the first in the list. */
export function getVisitTimeEvents<T extends EventRecord>(
  events: readonly T[],
): { checkIn: T | null; checkOut: T | null } {
  let checkIn: T | null = null;
  let checkOut: T | null = null;
  for (const event of events) {
    switch (event.event_type) {
      case EventType.check_in:
      case EventType.visit_check_in_timestamp_overridden:
        if (!checkIn || compareEventsByTimestampAsc(event, checkIn) < 0) checkIn = event;
        break;
      case EventType.check_out:
      case EventType.visit_check_out_timestamp_overridden:
        if (!checkOut || compareEventsByTimestampAsc(event, checkOut) > 0) checkOut = event;
        break;
    }
  }
  return { checkIn, checkOut };
}

export function getVisitTimeEventsForCaregiver<T extends EventRecord>(
  events: readonly T[],
  caregiverId: string,
) {
  return getVisitTimeEvents(events.filter((event) => event.caregiver_id === caregiverId));
}

/** When a dose was given, in English whatever the app's language: "1h 5min ago at 09:30". */
export function formatAdministrationTime({ timestamp }: Timestamped): string {
  const date = read(timestamp);
  if (!date) return '';
  const now = DateTime.local();
  const time = date.toLocaleString(DateTime.TIME_24_SIMPLE);
  const onItsDate = `${date.toLocaleString(DateTime.DATE_MED)} at ${time}`;
  const elapsed = now.toMillis() - date.toMillis();
  if (elapsed < 0) return onItsDate;
  const minutes = Math.floor(elapsed / msPerMinute);
  const seconds = Math.floor((elapsed % msPerMinute) / 1000);
  if (minutes < 1) return `${seconds}s ago at ${time}`;
  if (minutes < 60) return `${minutes}min ${seconds}s ago at ${time}`;
  if (minutes < 24 * 60) return `${Math.floor(minutes / 60)}h ${minutes % 60}min ago at ${time}`;
  return date > now.startOf('day').minus({ days: 1 }) ? `Yesterday at ${time}` : onItsDate;
}

export function getAdministeredScheduleHistory<T extends EventRecord>(events: readonly T[]): T[] {
  const given: string[] = [EventType.regular_medication_taken, EventType.regular_medication_partially_taken];
  return events.filter((event) => given.includes(event.event_type));
}

export function getMedicationLastAdministeredTime(events: readonly EventRecord[]): string | null {
  const [first, ...others] = getAdministeredScheduleHistory(events).filter(({ timestamp }) =>
    read(timestamp),
  );
  if (!first) return null;
  return formatAdministrationTime(
    others.reduce(
      (latest, event) => (compareEventsByTimestampAsc(event, latest) > 0 ? event : latest),
      first,
    ),
  );
}

/** "1 day 2 hours 5 mins". */
export function renderDuration(translate: Translate, start: string, end: string): string {
  const elapsed = instant(end) - instant(start);
  if (!(elapsed > 0)) return '';
  // What is left over after the whole hours counts as a minute at least, and sixty of them as an hour.
  const leftOver = (elapsed / msPerMinute) % 60;
  const total =
    Math.floor(elapsed / msPerMinute / 60) * 60 + (leftOver > 0 ? Math.max(1, Math.round(leftOver)) : 0);
  const days = Math.floor(total / (24 * 60));
  const hours = Math.floor(total / 60) % 24;
  const minutes = total % 60;
  return [
    days > 1 && translate('global.days', { n: days }),
    days === 1 && `1 ${translate('global.day')}`,
    hours > 1 && translate('global.hours', { n: hours }),
    hours === 1 && `1 ${translate('global.hour')}`,
    minutes > 1 && translate('global.minutes.small', { n: minutes }),
    minutes === 1 && `1 ${translate('global.minute.small')}`,
  ]
    .filter(Boolean)
    .join(' ');
}
