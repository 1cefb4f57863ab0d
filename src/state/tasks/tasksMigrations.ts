import type { Migration } from '../persistence/makePersistedReducer';
import type { TasksState } from './tasksTypes';

/** A download that the app's end cut short is not running any more. */
export const tasksStateMigration: Migration = (stored) => {
  const recipients = (stored.tasksByCareRecipient ?? {}) as TasksState['tasksByCareRecipient'];
  return {
    ...stored,
    tasksByCareRecipient: Object.fromEntries(
      Object.entries(recipients).map(([id, recipient]) => [
        id,
        recipient.loading ? { ...recipient, loading: false } : recipient,
      ]),
    ),
  };
};
