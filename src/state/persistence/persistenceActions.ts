import type { Slice } from './entries';

export const types = { RESTORE_SLICE: 'RESTORE_SLICE' } as const;

/**
 * Carries what was stored under a key to the reducers; nothing when there was no entry. A slice that `isPartial` comes
 * again as a whole.
 */
export const restoreSlice = (key: string, payload?: Slice, isPartial = false) =>
  ({ type: types.RESTORE_SLICE, key, payload, isPartial }) as const;

export type RestoreSliceAction = ReturnType<typeof restoreSlice>;
