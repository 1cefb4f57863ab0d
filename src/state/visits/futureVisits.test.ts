/*
 * Checks up to which day visits are shown for each form that the setting can take: a number of
 * days, the same as text, a date, a moment or nothing usable.
 */
import { readISO } from '@/i18n/times/dates';
import { UserSettingType } from '@/domain/settings';
import type { RootState } from '../rootState';
import { getFutureVisitVisibilityDate } from './visitsSelectors';

const zone = 'Europe/London';

afterEach(() => jest.useRealTimers());

// Counted from 12 May, 14 days lead to the 26th; without a usable value seven days hold, to the
// 19th.
test.each([
  [undefined, '2026-05-19'],
  [14, '2026-05-26'],
  ['14', '2026-05-26'],
  ['2026-05-20', '2026-05-20'],
  ['2026-05-20T10:00:00Z', '2026-05-20'],
  // Past midnight at the agency.
  ['2026-05-20T23:30:00Z', '2026-05-21'],
  ['next week', '2026-05-19'],
])('with the setting %p visits show until %s', (value, last) => {
  jest.useFakeTimers({ now: Date.parse('2026-05-12T08:00:00Z') });
  const state = {
    user: { user: { identity: { user: { id: 'me', agency_timezone: zone } } } },
    userSettings: { [UserSettingType.FUTURE_VISITS_VISIBILITY_DISPLAYED_ON_MOBILE]: value },
  } as unknown as RootState;
  expect(readISO(getFutureVisitVisibilityDate(state))?.setZone(zone).toISODate()).toBe(last);
});
