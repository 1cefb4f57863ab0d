/*
 * Passes the stored tasks by client through withoutRunningDownloads, or an empty map if none were
 * stored, and keeps other fields.
 */
import type { Migration } from '../persistence/makePersistedReducer';
import { withoutRunningDownloads } from '../persistence/withoutRunningDownload';
import type { Slice } from '../persistence/entries';

export const tasksStateMigration: Migration = (stored) => ({
  ...stored,
  tasksByCareRecipient: withoutRunningDownloads((stored.tasksByCareRecipient ?? {}) as Slice),
});
