/*
 * Drives the app in a browser through its sign-in, from the texted code to logout, with the
 * sandbox standing in for the services. The helpers above the tests split a sign-in into asking
 * for a code, reading it from the sandbox and entering it, so a test can break in between the
 * steps. Tests change people or tokens in the sandbox while the app runs, then look at the page,
 * at what the phone still stores, or at the requests that arrived. Where a rule refuses token
 * requests, it has to be released before a new code can succeed.
 */
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { typeInto, type Phone } from './Phone';
import { Report } from './Report';
import type { SandboxControl } from './SandboxControl';

/**
 * Numbers are kept without prefix: the form gets a leading 0, the sandbox is asked with +44, and
 * idOf compares them as they are with the people's phone_number.
 */
const mara = '7400123456';
const tobias = '7400123457';
const nobody = '7400123499';

const button = (phone: Phone, name: string) => phone.page.getByRole('button', { name });
const newPasscodeField = (phone: Phone) => phone.page.getByTestId('create-passcode-input');
const passcodeField = (phone: Phone) => phone.page.getByTestId('passcode-input');

async function askForCode(phone: Phone, number: string) {
  // The first test uses this field several times in a row. With '7400' it types '07400', which the
  // app has to turn down as not valid.
  await typeInto(phone.page.getByTestId('phone-number-input'), `0${number}`, { selectsFirst: true });
  await button(phone, 'Send me a code').click();
}

const enterCode = (phone: Phone, code: string) => typeInto(phone.page.getByTestId('login-code-input'), code);

async function enterTextedCode(phone: Phone, sandbox: SandboxControl, number = mara) {
  // The code is read only once its field is on the page, because before that the request for it
  // may not have been answered.
  await phone.page.getByTestId('login-code-input').waitFor();
  await enterCode(phone, await sandbox.code(`+44${number}`));
}

/**
 * The label is English, so the German test looks for its own tab instead of calling this.
 */
const expectHome = (phone: Phone) => expect(phone.page.getByRole('tab', { name: 'Clients' })).toBeVisible();

/**
 * Stops after the code without expecting the home page, since an account that needs a passcode is
 * asked to create one first.
 */
async function signIn(phone: Phone, sandbox: SandboxControl, number = mara) {
  await phone.open();
  await askForCode(phone, number);
  await enterTextedCode(phone, sandbox, number);
}

/**
 * A number that nobody in the world has makes this throw, as the result of find is used unchecked.
 */
const idOf = async (sandbox: SandboxControl, number: string) =>
  Object.values((await sandbox.world()).people).find(({ phone_number }) => phone_number === number)!.id;

/** The services know neither the access token nor the refresh token, until the sandbox's rules are released. */
async function endSignIn(sandbox: SandboxControl) {
  // Both steps are needed. With the access token alone revoked, the app could trade its refresh
  // token for a new one and the carer would notice nothing.
  await sandbox.change({ tokens: { accessRevokedBefore: new Date().toISOString() } });
  await sandbox.rule({ path: '/oauth/token', status: 400, body: { error: 'invalid_grant' } });
}

test('signs in with a texted code, and says what went wrong on the way', async ({ phone, sandbox }) => {
  await phone.open();
  await phone.shot('sign-in');
  await askForCode(phone, '7400');
  await expect(phone.page.getByText('Phone number is not valid')).toBeVisible();
  await askForCode(phone, nobody);
  await expect(phone.page.getByText("We can't find your phone number")).toBeVisible();
  // An unknown number needs a step back before the next attempt, while the invalid one above could
  // be corrected in place.
  await button(phone, 'Navigate back').click();

  await askForCode(phone, mara);
  await phone.page.getByTestId('login-code-input').waitFor();
  await enterCode(phone, '000 000');
  await expect(phone.page.getByText("Sorry, we couldn't log you in")).toBeVisible();
  // The refused code has to be gone from the field, because the next one is typed without clearing
  // it first.
  await expect(phone.page.getByTestId('login-code-input')).toHaveValue('');
  await enterTextedCode(phone, sandbox);
  await expectHome(phone);

  // The session has to outlive the app: the restart leads home without another code.
  await phone.killAndReopen();
  await expectHome(phone);
});

test('signs in with the accounts of the agency', async ({ phone }) => {
  await phone.open();
  // Listening starts before the click, or a popup that opens quickly would be missed. It is
  // awaited only after the click, since nothing opens it earlier.
  const opened = phone.page.waitForEvent('popup');
  await button(phone, 'Log in with Azure').click();
  await (await opened).getByRole('link', { name: 'Mara Ellison' }).click();
  await expectHome(phone);
});

test.describe('in Germany', () => {
  test.use({ world: 'german', locale: 'de-DE' });

  test('the app speaks German from the first page on, and only German services are asked', async ({
    phone,
    sandbox,
  }) => {
    await phone.open();
    await expect(phone.page.getByRole('heading', { name: 'Willkommen zurück!' })).toBeVisible();
    await expect(phone.page.getByText('+49')).toBeVisible();
    await button(phone, 'Land auswählen').click();
    await typeInto(phone.page.getByRole('textbox', { name: 'Suchen' }), 'deutschl');
    await button(phone, 'Deutschland').click();
    await expect(button(phone, 'Land auswählen')).toBeFocused();
    // The number is typed with its country code although +49 is already shown. The code must still
    // go to +4915123456789, with 49 in it once.
    await typeInto(phone.page.getByTestId('phone-number-input'), '49 1512 3456789');
    await button(phone, 'Code anfordern').click();
    await phone.page.getByTestId('login-code-input').waitFor();
    await enterCode(phone, await sandbox.code('+4915123456789'));
    await expect(phone.page.getByRole('tab', { name: 'Klienten' })).toBeVisible();
    // Requests from the whole test are checked, those before the sign-in included. Paths outside
    // /de/ are kept as a list, so a failure names them; /healthz and /version are exempt.
    const asked = (await sandbox.requests()).map(({ path }) => path);
    expect(
      asked.filter((path) => !path.startsWith('/de/') && path !== '/healthz' && path !== '/version'),
    ).toEqual([]);
  });
});

test('locks the app with a passcode', async ({ phone, sandbox }) => {
  await signIn(phone, sandbox, tobias);
  await typeInto(newPasscodeField(phone), '1234');
  await expect(phone.page.getByText('Enter your passcode again')).toBeVisible();
  // Two digits are swapped, so the repetition differs from the first entry. The choice must then
  // still succeed with a passcode entered anew.
  await typeInto(newPasscodeField(phone), '1243');
  await expect(phone.page.getByText("The passcodes don't match")).toBeVisible();
  await phone.createPasscode('1234');
  await expectHome(phone);

  await phone.killAndReopen();
  for (const guess of ['0000', '1111', '2222']) {
    // The empty field shows that the previous guess has been dealt with. The message alone would
    // not, as it may still stand there from the guess before.
    await expect(passcodeField(phone)).toHaveValue('');
    await typeInto(passcodeField(phone), guess);
    await expect(phone.page.getByText('Wrong passcode')).toBeVisible();
  }
  await expect(phone.page.getByTestId('passcode-wait')).toBeVisible();

  // Neither does the end of the app shorten the wait, nor the clock change it.
  await phone.killAndReopen();
  // This is the right passcode, but it comes during the wait and must not open the app, which is
  // why it is typed again after the wait.
  await typeInto(passcodeField(phone), '1234');
  for (const hours of [24, -48]) {
    // The date is frozen a day ahead, then two days back, while timers go on running. A wait
    // worked out from the date would be over at once in the first case and grow by days in the
    // second; the pattern allows 0:00 to 0:10.
    await phone.context.clock.setFixedTime(Date.now() + hours * 3_600_000);
    await expect(phone.page.getByTestId('passcode-wait')).toHaveText(/^0:(10|0\d)$/);
  }
  // The date still stands still here, so the wait has to run out by some other measure. The
  // timeout leaves room for the ten seconds it may show.
  await expect(phone.page.getByTestId('passcode-wait')).toBeHidden({ timeout: 15_000 });
  await typeInto(passcodeField(phone), '1234');
  await expectHome(phone);
});

test('with a passcode nobody sees the last page among the recent apps, nor on the return', async ({
  phone,
  sandbox,
}) => {
  // The clock has to be installed before other calls to it, and here also before the app is
  // opened, so that the app runs on it from the start.
  await phone.context.clock.install();
  await signIn(phone, sandbox, tobias);
  await phone.createPasscode('1234');
  await expectHome(phone);
  await phone.show('hidden');
  await phone.page.getByTestId('app-cover').waitFor();
  await phone.shot('app-cover');
  // A return right away lifts the cover and leads home without asking for the passcode.
  await phone.show('visible');
  await phone.page.getByTestId('app-cover').waitFor({ state: 'detached' });
  await expectHome(phone);

  // Whoever finds the phone sets its clock to when it was put away.
  await phone.show('hidden');
  await phone.context.clock.fastForward(60_000);
  // fastForward has moved the date on by a minute as well; this sets it back to the real time.
  // Judged by the date alone, the app would seem to have been away for hardly a moment.
  await phone.context.clock.setSystemTime(Date.now());
  await phone.page.getByTestId('app-cover').waitFor();
  // Not awaited yet, because the frames have to be watched while the app comes back. The promise
  // is awaited after the phone is shown again.
  const sights = phone.page.evaluate(async () => {
    const seen: boolean[] = [];
    const end = performance.now() + 1500;
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame);
      const home = document.querySelector('[role=tab]');
      // The tab may stay in the document while it is hidden, so its presence is not enough:
      // transparent or invisible counts as not there.
      const isThere = !!home?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      seen.push(isThere && !document.querySelector('[data-testid=app-cover]'));
    }
    return seen;
  });
  await phone.show('visible');
  // One frame with the home page in sight and no cover over it is enough to fail, even if the
  // passcode page follows at once.
  expect((await sights).includes(true)).toBe(false);
  await expect(passcodeField(phone)).toBeVisible();
  await expect(phone.page.getByTestId('app-cover')).toHaveCount(0);
});

test('a logout without a signal leaves only what the services have to hear, and tells them later', async ({
  phone,
  sandbox,
}) => {
  await signIn(phone, sandbox);
  await expectHome(phone);
  const { people, recipients, tasks } = await sandbox.world();
  const clients = Object.values(recipients).flatMap(({ record: { firstname, lastname, address } }) => [
    firstname,
    lastname,
    address.formatted_address,
  ]);
  // Tasks without a product are passed over. A missing note becomes an empty list, which flat()
  // removes.
  const medicines = Object.values(tasks).flatMap((task) =>
    'product' in task ? [task.product.full_name, task.note ?? []].flat() : [],
  );
  // Takes the first person of the world for the one who has signed in.
  const [me] = Object.values(people);
  const names = [...clients, ...medicines, me!.lastname, me!.phone_number];
  const left = async () => {
    const contents = await phone.contents();
    return names.filter((name) => contents.includes(String(name)));
  };
  // Proves that the search finds names while the carer is signed in. Without it, the empty result
  // after the logout would mean nothing.
  await expect.poll(async () => (await left()).length).toBeGreaterThan(names.length / 2);

  await phone.goOffline();
  await button(phone, 'View profile page').click();
  await button(phone, 'Log out').click();
  await phone.page.getByTestId('phone-number-input').waitFor();
  await expect.poll(left).toEqual([]);
  // Matches what looks like a JSON Web Token, which starts with eyJ. A match without hits gives
  // null, hence the empty list.
  const tokens = async () => (await phone.contents()).match(/eyJ[\w.-]{40,}/g) ?? [];
  // The two tokens have to stay for now, as the services have not heard of the logout yet. Names
  // and addresses are already gone.
  await expect.poll(tokens).toHaveLength(2);
  expect(await sandbox.requests('/oauth/logout')).toEqual([]);

  // The pending logout has to survive a restart without a signal, and the restart must not bring
  // the session back.
  await phone.killAndReopen();
  await phone.page.getByTestId('phone-number-input').waitFor();
  await phone.goOnline();
  // The status is undefined until a logout request has arrived, so the poll goes on until one is
  // answered with 204. Only then may the tokens disappear.
  await expect.poll(async () => (await sandbox.requests('/oauth/logout')).at(-1)?.status).toBe(204);
  await expect.poll(tokens).toEqual([]);
});

test('a forgotten passcode is replaced once the agency has reset it', async ({ phone, sandbox }) => {
  await signIn(phone, sandbox, tobias);
  await phone.createPasscode('1234');
  await expectHome(phone);
  await phone.killAndReopen();
  await button(phone, 'Forgot passcode').click();
  // The reset happens while the app already shows the way out for a forgotten passcode, so the app
  // has to learn of it when the button below is pressed.
  await sandbox.change({ people: { [await idOf(sandbox, tobias)]: { shouldResetPasscode: true } } });
  await button(phone, 'Create a new passcode').click();
  await phone.createPasscode('4321');
  await expectHome(phone);
  await phone.killAndReopen();
  await typeInto(passcodeField(phone), '4321');
  await expectHome(phone);
});

test('a sign-in that runs out in a visit costs the carer a code, and nothing recorded', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(lunch);
  // The check-in and the start of the note happen offline, so they are still unsent when the
  // sign-in is refused.
  await phone.goOffline();
  await day.checkIn();
  const report = new Report(day);
  await report.open();
  await report.openSection('Notes');
  await report.write('She ate');
  await day.endAccess();
  await sandbox.rule({ path: '/oauth/token', status: 400, body: { error: 'invalid_grant' } });
  await phone.goOnline();

  // It is asked for once nobody is writing.
  await expect.poll(async () => (await sandbox.requests('/oauth/token')).at(-1)?.status).toBe(400);
  await report.write(' well.');
  await report.submitNote();
  await expect(phone.page.getByText('Your session has expired.')).toBeVisible();
  // The app still knows who was signed in, so a code can be requested below without typing a
  // number.
  await expect(phone.page.getByText('Mara Ellison')).toBeVisible();
  // The rule would also refuse the new code, as that is exchanged at the same path.
  await sandbox.release();
  await button(phone, 'Send me a code').click();
  await phone.page.getByTestId('login-code-input').waitFor();
  await enterCode(phone, '000000');
  await expect(phone.page.getByText("Sorry, we couldn't log you in")).toBeVisible();
  await enterTextedCode(phone, sandbox);
  // One request came from the first sign-in and one from this one. The wrong code in between must
  // not cause a third.
  expect(await sandbox.requests('/oauth/challenge')).toHaveLength(2);
  await day.pass(30);
  await day.banner().tap();
  await day.finish();
  const note = { event_type: 'general_observation', note: 'She ate well.' };
  // The check-in and the note were recorded before the session was renewed and must arrive
  // nevertheless, ahead of the check-out.
  await day.hasDelivered(...eventsOf(lunch, checkIn, note, checkOut, completed));
});

test('another person replaces the session only when the carer says so', async ({ phone, sandbox }) => {
  await signIn(phone, sandbox);
  await expectHome(phone);
  await endSignIn(sandbox);
  await phone.killAndReopen();
  await button(phone, 'My phone number has changed').click();
  await sandbox.release();
  await askForCode(phone, tobias);
  await enterTextedCode(phone, sandbox, tobias);
  await expect(phone.page.getByText('Log out of Orvane?')).toBeVisible();
  // Entering the other person's code has not ended the old session yet; that takes the answer to
  // the question on the page.
  expect(await sandbox.requests('/oauth/logout')).toEqual([]);
  // More than one button may bear this name, and the last one belongs to the question that has
  // just opened.
  await button(phone, 'Log out').last().click();
  await expect(phone.page.getByText('Create a 4-digit passcode')).toBeVisible();
});

test('an inactive account can switch to another agency or log out', async ({ phone, sandbox }) => {
  await signIn(phone, sandbox);
  await expectHome(phone);
  const id = await idOf(sandbox, mara);
  await sandbox.change({ people: { [id]: { active: false } } });
  await phone.killAndReopen();
  await expect(phone.page.getByText('Your account is inactive.')).toBeVisible();

  // An answer that is still awaited would open the account at once.
  await phone.page.waitForLoadState('networkidle');
  // Active again in the services, while the page still shows the inactive account. The switch
  // below therefore starts from that page and can succeed.
  await sandbox.change({ people: { [id]: { active: true } } });
  await button(phone, 'Switch agency').click();
  await button(phone, 'Harbour Lane Care').click();
  await expect(phone.page.getByText('Successfully switched to Harbour Lane Care.')).toBeVisible();
  await expectHome(phone);

  await sandbox.change({ people: { [id]: { active: false } } });
  await phone.killAndReopen();
  await button(phone, 'Log out').click();
  await expect(phone.page.getByText('You have been logged out.')).toBeVisible();
  await expect(button(phone, 'Send me a code')).toBeVisible();
  // A second start shows that the logout is lasting and does not return to the inactive account.
  await phone.killAndReopen();
  await expect(button(phone, 'Send me a code')).toBeVisible();
});

test('an account that ends while a note is being written ends after the note', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit, report } = await Report.begin(day);
  await report.openSection('Notes');
  await report.write('She ate');
  await sandbox.change({ people: { [await idOf(sandbox, mara)]: { active: false } } });
  // After so long without a signal the app asks the services again.
  await phone.goOffline();
  // The account is already inactive here, but the app learns of it only after the time without a
  // signal.
  await day.pass(11);
  await phone.goOnline();
  await expect(phone.page.getByText('Your account has been set to inactive.')).toBeVisible();
  await report.write(' well.');
  await report.submitNote();
  await expect(phone.page.getByText('Your account is inactive.')).toBeVisible();
  const note = { event_type: 'general_observation', note: 'She ate well.' };
  // The reason belongs to the check-out and the completion, which the app submits by itself. The
  // check-in and the note are expected without it.
  const ended = { automatic_submission_reason: 'USER_MADE_INACTIVE' };
  await day.hasDelivered(
    ...eventsOf(visit, checkIn, note, { ...checkOut, ...ended }, { ...completed, ...ended }),
  );
});
