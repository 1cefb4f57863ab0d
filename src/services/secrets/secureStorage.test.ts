/*
 * Checks how `secureStorage` moves items between the primary store and an older one, and what
 * callers learn when a store fails. Items are planted directly in the stores, under the key with
 * its `v2` ending.
 */
import { secureStorage } from './secureStorage';
import { olderStores, primaryStore } from './secureStores';

const [fallbackStore] = olderStores as [typeof primaryStore];

const failing = () => Promise.reject(new Error('locked'));

afterEach(() => jest.restoreAllMocks());

test('an item of an earlier version is taken over, and gone for good once deleted', async () => {
  await fallbackStore.setItem('passcodev2', 'old');
  // Reading also moves the item: it is written to the primary store first, and only then deleted
  // from the older one.
  expect(await secureStorage.getItem('passcode')).toBe('old');
  expect(await primaryStore.getItem('passcodev2')).toBe('old');
  expect(await fallbackStore.getItem('passcodev2')).toBeNull();
  await secureStorage.deleteItem('passcode');
  expect(await secureStorage.getItem('passcode')).toBeNull();
});

test('a store that can not be read is not taken for an empty one, nor is an outdated copy for the item', async () => {
  expect(await secureStorage.getItem('token')).toBeNull();
  await secureStorage.setItem('token', 't');
  await fallbackStore.setItem('tokenv2', 'outdated');
  jest.spyOn(primaryStore, 'getItem').mockImplementation(failing);
  await expect(secureStorage.getItem('token')).rejects.toThrow('locked');
});

test('failures of writing and deleting reach the caller', async () => {
  jest.spyOn(primaryStore, 'setItem').mockImplementation(failing);
  jest.spyOn(primaryStore, 'deleteItem').mockImplementation(failing);
  await fallbackStore.setItem('tokenv2', 'old');
  // A failed write leaves the older copy in place, as it may be the only one.
  await expect(secureStorage.setItem('token', 't')).rejects.toMatchObject({
    message: 'Error saving key',
    context: { key: 'token', message: 'locked' },
  });
  await expect(secureStorage.deleteItem('token')).rejects.toThrow('locked');
  // The primary store's failure doesn't keep the deletion from reaching the older store.
  expect(await fallbackStore.getItem('tokenv2')).toBeNull();
});
