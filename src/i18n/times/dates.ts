import { DateTime, Duration, Settings } from 'luxon';
import { msPerDay } from '@/utils/timeUnits';
import { isZone, zoneNamed } from './zoneClock';

// A wrong time must fail where it is read, not print "Invalid DateTime" somewhere later.
Settings.throwOnInvalid = true;

declare module 'luxon' {
  interface TSSettings {
    throwOnInvalid: true;
  }
}

/** Nothing for a zone that this phone has never heard of: its list of zones may be years old. */
export function knownZone(name: string | null | undefined): string | undefined {
  return name && isZone(name) ? name : undefined;
}

/** The current time in the named zone; the agency's when none is given. */
export function getNow(zone?: string): DateTime {
  return DateTime.local({ zone: zoneNamed(zone) });
}

/** Midnight at which today began in the named zone. */
export function getToday(zone?: string): DateTime {
  return getNow(zone).startOf('day');
}

/** Keeps the offset written in the text; the zone is only for a text that has none. */
export function fromISO(text: string, zone?: string): DateTime {
  return DateTime.fromISO(text, { setZone: true, zone: zoneNamed(zone) });
}

const fullDateTime = /^\d{4}-\d\d-\d\dT/;

/** Milliseconds, or not-a-number for all but the usual form: lists of thousands are read, and the platform is faster. */
export const readQuickly = (text: string): number => (fullDateTime.test(text) ? Date.parse(text) : NaN);

/** The same instant, told in the named zone. */
export function fromISOSetZone(text: string, zone: string): DateTime {
  const quick = readQuickly(text);
  const instant = Number.isNaN(quick) ? DateTime.fromISO(text) : DateTime.fromMillis(quick);
  return instant.setZone(zoneNamed(zone));
}

/** For values from services and links: nothing for what is no time. */
export function readISO(text: unknown, zone?: string): DateTime | undefined {
  if (typeof text !== 'string') return undefined;
  try {
    return fromISO(text, zone);
  } catch {
    return undefined;
  }
}

/** The same, told in the named zone, in which a text without one is meant. */
export const readISOSetZone = (text: unknown, zone: string): DateTime | undefined =>
  readISO(text, zone)?.setZone(zoneNamed(zone));

/** The minutes and seconds of a length in ISO 8601. Nothing for what is none, or no time: that nobody entered. */
export function readLength(text: unknown): Duration | undefined {
  try {
    const length = Duration.fromISO(String(text)).shiftTo('minutes', 'seconds');
    return length.toMillis() ? length : undefined;
  } catch {
    return undefined;
  }
}

export function toTime(value: DateTime): string {
  return value.toFormat('HH:mm');
}

/** Today in the value's own zone. */
export function isDateToday(value: DateTime): boolean {
  return daysDifference(value) === 0;
}

/** Later than this very moment, be it today. */
export function isDateInFuture(value: DateTime): boolean {
  return value.toMillis() > Date.now();
}

/** Calendar days since the value in its own zone: yesterday is 1, tomorrow -1. */
export function daysDifference(value: DateTime): number {
  const today = DateTime.local({ zone: value.zone });
  return calendarDay(today) - calendarDay(value);
}

/** Numbers the days, so that those with 23 or 25 hours count as one. */
export function calendarDay({ year, month, day }: { year: number; month: number; day: number }): number {
  return Date.UTC(year, month - 1, day) / msPerDay;
}
