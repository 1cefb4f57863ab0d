import { defaultSessions, parseSessions, sortSessions, visitToTimeSlot } from './careSessions';

test.each([
  ['2026-05-12T06:00:00.000+01:00', 'MORNING'],
  ['2026-05-12T10:59:00.000+01:00', 'MORNING'],
  ['2026-05-12T11:00:00.000Z', 'LUNCH'],
  ['2026-05-12T23:30:00.000+01:00', 'NIGHT'],
  ['2026-05-12T05:30:00.000+01:00', 'NIGHT'],
])('a visit at %s belongs to %s', (start_at, slot) => {
  expect(visitToTimeSlot({ start_at }, defaultSessions)).toBe(slot);
});

test('only a list of whole sessions is taken from the service', () => {
  const [session] = defaultSessions;
  expect(parseSessions({ sessions: [session] })).toEqual([session]);
  for (const answer of [null, {}, { sessions: [] }, { sessions: [{ ...session, end: '25:00' }] }])
    expect(parseSessions(answer)).toBeUndefined();
});

test('sessions are told through the day, unknown ones first', () => {
  expect(sortSessions(['NIGHT', 'MORNING', 'TEA', 'ANYTIME'])).toEqual([
    'TEA',
    'ANYTIME',
    'MORNING',
    'NIGHT',
  ]);
});
