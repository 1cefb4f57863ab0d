import type { Slice } from './entries';

export const types = {
  RESTORE_SLICE: 'RESTORE_SLICE',
  RECORDS_AT_RISK: 'RECORDS_AT_RISK',
  FORGET_DOWNLOADS: 'FORGET_DOWNLOADS',
} as const;

/**
 * Carries what was stored under a key to the reducers; nothing when there was no entry. A slice that `isPartial` comes
 * again as a whole.
 */
export const restoreSlice = (key: string, payload?: Slice, isPartial = false) =>
  ({ type: types.RESTORE_SLICE, key, payload, isPartial }) as const;

/** Whether something that the carer recorded can't be written, and would be gone with the app. */
export const recordsAtRisk = (areAtRisk: boolean) => ({ type: types.RECORDS_AT_RISK, areAtRisk }) as const;

/** Something of what the services sent keeps the app from opening: all of it is fetched anew. */
export const forgetDownloads = () => ({ type: types.FORGET_DOWNLOADS }) as const;

export type RestoreSliceAction = ReturnType<typeof restoreSlice>;
