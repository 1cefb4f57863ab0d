import type { Action, Reducer } from 'redux';
import { isRecord } from '@/utils/isObject';
import type { Slice } from './entries';
import { formatVersion } from './formatVersion';
import { types, type RestoreSlicesAction } from './persistenceActions';
import { mayComeLate } from './storedState';
import { withoutRunningDownloads } from './withoutRunningDownloads';

export type Migration = (stored: Slice, version: number) => Promise<Slice> | Slice;

/** Runs on a slice's record before it is written and after it is read, for what may not lie in the clear. */
export interface Protection {
  beforeWrite(record: Slice): Promise<Slice>;
  afterRead(record: Slice): Promise<Slice>;
}

/**
 * What a slice holds: what a carer recorded and nobody else has until it is sent; who the carer is and what was chosen on
 * this phone; or what the services have, too.
 */
export type Contents = 'recorded' | 'chosen' | 'downloaded';

export interface Persistence {
  storageKey: string;
  contents: Contents;
  migrate?: Migration;
  protection?: Protection;
}

/** Stored members win, two levels deep, except where the reducer itself changed one on the restore action. */
function merge(before: Slice, reduced: Slice, stored: Slice): Slice {
  const merged = { ...reduced };
  for (const [member, value] of Object.entries(stored)) {
    if (member === '_persist' || reduced[member] !== before[member]) continue;
    const current = reduced[member];
    merged[member] = isRecord(current) && isRecord(value) ? { ...current, ...value } : value;
  }
  return merged;
}

interface Unrestored {
  _persist?: object;
  _missed?: Action[];
}

const storedSlice = (action: Action, storageKey: string) =>
  action.type === types.RESTORE_SLICES ? (action as RestoreSlicesAction).slices[storageKey] : undefined;

/** What happens to a slice before all of its stored state is back is repeated on that, in the same order. */
const repeatingMissed =
  <State extends object>(storageKey: string, persisted: Reducer<State>): Reducer<State> =>
  (state, action) => {
    if (!state || (state as Unrestored)._persist) return persisted(state, action);
    const missed = (state as Unrestored)._missed ?? [];
    const stored = storedSlice(action, storageKey);
    if (!stored) {
      const next = persisted(state, action);
      return next === state ? state : { ...next, _missed: [...missed, action] };
    }
    const next = missed.reduce(persisted, persisted(undefined, action));
    return stored.isPartial ? { ...next, _persist: undefined, _missed: missed } : next;
  };

/** Wraps a slice's reducer so that the slice is stored under the key and comes back at the next start. */
export function makePersistedReducer<State extends object>(
  storageKey: string,
  contents: Contents,
  reducer: (state: State | undefined, action: never) => State,
  migrate?: Migration,
  protection?: Protection,
): Reducer<State> & { persistence: Persistence } {
  const persisted: Reducer<State> = (state, action) => {
    const isForgotten = (action as Action).type === types.FORGET_DOWNLOADS && contents === 'downloaded';
    const next = reducer(isForgotten ? undefined : state, action as never);
    const stored = storedSlice(action, storageKey);
    if (stored) {
      const merged = merge(
        (state ?? next) as Slice,
        next as Slice,
        withoutRunningDownloads(stored.payload ?? {}),
      );
      return { ...merged, _persist: { version: formatVersion } } as never;
    }
    const marker = (state as Slice | undefined)?._persist;
    return marker && (next as Slice)._persist !== marker ? ({ ...next, _persist: marker } as never) : next;
  };
  const whole = mayComeLate(storageKey) ? repeatingMissed(storageKey, persisted) : persisted;
  return Object.assign(whole, { persistence: { storageKey, contents, migrate, protection } });
}
