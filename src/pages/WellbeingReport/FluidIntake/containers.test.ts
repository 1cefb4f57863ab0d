/*
 * Checks how volumes become a spoken summary and how counts become volumes, in several languages.
 */
import { textsReady } from '@/i18n/i18n';
import { settings } from '@/i18n/language/localeSettings';
import { drinkSummaryFromEvents, volumesOf } from './containers';

/**
 * Wraps bare volumes in the smallest event shape the summary accepts.
 */
const summaryOf = (volumes: number[]) =>
  drinkSummaryFromEvents(volumes.map((consumed_volume_ml) => ({ consumed_volume_ml })));

// The locale is shared by the tests, so it is put back and its texts awaited before the next one
// runs.
afterEach(async () => {
  settings.change('en-GB');
  await textsReady();
});

// 200 matches no container and therefore falls back to the general word for a drink.
test.each([
  ['2 cups and 1 glass', [230, 230, 250]],
  ['1 sip, 1 cup and 1 glass', [20, 230, 250]],
  ['2 glasses', [250, 250]],
  ['1 drink', [200]],
])('%s', (summary, volumes) => {
  expect(summaryOf(volumes)).toBe(summary);
});

test.each([
  ['de-DE', '2× Becher und 1 Glas'],
  ['es-ES', '2 tazas grandes y 1 vaso'],
  ['fr-FR', '2 mugs et 1 verre'],
  ['en-GB', '2 mugs and 1 glass'],
])('%s: %s', async (locale, summary) => {
  settings.change(locale);
  await textsReady();
  expect(summaryOf([350, 350, 250])).toBe(summary);
});

// The glass is named first here, yet the cups come first in the result: order follows the
// container table. A count of 0 adds nothing.
test('every container that was counted is a drink', () => {
  expect(volumesOf({ glass: 1, sip: 0, cup: 2 })).toEqual([230, 230, 250]);
});
