/*
 * Works through a visit's tasks as a carer would and compares three things: the cards on the page,
 * the events the services receive, and the list after it is fetched again. Events are expected in
 * the order of the carer's actions, also when they were recorded without a signal and sent later.
 * The second test covers a carer without the permission to view visits, who ticks tasks by
 * session.
 */
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { VisitTasks } from './VisitTasks';

const wash = 'Help with washing and dressing';
const breakfast = 'Prepare breakfast';
const curtains = 'Open the curtains';
const doses = ['Amlodipine 5mg tablets', 'Metformin 500mg tablets'].map(
  (dose) => `Regular medication card, ${dose}`,
);

test('a carer ticks, undoes, refuses and adds tasks: list and services agree, with and without a signal', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  const tasks = new VisitTasks(day, visit);
  // Builds an expected event for a task. Extra fields, such as the reason for a refusal, are added
  // to the type and the task's id.
  const of = (event_type: string, task: string, fields = {}) => ({
    event_type,
    task_instance_id: tasks.idOf(task),
    ...fields,
  });
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  await tasks.open();
  await tasks.abandon(breakfast);
  await expect(tasks.card(breakfast), 'The sheet gives the focus back').toBeFocused();
  await tasks.card(curtains).tap();
  // From then on it hears the keys.
  await expect(day.button('Not Done')).toBeFocused();
  // The reasons must not be offered before "Not Done" is chosen.
  await expect(day.page.getByRole('radio')).toHaveCount(0);
  await day.page.keyboard.press('Escape');
  await tasks.tick(curtains);
  await tasks.undo(curtains);
  await tasks.refuse(breakfast, 'Client refused', 'She ate early.');
  const refused = { reason: 'refused', note: 'She ate early.' };
  // Ticking and undoing do not cancel each other out: the services get both events, then the
  // refusal.
  await day.hasDelivered(
    ...eventsOf(
      visit,
      checkIn,
      of('task_completed', curtains),
      of('task_outcome_removed', curtains),
      of('task_recorded_as_not_completed', breakfast, refused),
    ),
  );
  await tasks.refresh();

  await phone.goOffline();
  await tasks.tick(wash);
  await tasks.add('Hair care', 'She asked for it.');
  await tasks.tick(curtains);
  await tasks.undo(breakfast);
  // Breakfast has no outcome any more, since its refusal was undone offline. The carer's own task
  // stands last.
  const outcome = [
    `Care task card, ${breakfast}`,
    ...doses,
    `Care task card, ${wash}, essential, Done`,
    `Care task card, ${curtains}, Done`,
    'Unplanned task card, Hair care, Done - Completed additionally, She asked for it.',
  ];
  await tasks.shows(...outcome);
  // The six are breakfast, two doses, washing, curtains and the added task; recorded are washing,
  // curtains and hair care.
  await expect(day.page.getByText('3/6 recorded')).toBeVisible();

  // Still offline, so the list after the restart can come only from what the phone has kept.
  await phone.killAndReopen();
  await day.banner().tap();
  await tasks.open();
  await tasks.shows(...outcome);
  await phone.goOnline();
  await day.hasDelivered(
    ...eventsOf(
      visit,
      of('task_completed', wash),
      { event_type: 'unplanned_task_completed', note: 'She asked for it.' },
      of('task_completed', curtains),
      of('task_outcome_removed', breakfast),
    ),
  );
  // Now the list is fetched from the services, and their view has to give the same cards as the
  // phone's own.
  await tasks.refresh();
  await tasks.shows(...outcome);
});

test('where visits have no plan, the tasks of the day are ticked session by session', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  const tasks = new VisitTasks(day, visit);
  await day.allow(visit, { [RecipientPermissionTemplate.VISITS_VIEW]: false });
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  await day.page.getByText('Care plan').tap();
  await day.page.getByRole('button', { name: 'Select task session Morning' }).tap();
  // Washing is tapped twice and so ends up unticked; only the curtains remain to be reported.
  for (const task of [wash, curtains, wash]) await day.page.getByRole('checkbox', { name: task }).tap();
  // The double click must not report the ticked task twice.
  await day.button('Finish tasks').dblclick();
  await expect(day.page.getByTestId('the visit page')).toBeVisible();
  const ticked = { event_type: 'task_completed', task_instance_id: tasks.idOf(curtains) };
  await day.hasDelivered(...eventsOf(visit, checkIn, ticked));
});
