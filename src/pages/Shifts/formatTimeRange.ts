import { readISOSetZone } from '@/i18n/times/dates';
import { humanDate } from '@/i18n/times/formats';
import { writePattern } from '@/i18n/times/writeDate';
import { capitalise } from '@/utils/capitalise';

/** A line may end between the two times, not within one. */
const withDate = 'HH:mm\u00a0dd\u00a0MMM';
const mayBreak = '\u200b';

/** "09:00-17:00"; over midnight with the dates: "22:00 05 Mar-06:00 06 Mar". Empty for what is no time. */
export function formatTimeRange(start: string, end: string, zone: string): string {
  const [from, until] = [start, end].map((time) => readISOSetZone(time, zone));
  if (!from || !until) return '';
  if (from.hasSame(until, 'day')) return `${writePattern(from, 'HH:mm')}-${writePattern(until, 'HH:mm')}`;
  return `${writePattern(from, withDate)}-${mayBreak}${writePattern(until, withDate)}`;
}

/** The same with the day always named: "Today, 09:00-17:00". */
export function formatDayAndTimeRange(start: string, end: string, zone: string, locale: string): string {
  const range = formatTimeRange(start, end, zone);
  const day = readISOSetZone(start, zone);
  const isDayNamed = range.includes(mayBreak);
  return day && range && !isDayNamed ? `${capitalise(humanDate(day, locale))}, ${range}` : range;
}
