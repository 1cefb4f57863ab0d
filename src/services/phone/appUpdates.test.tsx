/*
 * Follows the statuses that a look for updates reports, with the update service replaced by mocks.
 * One test goes through no update, a download, two looks at once and a failed check in turn, so it
 * also shows that each look leaves the way free for the next.
 */
import * as Updates from 'expo-updates';
import { downloadUpdate } from './appUpdates';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
}));

const manifest = { extra: { expoClient: { extra: { isMandatoryUpdate: true } } } };

async function look() {
  const statuses: string[] = [];
  const update = await downloadUpdate((status) => statuses.push(status));
  return { update, statuses };
}

test('a look for updates tells how it goes', async () => {
  const check = jest.mocked(Updates.checkForUpdateAsync);
  check.mockResolvedValue({ isAvailable: false } as never);
  const checking = 'Checking for update';
  // There is no update here either: toEqual treats an undefined property like a missing one.
  expect(await look()).toEqual({ statuses: [checking, 'Update ignored or not available'] });

  check.mockResolvedValue({ isAvailable: true } as never);
  jest.mocked(Updates.fetchUpdateAsync).mockResolvedValue({ manifest } as never);
  // The first look marks itself as running before it first waits, so the second, started in the
  // same breath, finds it busy.
  const [first, second] = await Promise.all([look(), look()]);
  expect(first).toEqual({
    update: { isMandatory: true },
    statuses: [checking, 'Downloading update', 'Update downloaded'],
  });
  expect(second).toEqual({ statuses: ['Sync in progress'] });

  check.mockRejectedValue(new Error('No connection'));
  expect(await look()).toEqual({ statuses: [checking, 'Unknown error occurred'] });
});
