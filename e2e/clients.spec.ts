/*
 * Checks what the phone keeps about clients and what a carer can find out about them at the door
 * or in a long list. The first tests search the whole of the stored state for the secret of a door
 * device, both after a normal sign-in and after a start with data in older formats. The others go
 * through the screens themselves, with the connection failing, lost and restored, and on a slowed
 * processor.
 */
import { changedEntries, type Slice } from '../src/state/persistence/entries';
import { Day } from './Day';
import { expect, test } from './fixtures';
import { typeInto, type Phone } from './Phone';

const secret = 'KVKFKRCPNZQUYMLX';
/**
 * The id is what should reach the storage and the secret is what shouldn't, so finding the id
 * shows that the device's record was there to be searched.
 */
const otp_device = { id: 'front-door', secret };

async function expectSecretToBeGone(phone: Phone) {
  await expect.poll(async () => JSON.stringify(await phone.stored())).not.toContain(secret);
  // Else there was nothing to look through.
  expect(JSON.stringify(await phone.stored())).toContain(otp_device.id);
}

test('no secret of a door code lies among the stored clients', async ({ phone, sandbox }) => {
  const { recipients } = await sandbox.world();
  const devices = Object.keys(recipients).map((id) => [id, { record: { otp_device } }]);
  // Every client gets the device before the sign-in, so already the first loading of clients
  // brings the secret to the phone.
  await sandbox.change({ recipients: Object.fromEntries(devices) });
  await phone.signIn();
  // Storage is written with a delay. Before that the secret is absent anyway, so the test waits
  // for the id first.
  await expect.poll(async () => JSON.stringify(await phone.stored())).toContain(otp_device.id);
  await expectSecretToBeGone(phone);
  // A restart reads the stored state and may write it again, so the search is repeated once the
  // app is up.
  await phone.killAndReopen();
  await phone.page.getByRole('tab').first().waitFor();
  await expectSecretToBeGone(phone);
});

// One version on each side of 8, where the place of the clients changed: version 7 has them under
// `user` with an empty `careRecipients`, version 9 under `careRecipients`.
for (const version of [7, 9]) {
  test(`what format version ${version} had left in the clear is taken away`, async ({ phone }) => {
    const _persist = { version };
    const residents = [{ id: 'nora', firstname: 'Nora', otp_device }];
    const slices: Record<string, Slice> =
      version < 8
        ? { user: { residents, _persist }, careRecipients: { residents: [], _persist } }
        : { careRecipients: { residents, _persist } };
    // Compared with an empty slice, everything counts as changed, so the app's own function
    // produces the complete set of entries to plant in the storage.
    const entries = Object.entries(slices).flatMap(([key, slice]) => changedEntries(key, {}, slice).set);
    await phone.reopenWithStored(Object.fromEntries(entries));
    await expectSecretToBeGone(phone);
  });
}

test('at the door: how to get in and what must be known, with a signal or without', async ({
  phone,
  sandbox,
}) => {
  await Day.begin(phone, sandbox, '07:25');
  await phone.open();
  const { page } = phone;
  const shows = (text: string) => expect(page.getByText(text).last()).toBeVisible();
  // The first sign-in on a weak signal: that there are no clients was never said.
  await sandbox.rule({ path: '/core/resident$', status: 503 });
  await phone.signIn();
  await page.getByRole('tab', { name: 'Clients' }).tap();
  // A failed loading must offer a retry and not look like a carer without clients.
  await shows("This couldn't be loaded. Please try again.");
  await sandbox.release();
  await page.getByRole('button', { name: 'Retry' }).tap();

  await page.getByText('Ivy Marlowe').tap();
  await shows("Ivy's next visit");
  await shows('Visited by Mara Ellison');
  await page.getByTestId('button-care-plan').tap();
  await shows('4 Orchard Rise, Kelbourne, KB3 7PT');
  await shows('Key safe by the back door.');
  await expect(page.getByRole('link', { name: 'Phone number, 020 7946 0141' })).toBeVisible();

  // From here three parts of the same record differ: allergies stay readable offline, while key
  // contacts and medical history each say that they are not available.
  await phone.goOffline();
  await page.getByTestId('allergies-link').tap();
  await shows('Penicillin: rash');
  await page.getByRole('tab', { name: 'Key contacts' }).tap();
  await shows('Not available offline');
  await page.getByRole('tab', { name: 'Clinical details' }).tap();
  await shows('Could not get medical history while offline.');
  await phone.goOnline();
  // Nothing is tapped after the signal returns; the open tab has to load the history by itself.
  await shows('Type 2 diabetes mellitus');
  await page.getByRole('tab', { name: 'Key contacts' }).tap();
  await shows('Ruth Marlowe');

  await page.getByTestId('Back').last().tap();
  await page.getByLabel('View About Me').last().tap();
  // The focus has to move to the new screen's heading, else a screen reader would stay where the
  // tap was.
  await expect(page.getByRole('heading', { name: 'Ivy Marlowe' }).last()).toBeFocused();
});

test.describe('200 clients', () => {
  test.use({ world: 'large' });

  test('are searched on a slow phone without losing a letter', async ({ phone }) => {
    await phone.signIn();
    await phone.page.getByRole('tab', { name: 'Clients' }).tap();
    await phone.page.getByRole('button', { name: 'View search page' }).tap();
    const field = phone.page.getByRole('searchbox');
    await field.waitFor();
    const session = await phone.context.newCDPSession(phone.page);
    // Makes the processor four times slower through Chromium's own protocol. It is set once the
    // field is there, so that it weighs on the typing and searching.
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await typeInto(field, 'lilian everly');
    await expect(phone.page.getByText('1 care recipient found')).toBeVisible();
    // Checked after the result has come, as a late redraw could put an older text back into the
    // field and drop letters.
    await expect(field).toHaveValue('lilian everly');
    // The list below the search may hold her row too.
    await phone.page.getByRole('button', { name: /Lilian Everly$/ }).tap();
    await expect(phone.page.getByRole('heading', { name: 'Lilian Everly' }).first()).toBeVisible();
  });
});
