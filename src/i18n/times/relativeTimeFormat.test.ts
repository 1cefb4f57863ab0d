/*
 * Holds the app's own words for elapsed time and near days against those of
 * Intl.RelativeTimeFormat.
 */
import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { dayWord, timeAgo } from './relativeTimeFormat';

test.each(['en-GB', 'de-DE', 'es-ES', 'fr-FR'])('speaks %s as other platforms do', (locale) => {
  const platform = new Intl.RelativeTimeFormat(locale);
  // A month is 365 / 12 days, about 30.4: 30 days are still told in days, and 364 make 11 whole
  // months.
  const cases = [
    [1000, 1, 'second'],
    [59_999, 59, 'second'],
    [msPerMinute, 1, 'minute'],
    [60 * msPerMinute, 1, 'hour'],
    [msPerDay - 1, 23, 'hour'],
    [msPerDay, 1, 'day'],
    [30 * msPerDay, 30, 'day'],
    [31 * msPerDay, 1, 'month'],
    [364 * msPerDay, 11, 'month'],
    [800 * msPerDay, 2, 'year'],
  ] as const;
  // Elapsed time is positive here, while the platform counts the past below zero.
  for (const [elapsed, count, unit] of cases)
    expect(timeAgo(elapsed, locale)).toBe(platform.format(-count, unit));
  // Without "auto" the platform would count the days instead of naming them, as in "1 day ago".
  const platformDays = new Intl.RelativeTimeFormat(locale, { numeric: 'auto' });
  for (const days of [-1, 0, 1] as const)
    expect(dayWord(days, locale)).toBe(platformDays.format(days, 'day'));
});
