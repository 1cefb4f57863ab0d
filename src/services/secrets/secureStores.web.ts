import { createStore, del, get, set } from 'idb-keyval';
import type { SecureStore } from './secureStoresTypes';

// The browser serves development and tests: it has no secure store, and nothing real is kept here.
function storeNamed(name: string): SecureStore {
  let store: ReturnType<typeof createStore> | undefined;
  const open = () => (store ??= createStore(name, 'items'));
  return {
    getItem: async (key) => (await get<string>(key, open())) ?? null,
    setItem: (key, value) => set(key, value, open()),
    deleteItem: (key) => del(key, open()),
  };
}

export const primaryStore = storeNamed('secure');
export const olderStores = [storeNamed('secureFallback')];
