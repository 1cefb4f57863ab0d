import type { Slice } from './entries';

/** For stored downloads: one that the app's end cut short is not running any more. */
export const withoutRunningDownload = (stored: Slice): Slice =>
  stored.loading ? { ...stored, loading: false } : stored;

/** For a slice that holds a download for each client. */
export const withoutRunningDownloads = (stored: Slice): Slice =>
  Object.fromEntries(
    Object.entries(stored).map(([id, entry]) => [id, withoutRunningDownload(entry as Slice)]),
  );
