/*
 * Holds the hand-written words against the Intl of the JavaScript that runs the test, which must
 * know all four languages.
 */
import { RelativeTimeFormat, dayWord } from './relativeTimeFormat';

test.each(['en-GB', 'de-DE', 'es-ES', 'fr-FR'])('speaks %s as other platforms do', (locale) => {
  const platform = new Intl.RelativeTimeFormat(locale);
  const own = new RelativeTimeFormat(locale);
  for (const unit of [
    'seconds',
    'minutes',
    'hours',
    'days',
    'weeks',
    'months',
    'quarters',
    'years',
  ] as const) {
    // 1 and -1 take the singular, 2 and -5 the plural, each in its own direction.
    for (const value of [-5, -1, 1, 2]) expect(own.format(value, unit)).toBe(platform.format(value, unit));
  }
  const platformDays = new Intl.RelativeTimeFormat(locale, { numeric: 'auto' });
  for (const days of [-1, 0, 1] as const)
    expect(dayWord(days, locale)).toBe(platformDays.format(days, 'day'));
});
