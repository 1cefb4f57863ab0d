/*
 * Keeps text entries in the browser's IndexedDB, where both reads turn key ranges into one map and
 * all calls share the database handle that the first one makes.
 */
import { createStore, promisifyRequest } from 'idb-keyval';
import type { StateStorage } from './stateStorageTypes';

let withStore: ReturnType<typeof createStore> | undefined;
const open = () => (withStore ??= createStore('state', 'entries'));

/** Sorts behind every key with the prefix. */
const endOf = (prefix: string) => `${prefix}\uffff`;

const readRanges = (...ranges: (IDBKeyRange | undefined)[]) =>
  open()('readonly', async (store) => {
    // Keys and values come from two requests of the same transaction, both in key order, so they
    // belong together by index.
    const parts = await Promise.all(
      ranges.map(async (range): Promise<[string, string][]> => {
        const [keys, values] = await Promise.all([
          promisifyRequest(store.getAllKeys(range)),
          promisifyRequest(store.getAll(range)),
        ]);
        return keys.map((key, index) => [String(key), values[index]]);
      }),
    );
    return new Map(parts.flat());
  });

const stateStorage: StateStorage = {
  read: (prefix) => readRanges(prefix ? IDBKeyRange.bound(prefix, endOf(prefix)) : undefined),
  readExcept: (prefix) =>
    readRanges(IDBKeyRange.upperBound(prefix, true), IDBKeyRange.lowerBound(endOf(prefix))),

  write: ({ set, remove }) =>
    open()('readwrite', (store) => {
      for (const [key, value] of set) store.put(value, key);
      for (const key of remove) store.delete(key);
      // Waits for the commit, not for the single requests: if one of them fails, the transaction
      // aborts and the promise rejects.
      return promisifyRequest(store.transaction);
    }),
};

export default stateStorage;
