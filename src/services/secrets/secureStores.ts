import * as SecureStore from 'expo-secure-store';
import type { SecureStore as Store } from './secureStoresTypes';

const storeWith = (options: SecureStore.SecureStoreOptions): Store => ({
  getItem: (key) => SecureStore.getItemAsync(key, options),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  deleteItem: (key) => SecureStore.deleteItemAsync(key, options),
});

/** Readable also while the phone is locked, never carried to another phone. */
export const primaryStore = storeWith({
  keychainAccessible: SecureStore.ALWAYS_THIS_DEVICE_ONLY,
  keychainService: 'orvane',
});

/** Where earlier versions kept their items. */
export const fallbackStore = storeWith({});
