import envConfig from '@/services/envConfig';
import type { Slice } from './entries';
import type { Migration } from './makePersistedReducer';

type Step = (stored: Slice) => Slice | Promise<Slice>;

/** Nobody needs these members any more. */
export const withoutMembers =
  (...names: string[]): Step =>
  (stored) =>
    Object.fromEntries(Object.entries(stored).filter(([name]) => !names.includes(name)));

/** A migration from a table of steps: the step of a format version turns the form before it into that version's. */
export function createMigration(steps: Record<number, Step>): Migration {
  return async (stored, version) => {
    const storedVersion = (stored._persist as { version?: number } | undefined)?.version ?? -1;
    const due = Object.keys(steps)
      .map(Number)
      .filter((step) => step > storedVersion && step <= version)
      .sort((a, b) => a - b);
    let migrated = stored;
    for (const step of due) {
      if (envConfig.ENV === 'dev') console.warn(`Migrating a stored slice to format version ${step}`);
      migrated = await steps[step]!(migrated);
    }
    return migrated;
  };
}
