import { createMigration } from '../persistence/createMigration';
import type { Slice } from '../persistence/entries';
import type { Migration } from '../persistence/makePersistedReducer';
import { getPersistedReducerState } from '../persistence/storedState';

/** Takes the client list over from the slice that held it before. */
async function V1toV2(stored: Slice): Promise<Slice> {
  if (Array.isArray(stored.residents) && stored.residents.length) return stored;
  const user = await getPersistedReducerState('user');
  return { ...stored, residents: user?.residents ?? [], refreshingRecipients: false };
}

const toPresentFormat = createMigration({ 8: V1toV2 });

/** A refresh that the app's end cut short is not running any more. */
export const careRecipientsStateMigration: Migration = async (stored, version) => ({
  ...(await toPresentFormat(stored, version)),
  refreshingRecipients: false,
});
