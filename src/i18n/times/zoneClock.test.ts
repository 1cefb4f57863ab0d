/*
 * Checks that a clock read in advance tells the same times as the phone's calendars, and that
 * these are left alone while the clock can answer.
 */
import { fromISOSetZone, getToday, knownZone, readISOSetZone } from './dates';
import { readClock, tellTimesBy } from './zoneClock';

const now = Date.parse('2024-03-05T10:00:00Z');

beforeEach(() => jest.useFakeTimers({ now }));
// The clock is shared by the whole module and would otherwise carry over into the next test.
afterEach(() => {
  tellTimesBy(undefined);
  jest.useRealTimers();
});

test.each(['Europe/London', 'Europe/Berlin', 'Africa/Casablanca', 'Asia/Kolkata', 'Australia/Lord_Howe'])(
  'the clock of %s tells the same as the phone, across the changes to summer time and beyond its weeks',
  (zone) => {
    // The clock must survive being turned into text and back.
    const clock = JSON.parse(JSON.stringify(readClock(zone, now)));
    // 100 days to either side, while the clock covers 60, so the phone must step in at both ends.
    // One millisecond before the hour, a change found too early would show.
    const hours = Array.from({ length: 24 * 200 }, (_, hour) =>
      new Date(now + (hour - 24 * 100) * 3_600_000 - 1).toISOString(),
    );
    const read = () => hours.map((hour) => fromISOSetZone(hour, zone).toISO());
    // Must be read before the clock is set, or the clock would be compared with itself.
    const asThePhoneTells = read();
    tellTimesBy(clock);
    expect(read()).toEqual(asThePhoneTells);
  },
);

test("the agency's day is told without the phone's calendars, and another zone's still with them", () => {
  tellTimesBy(readClock('Europe/Berlin', now));
  // Watched only from here on, because readClock itself has to ask the calendars.
  const calendar = jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts');
  expect(knownZone('Europe/Berlin')).toBe('Europe/Berlin');
  // Five weeks on, summer time has begun, hence +02:00.
  expect(getToday('Europe/Berlin').plus({ weeks: 5 }).toISO()).toBe('2024-04-09T00:00:00.000+02:00');
  expect(readISOSetZone('2024-04-08T22:30:00Z', 'Europe/Berlin')?.day).toBe(9);
  expect(calendar).not.toHaveBeenCalled();
  // Midnight in London comes an hour after midnight in Berlin.
  expect(getToday('Europe/London').equals(getToday('Europe/Berlin'))).toBe(false);
  expect(knownZone('Europe/Atlantis')).toBeUndefined();
});
