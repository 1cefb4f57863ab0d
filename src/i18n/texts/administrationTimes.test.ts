/*
 * Checks how a dose's time is worded against a clock that stands still, first in English and then
 * in three other languages. The expected hours equal those of the UTC timestamps, so the rows
 * count on a local zone that agrees with UTC.
 */
import { formatAdministrationTime } from './administrationTimes';
// Dates speak the language that was applied last.
import '@/i18n/i18n';
import { Settings } from 'luxon';

// Elapsed times stay the same from run to run only with a frozen clock: 09:10:20 is 49min 40s
// before 10:00.
beforeAll(() => jest.useFakeTimers({ now: Date.parse('2024-03-05T10:00:00Z') }));
afterAll(() => jest.useRealTimers());

test.each([
  ['2024-03-05T09:59:15Z', '45s ago at 09:59'],
  ['2024-03-05T09:10:20Z', '49min 40s ago at 09:10'],
  ['2024-03-04T11:00:00Z', '23h 0min ago at 11:00'],
  ['2024-03-04T04:00:00Z', 'Yesterday at 04:00'],
  ['2024-03-03T23:00:00Z', '3 Mar 2024 at 23:00'],
  ['2024-03-05T11:00:00Z', '5 Mar 2024 at 11:00'],
])('a dose of %s was given "%s"', (timestamp, text) => {
  expect(formatAdministrationTime({ timestamp })).toBe(text);
});

test.each([
  ['de-DE', 'gestern um 04:00', 'vor 2h 0min um 08:00'],
  ['es-ES', 'ayer a las 04:00', 'hace 2h 0min a las 08:00'],
  ['fr-FR', 'hier à 04:00', 'il y a 2h 0min à 08:00'],
])('%s: a dose of yesterday, and one of two hours ago', (locale, yesterday, today) => {
  // Luxon keeps its default locale globally, so the current one is remembered here and put back
  // for the next row.
  const english = Settings.defaultLocale;
  Settings.defaultLocale = locale;
  expect(formatAdministrationTime({ timestamp: '2024-03-04T04:00:00Z' })).toBe(yesterday);
  expect(formatAdministrationTime({ timestamp: '2024-03-05T08:00:00Z' })).toBe(today);
  Settings.defaultLocale = english;
});
