/*
 * Checks how a visit finds its session, which answers count as a list of sessions, and how session
 * names are ordered.
 */
import { defaultSessions, parseSessions, sortSessions, visitToTimeSlot } from './careSessions';

// A session's end is exclusive, so 10:59 is still MORNING. NIGHT runs past midnight: 23:30 belongs
// to it as not before 21:00, 05:30 as before 06:00.
test.each([
  ['2026-05-12T06:00:00.000+01:00', 'MORNING'],
  ['2026-05-12T10:59:00.000+01:00', 'MORNING'],
  ['2026-05-12T11:00:00.000Z', 'LUNCH'],
  ['2026-05-12T23:30:00.000+01:00', 'NIGHT'],
  ['2026-05-12T05:30:00.000+01:00', 'NIGHT'],
])('a visit at %s belongs to %s', (start_at, slot) => {
  expect(visitToTimeSlot({ start_at }, defaultSessions)).toBe(slot);
});

test('a session may begin between two hours', () => {
  const sessions = [
    { time_slot: 'NIGHT', start: '21:30', end: '06:30' },
    { time_slot: 'MORNING', start: '06:30', end: '11:00' },
  ] as const;
  const slotAt = (time: string) => visitToTimeSlot({ start_at: `2026-05-12T${time}:00+01:00` }, sessions);
  // 21:15 lies in neither session, hence ANYTIME.
  expect(['06:29', '06:30', '21:15', '21:45'].map(slotAt)).toEqual(['NIGHT', 'MORNING', 'ANYTIME', 'NIGHT']);
});

test('only a list of whole sessions is taken from the service', () => {
  const [session] = defaultSessions;
  expect(parseSessions({ sessions: [session] })).toEqual([session]);
  // One impossible time, 25:00, rejects the whole list.
  for (const answer of [null, {}, { sessions: [] }, { sessions: [{ ...session, end: '25:00' }] }])
    expect(parseSessions(answer)).toBeUndefined();
});

test('sessions are told through the day, unknown ones first', () => {
  // TEA is no key of TimeSlot, so its index is -1 and it sorts before index 0.
  expect(sortSessions(['NIGHT', 'MORNING', 'TEA', 'ANYTIME'])).toEqual([
    'TEA',
    'ANYTIME',
    'MORNING',
    'NIGHT',
  ]);
});
