/*
 * Checks the names of months and days against those of the platform, and how a pattern is
 * rearranged and filled for each language.
 */
import { DateTime } from 'luxon';
import { availableLocales } from '@/i18n/language/locales';
import { writeDate, writePattern } from './writeDate';

test.each(availableLocales)('%s names days and months as the platform does', (locale) => {
  // 1 January, 2 February and so on to 12 December, so that each month comes up once.
  const days = Array.from({ length: 12 }, (_, index) => DateTime.utc(2024, index + 1, index + 1));
  // The app's English has no comma after the weekday, so one written by the platform is dropped
  // before comparing.
  expect(days.map((day) => writeDate(day, 'fullDate', locale))).toEqual(
    days.map((day) => day.toLocaleString(DateTime.DATE_HUGE, { locale }).replace('y, ', 'y ')),
  );
});

test.each([
  ['en-GB', 'Sun S, 01 Sep 24, 9:05pm', '1 Sep, 21:05', 'Sep 1'],
  ['de-DE', 'So S, 1. Sept. 24, 9:05pm', '1. Sept., 21:05', '1. Sept.'],
  ['es-ES', 'dom D, 01 sept 24, 9:05pm', '1 sept, 21:05', '1 sept'],
  ['fr-FR', 'dim. D, 01 sept. 24, 9:05pm', '1 sept., 21:05', '1 sept.'],
])('%s fills a pattern with its names, and orders a date by itself', (locale, pattern, date, shortDate) => {
  // A Sunday, whose name stands last in the lists, and an evening hour, to tell h from HH.
  const value = DateTime.utc(2024, 9, 1, 21, 5);
  expect(writePattern(value, 'ccc ccccc, dd MMM yy, h:mma', locale)).toBe(pattern);
  expect(writeDate(value, 'dateAndTime', locale)).toBe(date);
  expect(writeDate(value, 'shortDate', locale)).toBe(shortDate);
});

test.each([
  ['en-GB', 'May 05'],
  ['de-DE', '5. Mai'],
  ['fr-FR', '05 mai'],
])('%s puts month and day in its own order', (locale, text) => {
  // German drops the zero and adds a point, while French only swaps the two parts.
  expect(writePattern(DateTime.utc(2026, 5, 5), 'MMM dd', locale)).toBe(text);
});
