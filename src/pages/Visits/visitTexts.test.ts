/*
 * Checks the texts and date spans of the visit pages: planned hours, visit times, the reach of the
 * strip of days and the names of plans. The cases are tables of inputs and expected results around
 * Friday 3 May 2024, in British Summer Time.
 */
import { DateTime } from 'luxon';
import { defaultSessions } from '@/domain/careSessions';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { i18n } from '@/i18n/i18n';
import { formatTimeRange } from '@/i18n/texts/visitTimes';
import { nameOfPlan } from './nameOfPlan';
import { formatPlannedHoursTime, plannedHoursSum } from './plannedHours';
import { getSelectableDateEnd, mondaysBetween } from './weeks';

/**
 * Only the fields that these tests need, hence the cast. The start doubles as the id, so two
 * visits in one list need different starts.
 */
const visit = (start: string, end: string) =>
  ({
    id: start,
    start_at: `2024-05-03T${start}:00+01:00`,
    end_at: `2024-05-03T${end}:00+01:00`,
  }) as ScheduledVisit;

// Hours and minutes that are zero are left out, and a day without visits gives an empty text.
test.each([
  ['', []],
  ['45m', [visit('08:00', '08:45')]],
  ['1h', [visit('08:00', '09:00')]],
  ['1h 45m', [visit('08:00', '08:30'), visit('09:00', '10:15')]],
])('planned hours of a day: "%s"', (text, visits) => {
  expect(plannedHoursSum(visits, i18n.t)).toBe(text);
});

// Here both parts are always written. 1.995 hours are 119.7 minutes, which must round to 2h 0m and
// not to 1h 60m.
test.each([
  [7.5, '7h 30m'],
  [0, '0h 0m'],
  [1.995, '2h 0m'],
])('planned hours of a week: %s', (hours, text) => {
  expect(formatPlannedHoursTime(hours, i18n.t)).toBe(text);
});

// Weekdays appear on both ends as soon as one end lies off the day of the list. An end at midnight
// already belongs to the next day.
test.each([
  ['2024-05-03T09:00:00+01:00', '2024-05-03T09:30:00+01:00', '2024-05-03', '09:00-09:30'],
  ['2024-05-03T09:00:00+01:00', '2024-05-03T09:30:00+01:00', '2024-05-04', '09:00 Fri-09:30 Fri'],
  ['2024-05-03T22:00:00+01:00', '2024-05-04T06:00:00+01:00', '2024-05-04', '22:00 Fri-06:00 Sat'],
  ['2024-05-03T22:00:00+01:00', '2024-05-04T00:00:00+01:00', '2024-05-03', '22:00 Fri-00:00 Sat'],
])('the time of a visit: %s to %s, in the list of %s', (start, end, day, text) => {
  expect(formatTimeRange(start, end, day)).toBe(text);
});

// Without a latest visit the strip ends with next week. A visit in August is cut off at five weeks
// ahead, 9 June. The count starts on Monday 18 March, the week six weeks back.
test.each([
  [undefined, '2024-05-12', 8],
  ['2024-05-10', '2024-05-12', 8],
  ['2024-08-01', '2024-06-09', 12],
])('with visits to be seen until %s the strip ends on %s', (latest, end, weeks) => {
  const today = DateTime.fromISO('2024-05-03', { zone: 'Europe/London' });
  const last = getSelectableDateEnd(
    today,
    latest ? DateTime.fromISO(latest, { zone: 'Europe/London' }) : undefined,
  );
  expect(last.toISODate()).toBe(end);
  expect(mondaysBetween(today.minus({ weeks: 6 }), last)).toHaveLength(weeks);
});

// Two plans share the morning and get numbers; the evening has one, so its name stays bare.
test('plans are numbered where their session has several', () => {
  const plans = [visit('07:00', '07:30'), visit('09:00', '09:30'), visit('18:00', '18:30')];
  expect(plans.map((plan) => nameOfPlan(plan, plans, defaultSessions))).toEqual([
    'Morning plan 1',
    'Morning plan 2',
    'Evening plan',
  ]);
});
