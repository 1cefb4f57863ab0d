/*
 * Plays a carer's day on a test phone and dispatches what the screens would report about tasks.
 * Each test looks at two results: the state, which has to change at once, and the events that
 * arrive at the services. Other events may have been sent before, so the tests look at the last
 * two or compare counts.
 */
import { sandboxForTests } from '../../../test/signIn';
import { VisitDay } from '../../../test/VisitDay';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { reportTasks, reportUnplannedTask, reportUnplannedTaskRemoved } from './tasksActions';
import { getRecipientTasks } from './tasksSelectors';

const sandbox = sandboxForTests();
let day: VisitDay;

beforeEach(async () => {
  day = await VisitDay.begin(sandbox);
});
afterEach(() => day.end());

/**
 * Gives back the visit that is active after the check-in, from which the tests take the ids of
 * client and visit. A start that is held up by a question is confirmed first.
 */
const open = (firstname: string) => {
  day.tap(day.visitOf(firstname));
  if (!day.active) day.press('confirm');
  day.checkIn();
  return day.active;
};
const regularTasks = (client: string) =>
  getRecipientTasks(day.phone.state, client).filter(
    (task): task is RegularTaskInstance => task.task_type === 'regular',
  );
/**
 * A client without an entry counts as one without unplanned tasks.
 */
const unplannedTasks = (client: string) =>
  day.phone.state.tasks.unplannedTasksByCareRecipient[client]?.tasks ?? [];
/**
 * The blanks around the note are there on purpose: they must arrive untrimmed.
 */
const tea = { code: { text: 'Other task' }, note: ' made tea ' };

test('what a list of tasks reports shows at once, and reaches the services in one moment', async () => {
  const { careRecipientId: client, visitId } = open('Edith');
  const [first, second] = regularTasks(client);
  const now = new Date().toISOString();
  // The completion time alone decides the event: a time gives a completion, null a reversal.
  const changed = [
    { ...first!, completed_at: now },
    { ...second!, completed_at: null },
  ];
  day.phone.dispatch(reportTasks(client, changed, visitId));
  // Looked at before anything is awaited, so the tick can't have come from an answer of the
  // services.
  expect(regularTasks(client)[0]).toMatchObject({ outcome: 'completed' });
  // An empty report must add no event: one more would push the first of the two out of the slice
  // below.
  day.phone.dispatch(reportTasks(client, [], visitId));

  // Both events must bear the moment taken above, which needs a clock that has not moved on since.
  const common = { timestamp: now, care_recipient_id: client, caregiver_id: day.me, visit_id: visitId };
  const reported = (await day.sent()).slice(-2);
  expect(reported).toEqual([
    {
      ...common,
      id: expect.any(String),
      event_type: 'task_completed',
      task_instance_id: first!.id,
      task_definition_id: first!.task_definition_id,
      task_schedule_id: first!.schedule_id,
      task_definition_description: first!.description,
      task_schedule_note: first!.note,
    },
    expect.objectContaining({ ...common, event_type: 'task_completion_reverted' }),
  ]);
});

test('work beside the plan is recorded as it was written, and can be taken back', async () => {
  const { careRecipientId, visitId } = open('Edith');
  day.phone.dispatch(reportUnplannedTask({ careRecipientId, ...tea }, visitId));
  const [task] = unplannedTasks(careRecipientId);
  expect(task).toMatchObject({ ...tea, visit_id: visitId, caregiver_id: day.me });
  // The key itself must be missing; a category that is present but undefined would fail here,
  // while toEqual would overlook it.
  expect(task).not.toHaveProperty('category');
  // One id is that of the event, the other that of the work done, which the removal below names
  // again.
  expect(task!.unplanned_task_instance_id).not.toBe(task!.id);
  day.phone.dispatch(reportUnplannedTaskRemoved(task!));
  expect(unplannedTasks(careRecipientId)).toEqual([]);

  const { agency_id, unplanned_task_instance_id } = task!;
  expect((await day.sent()).slice(-2)).toEqual([
    task,
    {
      id: expect.any(String),
      event_type: 'unplanned_task_outcome_removed',
      timestamp: expect.any(String),
      care_recipient_id: careRecipientId,
      caregiver_id: day.me,
      visit_id: visitId,
      agency_id,
      unplanned_task_instance_id,
    },
  ]);
});

test('nothing is recorded for a visit that another one has replaced, and the carer hears of it', async () => {
  const edith = open('Edith');
  const { careRecipientId } = edith;
  const [task] = regularTasks(careRecipientId);
  open('George');
  // Counted after the second visit has begun, so that only the two late reports could raise the
  // number.
  const before = (await day.sent()).length;
  const reports = day.phone.count('REPORT_ERROR');
  day.phone.dispatch(reportUnplannedTask({ careRecipientId, ...tea }, edith.visitId));
  const ticked = { ...task!, completed_at: new Date().toISOString() };
  day.phone.dispatch(reportTasks(careRecipientId, [ticked], edith.visitId));
  expect([regularTasks(careRecipientId)[0], unplannedTasks(careRecipientId)]).toEqual([task, []]);
  // One error for each of the two refused reports.
  expect(day.phone.count('REPORT_ERROR')).toBe(reports + 2);
  expect(await day.sent()).toHaveLength(before);
});
