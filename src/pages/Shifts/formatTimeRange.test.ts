/*
 * Checks both formatters against London time, for a range within one day, a range over midnight
 * and text that is no time.
 */
import { formatDayAndTimeRange, formatTimeRange } from './formatTimeRange';

// In the second row 23:00 at +01:00 is 22:00 in London. In the third, an end at exactly midnight
// already belongs to the next day, so both dates appear.
test.each([
  ['2026-03-05T09:00:00Z', '2026-03-05T17:00:00Z', '09:00-17:00'],
  ['2026-03-05T23:00:00+01:00', '2026-03-06T06:00:00Z', '22:00 05 Mar-06:00 06 Mar'],
  ['2026-03-05T16:00:00Z', '2026-03-06T00:00:00Z', '16:00 05 Mar-00:00 06 Mar'],
  ['soon', '2026-03-06T00:00:00Z', ''],
])('%s to %s reads "%s"', (start, end, expected) => {
  const text = formatTimeRange(start, end, 'Europe/London');
  expect(text.replaceAll('\u00a0', ' ').replace('\u200b', '')).toBe(expected);
});

test.each([
  ['2026-03-05T09:00:00Z', '2026-03-05T17:00:00Z', 'Thursday 05 March, 09:00-17:00'],
  ['2026-03-05T22:00:00Z', '2026-03-06T06:00:00Z', '22:00 05 Mar-06:00 06 Mar'],
  ['soon', 'later', ''],
])('%s to %s, with the day: "%s"', (start, end, expected) => {
  const text = formatDayAndTimeRange(start, end, 'Europe/London', 'en-GB');
  expect(text.replaceAll('\u00a0', ' ').replace('\u200b', '')).toBe(expected);
});
