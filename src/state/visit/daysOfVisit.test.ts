/*
 * Checks which of the client's days a visit covers, from its planned start to its planned end or
 * today, whichever is later.
 */
import { createTestStore } from '../../../test/createTestStore';
import { setTime } from '../../../test/basics/setTime';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { getDaysOfVisit } from './daysOfVisit';
import { startVisit } from './visitActions';

afterEach(() => jest.useRealTimers());

// The night visit gives the same two days before and after midnight. An end at exactly 00:00 adds
// no day, while a visit still open on the 14th reaches from the 12th until then.
test.each([
  ['12T09:05', '12T09:00', '12T10:00', ['12']],
  ['12T22:10', '12T22:00', '13T08:00', ['12', '13']],
  ['13T00:20', '12T22:00', '13T08:00', ['12', '13']],
  ['12T22:10', '12T20:00', '13T00:00', ['12']],
  ['14T10:00', '12T18:00', '12T18:30', ['12', '13', '14']],
])('at %s a visit from %s to %s offers the tasks of the days %s', (now, start, end, days) => {
  const at = (time: string) => `2026-05-${time}:00+01:00`;
  setTime(at(now));
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'ivy', timezone: 'Europe/London' }]));
  const planned = { start_at: at(start), end_at: at(end) };
  store.dispatch(startVisit('ivy', 'me', 'v1', null, null, { planned }));
  expect(getDaysOfVisit(store.getState(), 'ivy')).toEqual(days.map((day) => `2026-05-${day}`));
  // Somebody without a visit gets today alone.
  expect(getDaysOfVisit(store.getState(), 'george')).toHaveLength(1);
});
