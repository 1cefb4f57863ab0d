/*
 * Checks what the app passes on to the vendors' clients for analytics, error reports, monitoring,
 * support and feature flags. The first test gives the app keys, collects whatever these clients
 * are handed during a full visit with errors on the way, and searches it for private texts taken
 * from the sandbox's world and from the test's own entries. The second leaves the keys out and
 * expects neither the clients' code nor requests to them. Collecting has to start before the
 * sign-in, or the first messages would be missed.
 */
import { AgencyPermissions, RecipientPermissionTemplate } from '../src/domain/permissions';
import type { World } from '../sandbox/world';
import { changeSettings } from './changeSettings';
import { Day } from './Day';
import { expect, test } from './fixtures';
import { MedicationRound } from './MedicationRound';
import { typeInto, type Phone } from './Phone';

const keys = {
  ENV: 'staging',
  SENTRY_DSN: 'https://key@reports.test/1',
  SEGMENT_ANDROID_KEY: 'a',
  SEGMENT_IOS_KEY: 'b',
  DATADOG_CLIENT_TOKEN: 'c',
  DATADOG_APPLICATION_ID: 'd',
  INTERCOM_APP_ID: 'e',
  INTERCOM_ANDROID_KEY: 'f',
  CONFIG_CAT_KEY: 'configcat-proxy/sandbox',
};

interface Handed {
  kind: string;
  text: string;
}

/** Gives the app the vendors' keys, and keeps what their clients are handed from then on. */
async function watchClients(phone: Phone): Promise<Handed[]> {
  const { context } = phone;
  const handed: Handed[] = [];
  await changeSettings(phone, keys);
  // Clients that know phones only have stand-ins in the browser.
  context.on('console', (message) => {
    // A console line such as "analytics.track {...}" is split into its kind and the rest, line
    // breaks included. Other messages do not match, leave both undefined and are skipped.
    const [, kind, text] = /^((?:analytics|monitoring|support)\.\w+) (.*)$/s.exec(message.text()) ?? [];
    if (kind && text) handed.push({ kind, text });
  });
  await context.route('https://reports.test/**', async (route) => {
    const text = route.request().postData() ?? '';
    // An error report consists of several lines of JSON, so the m flag lets the pattern find the
    // first line that starts with a type. A report of type event is kept as errors.event.
    const [, kind] = /^\{"type":"(\w+)"/m.exec(text) ?? [];
    handed.push({ kind: `errors.${kind}`, text });
    // Answered here, so that no report leaves the browser and the client takes it as delivered.
    await route.fulfill({ json: {} });
  });
  return handed;
}

/** Every text and number in a value. */
function contents(value: unknown): string[] {
  // Arrays and objects are searched to any depth, and missing values are dropped rather than
  // turned into the word "null".
  if (value === null || value === undefined) return [];
  return typeof value === 'object' ? Object.values(value).flatMap(contents) : [String(value)];
}

/** What the services know of people: names, numbers, places and every text that somebody wrote. */
function privateTexts({ people, recipients, tasks }: World): string[] {
  const clients = Object.values(recipients);
  const families = clients.flatMap(({ familyMembers }) => familyMembers);
  // Names, numbers and places are picked field by field. From everything else only texts with a
  // space are taken, as single words such as ids may rightly turn up in a report. Medicine names
  // can be single words too and are therefore added separately.
  return [
    ...[...Object.values(people), ...families].flatMap(({ firstname, lastname, phone_number, email }) =>
      contents([firstname, lastname, phone_number, email]),
    ),
    ...clients.flatMap(({ record: { firstname, lastname, address } }) =>
      contents([firstname, lastname, address.coordinates]),
    ),
    ...contents([clients, tasks]).filter((text) => text.includes(' ')),
    ...Object.values(tasks).flatMap((task) => ('product' in task ? contents(task.product.vtm_name) : [])),
  ];
}

/** Matches each text where it stands by itself, not in the middle of an id or a time. */
const anyOf = (texts: string[]) =>
  new RegExp(`(?<![\\w.-])(${texts.map((text) => text.replace(/\W/g, '\\$&')).join('|')})(?![\\w-])`);

test('a whole visit tells the services that watch over the app nothing private', async ({
  phone,
  sandbox,
}) => {
  const handed = await watchClients(phone);
  const day = await Day.begin(phone, sandbox, '12:35');
  const lunch = day.visit('Ivy', '12:30');
  const { agency_id, care_recipient_id: ivy, caregivers } = lunch;
  // These permissions bring the passcode, the phone's position and the door code into the visit,
  // so that there is something private to leak.
  const membership = {
    permissions: { [AgencyPermissions.PASSCODE_VIEW]: true },
    recipients: {
      [ivy]: {
        [RecipientPermissionTemplate.VISIT_WITH_GEO]: true,
        [RecipientPermissionTemplate.VISIT_WITH_OTP]: true,
      },
    },
  };
  await sandbox.change({
    people: { [caregivers[0]!.id]: { memberships: { [agency_id]: membership } } },
    recipients: { [ivy]: { record: { otp_device: { id: 'hall', secret: 'KVKFKRCPNZQUYMLX' } } } },
  });
  const { coordinates } = day.world.recipients[ivy]!.record.address;
  // Puts the phone at the client's address, whose coordinates are among the private texts.
  await phone.context.setGeolocation({ ...coordinates, accuracy: 20 });
  const [passcode, doorCode] = ['8351', '730264'] as const;
  const [note, doseNote] = ['Her daughter had cooked already.', 'A headache since noon.'] as const;

  await phone.signIn();
  await phone.createPasscode(passcode);
  await day.open(lunch);
  await day.page.getByTestId('Check in').tap();
  await typeInto(day.page.getByPlaceholder('Enter code'), doorCode);
  await day.page.getByText('Checked in at').waitFor();

  // The app is opened again by a link that signs in, then by one to somebody else's client.
  const tokens = (await phone.contents()).match(/eyJ[\w.-]{40,}/g)!;
  for (const link of [`orvane://login?token=${tokens[0]}`, 'orvane://recipients/somebody']) {
    await phone.killAndReopen(`/?link=${encodeURIComponent(link)}`);
    await typeInto(day.page.getByTestId('passcode-input'), passcode);
    // A question may lie over it.
    await day.banner().waitFor({ state: 'attached' });
  }
  // The client may be known at her other agency.
  await day.page.getByText('This client isn’t with Willowbrook Home Care').waitFor();
  await day.page.getByTestId('popup-close').tap();

  await day.banner().tap();
  await day.page.getByTestId('visit-single-tasks-list-item').tap();
  const round = new MedicationRound(day);
  await round.open();
  await round.begin('Paracetamol');
  await round.answer('Medication fully taken');
  await round.finish(doseNote);
  await day.back();
  await day.back();

  // The service refuses the check-out, and the note with it.
  await sandbox.rule({ path: '/collect$', status: 400, body: { message: 'Not valid' }, times: 1 });
  await day.checkOut();
  await typeInto(day.page.getByPlaceholder('Enter code'), doorCode);
  await typeInto(day.page.getByTestId('the note text input'), note);
  await day.button('Submit note').tap();
  await day.page.getByText('Checked out at').waitFor();
  await day.submitReport();
  await day.page.getByText('Your report has been successfully submitted.').waitFor();
  await day.button('View profile page').tap();
  await day.button('Log out').tap();

  // A part of the app that can't be fetched ends it.
  await phone.context.route('**/CountryPicker-*.js', (route) => route.abort());
  await day.page.getByLabel('Select country').tap();
  await day.page.getByText('Oops, something went wrong').waitFor();

  // Flag requests go to the sandbox rather than through the console, so they are fetched from
  // there and searched like the rest.
  for (const { path, query, body } of await sandbox.requests('^/flags/')) {
    handed.push({ kind: 'flags.request', text: JSON.stringify({ path, query, body }) });
  }
  const reports = () => handed.filter(({ kind }) => kind === 'errors.event').map(({ text }) => text);
  // Exactly two errors are expected, in the order they were provoked: the refused check-out and
  // the missing module. Reports are sent in the background, hence the poll.
  await expect
    .poll(reports)
    .toEqual([
      expect.stringMatching(/The service refused an event.*"event_type":"check_out"/s),
      expect.stringMatching(/Loading module .*CountryPicker.*"Analytics track"/s),
    ]);
  // The complete list of kinds proves that the clients were really at work. If one had stayed
  // silent, finding nothing private in it would prove nothing.
  expect([...new Set(handed.map(({ kind }) => kind))].sort()).toEqual([
    ...['analytics.group', 'analytics.identify', 'analytics.reset', 'analytics.track'],
    ...['errors.event', 'errors.session', 'flags.request'],
    ...['monitoring.addFeatureFlagEvaluation', 'monitoring.recordSpan'],
    ...['monitoring.setAttributes', 'monitoring.setUser'],
    ...['support.close', 'support.initialize', 'support.logIn', 'support.logOut'],
  ]);

  const [signIn] = await sandbox.requests('/oauth/token$');
  // The texted code was sent as the password of the first token request.
  const { password: code } = signIn!.body as { password: string };
  const secrets = anyOf([...privateTexts(day.world), ...tokens, code, passcode, doorCode, note, doseNote]);
  // A check of the pattern itself: it has to find something in the world, where the private texts
  // come from. A passcode such as 8351 counts only by itself, not as part of a longer id or after
  // a decimal point.
  expect(secrets.test(JSON.stringify(day.world))).toBe(true);
  expect(handed.filter(({ text }) => secrets.test(text))).toEqual([]);
});

test("without their keys the vendors' clients are not even loaded", async ({ phone, sandbox }) => {
  const addresses: string[] = [];
  const scripts: Promise<string>[] = [];
  phone.context.on('response', (response) => {
    addresses.push(response.url());
    // The text is requested as soon as the script arrives, while the page still has it, and
    // awaited at the end.
    if (response.request().resourceType() === 'script') scripts.push(response.text());
  });
  await phone.signIn();
  await phone.page.getByRole('button', { name: 'View profile page' }).tap();
  await phone.page.getByRole('button', { name: 'Log out' }).tap();
  await phone.page.getByTestId('phone-number-input').waitFor();
  // Listening began before the sign-in. What is left are addresses outside the sandbox, or within
  // it those for flags; both lists have to be empty.
  expect(addresses.filter((url) => !url.includes(sandbox.url) || url.includes('/flags/'))).toEqual([]);
  expect((await Promise.all(scripts)).filter((script) => /sentry|configcat/.test(script))).toEqual([]);
});
