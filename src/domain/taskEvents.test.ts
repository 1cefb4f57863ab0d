/*
 * Runs recorded events through the amending functions and compares the resulting task instances.
 * Care tasks take their outcome from the last event that concerns them, while medication instances
 * collect dose events in a list. Checks with `toBe` matter as much as those with `toEqual`: what
 * no event concerns has to stay the same object, the list included.
 */
import { exampleDose, exampleDoseEvent, exampleTask } from '../../test/basics/exampleTasks';
import { amendRegularTaskWithEvent, amendTasksFromEvents, type TaskEvent } from './taskEvents';

/**
 * The id is the event type, so two events of one type share an id. That does no harm for care
 * tasks, whose amendment never looks at it.
 */
const event = (event_type: string, fields: Partial<TaskEvent> = {}): TaskEvent => ({
  id: event_type,
  event_type,
  timestamp: '2026-05-12T08:00:00Z',
  caregiver_id: 'c1',
  task_instance_id: 't1',
  ...fields,
});

const completed = {
  completed_at: '2026-05-12T08:00:00Z',
  completed_by: { id: 'c1' },
  outcome: 'completed',
  outcome_recorded_at: '2026-05-12T08:00:00Z',
  outcome_recorded_by: { id: 'c1' },
} as const;
const refused = {
  outcome: 'not_completed',
  outcome_reason: 'refused',
  outcome_reason_note: 'Too tired',
  outcome_recorded_at: '2026-05-12T08:00:00Z',
  outcome_recorded_by: { id: 'c1' },
} as const;
const why = { reason: 'refused', note: 'Too tired' };

// Each case starts from a task with the opposite kind of outcome or one to be removed, so a field
// left over from before, such as `completed_at`, would fail the comparison.
test.each([
  ['task_completed', refused, completed],
  ['task_recorded_as_not_completed', completed, refused],
  ['task_completion_reverted', completed, {}],
  ['task_outcome_removed', refused, {}],
])('%s replaces every earlier outcome', (type, before, after) => {
  // The note of a completion must not end up in `outcome_reason_note`; `completed` has no such
  // field, so the comparison would show it.
  const fields = type === 'task_recorded_as_not_completed' ? why : { note: 'A note of the completion' };
  expect(amendRegularTaskWithEvent(exampleTask(before), event(type, fields))).toEqual(exampleTask(after));
});

test('other events say nothing about a task', () => {
  expect(() => amendRegularTaskWithEvent(exampleTask(), event('check_in'))).toThrow(
    'Cannot perform this action',
  );
  const tasks = [exampleTask()];
  expect(amendTasksFromEvents([event('check_in')], tasks)).toBe(tasks);
  expect(amendTasksFromEvents([event('task_completed', { task_instance_id: 't2' })], tasks)).toBe(tasks);
});

test('the last event decides, and tasks that none concerns stay the same', () => {
  const tasks = [exampleTask(), exampleTask({ id: 't2' })];
  const events = [event('task_completed'), event('task_completion_reverted'), event('task_completed')];
  const amended = amendTasksFromEvents(events, tasks);
  expect(amended).toEqual([exampleTask(completed), tasks[1]]);
  expect(amended[1]).toBe(tasks[1]);
  // Completing and then reverting gives equal content but a rebuilt task, hence `toEqual` and not
  // `toBe`.
  expect(amendTasksFromEvents(events.slice(0, 2), tasks)).toEqual(tasks);
});

test('a dose belongs to its instance, or to its schedule when it is taken as needed', () => {
  const template = exampleDose({
    id: 'prn1_2026-05-11T23:00:00.000Z',
    type: 'PRN',
    medication_schedule_id: 'prn1',
  });
  const tomorrow = { ...template, id: 'prn1_2026-05-12T23:00:00.000Z' };
  const other = exampleDose({ id: 'other', type: 'PRN', medication_schedule_id: '' });
  const scheduled = exampleDoseEvent();
  const asNeeded = exampleDoseEvent({ task_instance_id: 'prn1_2026-05-12T07:10:00.000Z' });
  const unplanned = exampleDoseEvent({ task_instance_id: undefined });
  // `asNeeded` comes twice but is listed once, because a dose whose id is already there is
  // skipped. Its instance id, with 07:10, equals neither as-needed instance's id; the shared
  // schedule prn1 brings it to both.
  const amended = amendTasksFromEvents(
    [scheduled, asNeeded, unplanned, asNeeded],
    [exampleDose(), template, tomorrow, other],
  );
  expect(amended.map((task) => 'events' in task && task.events)).toEqual([
    [scheduled],
    [asNeeded],
    [asNeeded],
    [],
  ]);
});
