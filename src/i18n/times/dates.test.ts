/*
 * Holds two sets of time functions against each other: dates, which goes by the zone that a value
 * carries, and agencyTimes, which goes by the app's clock. The cases lie where the two may part or
 * go wrong: days of 23 or 25 hours, a moment that falls on different days in two zones, and text
 * that is no time. The clock is frozen before each test, and some tests then move it. The last
 * test guards the cost of printing.
 */
import { i18n } from '@/i18n/i18n';
import {
  formatAdministrationTime,
  getMedicationLastAdministeredTime,
} from '@/i18n/texts/administrationTimes';
import * as dates from './dates';
import * as agencyTimes from './agencyTimes';
import { renderDuration } from './visitDurations';

// The tests' device is on London time.
const atDevice = (now: string) => jest.useFakeTimers({ now: Date.parse(now) });

// Every expected age and day below counts from this moment, unless a test calls atDevice again.
beforeEach(() => atDevice('2024-03-05T10:00:00Z'));
afterAll(() => jest.useRealTimers());

test('reading keeps a written offset or converts it', () => {
  const read = (text: string) => [
    dates.toTime(dates.fromISO(text, 'Europe/Berlin')),
    dates.toTime(dates.fromISOSetZone(text, 'Europe/Berlin')),
  ];
  // The first of each pair keeps the written offset, and the second converts to Berlin, which is
  // an hour ahead in March.
  expect(read('2024-03-05T10:00:00+00:00')).toEqual(['10:00', '11:00']);
  // Without an offset, fromISO takes the text as it stands, while fromISOSetZone reads it on the
  // device's London time and then converts: 10:00 there is 11:00 in Berlin.
  expect(read('2024-03-05T10:00:00')).toEqual(['10:00', '11:00']);
  expect(dates.fromISO('2024-03-05T10:00:00Z').toISO()).toBe('2024-03-05T10:00:00.000Z');
  expect(dates.getToday('Europe/Berlin').toISO()).toBe('2024-03-05T00:00:00.000+01:00');
  expect(() => dates.fromISO('soon')).toThrow();
  expect(() => dates.getNow('Europe/Atlantis')).toThrow();
  // The reading that doesn't raise gives undefined, also for a well-formed date that no calendar
  // has, such as 30 February.
  expect([dates.readISO('soon'), dates.readISO(null), dates.readISO('2024-02-30')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

// London's clocks change on 31 March and 27 October 2024, so dividing hours by 24 would miscount.
// In the last row 24.5 hours have passed since midnight, and it is still the same day.
test.each([
  // now, value, days in the zone-aware set
  ['2024-04-01T09:00Z', '2024-03-31T00:00', 1],
  ['2024-04-01T09:00Z', '2024-03-28T23:59', 4],
  ['2024-10-24T09:00Z', '2024-10-28T00:00', -4],
  ['2024-10-27T23:30Z', '2024-10-27T00:00', 0],
])('at %s, %s is %i days ago', (now, value, days) => {
  atDevice(now);
  expect(dates.daysDifference(dates.fromISO(value, 'Europe/London'))).toBe(days);
  // The two sets count in opposite directions: yesterday is 1 in dates and -1 in agencyTimes.
  // Subtracting from 0 avoids -0, which toBe tells apart from 0.
  expect(agencyTimes.daysDifference(value)).toBe(0 - days);
});

// At 23:30 in London it is already 00:30 on 6 March in Berlin. A visit there at 08:00 is therefore
// today by its own zone, and tomorrow by the app's clock.
test('the agency and the phone may be on different days', () => {
  atDevice('2024-03-05T23:30:00Z');
  const agencyTime = dates.fromISOSetZone('2024-03-06T08:00:00+01:00', 'Europe/Berlin');
  expect(dates.isDateToday(agencyTime)).toBe(true);
  expect(agencyTimes.isDateToday(agencyTime.toJSDate())).toBe(false);
  expect(agencyTimes.isDateInFuture(agencyTime.toJSDate())).toBe(true);
  // For a later moment of the same day, dates already says future, while agencyTimes waits for the
  // next calendar day.
  const inAMinute = '2024-03-05T23:31:00Z';
  expect([dates.isDateInFuture(dates.fromISO(inAMinute)), agencyTimes.isDateInFuture(inAMinute)]).toEqual([
    true,
    false,
  ]);
});

// A time slightly ahead of the clock is held at 0s, and 59 minutes 59 seconds is cut to 59m. The
// last two rows lie 364 and 365 days back, on either side of the step from the day to the month
// and year.
test.each([
  ['2024-03-05T10:00:05Z', '0s'],
  ['2024-03-05T09:59:30Z', '30s'],
  ['2024-03-05T09:00:01Z', '59m'],
  ['2024-03-05T07:00:00Z', 'Mar 5'],
  ['2023-03-07T10:00:00Z', 'Mar 7'],
  ['2023-03-06T10:00:00Z', 'Mar 2023'],
])('a message of %s is "%s" old', (value, age) => {
  expect(agencyTimes.formatNotificationTime(value)).toBe(age);
});

test('prints days and times in the zone of the phone', () => {
  const { getDateTime, formatTimeForNotices, formatTime12H, readableDateStringWithTime } = agencyTimes;
  expect(getDateTime('2024-03-05T10:30:00+01:00')).toBe('Today @ 09:30');
  expect(getDateTime('2024-03-04T23:59:00Z')).toBe('Yesterday @ 23:59');
  expect(getDateTime('2024-02-05T09:30:00Z')).toBe('05 Feb 24 @ 09:30');
  expect(formatTimeForNotices('2024-02-05T09:30:00Z', 'MMM dd')).toBe('Feb 05');
  expect([
    formatTime12H(dates.fromISO('2024-03-05T09:00')),
    formatTime12H(dates.fromISO('2024-03-05T21:30')),
  ]).toEqual(['9am', '9:30pm']);
  expect(readableDateStringWithTime('2024-03-05T00:07:00Z')).toBe('5 Mar, 00:07');
});

// Text that is no time becomes not-a-number, which makes comparisons false and prints as an empty
// text, so that one bad record can't take down a whole list.
test('what is no time never breaks a screen', () => {
  const { compareEventsByTimestampAsc, getTime, getDateTime } = agencyTimes;
  const broken = { event_type: 'regular_medication_taken', timestamp: 'soon' };
  expect([
    getTime('soon'),
    getDateTime(undefined),
    formatAdministrationTime(broken),
    renderDuration(i18n.t, 'soon', ''),
  ]).toEqual(['', '', '', '']);
  expect([agencyTimes.isDateToday('soon'), agencyTimes.isDateInFuture(new Date(NaN))]).toEqual([
    false,
    false,
  ]);
  expect(compareEventsByTimestampAsc(broken, broken)).toBeNaN();
  expect(getMedicationLastAdministeredTime([broken])).toBeNull();
});

test('zones and formatters are made once', () => {
  // Goes through both sets and through translations that contain dates, so that many ways to a
  // formatter are tried.
  const printAll = () => {
    const value = dates.fromISOSetZone('2024-03-05T09:30:00Z', 'Europe/Berlin');
    const text = value.toISO()!;
    i18n.t('visits_list.no_visits', { date: value.plus({ days: 3 }) });
    i18n.t('notifications.read_at_txt', { date: value.minus({ days: 3 }), time: dates.toTime(value) });
    dates.getToday('Europe/Berlin');
    agencyTimes.formatTime12H(value);
    formatAdministrationTime({ timestamp: text });
    agencyTimes.getDateTime(value.minus({ days: 5 }).toJSDate());
    agencyTimes.readableDateStringWithTime(text);
  };
  // This first run fills the caches and has to come before the spies, or the formatters made here
  // would be counted.
  printAll();
  const made = ['DateTimeFormat', 'NumberFormat', 'RelativeTimeFormat'].map((name) =>
    jest.spyOn(Intl, name as 'DateTimeFormat'),
  );
  for (let i = 0; i < 10; i++) printAll();
  // Ten more runs must not construct a single Intl formatter; the empty lists of calls show in a
  // failure which kind was made again.
  expect(made.map((spy) => spy.mock.calls)).toEqual([[], [], []]);
  jest.restoreAllMocks();
});
