/*
 * Passes each stored rota through `withoutRunningDownload` when the slice is migrated, keeping it
 * under the same client id.
 */
import type { Migration } from '../persistence/makePersistedReducer';
import { withoutRunningDownload } from '../persistence/withoutRunningDownload';
import type { Slice } from '../persistence/entries';

export const careRecipientRotaStateMigration: Migration = (stored) =>
  Object.fromEntries(Object.entries(stored).map(([id, rota]) => [id, withoutRunningDownload(rota as Slice)]));
