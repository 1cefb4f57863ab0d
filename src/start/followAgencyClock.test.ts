/*
 * Checks that a stored clock for the user's own zone sets the day without a zone lookup in luxon.
 */
import { IANAZone } from 'luxon';
import type { Store } from 'redux';
import { getToday } from '@/i18n/times/dates';
import { tellTimesBy } from '@/i18n/times/zoneClock';
import type { RootState } from '@/state/rootState';
import { tellTimesByStoredClock } from './followAgencyClock';

// The clock is shared by the whole module and would leak into later tests.
afterEach(() => tellTimesBy(undefined));

test("the first screen tells the agency's day without the phone's slow look into its calendars", () => {
  const zone = 'Asia/Tokyo';
  const user = { id: 'me', agency_timezone: zone };
  // The zone equals the user's, so tellTimesByStoredClock returns before it would call readClock.
  const agencyClock = { zone, offsets: [[0, 540]], until: Number.MAX_SAFE_INTEGER };
  const state = { user: { user: { identity: { user } } }, i18nSettings: { agencyClock } };
  const look = jest.spyOn(IANAZone, 'isValidZone');

  tellTimesByStoredClock({ getState: () => state } as unknown as Store<RootState>);
  expect(getToday().zoneName).toBe(zone);
  expect(look).not.toHaveBeenCalled();
});
