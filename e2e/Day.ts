import { DateTime } from 'luxon';
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import type { Visit, World } from '../sandbox/world';
import type { WorldName } from '../sandbox/worlds/buildWorld';
import { expect } from './fixtures';
import type { Phone } from './Phone';
import type { SandboxControl } from './SandboxControl';

/** What the carer did in a visit, as the services must hear of it. */
export const eventsOf = (visit: Visit, ...own: Record<string, unknown>[]) =>
  own.map((fields) =>
    expect.objectContaining({
      visit_id: visit.id,
      care_recipient_id: visit.care_recipient_id,
      caregiver_id: visit.caregivers[0]!.id,
      ...fields,
    }),
  );

export const checkIn = { event_type: 'check_in', presence_verification_method: ['none'] };
export const checkOut = { event_type: 'check_out' };
export const completed = { event_type: 'visit_completed' };

/** The whole name of a button, behind which its value may be read. */
export const nameOfButton = (name: string) => new RegExp(`^${name.replace(/\W/g, '\\$&')}(, |$)`);

interface Beginning {
  world?: WorldName;
  /** A summer's day, so that the agency's clock is not that of UTC. */
  date?: string;
  zone?: string;
  /** Nobody has recorded any task yet. */
  areTasksOpen?: boolean;
}

/** A carer at work: what is tapped, and what has arrived. */
export class Day {
  private readonly delivered: unknown[] = [];

  private constructor(
    readonly phone: Phone,
    readonly sandbox: SandboxControl,
    readonly world: World,
    private readonly midnight: DateTime,
    /** By how much the services' clock differs from that of this computer. */
    private readonly clockOffset: number,
  ) {}

  /** The day at the given time, with every task recorded already unless they are to be open. */
  static async begin(
    phone: Phone,
    sandbox: SandboxControl,
    time: string,
    { world = 'day', date = '2026-05-12', zone = 'Europe/London', areTasksOpen }: Beginning = {},
  ) {
    const now = DateTime.fromISO(`${date}T${time}`, { zone });
    await phone.context.clock.install({ time: now.toJSDate() });
    const timestamp = now.toUTC().toISO()!;
    await sandbox.reset(world, timestamp);
    const { tasks } = await sandbox.world();
    const outcome = { outcome: 'completed' as const, completed_at: timestamp };
    const dose = { id: 'a dose', event_type: 'regular_medication_taken', timestamp };
    // What is given as needed is never done: a record would only say that the next dose is too early.
    const planned = Object.values(tasks).filter((task) => !('type' in task && task.type === 'PRN'));
    const recorded = planned.map(({ id, task_type }) => [
      id,
      task_type === 'regular' ? outcome : { events: [dose] },
    ]);
    // The services' clock does not run ahead with the phone's.
    const tokens = { accessSeconds: 2 * 86_400 };
    await sandbox.change({ tokens, ...(!areTasksOpen && { tasks: Object.fromEntries(recorded) }) });
    return new Day(phone, sandbox, await sandbox.world(), now.startOf('day'), now.toMillis() - Date.now());
  }

  /** The same day on the phone of another carer. */
  async joinedBy(phone: Phone) {
    await phone.context.clock.install({ time: Date.now() + this.clockOffset });
    return new Day(phone, this.sandbox, this.world, this.midnight, this.clockOffset);
  }

  get page() {
    return this.phone.page;
  }

  /** That time of the agency's day, as the services are told it. */
  at = (time: string) => {
    const [hour, minute] = time.split(':').map(Number);
    return this.midnight.set({ hour, minute }).toUTC().toISO()!;
  };

  /** Matches the times from then on, to the next full ten minutes: the phone's clock runs while the test does. */
  about = (time: string) => expect.stringContaining(this.at(time).slice(0, 15));

  /** The first person's visit that begins at this time of the day. */
  visit(firstname: string, time: string): Visit {
    const { people, recipients, visits } = this.world;
    const [me] = Object.keys(people);
    const start = Date.parse(this.at(time));
    const found = Object.values(visits).find(
      (visit) =>
        Date.parse(visit.start_at) === start &&
        visit.caregivers.some(({ id }) => id === me) &&
        recipients[visit.care_recipient_id]!.record.firstname === firstname,
    );
    if (!found) throw new Error(`Nobody visits ${firstname} at ${time}`);
    return found;
  }

  /** Time goes by. */
  pass = (minutes: number) => this.phone.context.clock.fastForward(minutes * 60_000);

  /** Until it is that time of the agency's day; the hours count on after midnight. */
  async passUntil(time: string) {
    const now = await this.page.evaluate(() => Date.now());
    await this.pass((Date.parse(this.at(time)) - now) / 60_000);
  }

  /** The phone lies in a pocket for so long, with the app in the background. */
  async sleep(minutes: number) {
    await this.phone.show('hidden');
    await this.pass(minutes);
    await this.phone.show('visible');
  }

  /** The services take the present access token no longer. */
  endAccess = () =>
    this.sandbox.change({
      tokens: { accessRevokedBefore: new Date(Date.now() + this.clockOffset).toISOString() },
    });

  /** What the carer may do for the visit's client from now on, beside what was granted before. */
  allow = (
    { agency_id, care_recipient_id, caregivers }: Visit,
    rights: Partial<Record<RecipientPermissionTemplate, boolean>> | null,
  ) => {
    const memberships = { [agency_id]: { recipients: { [care_recipient_id]: rights } } };
    return this.sandbox.change({ people: { [caregivers[0]!.id]: { memberships } } });
  };
  /** The office takes the client from the carer. */
  unlink = (visit: Visit) => this.allow(visit, null);
  /** From now on this client's door asks for no code. */
  withoutCodes = (visit: Visit) =>
    this.allow(visit, {
      [RecipientPermissionTemplate.VISIT_WITH_OTP]: false,
      [RecipientPermissionTemplate.VISIT_WITH_QR]: false,
    });

  card = ({ id }: Visit) => this.page.getByTestId(`visit-${id}`);
  open = (visit: Visit) => this.card(visit).tap();
  back = () => this.page.getByTestId('Back').last().tap();
  banner = () => this.page.getByTestId('in-progress-activities-banner').last();
  /** By its name, which what it shows may follow. */
  button = (name: string) => this.page.getByRole('button', { name: nameOfButton(name) });

  /** From anywhere else into the visit in progress. */
  async toVisit() {
    const visit = this.page.getByTestId('the visit page');
    const back = this.page.getByTestId('Back').last();
    for (;;) {
      if (await visit.isVisible()) return;
      if (await this.banner().isVisible()) break;
      if (await back.isVisible()) await back.tap();
      else await this.page.waitForTimeout(100);
    }
    await this.banner().tap();
    const choice = this.button('Select');
    await choice.or(visit).last().waitFor();
    if (await choice.isVisible()) await choice.tap();
    await visit.waitFor();
  }

  async checkIn() {
    await this.page.getByTestId('Check in').tap();
    await this.button('Confirm standard check-in').tap();
    await this.page.getByText('Checked in at').waitFor();
  }

  /** Signs in and begins both visits to the couple who live together. George's is the active one, Edith's put aside. */
  async beginBoth() {
    const [edith, george] = [this.visit('Edith', '09:00'), this.visit('George', '09:00')];
    await this.phone.signIn();
    await this.open(edith);
    await this.checkIn();
    await this.back();
    await this.open(george);
    await this.checkIn();
    return { edith, george };
  }

  /** Makes another of the visits in progress the active one. */
  async switchTo(client: string) {
    await this.banner().tap();
    await this.page.getByTestId('visit-picker-popup').getByText(client).tap();
    await this.button('Select').tap();
  }

  async checkOut() {
    await this.page.getByTestId('Check out').tap();
    await this.button('Yes, check me out').tap();
  }

  /** The button takes no press before it has been there for a second. */
  async submitReport() {
    const button = this.page.getByTestId('the submit report button');
    await button.waitFor();
    await this.pass(1 / 60);
    await button.tap();
  }

  /** Ends the app once it knows that something is half-written; at the next start the carer reads what is gone. */
  async loseHalfWritten() {
    await expect.poll(async () => Object.keys(await this.phone.stored())).toContain('halfWritten/left');
    await this.phone.killAndReopen();
    await this.page.getByText('What you were writing was not kept').waitFor();
    await this.button('Okay').tap();
  }

  async finish() {
    await this.checkOut();
    await this.page.getByText('Checked out at').waitFor();
    await this.submitReport();
    await this.page.getByRole('tab', { name: 'Visits' }).waitFor();
  }

  /** After what had arrived before, exactly these events have, in this order. */
  async hasDelivered(...news: unknown[]) {
    this.delivered.push(...news);
    const arrived = async () => (await this.sandbox.events()).events;
    await expect.poll(async () => (await arrived()).length).toBe(this.delivered.length);
    expect(await arrived()).toEqual(this.delivered);
  }
}
