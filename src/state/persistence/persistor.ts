import type { Store } from 'redux';
import { captureException } from '@/services/errorReporting';
import stateStorage from '@/services/stateStorage';
import { lastCopyOf } from '@/services/stateStorageTypes';
import { changedEntries, type Slice } from './entries';
import { formatVersion, type Persistence } from './makePersistedReducer';
import { restoreSlice } from './persistenceActions';
import { StoredState } from './storedState';

/** Slices that hold what a carer recorded: of their entries the last good copy is kept as well. */
const recorded = new Set(['eventSender', 'mediaSender', 'visit', 'inactiveOngoingVisits', 'shifts']);

/** Changes that follow each other at once are written together. */
const writeDelayInMs = 20;

/** Nothing while what must not lie in the clear can't be kept elsewhere: the other slices are written all the same. */
async function protectedRecord({ protection }: Persistence, slice: Slice): Promise<Slice | undefined> {
  try {
    return protection ? await protection.beforeWrite(slice) : slice;
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

export interface Persistor {
  /** Brings back every stored slice; rejects when the device's storage could not be read, and may be called again. */
  restore(): Promise<void>;
  /** Writes every pending change now and answers when that is done. */
  flush(): Promise<void>;
}

export function createPersistor(store: Store, persistedSlices: Record<string, Persistence>): Persistor {
  const slices = Object.entries(persistedSlices).map(([name, persistence]) => ({
    name,
    ...persistence,
    /** The slice as last taken from the store, and the record that lies on the device. */
    seen: undefined as Slice | undefined,
    written: {} as Slice,
  }));
  let restoring: Promise<void> | undefined;
  let isRestored = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();

  async function readSlice({ storageKey, migrate, protection }: Persistence, stored: StoredState) {
    const record = await stored.slice(storageKey);
    if (!record) return {};
    try {
      const readable = protection ? await protection.afterRead(record) : record;
      return { record, migrated: migrate ? await migrate(readable, formatVersion) : readable };
    } catch (error) {
      await stored.putAside(stored.keysOf(storageKey), error);
      return { record };
    }
  }

  async function restoreAll() {
    const stored = await StoredState.read();
    // Migrations may read each other's entries, so nothing is written before every slice is back.
    const records = await Promise.all(slices.map((slice) => readSlice(slice, stored)));
    slices.forEach((slice, index) => {
      slice.written = records[index]?.record ?? {};
      store.dispatch(restoreSlice(slice.storageKey, records[index]?.migrated));
    });
    isRestored = true;
    store.subscribe(schedule);
    schedule();
  }

  async function writeChanges() {
    const state = store.getState() as Record<string, Slice>;
    const changed = slices.filter(({ name, seen }) => state[name] !== seen);
    const written = new Map<(typeof slices)[number], [seen: Slice, record: Slice]>();
    const set: [string, string][] = [];
    const remove: string[] = [];
    const keepLast: string[] = [];
    for (const slice of changed) {
      const present = state[slice.name] as Slice;
      const record = await protectedRecord(slice, present);
      if (!record) continue;
      const entries = changedEntries(slice.storageKey, slice.written, record);
      set.push(...entries.set);
      remove.push(...entries.remove);
      if (recorded.has(slice.storageKey)) {
        keepLast.push(...entries.set.map(([key]) => key));
        remove.push(...entries.remove.map(lastCopyOf));
      }
      written.set(slice, [present, record]);
    }
    if (set.length || remove.length) await stateStorage.write({ set, remove, keepLast });
    written.forEach(([seen, record], slice) => Object.assign(slice, { seen, written: record }));
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (!isRestored) return Promise.resolve();
    const run = writing.then(writeChanges);
    writing = run.catch(() => undefined);
    return run;
  }

  function schedule() {
    timer ??= setTimeout(() => {
      flush().catch((error) => {
        captureException(error);
        // The changes are still in the store: they are written with the next ones, or after a pause.
        timer ??= setTimeout(() => void flush().catch(captureException), 1000);
      });
    }, writeDelayInMs);
  }

  return {
    restore: () =>
      (restoring ??= restoreAll().catch((error) => {
        restoring = undefined;
        throw error;
      })),
    flush,
  };
}
