/*
 * Checks which events bound a visit and how its length is put into words. The tables run from
 * plain timestamps through the wording, and the two visit tests go from lists of events to a
 * length or to the pair of bounding events. Several rows mix Z with +01:00, so they hold only
 * while times are compared as instants and not as strings.
 */
import { i18n } from './i18n';
import {
  durationBetweenTimestamps,
  getVisitTimeEvents,
  getVisitTimeEventsForCaregiver,
  renderDuration,
  visitDuration,
} from './visitDurations';

// In the first row 12:05+01:00 is 11:05Z, 26 hours 5 minutes after the start. Equal times give an
// empty text, while a reversed or missing time gives undefined.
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
  expect(visitDuration({ visit_events })).toBe('31 mins');
  // The first two events are both check-ins, so there is no end to measure to.
  expect(visitDuration({ visit_events: visit_events.slice(0, 2) })).toBeUndefined();
});

// Seconds are rounded, but never down to nothing: 20 s is 0.33 min and becomes 1, 5.5 min becomes
// 6, and 59.75 min becomes 60 and so a full hour.
test.each([
  ['2024-03-05T09:00:00Z', '2024-03-05T09:00:00Z', ''],
  ['2024-03-05T09:00:00Z', '2024-03-05T08:00:00Z', ''],
  ['2024-03-05T09:00:00Z', '2024-03-05T09:00:20Z', '1 min'],
  ['2024-03-05T09:00:00Z', '2024-03-05T10:59:45Z', '2 hours'],
  ['2024-03-05T09:00:00Z', '2024-03-06T08:59:45Z', '1 day'],
  ['2024-03-05T09:00:00Z', '2024-03-05T11:05:30Z', '2 hours 6 mins'],
  ['2024-03-05T09:00:00+01:00', '2024-03-07T09:00:00Z', '2 days 1 hour'],
])('from %s to %s is "%s"', (start, end, text) => {
  expect(renderDuration(i18n.t, start, end)).toBe(text);
});

test('a visit lasted from the earliest check-in to the latest check-out', () => {
  const event = (event_type: string, timestamp: string, caregiver_id = 'ann') => ({
    event_type,
    timestamp,
    caregiver_id,
  });
  // This is 09:00Z, the same instant as the later check-in in the list, so the earlier place in
  // the list decides. The last check-out is 09:30Z and loses to 10:00Z, though its text sorts
  // after it.
  const checkIn = event('check_in', '2024-03-05T10:00:00+01:00');
  const checkOut = event('visit_check_out_timestamp_overridden', '2024-03-05T10:00:00Z');
  const events = [
    event('check_in', '2024-03-05T08:00:00Z', 'bob'),
    event('visit_check_in_timestamp_overridden', '2024-03-05T09:10:00Z'),
    checkIn,
    event('check_in', '2024-03-05T09:00:00Z'),
    checkOut,
    event('check_out', '2024-03-05T10:30:00+01:00'),
  ];
  expect(getVisitTimeEventsForCaregiver(events, 'ann')).toEqual({ checkIn, checkOut });
  expect(getVisitTimeEvents([])).toEqual({ checkIn: null, checkOut: null });
});
