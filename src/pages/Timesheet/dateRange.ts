import type { DateTime } from 'luxon';
import { calendarDay } from '@/i18n/times/dates';
import { toDayKey } from '@/ui/dates/calculateMarkedDates';

/** Whole days, both of them included. */
export interface DateRange {
  start: DateTime;
  end: DateTime;
}

/** What is pressed so far. */
export type Choice = Partial<DateRange>;

export const numberOfDays = ({ start, end }: DateRange): number => calendarDay(end) - calendarDay(start) + 1;

/** The second press ends the range, in whichever direction; any other begins a new one. */
export function press({ start, end }: Choice, day: DateTime): Choice {
  if (!start || end) return { start: day };
  return day < start ? { start: day, end: start } : { start, end: day };
}

/** The days that can be pressed: near the first one once there is one. */
export function selectableRange(
  { start, end }: Choice,
  earliest: DateTime,
  latest: DateTime,
  maxDays: number,
) {
  if (!start || end) return { first: earliest, last: latest };
  const [first, last] = [start.minus({ days: maxDays }), start.plus({ days: maxDays })];
  // Calendar days are compared: the pressed one is the phone's, the limits are the agency's.
  return {
    first: toDayKey(first) < toDayKey(earliest) ? earliest : first,
    last: toDayKey(last) > toDayKey(latest) ? latest : last,
  };
}
