import stateStorage from '@/services/disk/stateStorage';
import { copyPrefix, type Changes } from '@/services/disk/stateStorageTypes';
import { captureException } from '@/services/vendors/errorReporting';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { assembleSlice, changedEntries, salvage, slicePrefix, type Slice } from './entries';
import { firstCopyPrefix, fromFirstForm, isInFirstForm } from './firstForm';

const asidePrefix = 'aside:';

/** Where an entry is written a second time. Read only when the entry itself is damaged. */
export const copyOf = (key: string) => copyPrefix + key;

/** Older versions kept door codes' secrets among the clients' records: a copy must not bring them back to the disk. */
const withoutSecrets = (text: string) => text.replace(/("secret"\s*:\s*")[^"]*/g, '$1');

/**
 * The bulk of what is stored, and nothing that the first screen shows, is read behind it: the tasks, and of a long queue
 * all but the newest events. Whoever needs them awaits `everythingRestored`.
 */
const lateSlice = 'tasks';
const queue = 'eventSender';
const olderEvents = `${slicePrefix(queue)}buffer/older`;
const latePrefixes = [slicePrefix(lateSlice), `${olderEvents}:`];

export const mayComeLate = (storageKey: string) => storageKey === lateSlice || storageKey === queue;

let readAhead: Promise<Map<string, string>> | undefined;

const readFirstPart = () => stateStorage.readExcept([asidePrefix, copyPrefix, ...latePrefixes]);

/**
 * Begins to read at the start of the script: the device's storage answers while the app is being put together. Tells
 * whether somebody is signed in.
 */
export async function beginReading(): Promise<boolean> {
  readAhead = readFirstPart();
  // Who waits for it reads again.
  const entries = await readAhead.catch(() => undefined);
  return !!entries?.has('user/user/record:identity');
}

/** What lies on the device, with unreadable entries put aside instead of lost. */
export class StoredState {
  constructor(
    private readonly entries: Map<string, string>,
    private isComplete = true,
  ) {}

  /** What the first screen needs. */
  static async readFirstPart() {
    const entries = readAhead ?? readFirstPart();
    readAhead = undefined;
    return new StoredState(await entries, false);
  }

  async readRest() {
    const parts = await Promise.all(latePrefixes.map((prefix) => stateStorage.read(prefix)));
    for (const part of parts) part.forEach((text, key) => this.entries.set(key, text));
    this.isComplete = true;
  }

  /** Whether some of the slice is still to be read. */
  isPartial = (storageKey: string) =>
    !this.isComplete && (storageKey === lateSlice || (storageKey === queue && this.entries.has(olderEvents)));

  private textsUnder(prefix: string) {
    const texts = new Map<string, string>();
    this.entries.forEach((text, key) => {
      if (key.startsWith(prefix)) texts.set(key, text);
    });
    return texts;
  }

  /** Keeps a slice that could not be used where no later write reaches it. */
  putAside = (storageKey: string, error: unknown) =>
    putAside(this.textsUnder(slicePrefix(storageKey)), error);

  async slice(storageKey: string): Promise<Slice | undefined> {
    const texts = this.textsUnder(slicePrefix(storageKey));
    if (!texts.size) return undefined;
    const entries = new Map<string, unknown>();
    const damaged = new Map<string, string>();
    let failure: unknown;
    for (const [key, text] of texts) {
      try {
        entries.set(key, JSON.parse(text));
      } catch (error) {
        failure = error;
        const { items, damaged: lines } = salvage(text);
        damaged.set(key, lines.join('\n'));
        const copy = await readCopy(key);
        if (copy !== undefined) entries.set(key, copy);
        else if (items.length) entries.set(key, items);
      }
    }
    const isOld = isInFirstForm(storageKey, entries);
    const slice = assembleSlice(isOld ? fromFirstForm(entries) : entries);
    if ((failure || isOld) && !this.isPartial(storageKey)) {
      // Written anew as well, or every start would find and report the damage again.
      const { set } = changedEntries(storageKey, {}, slice);
      const remaining = new Set(set.map(([key]) => key));
      const gone = [...texts.keys()].filter((key) => !remaining.has(key));
      const oldCopies = this.textsUnder(firstCopyPrefix + slicePrefix(storageKey)).keys();
      const changes = { set, remove: [...gone, ...gone.map(copyOf), ...oldCopies] };
      if (failure) await putAside(damaged, failure, changes);
      else await stateStorage.write(changes);
    }
    return slice;
  }
}

async function readCopy(key: string): Promise<unknown> {
  const copies = await stateStorage.read(copyOf(key));
  try {
    return JSON.parse(copies.get(copyOf(key)) ?? '');
  } catch {
    return undefined;
  }
}

async function putAside(
  entries: Map<string, string>,
  error: unknown,
  changes: Changes = { set: [], remove: [] },
) {
  captureException(
    new ErrorWithContext('Stored entries could not be read', {
      keys: [...entries.keys()].slice(0, 20),
      error: String(error),
    }),
  );
  const time = new Date().toISOString();
  const aside = [...entries].map(([key, text]): [string, string] => [
    `${asidePrefix}${time}:${key}`,
    withoutSecrets(text),
  ]);
  await stateStorage.write({ set: [...changes.set, ...aside], remove: changes.remove });
}

/** The stored record of a slice as it lies on the device, not migrated. */
export const getPersistedReducerState = async (storageKey: string): Promise<Slice | undefined> =>
  new StoredState(await stateStorage.read(slicePrefix(storageKey))).slice(storageKey);

/** Removes what was put aside and all copies: after a logout nothing of the carer stays on the phone. */
export async function forgetCopies() {
  const keys = [
    ...(await stateStorage.read(asidePrefix)).keys(),
    ...(await stateStorage.read(copyPrefix)).keys(),
  ];
  if (keys.length) await stateStorage.write({ set: [], remove: keys });
  await stateStorage.scrub();
}
