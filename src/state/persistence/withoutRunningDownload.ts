import type { Slice } from './entries';

/** For stored downloads: one that the app's end cut short is not running any more. */
export const withoutRunningDownload = (stored: Slice): Slice =>
  stored.loading ? { ...stored, loading: false } : stored;
