/*
 * Checks which of the known doses isOfSamePack joins to a pack that is already planned.
 */
import { exampleDose } from '../../test/basics/exampleTasks';
import { isOfSamePack } from './blisterPacks';
import type { MedicationTaskInstance } from './taskInstances';

test('what is put into a pack later belongs to it, unless it is taken at another time', () => {
  const blister = (id: string, fields: Partial<MedicationTaskInstance> = {}) =>
    exampleDose({ id, type: 'BLISTER', ...fields });
  const planned = [blister('a'), exampleDose({ id: 'single' })];
  // Each dose after 'added' breaks one condition: slot, way of timing, day or type. 'exact' drops
  // out because its moment ends in an hour, not a slot.
  const known = [
    ...planned,
    blister('added'),
    blister('evening', { time_slot: 'EVENING' }),
    blister('exact', { timing_type: 'EXACT_TIME' }),
    blister('tomorrow', { timestamp: '2026-05-13T07:30:00+01:00' }),
    exampleDose({ id: 'another single' }),
  ];
  const pack = known.filter((dose) => planned.some((one) => isOfSamePack(one, dose)));
  expect(pack.map(({ id }) => id)).toEqual(['a', 'added']);
});
