/*
 * Runs `secureStorage` over a keychain kept in a map, to show that a token stored under the older
 * service ends up with the stricter access class. Entries are named by service and key, so one key
 * can lie under two services at once.
 */
import * as SecureStore from 'expo-secure-store';
import { secureStorage } from './secureStorage';

/** An iPhone's keychain: an item keeps the class that it was first written with. */
const mockKeychain = new Map<string, { value: string; access: unknown }>();
jest.mock('expo-secure-store', () => {
  const nameOf = (key: string, { keychainService = 'app' }) => `${keychainService}/${key}`;
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'once unlocked',
    getItemAsync: async (key: string, options: object) =>
      mockKeychain.get(nameOf(key, options))?.value ?? null,
    setItemAsync: async (
      key: string,
      value: string,
      options: { keychainAccessible?: unknown; keychainService?: string },
    ) => {
      // The class of an existing entry wins over the one asked for, so writing again under the old
      // service would leave the token as open as before.
      const { access = options.keychainAccessible } = mockKeychain.get(nameOf(key, options)) ?? {};
      mockKeychain.set(nameOf(key, options), { value, access });
    },
    deleteItemAsync: async (key: string, options: object) => void mockKeychain.delete(nameOf(key, options)),
  };
});

beforeEach(() => mockKeychain.clear());

test.each(['read', 'written'])(
  'what lay open to all before the first unlock does so no more once it is %s',
  async (how) => {
    mockKeychain.set('orvane/tokenv2', { value: 'a token', access: 'always' });
    if (how === 'written') await secureStorage.setItem('token', 'a token');
    expect(await secureStorage.getItem('token')).toBe('a token');
    const access = SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
    // Exactly one entry may remain: the new one, with the older copy deleted.
    expect([...mockKeychain.values()]).toEqual([{ value: 'a token', access }]);
  },
);
