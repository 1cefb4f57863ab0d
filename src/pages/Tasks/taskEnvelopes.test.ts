/*
 * Checks how the tasks of a visit are sorted into open and done cards, and how medicines from
 * blister packs are grouped. Small builders make the planned tasks, and `list` reduces the
 * resulting envelopes to short strings, so that order and grouping can be compared at once.
 */
import { exampleDose, exampleDoseEvent, exampleTask } from '../../../test/basics/exampleTasks';
import type { PlannedVisitTask } from '@/domain/scheduledVisits';
import type { MedicationTaskInstance, RegularTaskInstance } from '@/domain/taskInstances';
import { createSingleTaskListFromVisitTasksAndBlisterDoses, type TaskEnvelope } from './taskEnvelopes';

/**
 * The fields are needed twice: `cards` reads the outer `id`, while grouping and status look into
 * `task_instance`.
 */
const careTask = (id: string, fields: Partial<RegularTaskInstance> = {}) => {
  const task_instance = exampleTask({ id, ...fields });
  return { ...task_instance, type: 'care_task', task_instance } as PlannedVisitTask;
};
const doseTask = (task_instance: MedicationTaskInstance) =>
  ({ ...task_instance, type: 'medication_task', task_instance }) as PlannedVisitTask;

const cards = (envelopes: TaskEnvelope[]) =>
  envelopes.map(({ type, task }) =>
    type === 'blister_task'
      ? `pack ${task.blisterPackNumber}: ${task.medications.map(({ id }) => id).join(' ')}`
      : 'id' in task && task.id,
  );
/**
 * The visit is always "v1", which matters for as-needed doses.
 */
const list = (tasks: PlannedVisitTask[], packs: Partial<Record<number, MedicationTaskInstance[]>> = {}) => {
  const { todo, done } = createSingleTaskListFromVisitTasksAndBlisterDoses(tasks, packs, 'v1');
  return { todo: cards(todo), done: cards(done) };
};

test('what is done and what is left keep the order of the plan', () => {
  const notRecorded = exampleDoseEvent({ event_type: 'no_medication_observation_received' });
  const tasks = [
    careTask('ticked', { completed_at: '2026-05-12T08:00:00Z' }),
    careTask('open'),
    doseTask(exampleDose({ id: 'nobody recorded', events: [notRecorded] })),
    careTask('refused', { outcome: 'not_completed' }),
    doseTask(exampleDose({ id: 'given', events: [exampleDoseEvent()] })),
    ...['v1', 'earlier visit'].map((visit_id) =>
      doseTask(
        exampleDose({ id: `PRN of ${visit_id}`, type: 'PRN', events: [exampleDoseEvent({ visit_id })] }),
      ),
    ),
  ];
  // A PRN dose is done only if it was given in this visit, so the one from "earlier visit" is
  // still open. An event saying that no observation was received does not count as recorded
  // either.
  expect(list(tasks)).toEqual({
    todo: ['open', 'nobody recorded', 'PRN of earlier visit'],
    done: ['ticked', 'refused', 'given', 'PRN of v1'],
  });
});

test('medicines of a pack are one card, unless they are taken at different times', () => {
  const blister = (id: string, fields: Partial<MedicationTaskInstance> = {}) =>
    exampleDose({ id, type: 'BLISTER', ...fields });
  // '12T08:00' becomes 2026-05-12T08:00:00+01:00.
  const atExactly = (id: string, time: string) =>
    blister(id, { timing_type: 'EXACT_TIME', timestamp: `2026-05-${time}:00+01:00` });
  const given = { events: [exampleDoseEvent()] };
  const [a, b] = [blister('a', given), blister('b')];
  const [eight, later, noon] = [
    atExactly('at 8', '12T08:00'),
    atExactly('at 8:30', '12T08:30'),
    atExactly('at 11:30', '12T11:30'),
  ];
  const tomorrow = atExactly('tomorrow', '13T08:00');
  // 'of no pack' is in the plan but in none of the packs, so it is expected to give no card.
  const inPlan = [eight, a, noon, careTask('open'), later, b, tomorrow, blister('of no pack')];
  const tasks = inPlan.map((one) => ('task_instance' in one ? one : doseTask(one as MedicationTaskInstance)));
  const packs = (second: MedicationTaskInstance) => ({ 2: [eight, a, noon, later, second, tomorrow] });
  // As long as one medicine is open, the pack is.
  expect(list(tasks, packs(b)).todo).toContain('pack 2: a b');
  // 8:00 and 8:30 share a card, 11:30 gets its own. A card stands where its first medicine is in
  // the plan, so 'at 8:30' moves up ahead of 'open'.
  expect(list(tasks, packs(blister('b', given)))).toEqual({
    todo: ['pack 2: at 8 at 8:30', 'pack 2: at 11:30', 'open', 'pack 2: tomorrow'],
    done: ['pack 2: a b'],
  });

  // After midnight, when the day that has begun has no packs.
  const [evening, night] = [
    blister('evening', { time_slot: 'EVENING' }),
    blister('night', { time_slot: 'NIGHT' }),
  ];
  // Pack number 0 must work like any other, and different time slots split it into two cards.
  expect(list([evening, night].map(doseTask), { 0: [evening, night] }).todo).toEqual([
    'pack 0: evening',
    'pack 0: night',
  ]);
});
