/*
 * Pins down how the length of a visit is worded and when there is none. The table covers differing
 * offsets, seconds that round up to a full minute, equal moments, and a start that is empty or
 * after the end.
 */
import { durationBetweenTimestamps, visitDuration } from './visitDuration';

test.each([
  ['1 day 2 hours 5 mins', '2024-03-05T09:00:00Z', '2024-03-06T12:05:00+01:00'],
  ['2 hours', '2024-03-05T09:00:00Z', '2024-03-05T10:59:45Z'],
  ['', '2024-03-05T09:00:00Z', '2024-03-05T09:00:00Z'],
  [undefined, '2024-03-05T09:00:01Z', '2024-03-05T09:00:00Z'],
  [undefined, '', '2024-03-05T09:00:00Z'],
])('"%s" from %s to %s', (text, start, end) => {
  expect(durationBetweenTimestamps(start, end)).toBe(text);
});

test('a visit lasts from the first check-in to the last check-out', () => {
  const at = (event_type: string, time: string) => ({ event_type, timestamp: `2024-03-05T${time}:00Z` });
  const visit_events = [
    at('check_in', '09:00'),
    at('check_in', '09:10'),
    at('check_out', '09:20'),
    at('check_out', '09:31'),
  ];
  // Taking the inner pair, 09:10 and 09:20, would give 10 minutes instead.
  expect(visitDuration({ visit_events })).toBe('31 mins');
  expect(visitDuration({ visit_events: visit_events.slice(0, 2) })).toBeUndefined();
});
