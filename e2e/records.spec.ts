/*
 * Puts visit records through bad conditions, such as full storage, a lost signal, a failing
 * service and a killed app, and checks what the carer is told and what the sandbox receives. `Day`
 * opens visits and moves the clock, `sandbox.rule` makes requests fail until `release`, and
 * `fillStorage` with `makeSpace` breaks and restores writing inside the page. Where `hasDelivered`
 * is called more than once in a test, a later call lists what has come since the one before. Step
 * order matters throughout, as a failure must be in place before the action that meets it.
 */
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { Report } from './Report';
import { typeInto, type Phone } from './Phone';

/** Says why a visit was longer or shorter than planned. */
async function explain({ page, button }: Day, reason: string) {
  await typeInto(page.getByTestId('the note text input'), reason);
  await button('Submit note').tap();
}

test("a forgotten visit is not taken for the client's next one", async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  // Both visits are with the same client, so the name can't tell them apart: only the visit itself
  // can.
  const [breakfast, lunch] = [day.visit('Ivy', '07:30'), day.visit('Ivy', '12:30')];
  await phone.signIn();
  await day.open(breakfast);
  await day.checkIn();
  await day.back();
  // Minutes: 07:35 and 300 more make 12:35, just after lunch was due to begin.
  await day.pass(300);
  await day.open(lunch);
  await day.page
    .getByText('You have to finish your visit with Ivy before starting a new visit with Ivy.')
    .waitFor();
  await phone.shot('forgotten-visit');
  await day.button('Ok').tap();
  // Confirms that 'Ok' leads to breakfast, the visit still open. The last digit is left out, since
  // the check-in may fall a little after 07:35.
  await day.page.getByText('Checked in at 07:3').waitFor();
  await day.submitReport();
  await day.button('Check out').tap();
  await explain(day, 'Forgot to check out.');
  // Lunch can be opened now that breakfast is closed, and its check-in must be filed under lunch.
  await day.open(lunch);
  await day.checkIn();
  await day.hasDelivered(...eventsOf(breakfast, checkIn, checkOut, completed), ...eventsOf(lunch, checkIn));
});

/** From now on nothing can be written to the phone, until `makeSpace`. */
const fillStorage = (phone: Phone) =>
  phone.page.evaluate(() => {
    // Replaces `put` on the prototype, which reaches the object stores of this page until it is
    // reloaded. Reading and deleting still work. The original is kept in the closure, so call
    // `makeSpace` before filling again in the same page: a second call would keep the failing
    // `put` as the original.
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('No space left', 'QuotaExceededError');
    };
    Object.assign(window, { makeSpace: () => (IDBObjectStore.prototype.put = put) });
  });
/**
 * The double cast gives the page's `window` the function added by `fillStorage`, which must have
 * run in the same page. `void` drops the function that the assignment returns, so nothing is sent
 * back to the test.
 */
const makeSpace = (phone: Phone) =>
  phone.page.evaluate(() => void (window as unknown as { makeSpace: () => void }).makeSpace());

test('with the phone full and no signal the carer is told that records are not safe, until there is space', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  const breakfast = day.visit('Ivy', '07:30');
  const warning = () => day.page.getByText('Records are not safe on this phone');
  await phone.signIn();
  await day.open(breakfast);
  // Without a signal as well, the check-in can reach neither the storage nor the service, and
  // lives in the running app alone.
  await phone.goOffline();
  await fillStorage(phone);
  await day.checkIn();
  await warning().waitFor();
  await phone.shot('full-phone');
  await makeSpace(phone);
  // Nobody taps anything here: once there is space, the app has to store the record and take the
  // warning away by itself.
  await expect(warning()).toBeHidden();
  // Killed after the warning has gone and while still offline, so the check-in that shows up again
  // can come from nowhere but the phone's storage.
  await phone.killAndReopen();
  await day.banner().tap();
  await day.page.getByText('Checked in at 07:3').waitFor();
  await phone.goOnline();
  await day.hasDelivered(...eventsOf(breakfast, checkIn));
});

test('on a full phone a carer signs in, and reads why no passcode is taken', async ({ phone }) => {
  const explanation = () => phone.page.getByText('This phone has no space left');
  await phone.open();
  await fillStorage(phone);
  await phone.signIn('7400123457');
  await phone.createPasscode('1234');
  await explanation().waitFor();
  await makeSpace(phone);
  // The attempt on the full phone must leave the form usable, so that the same passcode can be
  // entered again.
  await typeInto(phone.page.getByTestId('create-passcode-input'), '1234');
  await phone.page.getByRole('tab', { name: 'Visits' }).waitFor();

  await phone.killAndReopen();
  // The reopened page has its own intact `put`, so the storage has to be filled anew. Even the
  // right passcode is then met with the explanation.
  await fillStorage(phone);
  await typeInto(phone.page.getByTestId('passcode-input'), '1234');
  await explanation().waitFor();
  await makeSpace(phone);
  await typeInto(phone.page.getByTestId('passcode-input'), '1234');
  await phone.page.getByText('Samuel Okafor').first().waitFor();
});

test('a logout on a full phone reaches the services, and nobody is told that it is done when it is not', async ({
  phone,
  sandbox,
}) => {
  const logOut = async () => {
    await phone.page.getByRole('button', { name: 'View profile page' }).tap();
    await phone.page.getByRole('button', { name: 'Log out' }).tap();
  };
  await phone.signIn();
  await fillStorage(phone);
  await logOut();
  await phone.page.getByText('You have been logged out.').waitFor();
  // Exactly one request, answered with 204: the failing storage neither stops the logout nor makes
  // it go out twice.
  expect((await sandbox.requests('/oauth/logout')).map(({ status }) => status)).toEqual([204]);

  await makeSpace(phone);
  await phone.signIn();
  // Now writing works and deleting fails. The carer must read about the lack of space, as the
  // logout can't be completed on the phone.
  await phone.page.evaluate(() => {
    IDBObjectStore.prototype.delete = () => {
      throw new DOMException('No space left', 'QuotaExceededError');
    };
  });
  await logOut();
  await phone.page.getByText('This phone has no space left').waitFor();
});

test('after an outage the check-in comes first; one refused by mistake is offered again', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  const breakfast = day.visit('Ivy', '07:30');
  const edith = day.visit('Edith', '09:00');
  await phone.signIn();

  await test.step('five minutes of outage', async () => {
    await day.open(breakfast);
    // No `times` is given, so the requests keep failing until `release`.
    await sandbox.rule({ path: '/collect', status: 503, body: {} });
    await day.checkIn();
    // Nine passes of five minutes, 45 in all, rather than one leap, which gives the app a turn to
    // try again after each.
    for (let minute = 0; minute < 45; minute += 5) await day.pass(5);
    await day.finish();
    for (let minute = 0; minute < 5; minute++) await day.pass(1);
    // Shows that the app kept trying during the outage, without which the delivery afterwards
    // would say little about repeated attempts.
    expect((await sandbox.requests('/collect')).length).toBeGreaterThan(6);
    await sandbox.release();
    // Leaves time for the next attempt, however long the app has come to wait between two of them.
    await day.pass(20);
    await day.hasDelivered(...eventsOf(breakfast, checkIn, checkOut, completed));
  });

  await test.step('a mistaken refusal', async () => {
    await day.pass(10);
    await day.open(edith);
    // Refuses a single request, the one with the check-in. Later ones are answered as usual.
    await sandbox.rule({ path: '/collect', status: 400, body: { error: 'x' }, times: 1 });
    await day.checkIn();
    await day.page.getByText('An error happened during synchronisation.').waitFor();
    await day.pass(30);
    await day.finish();
    // The refused check-in must not hold up what follows it: the check-out arrives first, and the
    // check-in after the restart below.
    await day.hasDelivered(...eventsOf(edith, checkOut, completed));
    await phone.killAndReopen();
    await day.hasDelivered(...eventsOf(edith, checkIn));
  });
});

test('a check-out that was proved, but never made, is proved and stamped anew once care has gone on', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  const breakfast = day.visit('Ivy', '07:30');
  // The visit has to be allowed the QR check before it is opened, as both check-in and check-out
  // go through `scan`.
  await day.allow(breakfast, { [RecipientPermissionTemplate.VISIT_WITH_QR]: true });
  const scan = async () => {
    await day.button('Test QR code').tap();
    await day.button('Continue').tap();
  };
  await phone.signIn();
  await day.open(breakfast);
  await day.page.getByTestId('Check in').tap();
  await scan();
  await day.page.getByText('Checked in at 07:3').waitFor();
  await day.pass(5);
  await day.checkOut();
  await scan();
  await day.page.getByText('Why was your visit shorter than expected?').waitFor();
  // The scan is done but the question about the short visit is unanswered, so the check-out is
  // proved and not yet made.
  await phone.killAndReopen();
  await day.pass(70);
  await day.banner().tap();
  // The screen still shows the time of the first scan, 07:35 and 5 minutes, though 70 more have
  // passed.
  await day.page.getByText('Check-out: 07:4').waitFor();
  await day.back();
  const report = new Report(day);
  await report.open();
  await report.choose('Notes');
  await report.submitNote('She fell when I was about to leave.');
  await report.finishSection();
  await report.finish();
  await day.submitReport();
  await day.button('Check out').tap();
  await scan();
  await explain(day, 'She fell when I was about to leave.');
  const method = { presence_verification_method: ['qr'] };
  // Both times of the check-out must be those of the second scan: 07:35 + 5 + 70 minutes = 08:50.
  // A scan kept from 07:40 would fail here.
  await day.hasDelivered(
    ...eventsOf(
      breakfast,
      { event_type: 'check_in', ...method, timestamp: day.about('07:35') },
      { event_type: 'general_observation', note: 'She fell when I was about to leave.' },
      { event_type: 'check_out', ...method, timestamp: day.about('08:50'), qr_timestamp: day.about('08:50') },
      completed,
    ),
  );
});
