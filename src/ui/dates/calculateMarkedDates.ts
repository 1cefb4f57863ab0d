/*
 * Turns a chosen range and a span of selectable days into one record from day key to marking. The
 * layers are written in rising rank: selectable days, the removal of today, the start, the days
 * after it, the end. Each write replaces a day's whole marking and merges nothing, so the order
 * decides what is seen.
 */
import type { DateTime } from 'luxon';

interface DayColour {
  backgroundColor: string;
  textColor: string;
}

/** How a calendar draws one day of a period. */
export interface DayMarking {
  startingDay?: boolean;
  endingDay?: boolean;
  selected?: boolean;
  color?: string;
  textColor?: string;
}

export type MarkedDates = Record<string, DayMarking>;

interface Options {
  start?: DateTime;
  end?: DateTime;
  rangeColor: DayColour;
  startEndColour: DayColour;
  selectableRange?: {
    selectableRangeStart: DateTime;
    selectableRangeEnd: DateTime;
    selectableDateColor: string;
    now: DateTime;
  };
}

export const toDayKey = (date: DateTime): string => date.toFormat('yyyy-MM-dd');

/** The calendar days after the first, up to the last. */
function daysAfter(first: DateTime, last: DateTime): string[] {
  const lastKey = toDayKey(last);
  const keys: string[] = [];
  // Keys are compared as text, which sorts like the dates because year, month and day have fixed
  // widths. Times of day don't count: the 28th at 23:30 to the 31st at 00:10 gives the 29th, 30th
  // and 31st.
  for (let day = first.plus({ days: 1 }); toDayKey(day) <= lastKey; day = day.plus({ days: 1 })) {
    keys.push(toDayKey(day));
  }
  return keys;
}

const fill = ({ backgroundColor, textColor }: DayColour): DayMarking => ({
  color: backgroundColor,
  textColor,
});

/** What a calendar marks for a chosen range and the days that can be chosen. */
export function calculateMarkedDates({
  start,
  end,
  rangeColor,
  startEndColour,
  selectableRange,
}: Options): MarkedDates {
  const marked: MarkedDates = {};
  if (selectableRange) {
    const { selectableRangeStart, selectableRangeEnd, selectableDateColor, now } = selectableRange;
    for (const day of daysAfter(selectableRangeStart, selectableRangeEnd))
      marked[day] = { textColor: selectableDateColor };
    // Must come before the choice is written: today keeps its marking if it is chosen itself.
    delete marked[toDayKey(now)];
  }
  if (start) marked[toDayKey(start)] = { startingDay: true, selected: true, ...fill(startEndColour) };
  if (start && end) for (const day of daysAfter(start, end)) marked[day] = fill(rangeColor);
  // `daysAfter` includes the end, so this comes last to replace its range fill. For a range of one
  // day it replaces the start too.
  if (end) marked[toDayKey(end)] = { endingDay: true, selected: true, ...fill(startEndColour) };
  return marked;
}
