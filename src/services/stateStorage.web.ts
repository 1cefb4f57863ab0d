import { createStore, promisifyRequest } from 'idb-keyval';
import { lastCopyOf, type StateStorage } from './stateStorageTypes';

let withStore: ReturnType<typeof createStore> | undefined;
const open = () => (withStore ??= createStore('state', 'entries'));

const stateStorage: StateStorage = {
  read: (prefix) =>
    open()('readonly', async (store) => {
      const range = prefix ? IDBKeyRange.bound(prefix, `${prefix}\uffff`) : undefined;
      const [keys, values] = await Promise.all([
        promisifyRequest(store.getAllKeys(range)),
        promisifyRequest(store.getAll(range)),
      ]);
      return new Map(keys.map((key, index) => [String(key), values[index]]));
    }),

  write: ({ set, remove, keepLast }) =>
    open()('readwrite', (store) => {
      const put = () => {
        for (const [key, value] of set) store.put(value, key);
        for (const key of remove) store.delete(key);
      };
      if (!keepLast.length) put();
      let left = keepLast.length;
      for (const key of keepLast) {
        const current = store.get(key);
        current.onsuccess = () => {
          if (current.result !== undefined) store.put(current.result, lastCopyOf(key));
          if (--left === 0) put();
        };
      }
      return promisifyRequest(store.transaction);
    }),
};

export default stateStorage;
