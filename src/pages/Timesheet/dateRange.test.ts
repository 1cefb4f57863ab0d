/*
 * Tests the rules for picking a range: what a series of presses chooses, which days can be pressed
 * next, and how days are counted. Dates are compared as day keys, which leaves times and zones out
 * of the expectations.
 */
import { DateTime } from 'luxon';
import { toDayKey } from '@/ui/dates/calculateMarkedDates';
import { type Choice, numberOfDays, press, selectableRange } from './dateRange';

const day = (date: string) => DateTime.fromISO(date);
/**
 * Carries a zone of its own, while `day` uses that of the machine, as the agency's limits and the
 * phone's presses may differ.
 */
const latest = DateTime.fromISO('2026-06-15T09:00', { zone: 'Asia/Tokyo' });
const limits = [latest.minus({ years: 1 }), latest, 56] as const;
const keys = (dates: object) => Object.values(dates).map((date) => toDayKey(date as DateTime));

// `reduce` feeds the presses in one by one, starting from an empty choice.
test.each([
  ['2026-06-10 2026-04-15', ['2026-04-15', '2026-06-10']],
  ['2026-06-10 2026-06-12', ['2026-06-10', '2026-06-12']],
  ['2026-06-10 2026-06-10', ['2026-06-10', '2026-06-10']],
  ['2026-06-10 2026-06-12 2026-05-01', ['2026-05-01']],
])('presses on %s choose %s', (days, expected) => {
  const choice = days.split(' ').map(day).reduce<Choice>(press, {});
  expect(keys(choice)).toEqual(expected);
});

// In the third case 56 days before 5 July 2025 is 10 May, which the earliest day cuts to 15 June;
// 56 days after is 30 August, within the limits.
test.each([
  [{}, ['2025-06-15', '2026-06-15']],
  [{ start: day('2026-06-10') }, ['2026-04-15', '2026-06-15']],
  [{ start: day('2025-07-05') }, ['2025-06-15', '2025-08-30']],
  [{ start: day('2026-06-10'), end: day('2026-06-12') }, ['2025-06-15', '2026-06-15']],
])('after %j can be pressed: %s', (choice, expected) => {
  expect(keys(selectableRange(choice, ...limits))).toEqual(expected);
});

// Where the clocks go forward on 29 March, these two midnights lie 47 hours apart, so dividing by
// 24 would fall short.
test('days are counted by the calendar, over the change of the clocks too', () => {
  expect(numberOfDays({ start: day('2026-03-28'), end: day('2026-03-30') })).toBe(3);
  expect(numberOfDays({ start: day('2026-03-28'), end: day('2026-03-28') })).toBe(1);
});
