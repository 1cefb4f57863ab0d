/*
 * Checks how night doses are divided at midnight, and how packs are then counted and numbered.
 * Doses are first grouped by their own slot and hour, as the app holds them, and the split is made
 * from that grouping.
 */
import { exampleDose } from '../../test/basics/exampleTasks';
import {
  countMedications,
  getBlisterPackCount,
  getMedicationTimeSlotWithSplitNight,
  groupBySlotAndHour,
  sortedTimeSlotsWithSplitNight,
  toMedicationsWithSplitNightSlot,
} from './medicationTimeSlots';
import type { MedicationTaskInstance } from './taskInstances';

/**
 * 00:15+01:00 is still 23:15 UTC of the day before, yet the tests expect hour 0: the hour is that
 * of the local clock.
 */
const at = (time: string, fields: Partial<MedicationTaskInstance> = {}) =>
  exampleDose({ id: time, timestamp: `2026-05-12T${time}:00+01:00`, time_slot: 'NIGHT', ...fields });
const group = (...doses: MedicationTaskInstance[]) => groupBySlotAndHour(doses, ({ time_slot }) => time_slot);

const exact = { timing_type: 'EXACT_TIME' } as const;
const blister = { type: 'BLISTER' } as const;

// The whole hour from 00:00 to 00:59 counts as before midnight unless the time is exact; hours 1
// to 12 come after it.
test.each([
  ['00:00', {}, 'NIGHT_BEFOREMIDNIGHT'],
  ['00:59', {}, 'NIGHT_BEFOREMIDNIGHT'],
  ['00:15', exact, 'NIGHT_AFTERMIDNIGHT'],
  ['01:00', {}, 'NIGHT_AFTERMIDNIGHT'],
  ['12:59', {}, 'NIGHT_AFTERMIDNIGHT'],
  ['13:00', {}, 'NIGHT_BEFOREMIDNIGHT'],
  ['23:59', exact, 'NIGHT_BEFOREMIDNIGHT'],
  ['00:15', { time_slot: 'EVENING' as const }, 'EVENING'],
])('a dose at %s %j belongs to %s', (time, fields, slot) => {
  expect(getMedicationTimeSlotWithSplitNight(at(time, fields))).toBe(slot);
});

test('doses of one hour may lie on both sides of midnight', () => {
  const [placeholder, due] = [at('00:00'), at('00:15', exact)];
  expect(toMedicationsWithSplitNightSlot(group(placeholder, due))).toEqual({
    NIGHT_BEFOREMIDNIGHT: { 0: [placeholder] },
    NIGHT_AFTERMIDNIGHT: { 0: [due] },
  });
});

test('a blister pack counts once, and the two of a night twice, as they show', () => {
  const packs = [at('21:00', blister), at('22:00', blister), at('02:00', blister)];
  const doses = group(at('21:00'), at('22:00'), at('23:00'), ...packs);
  // Before midnight there are three single doses and one pack, after it one more pack: 4 + 1 = 5.
  expect(countMedications(doses)).toBe(5);
  expect(countMedications(doses, () => [])).toBe(0);
  expect(countMedications(undefined)).toBe(0);
});

test('packs are numbered through the day', () => {
  const morning = { ...blister, time_slot: 'MORNING' } as const;
  const slots = toMedicationsWithSplitNightSlot(
    group(
      at('22:00', blister),
      at('08:00', morning),
      at('09:00', morning),
      at('03:00', blister),
      at('18:00', { time_slot: 'EVENING' }),
    ),
  );
  // The 03:00 pack is 1, the two morning doses share number 2, and 22:00 gets 3. The evening dose
  // is no blister, so its slot has 0.
  expect(sortedTimeSlotsWithSplitNight.map((slot) => getBlisterPackCount(slots, slot))).toEqual([
    1, 0, 2, 0, 0, 0, 3,
  ]);
});
