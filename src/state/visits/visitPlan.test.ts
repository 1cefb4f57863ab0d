/*
 * Checks when a dose falls within a visit, through a table of doses and visits in London time, and
 * how a visit's tasks are joined with their instances. The second test uses four tasks, two of
 * which have no instance, to see that the plan splits them and that the gap is reported only once.
 */
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { TimeSlot } from '@/domain/tasks';
import { captureException } from '@/services/vendors/errorReporting';
import { exampleDose, exampleTask } from '../../../test/basics/exampleTasks';
import { visitMatchesAdministrationTime } from './doseTimes';
import { orvaneVisitToVisitPlan } from './visitPlan';

jest.mock('@/services/vendors/errorReporting');

/**
 * `time` begins with the day of March: '14T08:00' becomes 2026-03-14T08:00:00.000+00:00. The
 * offset stays at zero on the 29th too, although London is an hour ahead by then.
 */
const local = (time: string) => `2026-03-${time}:00.000+00:00`;

// Several rows sit on both sides of a limit: a morning dose of 08:00 matches a visit that starts
// at 12:00, but not one that starts at 12:01.
test.each([
  ['MORNING', '14T08:00', '14T07:30', '14T08:00', true],
  ['MORNING', '14T08:00', '14T12:00', '14T12:30', true],
  ['MORNING', '14T08:00', '14T12:01', '14T12:30', false],
  ['EXACT_TIME', '14T18:00', '14T15:00', '14T15:45', false],
  ['EXACT_TIME', '14T18:00', '14T15:30', '14T16:00', true],
  ['NIGHT', '14T22:00', '15T06:00', '15T06:30', true],
  ['NIGHT', '15T01:30', '14T23:30', '15T02:30', true],
  ['NIGHT', '15T02:00', '15T22:00', '15T22:30', false],
  ['ANYTIME', '14T00:00', '15T00:00', '15T00:30', false],
  ['PRN', '14T00:00', '20T10:00', '20T10:30', true],
  ['EVENING', '14T18:00', '14T23:30', '15T00:30', true],
  ['EVENING', '14T18:00', '15T00:01', '15T00:30', false],
  // The clocks have gone forward: it is 16:10, then 12:10.
  ['EVENING', '29T17:00', '29T15:10', '29T15:40', true],
  ['MORNING', '29T08:00', '29T11:10', '29T11:40', false],
  ['NIGHT', '28T22:00', '29T06:50', '29T07:20', true],
  ['NIGHT', '28T22:00', '29T07:10', '29T07:40', false],
])('a dose of %s at %s in a visit from %s to %s: %s', (kind, time, start, end, matches) => {
  const instance = exampleDose({
    timestamp: local(time),
    time_slot: kind as TimeSlot,
    ...(kind === 'EXACT_TIME' && { timing_type: kind }),
    ...(kind === 'PRN' && { type: kind }),
  });
  const visit = { start_at: local(start), end_at: local(end) };
  expect(visitMatchesAdministrationTime('Europe/London', instance, visit)).toBe(matches);
});

test('a plan joins the tasks that are on the phone and names the others, once', () => {
  const visit = {
    id: 'v1',
    care_recipient_id: 'r1',
    start_at: local('14T08:00'),
    tasks: [
      { id: 'wash', type: 'care_task', external_task_id: 't1' },
      { id: 'pill', type: 'medication_task', administration_id: 't2' },
      { id: 'lost', type: 'care_task', external_task_id: 't3' },
      { id: 'odd', type: 'care_task' },
    ],
  } as ScheduledVisit;
  const wash = exampleTask({ id: 't1', description: 'Wash' });
  const pill = exampleDose({ id: 't2' });
  const instances = new Map([wash, pill].map((instance) => [instance.id, instance]));
  // Building the plan twice reports the same gap twice, so that the count at the end shows whether
  // the second report is held back.
  const plan = [1, 2].map(() => orvaneVisitToVisitPlan(visit, instances))[0]!;
  expect(plan.tasks).toMatchObject([
    { id: 'wash', task_instance: wash, description: 'Wash', completed_at: null },
    { id: 'pill', task_instance: pill, events: [] },
  ]);
  // 'lost' names an instance that is not in the map; 'odd' names none at all.
  expect(plan.missingTasks).toEqual([
    { visitTaskId: 'lost', taskInstanceId: 't3' },
    { visitTaskId: 'odd', taskInstanceId: undefined },
  ]);
  expect(captureException).toHaveBeenCalledTimes(1);
});
