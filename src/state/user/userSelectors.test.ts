/*
 * Checks that `getCurrentTimezone` keeps a zone it knows and falls back to Europe/London for an
 * unknown or absent one.
 */
import type { RootState } from '../rootState';
import { getCurrentTimezone } from './userSelectors';

test.each([
  ['Europe/Berlin', 'Europe/Berlin'],
  ['Europe/Atlantis', 'Europe/London'],
  [undefined, 'Europe/London'],
])('an agency in the zone %s has the days of %s', (agency_timezone, zone) => {
  const user = { id: 'me', agency_timezone };
  expect(getCurrentTimezone({ user: { user: { identity: { user } } } } as RootState)).toBe(zone);
});
