/*
 * Keeps the entries in an IndexedDB object store that is opened at the first use and then shared
 * by reads and writes. Both kinds of read turn prefixes into key spans and merge what the spans
 * hold into one map; a write puts all its changes into one transaction.
 */
import { createStore, promisifyRequest } from 'idb-keyval';
import { spanOf, spansExcept, type StateStorage } from './stateStorageTypes';

let withStore: ReturnType<typeof createStore> | undefined;
const open = () => (withStore ??= createStore('state', 'entries'));

const readSpans = (spans: [string, string][]) =>
  open()('readonly', async (store) => {
    const parts = await Promise.all(
      spans.map(async ([from, end]): Promise<[string, string][]> => {
        // The start belongs to the span, the end does not.
        const span = IDBKeyRange.bound(from, end, false, true);
        // Both lists come in key order from the same transaction, so equal indexes belong
        // together.
        const [keys, values] = await Promise.all([
          promisifyRequest(store.getAllKeys(span)),
          promisifyRequest(store.getAll(span)),
        ]);
        return keys.map((key, index) => [String(key), values[index]]);
      }),
    );
    return new Map(parts.flat());
  });

const stateStorage: StateStorage = {
  read: (prefix) => readSpans([spanOf(prefix)]),
  readExcept: (prefixes) => readSpans(spansExcept(prefixes)),

  write: ({ set, remove }) =>
    open()('readwrite', (store) => {
      for (const [key, value] of set) store.put(value, key);
      for (const key of remove) store.delete(key);
      // Waits for the whole transaction, so a failure undoes the puts as well as the deletes and
      // rejects the promise.
      return promisifyRequest(store.transaction);
    }),

  // A browser tidies its files by itself.
  scrub: async () => undefined,
};

export default stateStorage;
