/*
 * Leaves forms open while the phone sleeps and the sandbox's tasks change, then checks what the
 * carer is told and what is still sent. Every test starts from begin, which checks in to the
 * morning visit at 07:32 and hands out the helpers. The usual course is to open a form, change the
 * world, let the day sleep and look at the form again. The clock runs on through a test, so the
 * times in it depend on all the sleeps before them.
 */
import type { CollectedEvent, MedicationTask } from '../sandbox/world';
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { VisitTasks } from './VisitTasks';

const breakfast = 'Prepare breakfast';
const curtains = 'Open the curtains';

/** In Ivy's morning visit, at the list of its tasks. */
async function begin({ phone, sandbox }: Pick<Day, 'phone' | 'sandbox'>) {
  const day = await Day.begin(phone, sandbox, '07:32', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  const [tasks, round] = [new VisitTasks(day, visit), new MedicationRound(day)];
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  await tasks.open();
  // Settles the check-in here. Later calls leave it out, so each names just what came in since the
  // one before, and a call without events expects nothing new.
  await day.hasDelivered(...eventsOf(visit, checkIn));
  const popup = (title: string) => day.page.getByRole('dialog').filter({ hasText: title });
  /** A colleague's record reaches the services. */
  const giveAsTobias = ({ id }: MedicationTask, time: string) => {
    // Only some fields of an event are filled in, hence the cast.
    const given = {
      id: `${id} given by Tobias`,
      event_type: 'regular_medication_taken',
      timestamp: day.at(time),
      task_instance_id: id,
      caregiver_id: 'tobias',
      care_recipient_id: visit.care_recipient_id,
    } as unknown as CollectedEvent;
    return sandbox.change({ tasks: { [id]: { events: [given] } } });
  };
  /** In the session's list, from that of the visit. */
  const tick = async (task: string) => {
    await day.button('View all tasks').tap();
    await day.button('Select task session Morning').last().tap();
    await day.page.getByRole('checkbox', { name: task }).tap();
  };
  return { day, visit, tasks, round, popup, giveAsTobias, tick };
}

test('after 40 minutes in a pocket, forms know what a colleague and the office did meanwhile', async ({
  phone,
  sandbox,
}) => {
  const { day, visit, tasks, round, popup, giveAsTobias, tick } = await begin({ phone, sandbox });
  const [amlodipine, metformin] = [round.dose('Amlodipine', '07:30'), round.dose('Metformin', '07:30')];

  await round.begin('Amlodipine');
  await round.answer('Medication fully taken');
  await giveAsTobias(amlodipine, '07:50');
  // From 07:32 to about 08:12, so the colleague's dose of 07:50 lies within the sleep.
  await day.sleep(40);
  await expect(popup('re-administer')).toContainText('Amlodipine');
  // Cancel must drop the carer's own answer: the next delivery that is checked holds Metformin
  // alone.
  await day.button('Cancel').tap();
  await expect(round.card('Amlodipine')).toHaveAccessibleName(/Fully taken/);

  await round.begin('Metformin');
  await round.answer('Medication fully taken');
  await sandbox.change({ tasks: { [metformin.id]: { dose_size: 'Half a tablet' } } });
  // The answer was given at about 08:12 and the form is handed in at about 08:52, so a time that
  // begins with 08:1 can only be that of the answer.
  await day.sleep(40);
  await round.finish();
  // When the carer said so, not when the form was handed in, and as the dose was then.
  const timestamp = expect.stringContaining('2026-05-12T08:1');
  const taken = { event_type: 'regular_medication_taken', task_instance_id: metformin.id, timestamp };
  await day.hasDelivered(...eventsOf(visit, { ...taken, dose_size: metformin.dose_size }));

  await tasks.card(breakfast).tap();
  await day.button('Not Done').tap();
  await day.page.getByRole('radio', { name: 'Client refused' }).tap();
  const completed_at = day.at('08:55');
  const done = { completed_at, outcome: 'completed' as const, outcome_recorded_at: completed_at };
  await sandbox.change({ tasks: { [tasks.idOf(breakfast)]: done } });
  await day.sleep(40);
  await day.page.getByText(/^Completed at .*08:55/).waitFor();
  await day.page.keyboard.press('Escape');
  await expect(tasks.card(breakfast)).toHaveAccessibleName(/Done/);

  const washing = 'Help with washing and dressing';
  await tasks.card(washing).tap();
  // The null takes the task out of the plan, where the other changes give a task new fields.
  await sandbox.change({ tasks: { [tasks.idOf(washing)]: null } });
  await day.sleep(40);
  await day.page.getByText('This task is no longer planned.').waitFor();
  await day.button('Done').tap();
  await day.button('Save').tap();
  // The carer is told which one the services don't take.
  await expect(popup('Your office did not get this record')).toContainText(`${washing}, Done`);
  await day.button('Okay').tap();

  await tick(curtains);
  const refused = { outcome: 'not_completed' as const, outcome_recorded_at: day.at('09:40') };
  await sandbox.change({ tasks: { [tasks.idOf(curtains)]: refused } });
  await day.sleep(40);
  await expect(day.page.getByRole('checkbox', { name: curtains })).toHaveAccessibleName(/Not Done/);
  // Neither breakfast nor the curtains may leave a record by this carer, and the washing isn't
  // among the delivered events either.
  await day.hasDelivered();
});

test('a form that was left open over night records nothing for the wrong day', async ({ phone, sandbox }) => {
  const { day, visit, round, popup } = await begin({ phone, sandbox });
  const metformin = round.dose('Metformin', '07:30');
  await round.begin('Metformin');
  await round.answer('Medication fully taken');
  await day.sleep(24 * 60);
  await day.page.getByTestId('the note submit button').last().tap();
  await expect(popup('planned for another time')).toContainText('Yesterday, Morning');
  await day.button('Cancel').tap();
  // Cancel sends nothing and leaves the form open, so that it can be handed in a second time
  // below.
  await day.hasDelivered();
  await day.page.getByTestId('the note submit button').last().tap();
  await day.button('Record it all the same').tap();
  // Recorded all the same, the dose keeps the day and time of the answer, May 12 at about 07:32,
  // though it is handed in on May 13.
  const timestamp = expect.stringContaining('2026-05-12T07:3');
  const taken = { event_type: 'regular_medication_taken', task_instance_id: metformin.id, timestamp };
  await day.hasDelivered(...eventsOf(visit, taken));
});

test('a medicine that is taken as needed goes on after a night with its page open', async ({
  phone,
  sandbox,
}) => {
  const { day, visit, round } = await begin({ phone, sandbox });
  const paracetamol = round.dose('Paracetamol', '00:00');
  await round.open();
  await round.showTab('prn');
  await round.card('Paracetamol').tap();
  await day.sleep(24 * 60);
  await day.page.getByTestId('medication-info-container').waitFor();
  // Checked only once the page is there, since a count of 0 would also be met by a page that
  // hasn't been drawn yet.
  await expect(day.page.getByText('no longer planned')).toHaveCount(0);
  await day.page.getByTestId('medication-record-dose').tap();
  await round.answer('Medication fully taken');
  await round.finish();
  // The record belongs to a new dose of the same schedule, with the new day in its id. 07:32 on
  // the phone is 06:32 in UTC, hence the T06.
  const task_instance_id = expect.stringMatching(`^${paracetamol.medication_schedule_id}_2026-05-13T06:`);
  await day.hasDelivered(
    ...eventsOf(visit, {
      event_type: 'regular_medication_taken',
      task_instance_id,
      dose_size: paracetamol.dose_size,
    }),
  );
});

test('a pack that was left open knows what a colleague gave of it', async ({ phone, sandbox }) => {
  const { day, round, popup, giveAsTobias } = await begin({ phone, sandbox });
  const pack = [round.dose('Metformin', '18:00'), round.dose('Simvastatin', '18:00')];
  // Makes one pack of the two evening doses, which were medicines of their own until now.
  await sandbox.change({
    tasks: Object.fromEntries(pack.map(({ id }) => [id, { type: 'BLISTER', timing_type: 'TIME_SLOT' }])),
  });
  // Eleven hours after 07:32 it is 18:32, time for the doses of 18:00.
  await day.sleep(11 * 60);
  await round.open();
  await round.showTab('scheduled');
  await round.begin('Blister pack');
  await round.answer('Blister pack fully taken');
  // The colleague gave only one of the two medicines, and that is enough for the question to come
  // up for the whole pack.
  await giveAsTobias(pack[1]!, '18:40');
  await day.sleep(40);
  await expect(popup('re-administer')).toContainText('Blister pack');
  await day.button('Cancel').tap();
  await day.hasDelivered();
});
