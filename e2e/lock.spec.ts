/*
 * Looks for client details that can be read on a phone locked by a passcode. The test fills the
 * app with a checked-in visit, a dose that the service will refuse and a half-written note, then
 * has Finder search it in four states: with notices waiting, signed out, without clients and with
 * the account closed. Finder relaunches the app, follows the buttons it finds and compares the
 * pages with texts taken from the sandbox world at the start. The last step enters the passcode to
 * see that the notices were kept.
 */
import { AgencyPermissions } from '../src/domain/permissions';
import { Day } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { typeInto } from './Phone';
import { Report } from './Report';

test.setTimeout(600_000);

/** A logout leaves nothing to read, single sign-on leads out of the app, and the list of countries is long. */
const leadsAway = [
  '[data-testid=inactive-logout]',
  '[data-testid=popup-confirm]',
  '[aria-label="Log in with Azure"]',
  '[aria-label^="Select country"]',
].join();

/** Whoever has found the phone: reads all that the app shows or says, and presses whatever can be pressed. */
class Finder {
  constructor(
    private readonly day: Day,
    private readonly secrets: readonly string[],
  ) {}

  private get page() {
    return this.day.page;
  }

  /** Until the services have answered, and what follows from it has shown. */
  private async settle() {
    await this.page.waitForLoadState('networkidle');
    await this.day.pass(1 / 20);
    await this.page.waitForTimeout(300);
  }

  private async read() {
    // The aria snapshot holds accessible names as well as visible text, so a client's name in a
    // label that only a screen reader speaks is caught too.
    const text = await this.page.locator('body').ariaSnapshot();
    const found = this.secrets.filter((secret) => text.includes(secret));
    expect(found, `Whoever has found the phone reads it:\n${text}`).toEqual([]);
    return text;
  }

  /** Where a question shows, only its own answers can be pressed. */
  private async findButtons() {
    const questions = this.page.getByRole('dialog');
    // The count is taken at once, without waiting, so the page must have settled before. Of
    // several open questions the last is taken as the one on top.
    const place = (await questions.count()) ? questions.last() : this.page;
    const buttons = place.getByRole('button', { disabled: false }).or(place.getByRole('link'));
    return buttons.and(this.page.locator(`:not(${leadsAway})`));
  }

  /** Whether it can still be pressed. */
  private async press(name: string): Promise<boolean> {
    const button = this.page.getByRole('button', { name, exact: true }).last();
    const back = this.page.getByTestId('Back').last();
    // Once a code was sent, its page opens by itself.
    if (!(await button.count()) && (await back.count())) await back.tap();
    if (!(await button.count())) return false;
    await button.tap();
    await this.settle();
    return true;
  }

  /** Goes every way from the opening of the app on, and back only from the first page. */
  async lookAround(state: string) {
    const known = new Set<string>();
    const ways: string[][] = [[]];
    // The loop runs over the list it extends, so shorter ways are tried first. If the opening page
    // offers A and B, the list becomes [], [A], [B]; a button C behind A adds [A, C] after [B].
    for (const way of ways) {
      await this.day.phone.killAndReopen();
      await this.settle();
      for (const name of way) if (!(await this.press(name))) break;
      const text = await this.read();
      // This is what ends the search: a page whose text was read before adds no further ways, so
      // circles between pages die out.
      if (known.has(text)) continue;
      known.add(text);
      await this.day.phone.shot(`locked-${state}-${known.size}`);
      const names = await (
        await this.findButtons()
      ).evaluateAll((buttons) =>
        buttons.map((button) => button.getAttribute('aria-label') ?? (button as HTMLElement).innerText),
      );
      const onwards = names.filter((name) => !way.length || name !== 'Navigate back');
      ways.push(...onwards.map((name) => [...way, name]));
    }
    // Guards against a search that passes because it got nowhere: at least three different pages
    // must have been read.
    expect(known.size).toBeGreaterThan(2);
  }
}

test('whoever finds a locked phone reads of no client, whatever state the app is in', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35', { areTasksOpen: true });
  const visit = day.visit('Ivy', '07:30');
  const me = visit.caregivers[0]!.id;
  const { agency_id } = visit;
  const permissions = { [AgencyPermissions.PASSCODE_VIEW]: true };
  await sandbox.change({ people: { [me]: { memberships: { [agency_id]: { permissions } } } } });
  const { recipients, tasks, messages } = day.world;
  // A product is looked for by its first word, so 'Metformin 500mg tablets' gives 'Metformin' and
  // a shortened mention is found as well.
  const secrets = [
    ...Object.values(recipients).flatMap(({ record }) => [record.firstname, record.lastname]),
    ...Object.values(tasks).map((task) =>
      'product' in task ? task.product.full_name.split(' ')[0]! : task.description,
    ),
    ...Object.values(messages).map(({ message }) => message),
  ];
  // Empty strings have to go, since every text includes '' and each page would then fail.
  const finder = new Finder(day, [...new Set(secrets)].filter(Boolean));

  await phone.signIn();
  await phone.createPasscode('1234');
  await day.open(visit);
  await day.checkIn();
  let hasSignal = false;
  // The handler reads hasSignal at each request, so setting it later is enough to change the
  // answer. Until then the connection breaks; afterwards a body with 'medication_taken', as in
  // 'regular_medication_taken', gets a 400 and the rest goes through.
  await phone.context.route('**/collect', (route) => {
    if (!hasSignal) return route.abort('connectionreset');
    const isRefused = route.request().postData()?.includes('medication_taken');
    return isRefused ? route.fulfill({ status: 400, json: { error: 'x' } }) : route.continue();
  });
  const round = new MedicationRound(day);
  await day.page.getByTestId('visit-single-tasks-list-item').tap();
  await round.open();
  await round.begin('Paracetamol');
  await round.answer('Medication fully taken');
  await round.finish('Headache.');
  await day.toVisit();
  const report = new Report(day);
  await report.open();
  await report.openSection('Notes');
  await report.write('Slept badly');
  // The search begins by killing the app, so the draft must have reached the phone's storage
  // first.
  await expect.poll(async () => Object.keys(await phone.stored())).toContain('halfWritten/left');
  hasSignal = true;

  await test.step('a half-written form was lost, and a dose refused', () => finder.lookAround('notices'));
  await test.step('the services have ended the sign-in, and the passcode is forgotten', async () => {
    await day.endAccess();
    await sandbox.rule({ path: '/oauth/token', status: 400, body: { error: 'invalid_grant' } });
    await finder.lookAround('signed-out');
    await sandbox.release();
  });
  await test.step('the office has taken every client', async () => {
    await sandbox.rule({ path: '/resident$', status: 200, body: [] });
    await finder.lookAround('no-clients');
    await sandbox.release();
  });
  await test.step('the agency has closed the account', async () => {
    await sandbox.change({ people: { [me]: { memberships: { [agency_id]: { isClosed: true } } } } });
    await finder.lookAround('closed');
  });
  await test.step('with the passcode the carer learns all, and goes on where she may', async () => {
    await phone.killAndReopen();
    await typeInto(day.page.getByTestId('passcode-input'), '1234');
    await day.page.getByText('Your office did not get this record').waitFor();
    await expect(day.page.getByText(/Paracetamol/)).toBeVisible();
    await day.button('Okay').tap();
    await day.button('Switch agency').tap();
    await day.button('Harbour Lane Care').waitFor();
  });
});
