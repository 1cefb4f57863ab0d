/*
 * Checks where links, the back button and the profile lead: signed in, signed out and behind the
 * passcode. A link is handed over as the one that launched the app, so the app is started anew to
 * follow the next. Small helpers find tabs, headings and buttons by their accessible names, which
 * ties the checks to the language in use. Working sign-in links are built from tokens and codes
 * that the sandbox gives out, and the last test measures a change of language by the texts on the
 * screen.
 */
import german from '../src/i18n/tables/de';
import { englishTexts as english } from '../test/englishTexts';
import { Day } from './Day';
import { expect, test } from './fixtures';
import { typeInto, type Phone } from './Phone';
import type { SandboxControl } from './SandboxControl';

/**
 * National numbers without the leading zero: '+44' goes in front for the service and '0' for the
 * phone's input.
 */
const [mara, tobias] = ['7400123456', '7400123457'];

/** The browser cannot receive the app's own links; it hands one on as that of the launch. */
const by = (link: string) => `/?link=${encodeURIComponent(link)}`;

const tab = (phone: Phone, name: string) => phone.page.getByRole('tab', { name });
const heading = (phone: Phone, name: string) => phone.page.getByRole('heading', { name }).first();
const button = (phone: Phone, name: string) => phone.page.getByRole('button', { name });
const reopenBy = (phone: Phone, link: string) => phone.killAndReopen(by(link));

const germanTexts = new Set<string>(Object.values(german));
/**
 * Texts that read the same in both languages are left out, or they would count as English on a
 * German screen.
 */
const englishTexts = new Set<string>(Object.values(english).filter((text) => !germanTexts.has(text)));

/** The texts on the screen that only the English app has. */
async function textsInEnglish(phone: Phone) {
  const lines = (await phone.page.locator('body').innerText()).split('\n');
  return lines.filter((line) => englishTexts.has(line));
}

/**
 * Signs in without the app, and in this order: the challenge comes first, then the sandbox is
 * asked for the code, which serves as the password for the token.
 */
async function accessToken(sandbox: SandboxControl, phoneNumber: string): Promise<string> {
  const ask = async (path: string, body: object) => {
    const response = await fetch(`${sandbox.url}/core/oauth/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ client_id: 'link', ...body }),
    });
    return response.json();
  };
  const username = `+44${phoneNumber}`;
  await ask('challenge', { phone_number: username });
  const answer = await ask('token', {
    grant_type: 'password',
    username,
    password: await sandbox.code(username),
    policies: ['agency:visits:list'],
    permissions_format: 'expanded',
  });
  return answer.access_token;
}

test('each link opens its screen', async ({ phone, sandbox }) => {
  test.slow();
  const day = await Day.begin(phone, sandbox, '12:00');
  await phone.signIn();
  await expect(tab(phone, 'Visits')).toBeVisible();
  const [client] = Object.values(day.world.recipients);
  const { id, firstname, lastname } = client!.record;

  const openTab = async (link: string, name: string) => {
    await reopenBy(phone, link);
    await expect(tab(phone, name)).toHaveAttribute('aria-selected', 'true');
  };
  await openTab('orvane://log', 'Log');
  await openTab('orvane://care-recipients', 'Clients');
  // 'someday' is no date; the link still opens Visits, at today.
  await openTab('orvane://visits/someday', 'Visits');
  await expect(heading(phone, 'Today')).toBeVisible();

  const openPage = async (link: string, title: string) => {
    await reopenBy(phone, link);
    await expect(heading(phone, title)).toBeVisible();
  };
  // In the second link, 01:00 on 14 May at +14:00 is 11:00 UTC on 13 May, still Wednesday for the
  // carer. Reading the date off the text would open Thursday.
  await openPage('orvane://visits/2026-05-13', 'Wednesday');
  // A moment of tomorrow, written where it is the day after.
  await openPage('orvane://visits/2026-05-14T01:00:00+14:00', 'Wednesday');
  await openPage('orvane://a1/absences/b1', 'Time off');
  await openPage('orvane://a1/notifications/n1', 'Notification');
  await openPage(`orvane://recipients/${id}`, `${firstname} ${lastname}`);
  await phone.shot('client');

  // The browser's back button does what the header's does, and a link is followed once.
  await phone.page.goBack();
  await expect(tab(phone, 'Visits')).toHaveAttribute('aria-selected', 'true');
  // If the link were still in force, the reload would open the client's page again.
  await phone.page.reload();
  await expect(tab(phone, 'Visits')).toHaveAttribute('aria-selected', 'true');
});

test('signed out, only sign-in links lead on', async ({ phone, sandbox }) => {
  await phone.open(by('orvane://log'));
  await expect(phone.page.getByText('You must be logged-in')).toHaveCount(1);
  await reopenBy(phone, `orvane://login?token=${await accessToken(sandbox, mara)}`);
  await expect(tab(phone, 'Clients')).toBeVisible();
  await expect(phone.page.getByText("You're signed in as Mara Ellison.")).toBeVisible();

  // Somebody else's link takes nobody's session without asking.
  await reopenBy(phone, `orvane://login?token=${await accessToken(sandbox, tobias)}`);
  await expect(phone.page.getByText('Log out of Orvane?')).toBeVisible();
  await phone.shot('popup');
  await button(phone, 'Cancel').click();
  // The profile shows whose session is left after Cancel: still the first carer's.
  await button(phone, 'View profile page').click();
  await expect(heading(phone, 'Mara Ellison')).toBeVisible();
});

test('the link of a text message signs in, also when it has to start the app', async ({ phone, sandbox }) => {
  // agencyId is declared below, which works as this function is first called after that line has
  // run. The token is base64 of code and agency, in the form '123456|a1', and is URL-encoded
  // because base64 may contain +, / and =.
  const signInLink = async () => {
    const code = await sandbox.code(`+44${mara}`);
    return `https://app.orvane.example/login?token=${encodeURIComponent(btoa(`${code}|${agencyId}`))}`;
  };
  const [agencyId] = Object.keys((await sandbox.world()).agencies);
  // Nobody has asked for a code on this phone.
  await phone.open(by(`https://app.orvane.example/login?token=${encodeURIComponent(btoa('123456|a1'))}`));
  await expect(phone.page.getByText("This link can't sign you in on its own.")).toBeVisible();

  await typeInto(phone.page.getByTestId('phone-number-input'), `0${mara}`);
  await button(phone, 'Send me a code').click();
  // Waits until the app has asked for a code, as signInLink reads it from the sandbox and would
  // otherwise come too early.
  await phone.page.getByTestId('login-code-input').waitFor();
  await reopenBy(phone, await signInLink());
  await expect(tab(phone, 'Visits')).toBeVisible();
  // What was stored under this name while the code was awaited must be gone after sign-in. The
  // poll allows for storage being cleared a little later than the tab shows.
  await expect.poll(() => phone.contents()).not.toContain('numberOfCode');
});

test('behind the passcode a link waits, and nothing leads past it', async ({ phone, sandbox }) => {
  await phone.open();
  await phone.signIn(tobias);
  await phone.createPasscode('1234');
  await expect(tab(phone, 'Clients')).toBeVisible();

  const [client] = Object.values((await sandbox.world()).recipients);
  const { id, firstname, lastname } = client!.record;
  await reopenBy(phone, `orvane://recipients/${id}`);
  const passcode = phone.page.getByTestId('passcode-input');
  await expect(passcode).toBeVisible();
  // Going back must not uncover the pages behind the passcode, and the link must still be
  // remembered afterwards, as the client's heading shows at the end.
  await phone.page.goBack();
  await expect(passcode).toBeVisible();
  await expect(tab(phone, 'Clients')).toBeHidden();
  await typeInto(passcode, '1234');
  await expect(heading(phone, `${firstname} ${lastname}`)).toBeVisible();
});

test('the profile changes the language, switches the agency and logs out', async ({ phone }) => {
  await phone.open();
  await phone.signIn();
  await expect(tab(phone, 'Notifications')).toBeVisible();
  await phone.shot('home');
  await button(phone, 'View profile page').click();
  // Shows first that the measure works: without English lines found here, the empty list in German
  // would prove nothing.
  await expect.poll(async () => (await textsInEnglish(phone)).length).toBeGreaterThan(10);
  await phone.page.getByRole('combobox', { name: 'Language' }).click();
  await phone.page.getByRole('radio', { name: 'Deutsch' }).click();
  await expect(heading(phone, 'Persönliche Angaben')).toBeVisible();
  await expect.poll(() => textsInEnglish(phone)).toEqual([]);
  await phone.shot('profile');

  await phone.killAndReopen();
  await expect(tab(phone, 'Klienten')).toBeVisible();
  await expect.poll(() => textsInEnglish(phone)).toEqual([]);
  await phone.shot('home-in-german');
  await button(phone, 'Profil ansehen').click();
  // Found by role alone, since its label is now German.
  await phone.page.getByRole('combobox').click();
  await phone.page.getByRole('radio', { name: 'English' }).click();
  await expect(heading(phone, 'Personal details')).toBeVisible();

  await button(phone, 'Switch agency').click();
  await button(phone, 'Harbour Lane Care').click();
  await expect(tab(phone, 'Clients')).toBeVisible();
  await button(phone, 'View profile page').click();
  await expect(phone.page.getByText('Harbour Lane Care', { exact: true }).last()).toBeVisible();
  await button(phone, 'Log out').click();
  await expect(button(phone, 'Send me a code')).toBeVisible();
});
