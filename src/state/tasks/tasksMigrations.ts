import type { Migration } from '../persistence/makePersistedReducer';
import { withoutRunningDownload } from '../persistence/withoutRunningDownload';
import type { Slice } from '../persistence/entries';

export const tasksStateMigration: Migration = (stored) => {
  const recipients = (stored.tasksByCareRecipient ?? {}) as Record<string, Slice>;
  return {
    ...stored,
    tasksByCareRecipient: Object.fromEntries(
      Object.entries(recipients).map(([id, recipient]) => [id, withoutRunningDownload(recipient)]),
    ),
  };
};
