/*
 * Checks the title for a type and the wording of the changed days.
 */
import { setTime } from '../../../test/basics/setTime';
import { getChangedDays, getTitle } from './messageTexts';

afterEach(() => jest.useRealTimers());

test.each([
  ['hr', 'Training and HR'],
  ['loading', 'Update'],
])('a message about "%s" is titled "%s"', (type, title) => {
  // A type without a title of its own, such as "loading", gets the general one.
  expect(getTitle({ type } as never)).toBe(title);
});

// 23:00 UTC on 13 May is midnight of the 14th in London, so the second case begins on the 14th. An
// unreadable end leaves one day, an unreadable start no text.
test.each([
  [{ update_from: '2026-05-14T00:00:00+01:00' }, 'Visits updated for 14 May'],
  [
    { update_from: '2026-05-13T23:00:00Z', update_until: '2026-05-15T10:00:00Z' },
    'Visits updated for 14-15 May',
  ],
  [{ update_from: '2026-05-14T00:00:00+01:00', update_until: 'soon' }, 'Visits updated for 14 May'],
  [{ update_from: 'soon' }, undefined],
  [{}, undefined],
])('the days of a changed rota: %j', (times, text) => {
  setTime('2026-05-12T09:00:00Z');
  expect(getChangedDays({ type: 'rota', ...times } as never, 'Europe/London')).toBe(text);
});
