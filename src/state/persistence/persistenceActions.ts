import type { Slice } from './entries';

export const types = {
  RESTORE_SLICES: 'RESTORE_SLICES',
  RECORDS_AT_RISK: 'RECORDS_AT_RISK',
  FORGET_DOWNLOADS: 'FORGET_DOWNLOADS',
} as const;

export interface StoredSlice {
  /** Nothing when there was no entry. */
  payload?: Slice;
  /** The slice comes again as a whole. */
  isPartial: boolean;
}

/** Carries what was stored to the reducers, by the keys of the slices. */
export const restoreSlices = (slices: Record<string, StoredSlice>) =>
  ({ type: types.RESTORE_SLICES, slices }) as const;

/** Whether something that the carer recorded can't be written, and would be gone with the app. */
export const recordsAtRisk = (areAtRisk: boolean) => ({ type: types.RECORDS_AT_RISK, areAtRisk }) as const;

/** What the services sent goes; what the carer recorded or chose stays. */
export const forgetDownloads = () => ({ type: types.FORGET_DOWNLOADS }) as const;

export type RestoreSlicesAction = ReturnType<typeof restoreSlices>;
