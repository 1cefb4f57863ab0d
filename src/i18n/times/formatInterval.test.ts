/*
 * Checks how a span of days is shortened, with now set in 2025: a year shared by both ends is left
 * out only if it is the current one.
 */
import { setTime } from '../../../test/basics/setTime';
import { formatInterval } from './formatInterval';

beforeAll(() => setTime('2025-06-01T12:00:00Z'));
afterAll(() => jest.useRealTimers());

test.each([
  ['2025-03-05T10:00Z', undefined, '05 Mar'],
  ['2024-03-05T10:00Z', '2024-03-05T20:00Z', '05 Mar 2024'],
  ['2025-03-05T10:00Z', '2025-03-09T10:00Z', '05-09 Mar'],
  ['2024-03-05T10:00Z', '2024-03-09T10:00Z', '05-09 Mar 2024'],
  ['2025-02-28T10:00Z', '2025-03-03T10:00Z', '28 Feb - 03 Mar'],
  ['2024-02-28T10:00Z', '2024-03-03T10:00Z', '28 Feb - 03 Mar 2024'],
  ['2024-12-28T10:00Z', '2025-01-03T10:00Z', '28 Dec 2024 - 03 Jan 2025'],
  // The days are those of the given zone.
  ['2025-05-11T23:00Z', '2025-05-18T22:59Z', '12-18 May'],
])('%s to %s is %s', (from, until, text) => {
  // London is an hour ahead of UTC in May, so 23:00Z on the 11th already counts as the 12th.
  expect(formatInterval(from, until, 'Europe/London')).toBe(text);
});
