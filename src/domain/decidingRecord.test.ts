/*
 * Checks which record decides when several tell of one dose, and when a dose still counts as open.
 */
import { exampleDose, exampleDoseEvent } from '../../test/basics/exampleTasks';
import { countRecorders, getDecidingRecord, isRecorded } from './decidingRecord';

test("a later record corrects its own carer's only: what somebody has given reads as given", () => {
  const record = (caregiver_id: string, minute: number, event_type?: string) =>
    exampleDoseEvent({
      caregiver_id,
      timestamp: `2026-05-12T07:3${minute}:00Z`,
      ...(event_type && { event_type }),
    });
  const [given, told] = [record('mara', 1), record('tobias', 2, 'regular_medication_not_taken')];
  const corrected = record('mara', 3, 'regular_medication_not_taken');
  // The order of the events does not matter: a given dose outweighs one not taken, though the
  // latter is a minute younger.
  expect([getDecidingRecord([given, told]), getDecidingRecord([told, given])]).toEqual([given, given]);
  // Mara's 07:33 replaces her 07:31, so nobody has given the dose any more; of two equal weights
  // the later record wins, 07:33 over 07:32.
  expect(getDecidingRecord([given, told, corrected])).toBe(corrected);
  expect(
    [
      [given, told, corrected],
      [given, corrected],
    ].map(countRecorders),
  ).toEqual([2, 1]);
});

test("this evening's dose that was recorded by mistake in the morning is still to be given", () => {
  const record = (time: string, outcome: string, caregiver_id = 'mara') =>
    exampleDoseEvent({
      timestamp: `2026-05-12T${time}:00+01:00`,
      event_type: `regular_medication_${outcome}`,
      caregiver_id,
    });
  const isDone = (...events: ReturnType<typeof record>[]) =>
    isRecorded(exampleDose({ timestamp: '2026-05-12T18:00:00+01:00', time_slot: 'EVENING', events }));
  // The dose is due at 18:00, so a correction before 14:00 leaves it open, as 07:38 does.
  const [slip, corrected] = [record('07:36', 'taken'), record('07:38', 'not_taken')];
  expect([isDone(), isDone(slip), isDone(slip, corrected)]).toEqual([false, true, false]);
  // Tobias has no record of another kind, so his is an outcome and not a correction.
  expect(isDone(slip, corrected, record('18:05', 'not_taken', 'tobias'))).toBe(true);
  expect(isDone(slip, corrected, record('18:05', 'taken'))).toBe(true);
  expect([isDone(corrected), isDone(record('07:36', 'not_observed'))]).toEqual([true, true]);
});
