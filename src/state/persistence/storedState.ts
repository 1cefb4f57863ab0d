import { captureException } from '@/services/errorReporting';
import stateStorage from '@/services/stateStorage';
import { lastCopyOf } from '@/services/stateStorageTypes';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { assembleSlice, slicePrefix, type Slice } from './entries';

const asidePrefix = 'aside:';

/** Older versions kept door codes' secrets among the clients' records: a copy must not bring them back to the disk. */
const withoutSecrets = (text: string) => text.replace(/("secret"\s*:\s*")[^"]*/g, '$1');

/**
 * The bulk of what is stored, and nothing that the first screen shows: this slice is read behind it. Whoever needs it
 * awaits `everythingRestored`.
 */
export const lateSlice = 'tasks';

let readAhead: Promise<Map<string, string>> | undefined;

const readFirstPart = () => stateStorage.readExcept(slicePrefix(lateSlice));

/** Begins to read at the start of the script: the device's storage answers while the app is being put together. */
export function beginReading() {
  readAhead = readFirstPart();
  // Who waits for it reads again.
  readAhead.catch(() => undefined);
}

/** What lies on the device, with unreadable entries put aside instead of lost. */
export class StoredState {
  /** By slice; also those of which only the last good copy is left. */
  private readonly keys = new Map<string, Set<string>>();

  private constructor(private readonly entries: Map<string, string>) {
    const copy = lastCopyOf('');
    for (const stored of entries.keys()) {
      const key = stored.startsWith(copy) ? stored.slice(copy.length) : stored;
      const storageKey = key.slice(0, key.indexOf('/'));
      const keys = this.keys.get(storageKey);
      if (keys) keys.add(key);
      else this.keys.set(storageKey, new Set([key]));
    }
  }

  static async read(prefix: string) {
    return new StoredState(await stateStorage.read(prefix));
  }

  /** All but the late slice. */
  static async readFirstPart() {
    const entries = readAhead ?? readFirstPart();
    readAhead = undefined;
    return new StoredState(await entries);
  }

  /** Keeps copies of entries that could not be used, where no later write reaches them. */
  async putAside(keys: string[], error: unknown, remove: string[] = []) {
    captureException(
      new ErrorWithContext('Stored entries could not be read', {
        keys: keys.slice(0, 20),
        error: String(error),
      }),
    );
    const time = new Date().toISOString();
    const set = keys.flatMap((key): [string, string][] => {
      const value = this.entries.get(key);
      return value === undefined ? [] : [[`${asidePrefix}${time}:${key}`, withoutSecrets(value)]];
    });
    await stateStorage.write({ set, remove });
  }

  keysOf = (storageKey: string) => [...(this.keys.get(storageKey) ?? [])];

  async slice(storageKey: string): Promise<Slice | undefined> {
    const unreadable: string[] = [];
    let failure: unknown;
    const parse = (key: string) => {
      for (const candidate of [key, lastCopyOf(key)]) {
        const text = this.entries.get(candidate);
        if (text === undefined) continue;
        try {
          return { content: JSON.parse(text) as unknown };
        } catch (error) {
          unreadable.push(candidate);
          failure = error;
        }
      }
      return undefined;
    };
    const slice = assembleSlice(storageKey, this.keysOf(storageKey), parse);
    // Removed as well, or every start would find and report them again.
    if (unreadable.length) await this.putAside(unreadable, failure, unreadable);
    return slice;
  }
}

/** The stored record of a slice as it lies on the device, not migrated. */
export const getPersistedReducerState = async (storageKey: string): Promise<Slice | undefined> =>
  (await StoredState.read(slicePrefix(storageKey))).slice(storageKey);

/** Removes what was put aside and the last good copies: after a logout nothing of the carer stays on the phone. */
export async function forgetCopies() {
  const keys = [
    ...(await stateStorage.read(asidePrefix)).keys(),
    ...(await stateStorage.read(lastCopyOf(''))).keys(),
  ];
  if (keys.length) await stateStorage.write({ set: [], remove: keys });
}
