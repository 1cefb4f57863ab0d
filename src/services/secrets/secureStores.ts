import * as SecureStore from 'expo-secure-store';
import type { SecureStore as Store } from './secureStoresTypes';

const storeWith = (options: SecureStore.SecureStoreOptions): Store => ({
  getItem: (key) => SecureStore.getItemAsync(key, options),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  deleteItem: (key) => SecureStore.deleteItemAsync(key, options),
});

/**
 * Readable also while the phone is locked, but not before its first unlock, and never carried to another phone. An
 * iPhone keeps the class that an item was first written with: hence a service of its own.
 */
export const primaryStore = storeWith({
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  keychainService: 'orvane.unlocked',
});

/** Where earlier versions kept their items, the latest first. */
export const olderStores = [storeWith({ keychainService: 'orvane' }), storeWith({})];
