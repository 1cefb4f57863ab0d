import { changedEntries, type Slice } from '../src/state/persistence/entries';
import { expect, test } from './fixtures';
import type { Phone } from './Phone';

const secret = 'KVKFKRCPNZQUYMLX';
const otp_device = { id: 'front-door', secret };

async function expectSecretToBeGone(phone: Phone) {
  await expect.poll(async () => JSON.stringify(await phone.stored())).not.toContain(secret);
  // Else there was nothing to look through.
  expect(JSON.stringify(await phone.stored())).toContain(otp_device.id);
}

test('no secret of a door code lies among the stored clients', async ({ phone, sandbox }) => {
  const { recipients } = await sandbox.world();
  const devices = Object.keys(recipients).map((id) => [id, { record: { otp_device } }]);
  await sandbox.change({ recipients: Object.fromEntries(devices) });
  await phone.signIn();
  await expect.poll(async () => JSON.stringify(await phone.stored())).toContain(otp_device.id);
  await expectSecretToBeGone(phone);
  await phone.killAndReopen();
  await phone.page.getByRole('tab').first().waitFor();
  await expectSecretToBeGone(phone);
});

for (const version of [7, 9]) {
  test(`what format version ${version} had left in the clear is taken away`, async ({ phone }) => {
    const _persist = { version };
    const residents = [{ id: 'nora', firstname: 'Nora', otp_device }];
    const slices: Record<string, Slice> =
      version < 8
        ? { user: { residents, _persist }, careRecipients: { residents: [], _persist } }
        : { careRecipients: { residents, _persist } };
    const entries = Object.entries(slices).flatMap(([key, slice]) => changedEntries(key, {}, slice).set);
    await phone.reopenWithStored(Object.fromEntries(entries));
    await expectSecretToBeGone(phone);
  });
}
