/*
 * Checks how doses are grouped into cards, for a slot of today and for a past day. Doses are built
 * by their clock time, which is also their id, so the expected groups read as times.
 */
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { exampleDose } from '../../../../test/basics/exampleTasks';
import { aggregateTasksForCards, groupSlotForCards } from './cardGroups';

const exact = { timing_type: 'EXACT_TIME' } as const;
const blister = { type: 'BLISTER' } as const;
const prn = { type: 'PRN' } as const;
/**
 * The fields come last and may replace the id, which tells apart doses of the same minute.
 */
const at = (time: string, fields: Partial<MedicationTaskInstance> = {}) =>
  exampleDose({ id: time, timestamp: `2026-05-12T${time}:00+01:00`, ...fields });
const idsOf = (groups: MedicationTaskInstance[][]) => groups.map((group) => group.map(({ id }) => id));

test('a slot of today: first what has no exact time, a pack before single doses, then hour by hour', () => {
  const hours = {
    8: [at('08:00', exact), at('08:01', blister), at('08:02')],
    9: [at('09:00', { ...exact, ...blister }), at('09:01', blister), at('09:02', exact), at('09:03')],
  };
  const cards = (isOffered = (_: MedicationTaskInstance) => true) =>
    idsOf(groupSlotForCards(hours, isOffered));
  // Doses without an exact time are pooled across both hours, hence one pack of 08:01 and 09:01.
  // Exact ones stay within their hour.
  expect(cards()).toEqual([['08:01', '09:01'], ['08:02'], ['09:03'], ['08:00'], ['09:00'], ['09:02']]);
  expect(cards((dose) => dose.timing_type !== 'EXACT_TIME')).toHaveLength(3);
});

test('a past day: by time, a pack for each moment, and nothing for what only stands for a medicine', () => {
  const doses = [
    at('20:00', blister),
    at('08:00', { ...blister, id: 'a' }),
    at('08:00', { ...blister, id: 'b' }),
    at('08:00'),
    at('00:00', prn),
    at('07:10', prn),
    at('06:00', { type: 'OTHER' as 'PRN' }),
  ];
  // The as-needed dose at midnight and the unknown type drop out.
  expect(idsOf(aggregateTasksForCards(doses))).toEqual([['07:10'], ['a', 'b'], ['08:00'], ['20:00']]);
});
