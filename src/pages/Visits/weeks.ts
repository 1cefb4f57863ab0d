import { DateTime } from 'luxon';

export interface Week {
  start: string;
  end: string;
}

export const weekOf = (day: DateTime): Week => ({
  start: day.startOf('week').toISO(),
  end: day.endOf('week').toISO(),
});

/** The last moment that the strip of days reaches: the week of the last visible day, at most five weeks ahead. */
export const getSelectableDateEnd = (today: DateTime, latestVisitDate?: DateTime): DateTime =>
  DateTime.min(
    (latestVisitDate ?? today.plus({ weeks: 1 })).endOf('week'),
    today.plus({ weeks: 5 }).endOf('week'),
  );

/** The Mondays of all weeks that the span touches. */
export function mondaysBetween(from: DateTime, until: DateTime): DateTime[] {
  const mondays: DateTime[] = [];
  for (let monday = from.startOf('week'); monday <= until; monday = monday.plus({ weeks: 1 }))
    mondays.push(monday);
  return mondays;
}
