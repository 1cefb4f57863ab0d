/*
 * Leaves forms half filled in while hours pass, the office changes its data or the app ends, and
 * checks what becomes of them. Each test starts checked in at Ivy's breakfast visit. The carer's
 * absence is played by moving the clock while the client's record changes, so the app takes in new
 * data beneath an open form. What was typed must survive that, and an observation must keep the
 * time at which it was entered.
 */
import { AgencyPermissions, RecipientPermissionTemplate } from '../src/domain/permissions';
import type { Visit } from '../sandbox/world';
import { ConcernForm } from './ConcernForm';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto, type Phone } from './Phone';
import { Report } from './Report';
import type { SandboxControl } from './SandboxControl';
import { escalation, formsOf, type VisitForm } from './visitForms';
import { VisitTasks } from './VisitTasks';

// Five minutes in milliseconds.
test.setTimeout(300_000);

const breakfast = 'Prepare breakfast';

async function begin(phone: Phone, sandbox: SandboxControl) {
  const day = await Day.begin(phone, sandbox, '07:35', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  // Waits for the check-in to arrive, so that the tests' own lists need only name what comes
  // later.
  await day.hasDelivered(...eventsOf(visit, checkIn));
  return { day, visit };
}

/** What the agency lets the visit's carer do, from now on. */
const permit = ({ sandbox }: Day, { agency_id, caregivers }: Visit, permissions: Record<string, boolean>) =>
  sandbox.change({ people: { [caregivers[0]!.id]: { memberships: { [agency_id]: { permissions } } } } });

/** The carer is called away for so long, while a colleague does a task and the office changes the client's record. */
async function leaveOpen(day: Day, visit: Visit, minutes: number) {
  const task = new VisitTasks(day, visit).idOf(breakfast);
  const completed_at = day.at('07:50');
  // The name holds the minutes, so "Ivy 40" is followed by "Ivy 41" or "Ivy 720". With the same
  // number twice in a row the second call would change nothing in the record.
  await day.sandbox.change({
    tasks: { [task]: { outcome: 'completed', completed_at } },
    recipients: { [visit.care_recipient_id]: { record: { preferred_name: `Ivy ${minutes}` } } },
  });
  // Listens before the clock moves and is awaited afterwards; a response that came during the
  // sleep would otherwise be missed.
  const isTold = day.page.waitForResponse(/\/resident\?/);
  await day.sleep(minutes);
  await isTold;
}

test('half-written forms outlive forty minutes in the pocket and a night, and their records are true', async ({
  phone,
  sandbox,
}) => {
  const { day, visit } = await begin(phone, sandbox);
  const report = new Report(day);
  const { page } = day;

  await test.step('a note', async () => {
    await report.open();
    await report.openSection('Notes');
    await report.write('Slept badly.');
    await leaveOpen(day, visit, 40);
    await report.submitNote();
    // Handed in 40 minutes later, the note must still carry the time of writing, about 07:35.
    const note = { event_type: 'general_observation', note: 'Slept badly.', timestamp: day.about('07:35') };
    await report.finishSection();
    await day.hasDelivered(...eventsOf(visit, note));
  });

  await test.step('a concern, whose questions the office changes', async () => {
    await day.back();
    const form = new ConcernForm(day);
    await form.open();
    await form.choose('Medication');
    await form.next();
    await typeInto(form.field('concern_what-happened-note'), 'Two tablets are missing.');
    // The right is withdrawn while the form is open. What was written before must still be in the
    // record, beside the answers given afterwards.
    await permit(day, visit, { [AgencyPermissions.ACCIDENT_INCIDENT_OPTIMISATION]: false });
    await leaveOpen(day, visit, 41);
    await form.next();
    await typeInto(form.field('concern-actions-note'), 'Called the surgery.');
    await form.next();
    await form.choose('HIGH');
    await form.next();
    await form.choose('private');
    await form.submit();
    await day.hasDelivered(
      ...eventsOf(visit, {
        event_type: 'concern_raised',
        note: 'Two tablets are missing.',
        actions_taken: 'Called the surgery.',
      }),
    );
  });

  await test.step('an additional task, over night', async () => {
    await new VisitTasks(day, visit).open();
    await day.button('Add an additional task').tap();
    await page.getByRole('combobox').tap();
    await page.getByRole('radio', { name: 'Hair care' }).tap();
    await typeInto(page.getByLabel('Notes'), 'She asked for it.');
    // 14 × 60 = 840 minutes.
    await leaveOpen(day, visit, 14 * 60);
    await day.button('Submit').tap();
    await day.hasDelivered(
      ...eventsOf(visit, { event_type: 'unplanned_task_completed', note: 'She asked for it.' }),
    );
  });
});

/** These have the time at which they are handed in; other tests leave them open. */
const ofTheirOwnTime = [
  'a concern',
  'a dose',
  'a blister pack',
  'a task that was not done',
  'a task beside the plan',
];

test('what was observed in the evening and handed in the next day tells when it was true', async ({
  phone,
  sandbox,
}) => {
  const { day, visit } = await begin(phone, sandbox);
  await permit(day, visit, { [AgencyPermissions.NHS_111_COVID_19_SYMPTOMS_REPORT]: false });
  // One time for each form, in the order in which they were filled in; the comparison at the end
  // relies on that order.
  const entered: number[] = [];
  const leaveOverNight = async (fillIn: () => Promise<unknown>) => {
    await fillIn();
    // Asks the page for the time, since it is the app's clock that the test moves.
    entered.push(await day.page.evaluate(() => Date.now()));
    // Two absences, 40 and 720 minutes, so each form waits 12 hours and 40 minutes and sees the
    // client's record change twice.
    await leaveOpen(day, visit, 40);
    await leaveOpen(day, visit, 12 * 60);
  };
  const record = async (forms: Record<string, VisitForm>) => {
    for (const [name, { fillIn, handIn }] of Object.entries(forms))
      await test.step(name, async () => {
        await leaveOverNight(fillIn);
        await handIn();
        await day.toVisit();
      });
    // The records come back in the order in which the forms were handed in.
    return Object.values(forms).map((form) => form.record);
  };
  const report = Object.entries(formsOf(day, visit)).filter(([name]) => !ofTheirOwnTime.includes(name));
  await day.hasDelivered(...eventsOf(visit, ...(await record(Object.fromEntries(report)))));

  await day.allow(visit, { [RecipientPermissionTemplate.NEWS2_SCORES_RECORD]: true });
  // Twelve minutes asleep give the app the occasion to learn of the new right before the score is
  // opened.
  await day.sleep(12);
  const [reading, handover] = await record(escalation(day));
  // The check-out waits over night like the forms before it, and adds the last time to the list.
  await leaveOverNight(() => day.checkOut());
  await new Report(day).submitNote('She was alone.');
  await day.submitReport();
  const score = { event_type: 'news2_score_recorded', total_score: 3 };
  await day.hasDelivered(...eventsOf(visit, checkOut, reading!, score, handover!, completed));

  // These events have no form that was left open, so they have no partner among the entered times.
  const withoutForm = ['check_in', 'news2_score_recorded', 'visit_completed'];
  const told = (await sandbox.events()).events
    .filter(({ event_type }) => !withoutForm.includes(event_type))
    .map(({ timestamp }) => Date.parse(String(timestamp)))
    .sort((one, other) => one - other);
  // Both lists run from the earliest on, so equal places belong together. An event entered at
  // 20:00 and told as 20:02 is 2 minutes off and passes; one stamped when it was handed in would
  // be about 760 off.
  const minutesOff = told.map((time, index) => Math.abs(time - entered[index]!) / 60_000);
  expect(minutesOff.filter((minutes) => minutes > 5)).toEqual([]);
});

test('when the app has ended with a half-written form, the next start says so', async ({
  phone,
  sandbox,
}) => {
  const { day } = await begin(phone, sandbox);
  const report = new Report(day);
  await report.open();
  await report.openSection('Notes');
  await report.write('Slept badly.');
  await day.loseHalfWritten();
  await phone.killAndReopen();
  // Waits for the banner first, because a count of 0 would also hold on a page that has not been
  // drawn yet.
  await day.banner().waitFor();
  await expect(day.page.getByText('What you were writing was not kept')).toHaveCount(0);
});

test('pages about a client close when the client, or the right to read them, is taken away', async ({
  phone,
  sandbox,
}) => {
  const { day, visit } = await begin(phone, sandbox);
  const tasks = new VisitTasks(day, visit);
  await tasks.open();
  // Goes from the tasks on to the medication, so that two pages are open whose rights are then
  // withdrawn together.
  await day.button('View PRNs').tap();
  await day.page.getByTestId('medication-tab-scheduled').waitFor();
  const { MEDICATION_VIEW, TASKS_VIEW } = RecipientPermissionTemplate;
  await day.allow(visit, { [MEDICATION_VIEW]: false, [TASKS_VIEW]: false });
  await day.sleep(12);
  await expect(day.page.getByTestId('the visit page')).toBeVisible();

  // With the client gone the visit page itself has to close too, not just the pages above it.
  await day.unlink(visit);
  await day.sleep(12);
  await expect(day.page.getByTestId('the visit page')).toBeHidden();
});
