/*
 * Checks the sentences for the least time between doses and for the largest dose per period: in
 * four languages, for several units, and for rules that are incomplete.
 */
import { textsReady } from '@/i18n/i18n';
import { settings } from '@/i18n/language/localeSettings';
import { describeMaximumDose, describeMinimumInterval } from './doseIntervals';

test.each([
  ['en-GB', 'At least 7 days between doses.', 'No more than 2 doses every 7 days.'],
  ['de-DE', 'Mindestens 7 Tage zwischen zwei Dosen.', 'Höchstens 2 Dosen alle 7 Tage'],
  ['es-ES', 'Al menos 7 días entre dosis.', 'No más de 2 dosis cada 7 días.'],
  ['fr-FR', 'Au moins 7 jours entre deux prises.', 'Pas plus de 2 doses en 7 jours.'],
])('%s: "%s" "%s"', async (locale, interval, maximum) => {
  // The language is switched first and its texts are awaited, since the sentences are looked up at
  // the moment of the call.
  settings.change(locale);
  await textsReady();
  expect(describeMinimumInterval({ timing: { repeat: { period: 7, period_unit: 'd' } } })).toBe(interval);
  const max_dose_per_period = { numerator: { value: 2 }, denominator: { value: 7, unit: 'd' } };
  expect(describeMaximumDose({ max_dose_per_period })).toBe(maximum);
});

// One day takes the singular sentence. "wk" has no name in the table of units, so it appears as it
// came.
test.each([
  [1, 'd', 'At least 1 day between doses.'],
  [8, 'h', 'At least 8 hours between doses.'],
  [30, 'min', 'At least 30 minutes between doses.'],
  [1, 'wk', 'At least 1 wk between doses.'],
])('%d %s: a unit is never taken for another one', async (period, period_unit, text) => {
  settings.change('en-GB');
  await textsReady();
  expect(describeMinimumInterval({ timing: { repeat: { period, period_unit } } })).toBe(text);
});

// The first rule has an amount without a period, the second a unit without a number. The cast lets
// the second past the compiler.
test('half a rule says nothing', () => {
  expect(describeMaximumDose({ max_dose_per_period: { numerator: { value: 4 } } })).toBe('');
  expect(describeMinimumInterval({ timing: { repeat: { period_unit: 'h' } as never } })).toBe('');
});
