import type { BrowserContext } from '@playwright/test';
import { AgencyPermissions, RecipientPermissionTemplate } from '../src/domain/permissions';
import type { Visit, World } from '../sandbox/world';
import { expect, test } from './fixtures';
import type { Phone } from './Phone';
import type { SandboxControl } from './SandboxControl';

const clientOf = (world: World, visit: Visit) => world.recipients[visit.care_recipient_id]!.record;

/** What the carer did in a visit, as the services must hear of it. */
const events = (visit: Visit, ...own: Record<string, unknown>[]) =>
  own.map((fields) =>
    expect.objectContaining({
      visit_id: visit.id,
      care_recipient_id: visit.care_recipient_id,
      caregiver_id: visit.caregivers[0]!.id,
      ...fields,
    }),
  );

const checkIn = { event_type: 'check_in', presence_verification_method: ['none'] };
const checkOut = { event_type: 'check_out' };
const completed = { event_type: 'visit_completed' };

/** A carer at work: what is tapped, and what has arrived. */
class Day {
  private constructor(
    readonly phone: Phone,
    readonly sandbox: SandboxControl,
    readonly world: World,
  ) {}

  /** Signs in today at the given time, with every task of the day recorded already. */
  static async begin(phone: Phone, sandbox: SandboxControl, time: string) {
    const [hours, minutes] = time.split(':').map(Number);
    const now = new Date(new Date().setHours(hours!, minutes, 0, 0));
    await phone.context.clock.install({ time: now });
    await sandbox.reset('day', now.toISOString());
    const { tasks } = await sandbox.world();
    const outcome = { outcome: 'completed' as const, completed_at: now.toISOString() };
    const dose = { id: 'a dose', event_type: 'regular_medication_taken', timestamp: now.toISOString() };
    const recorded = Object.values(tasks).map(({ id, task_type }) => [
      id,
      task_type === 'regular' ? outcome : { events: [dose] },
    ]);
    await sandbox.change({ tasks: Object.fromEntries(recorded) });
    return new Day(phone, sandbox, await sandbox.world());
  }

  get page() {
    return this.phone.page;
  }

  /** Today's visit that begins at this time. */
  visit(firstname: string, time: string): Visit {
    const { people, visits } = this.world;
    const today = new Date().toLocaleDateString('sv');
    const found = Object.values(visits).find(
      (visit) =>
        visit.start_at.startsWith(`${today}T${time}`) &&
        visit.caregivers.some(({ id }) => people[id]?.firstname === 'Mara') &&
        clientOf(this.world, visit).firstname === firstname,
    );
    if (!found) throw new Error(`Nobody visits ${firstname} at ${time}`);
    return found;
  }

  open = ({ id }: Visit) => this.page.getByTestId(`visit-${id}`).tap();
  back = () => this.page.getByTestId('Back').last().tap();
  banner = () => this.page.getByTestId('in-progress-activities-banner').last();
  button = (name: string) => this.page.getByRole('button', { name, exact: true });

  async checkIn() {
    await this.page.getByTestId('Check in').tap();
    await this.button('Confirm standard check-in').tap();
    await this.page.getByText('Checked in at').waitFor();
  }

  async checkOut() {
    await this.page.getByTestId('Check out').tap();
    await this.button('Yes, check me out').tap();
  }

  submitReport = () => this.page.getByTestId('the submit report button').tap();

  async hasDelivered(...expected: unknown[]) {
    const delivered = async () => (await this.sandbox.events()).events;
    await expect.poll(async () => (await delivered()).length, { timeout: 20_000 }).toBe(expected.length);
    expect(await delivered()).toEqual(expected);
    expect((await this.sandbox.events()).repeated).toEqual([]);
  }
}

const minutesLater = (context: BrowserContext, minutes: number) =>
  context.clock.fastForward(minutes * 60_000);

test('a visit from the list to the submitted report', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(lunch);
  await day.page.getByTestId('item-visit-care-log').tap();
  await day.page.getByText('You need to check-in to perform this action').waitFor();
  await day.button('Cancel').tap();
  await day.checkIn();

  await minutesLater(phone.context, 5);
  await day.checkOut();
  await day.page.getByText('Why was your visit shorter than expected?').waitFor();
  await day.page.getByTestId('the note text input').fill('Her daughter had cooked already.');
  await day.button('Submit note').tap();
  await day.page.getByText('Checked out at 12:40').waitFor();
  await day.submitReport();
  await day.page.getByText('Your report has been successfully submitted.').waitFor();
  await expect(day.page.getByTestId(`visit-${lunch.id}`).getByTestId('checked-icon')).toBeVisible();

  const visit_duration_discrepancy_reason = 'Her daughter had cooked already.';
  await day.hasDelivered(
    ...events(
      lunch,
      { ...checkIn, timestamp: expect.stringMatching(/T12:35/) },
      { ...checkOut, timestamp: expect.stringMatching(/T12:40/), visit_duration_discrepancy_reason },
      completed,
    ),
  );
});

test('the same without a signal, and the app killed after every step', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.page.getByTestId(`visit-${lunch.id}`).waitFor();
  await phone.goOffline();
  await phone.killAndReopen();
  await day.open(lunch);
  await day.checkIn();
  await phone.killAndReopen();
  await minutesLater(phone.context, 30);
  await day.banner().tap();
  await day.checkOut();
  await day.page.getByText('Checked out at').waitFor();
  await phone.killAndReopen();
  await day.banner().tap();
  await day.submitReport();
  await expect(day.page.getByTestId(`visit-${lunch.id}`).getByTestId('checked-icon')).toBeVisible();
  await phone.killAndReopen();
  expect((await sandbox.events()).events).toEqual([]);
  await phone.goOnline();
  await day.hasDelivered(...events(lunch, checkIn, checkOut, completed));
});

test('two clients in one house: nothing lands with the other, whatever is tapped twice', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:05');
  const [edith, george] = [day.visit('Edith', '09:00'), day.visit('George', '09:00')];
  await phone.signIn();
  await day.open(edith);
  await day.checkIn();
  await day.back();
  await day.open(george);
  await day.checkIn();
  await minutesLater(phone.context, 40);

  // Back to Edith, whose visit was put aside.
  await day.banner().tap();
  await day.page.getByTestId('visit-picker-popup').getByText('Edith Fenwick').tap();
  await day.button('Select').tap();
  await day.page.getByTestId('care-recipient-content-wrapper').getByText('Edith Fenwick').waitFor();
  await day.checkOut();
  await day.page.getByText('Checked out at').waitFor();
  await day.page.getByTestId('the submit report button').dblclick();
  await day.page.getByText('Your report has been successfully submitted.').waitFor();
  // The second tap met whatever had come into its place.
  await day.page.getByRole('tab', { name: 'Visits' }).tap();
  await expect(day.banner()).toHaveText('Visit in progress');

  const soFar = [
    ...events(edith, checkIn),
    ...events(george, checkIn),
    ...events(edith, checkOut, completed),
  ];
  await day.hasDelivered(...soFar);

  // The office takes George from the carer while the visit goes on.
  const { people } = day.world;
  const mara = george.caregivers[0]!.id;
  const unlinked = { [george.agency_id]: { recipients: { [george.care_recipient_id]: null } } };
  await sandbox.change({ people: { [people[mara]!.id]: { memberships: unlinked } } });
  await phone.killAndReopen();
  await day.page.getByText('You have been unlinked from a client during a visit.').tap();
  const automatic_submission_reason = 'USER_UNLINKED_FROM_CARE_RECIPIENT';
  await day.hasDelivered(
    ...soFar,
    ...events(
      george,
      { ...checkOut, automatic_submission_reason },
      { ...completed, automatic_submission_reason },
    ),
  );
  await expect(day.banner()).toBeHidden();
});

test('a visit of the rostering system follows the plan that the carer chooses', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '15:35');
  const tea = day.visit('Nora', '15:30');
  const { people, visits } = day.world;
  const mara = tea.caregivers[0]!.id;
  const plan = Object.values(visits).find(
    ({ source, start_at, care_recipient_id }) =>
      source === 'ORVANE' && start_at === tea.start_at && care_recipient_id === tea.care_recipient_id,
  )!;
  const withoutProof = {
    [RecipientPermissionTemplate.VISIT_WITH_OTP]: false,
    [RecipientPermissionTemplate.VISIT_WITH_QR]: false,
  };
  await sandbox.change({
    people: {
      [people[mara]!.id]: {
        memberships: {
          [tea.agency_id]: {
            permissions: { [AgencyPermissions.VISIT_PLAN_EXIT]: true },
            recipients: { [tea.care_recipient_id]: withoutProof },
          },
        },
      },
    },
  });
  await phone.signIn();
  await day.open(tea);
  await day.button('Switch agency').tap();
  await expect(day.page.getByTestId(`visit-${tea.id}`).getByTestId('chevron-icon')).toBeVisible();
  await day.open(tea);
  await day.page.getByTestId(`visit-plan-${plan.id}`).tap();
  await day.checkIn();
  const link = {
    partner_visit_id: tea.id,
    orvane_visit_id: plan.id,
    care_recipient_id: tea.care_recipient_id,
    user_id: mara,
  };
  const linked = [
    ...events(tea, checkIn),
    expect.objectContaining({
      event_type: 'partner_visit_linked_to_orvane_visit',
      caregiver_ids: [mara],
      ...link,
    }),
  ];
  await day.hasDelivered(...linked);

  await day.button('Unselect visit plan').tap();
  await day.button('Exit visit plan').tap();
  await day.button("Yes, I'm sure").tap();
  await expect(day.button('Unselect visit plan')).toBeHidden();
  const unlinked = { event_type: 'partner_visit_unlinked_from_orvane_visit', ...link };
  await day.hasDelivered(...linked, expect.objectContaining(unlinked));
});
