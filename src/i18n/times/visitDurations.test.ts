/*
 * Checks how the length of a visit is put into words, and which of its events count as its
 * beginning and end. The durations are written with the app's own translations, so a change to
 * those texts shows up here too.
 */
import { i18n } from '@/i18n/i18n';
import {
  getTimeOfVisit,
  getVisitTimes,
  getVisitTimesOfCaregiver,
  isSomebodyThere,
  renderDuration,
} from './visitDurations';

// An end that isn't after the start gives no text. 1 h 59 min 45 s leaves 59.75 minutes, which
// round to 60 and so make 2 hours. The start at +01:00 is 08:00Z, hence the extra hour in the last
// case.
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

test('a visit lasted from the first check-in to the last check-out, as the office corrected them', () => {
  // The timestamp of a correction is the moment it was made; the corrected time itself comes in
  // the last argument.
  const event = (caregiver_id: string, event_type: string, time: string, corrected = {}) => ({
    caregiver_id,
    event_type,
    timestamp: `2024-03-${time}:00Z`,
    ...corrected,
  });
  const check_in_timestamp = '2024-03-05T08:50:00Z';
  const check_out_timestamp = '2024-03-05T11:30:00+01:00';
  const events = [
    event('ann', 'check_in', '05T09:05'),
    event('ann', 'check_in', '05T09:00'),
    event('ann', 'visit_check_out_timestamp_overridden', '06T09:30', { check_out_timestamp }),
    event('bob', 'check_in', '05T09:10'),
    event('bob', 'check_out', '05T09:20'),
    event('bob', 'check_out', '05T10:15'),
    event('bob', 'visit_check_in_timestamp_overridden', '06T09:31', { check_in_timestamp: 'earlier' }),
    event('bob', 'visit_check_in_timestamp_overridden', '06T09:32', { check_in_timestamp }),
  ];
  const ann = getVisitTimesOfCaregiver(events, 'ann');
  // Ann's check-ins are listed out of order, and the earlier one counts.
  expect(ann).toEqual({ checkIn: '2024-03-05T09:00:00Z', checkOut: check_out_timestamp });
  // 11:30 at +01:00 is 10:30Z, which is 90 minutes after 09:00Z.
  expect(renderDuration(i18n.t, ann.checkIn!, ann.checkOut!)).toBe('1 hour 30 mins');
  // Bob's correction of 09:32 replaces that of 09:31, and his check-out at 10:15 the one at 09:20.
  expect(getVisitTimesOfCaregiver(events, 'bob')).toEqual({
    checkIn: check_in_timestamp,
    checkOut: '2024-03-05T10:15:00Z',
  });
  // Bob came first, at 08:50Z, and Ann left last, at 10:30Z.
  expect(getVisitTimes(events)).toEqual({ checkIn: check_in_timestamp, checkOut: check_out_timestamp });
  expect(getVisitTimes([])).toEqual({});
  // The first four events hold a check-in of Bob's but no check-out, so he is still there.
  expect([isSomebodyThere(events), isSomebodyThere(events.slice(0, 4))]).toEqual([false, true]);
  const timeOf = (visit_events: typeof events) =>
    getTimeOfVisit({ timestamp: '2024-03-05T18:05:00Z', visit_events });
  // The report was handed in in the evening.
  expect([timeOf(events), timeOf([])]).toEqual([check_out_timestamp, '2024-03-05T18:05:00Z']);
});
