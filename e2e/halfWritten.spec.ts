import { AgencyPermissions, RecipientPermissionTemplate } from '../src/domain/permissions';
import type { Visit } from '../sandbox/world';
import { ConcernForm } from './ConcernForm';
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto, type Phone } from './Phone';
import { Report } from './Report';
import type { SandboxControl } from './SandboxControl';
import { VisitTasks } from './VisitTasks';

test.setTimeout(300_000);

const breakfast = 'Prepare breakfast';

async function begin(phone: Phone, sandbox: SandboxControl) {
  const day = await Day.begin(phone, sandbox, '07:35', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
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
  await day.sandbox.change({
    tasks: { [task]: { outcome: 'completed', completed_at } },
    recipients: { [visit.care_recipient_id]: { record: { preferred_name: `Ivy ${minutes}` } } },
  });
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
    const note = { event_type: 'general_observation', note: 'Slept badly.', timestamp: day.about('08:15') };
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
    await leaveOpen(day, visit, 14 * 60);
    await day.button('Submit').tap();
    await day.hasDelivered(
      ...eventsOf(visit, { event_type: 'unplanned_task_completed', note: 'She asked for it.' }),
    );
  });
});

test('when the phone has ended the app with a half-written form, the next start says so', async ({
  phone,
  sandbox,
}) => {
  const { day } = await begin(phone, sandbox);
  const report = new Report(day);
  await report.open();
  await report.openSection('Notes');
  await report.write('Slept badly.');
  await phone.show('hidden');
  await expect.poll(async () => Object.keys(await phone.stored())).toContain('halfWritten/left');
  await phone.killAndReopen();
  await day.page.getByText('What you were writing was not kept').waitFor();
  await phone.shot('not-kept');
  await day.button('Okay').tap();
  await phone.killAndReopen();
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
  await day.button('View PRNs').tap();
  await day.page.getByTestId('medication-tab-scheduled').waitFor();
  const { MEDICATION_VIEW, TASKS_VIEW } = RecipientPermissionTemplate;
  await day.allow(visit, { [MEDICATION_VIEW]: false, [TASKS_VIEW]: false });
  await day.sleep(12);
  await expect(day.page.getByTestId('the visit page')).toBeVisible();

  await day.unlink(visit);
  await day.sleep(12);
  await expect(day.page.getByTestId('the visit page')).toBeHidden();
});
