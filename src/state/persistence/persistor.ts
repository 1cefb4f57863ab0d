import type { Store } from 'redux';
import stateStorage from '@/services/disk/stateStorage';
import { captureException } from '@/services/vendors/errorReporting';
import { shareRun } from '@/utils/shareRun';
import { changedEntries, type Slice } from './entries';
import { formatVersion } from './formatVersion';
import { type Persistence } from './makePersistedReducer';
import { recordsAtRisk, restoreSlices } from './persistenceActions';
import { copyOf, StoredState } from './storedState';

/** Changes that follow each other at once are written together. */
const writeDelayInMs = 20;
const pauseAfterFailureInMs = 2000;

/** Nothing while what must not lie in the clear can't be kept elsewhere: the other slices are written all the same. */
async function protectedRecord({ protection }: Persistence, slice: Slice): Promise<Slice | undefined> {
  try {
    return protection ? await protection.beforeWrite(slice) : slice;
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

const isRecorded = ({ contents }: Persistence) => contents === 'recorded';

export interface Persistor {
  /**
   * Brings back what the first screen needs; rejects when the device's storage could not be read, and may be called
   * again.
   */
  restore(): Promise<void>;
  /** The same for the rest, and begins to write what changes. */
  restoreRest(): Promise<void>;
  isComplete(): boolean;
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
  type StoredSlice = (typeof slices)[number];
  const restored = new Set<StoredSlice>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let isFailing = false;
  let areAtRisk = false;
  let writing: Promise<void> = Promise.resolve();
  /** The write that has yet to look at the store: it holds whatever changes until then. */
  let next: Promise<void> | undefined;

  async function readSlice({ storageKey, migrate, protection }: Persistence, stored: StoredState) {
    const record = await stored.slice(storageKey);
    if (!record) return {};
    try {
      const readable = protection ? await protection.afterRead(record) : record;
      return { record, migrated: migrate ? await migrate(readable, formatVersion) : readable };
    } catch (error) {
      await stored.putAside(storageKey, error);
      return { record };
    }
  }

  /** An action whose reducer throws changes nothing: the next write would remove what lies on the device. */
  const isTakenOver = ({ name }: StoredSlice) =>
    !!(store.getState() as Record<string, Slice | undefined>)[name]?._persist;

  async function takeOver(stored: StoredState) {
    const wanted = slices.filter((slice) => !restored.has(slice));
    const records = await Promise.all(wanted.map((slice) => readSlice(slice, stored)));
    const parts = wanted.map(({ storageKey }, index) => ({
      [storageKey]: { payload: records[index]!.migrated, isPartial: stored.isPartial(storageKey) },
    }));
    store.dispatch(restoreSlices(Object.assign({}, ...parts)));
    // Or one that its reducer can't take would cost all others.
    if (!wanted.some(isTakenOver)) parts.forEach((part) => store.dispatch(restoreSlices(part)));
    for (const [index, slice] of wanted.entries()) {
      const { record } = records[index]!;
      if (stored.isPartial(slice.storageKey)) continue;
      if (record && !isTakenOver(slice)) {
        await stored.putAside(slice.storageKey, new Error('The stored state was not taken over'));
        store.dispatch(restoreSlices({ [slice.storageKey]: { isPartial: false } }));
      }
      slice.written = record ?? {};
      restored.add(slice);
    }
  }

  let stored: StoredState | undefined;

  const restore = shareRun(async () => {
    stored = await StoredState.readFirstPart();
    await takeOver(stored);
  });

  const beginWriting = shareRun(async () => {
    store.subscribe(schedule);
    schedule();
  });

  const restoreRest = shareRun(async () => {
    await restore();
    await beginWriting();
    await stored!.readRest();
    await takeOver(stored!);
    stored = undefined;
  });

  async function write(changed: StoredSlice[], state: Record<string, Slice>) {
    const written = new Map<StoredSlice, [seen: Slice, record: Slice]>();
    const set: [string, string][] = [];
    const remove: string[] = [];
    for (const slice of changed) {
      const present = state[slice.name] as Slice;
      const record = await protectedRecord(slice, present);
      if (!record) continue;
      const entries = changedEntries(slice.storageKey, slice.written, record);
      set.push(...entries.set);
      remove.push(...entries.remove);
      // Written twice, in case one gets damaged.
      if (isRecorded(slice)) {
        set.push(...entries.set.map(([key, text]): [string, string] => [copyOf(key), text]));
        remove.push(...entries.remove.map(copyOf));
      }
      written.set(slice, [present, record]);
    }
    if (set.length || remove.length) await stateStorage.write({ set, remove });
    written.forEach(([seen, record], slice) => Object.assign(slice, { seen, written: record }));
  }

  async function writeChanges() {
    const state = store.getState() as Record<string, Slice>;
    const changed = [...restored].filter(({ name, seen }) => state[name] !== seen);
    try {
      await write(changed, state);
    } catch (error) {
      // On a full phone there may be no room for a day's tasks, but for a check-in and whose it is.
      const small = changed.filter((slice) => isRecorded(slice) || slice.storageKey === 'user');
      if (small.length < changed.length) await write(small, state).catch(() => undefined);
      throw error;
    } finally {
      tellWhetherSafe(state);
    }
    if (slices.some((slice) => isRecorded(slice) && !restored.has(slice)))
      throw new Error('What was recorded can not be written before all of it is read');
  }

  /** Tells the carer while a record lies nowhere but in the memory of the app. */
  function tellWhetherSafe(state: Record<string, Slice>) {
    const isAtRisk = slices.some((slice) => isRecorded(slice) && slice.seen !== state[slice.name]);
    if (isAtRisk === areAtRisk) return;
    areAtRisk = isAtRisk;
    store.dispatch(recordsAtRisk(isAtRisk));
  }

  function flush() {
    clearTimeout(timer);
    clearTimeout(retry);
    timer = retry = undefined;
    if (!restored.size) return Promise.resolve();
    if (next) return next;
    // A logout must reach every slice at once. But nothing recorded waits for tasks that can't be read.
    const run = writing
      .then(() => restoreRest().catch(captureException))
      .then(() => {
        next = undefined;
        return writeChanges();
      });
    next = run;
    writing = run.then(() => void (isFailing = false), tryAgainLater);
    return run;
  }

  // What became of it is told where it is tried again.
  const writeNow = () => void flush().catch(() => undefined);

  function tryAgainLater(error: unknown) {
    if (!isFailing) captureException(error);
    isFailing = true;
    retry ??= setTimeout(writeNow, pauseAfterFailureInMs);
  }

  function schedule() {
    timer ??= setTimeout(writeNow, writeDelayInMs);
  }

  return { restore, restoreRest, isComplete: () => restored.size === slices.length, flush };
}
