/*
 * Drives one carer through a day of visits at two agencies, switching five times and breaking the
 * connection at different moments on the way. The steps share one `day` and its clock, and each
 * begins in the agency where the step before ended, so they can't be reordered or run alone.
 * Failures are made with Playwright routes on the phone's context, and each route is taken off
 * again before the next step needs the network. After a switch, or a failed one, `canReadAbout`
 * proves which agency's clients the phone really holds.
 */
import type { Route } from '@playwright/test';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';

// Five minutes, because a single test goes through the whole day; Playwright's default of 30
// seconds is meant for much shorter ones.
test.setTimeout(300_000);

test('five switches between two agencies in a day, with every way to lose the connection', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  const [breakfast, lunch, supper] = ['07:30', '12:30', '18:00'].map((time) => day.visit('Ivy', time));
  const tea = day.visit('Nora', '15:30');
  await day.withoutCodes(tea);
  // The same message comes up several times in the day, so the latest match in the document is
  // taken.
  const message = (text: string) => day.page.getByText(text).last();
  const services = `${sandbox.url}/**`;

  /** From the list, as whoever wants to begin a visit there. */
  async function askToSwitch(visit: typeof tea) {
    await day.open(visit);
    await day.button('Switch agency').tap();
  }
  async function switchTo(visit: typeof tea) {
    // The chevron on the visit's card is the sign that the switch is over. Without waiting for it,
    // the next step could still act on the old agency.
    await askToSwitch(visit);
    await expect(day.card(visit).getByTestId('chevron-icon')).toBeVisible();
  }
  /** The visit's client, and where to go. */
  async function canReadAbout(visit: typeof tea) {
    const { record } = day.world.recipients[visit.care_recipient_id]!;
    await day.page.getByRole('tab', { name: 'Clients' }).tap();
    await day.page.getByText(`${record.firstname} ${record.lastname}`).first().tap();
    await day.page.getByTestId('button-care-plan').tap();
    await expect(day.page.getByText(record.address.formatted_address).last()).toBeVisible();
    // One step back leaves the care plan, the other the client. Ending on the Visits tab matters,
    // since `askToSwitch` starts from the list.
    await day.back();
    await day.back();
    await day.page.getByRole('tab', { name: 'Visits' }).tap();
  }

  await phone.signIn();
  await day.open(breakfast!);
  await day.checkIn();
  await day.pass(30);
  await day.finish();
  await day.hasDelivered(...eventsOf(breakfast!, checkIn, checkOut, completed));

  await test.step('cut off at each step, the carer stays where she is', async () => {
    const cut = (route: Route) => route.abort('connectionreset');
    // Each round cuts one kind of request and lets the others through, so the switch breaks at a
    // different point each time. The lunch client must stay readable afterwards: a switch that got
    // halfway may not have replaced the agency she was in.
    for (const path of ['**/oauth/token', '**/resident?*', '**/calendar-with-*']) {
      await phone.context.route(path, cut);
      await askToSwitch(tea);
      await expect(message("we couldn't switch agency")).toBeVisible();
      await phone.context.unroute(path, cut);
      await canReadAbout(lunch!);
      await day.pass(1);
    }
  });

  await test.step('without a signal right afterwards, the other agency is there', async () => {
    // Holds the answers that must still arrive. While one is outstanding, every request passes;
    // once both have been delivered the set is empty and each later request is aborted, as if the
    // signal went right after the switch.
    const needed = new Set(['/resident', '/calendar-with-linkable-visits-across-agencies']);
    const cutAfterwards = async (route: Route) => {
      const { pathname } = new URL(route.request().url());
      const isLast = [...needed].find((path) => pathname.endsWith(path));
      if (!needed.size) return route.abort('connectionreset');
      await route.fulfill({ response: await route.fetch() });
      // Removed only after the answer is delivered, so the connection is never cut before the
      // phone has what it needs: two entries, then one, then none, and from there on `abort`.
      if (isLast) needed.delete(isLast);
      return undefined;
    };
    await phone.context.route(services, cutAfterwards);
    await switchTo(tea);
    await canReadAbout(tea);
    await phone.shot('agency-without-signal');
    await phone.context.unroute(services, cutAfterwards);
  });

  await test.step('back for lunch, and over again for tea', async () => {
    await day.passUntil('12:31');
    await switchTo(lunch!);
    await day.open(lunch!);
    await day.checkIn();
    await day.pass(30);
    await day.finish();
    await day.hasDelivered(...eventsOf(lunch!, checkIn, checkOut, completed));

    await day.passUntil('15:31');
    await switchTo(tea);
    await day.open(tea);
    await day.page
      .getByTestId(/^visit-plan-/)
      .first()
      .tap();
    await day.checkIn();
    await day.pass(30);
    await day.finish();
    // Only the event's type is compared. Its place in the list below matters, between the check-in
    // and the check-out of the visit whose plan was chosen.
    const linked = expect.objectContaining({ event_type: 'partner_visit_linked_to_orvane_visit' });
    await day.hasDelivered(...eventsOf(tea, checkIn), linked, ...eventsOf(tea, checkOut, completed));
  });

  await test.step('the answer gets lost: a new sign-in leads to the agency that was chosen', async () => {
    await day.passUntil('18:01');
    const lose = async (route: Route) => {
      // The request does reach the server and is answered, and only then does the phone see a
      // broken connection. The two sides now disagree about the switch, which is why the next
      // attempt ends at a sign-in code.
      await route.fetch();
      await route.abort('connectionreset');
    };
    await phone.context.route('**/oauth/token', lose);
    await askToSwitch(supper!);
    await expect(message("we couldn't switch agency")).toBeVisible();
    await phone.context.unroute('**/oauth/token', lose);
    await askToSwitch(supper!);
    await day.button('Send me a code').tap();
    const { country_code, phone_number } = Object.values(day.world.people)[0]!;
    const code = await sandbox.code(`+${country_code}${phone_number}`);
    await typeInto(day.page.getByTestId('login-code-input'), code);
    // No further switch is asked for after the code: the sign-in itself has to land in the agency
    // of the supper visit.
    await expect(day.card(supper!).getByTestId('chevron-icon')).toBeVisible();
    await day.open(supper!);
    await day.checkIn();
    await day.pass(30);
    await day.finish();
    await day.hasDelivered(...eventsOf(supper!, checkIn, checkOut, completed));
  });

  // Nothing is left to begin there.
  await askToSwitch(tea);
  // This last switch is told by its message, not by the chevron for which `switchTo` waits.
  await expect(message('Successfully switched')).toBeVisible();
  await canReadAbout(tea);
});
