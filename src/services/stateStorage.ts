/*
 * Keeps the app's state as key and value pairs in an SQLite database. Reads turn prefixes into
 * spans of keys and fetch them with one query; writes go through `inTurn`, each in a transaction
 * of its own.
 */
import * as SQLite from 'expo-sqlite';
import { inTurn } from '@/utils/inTurn';
import { shareRun } from '@/utils/shareRun';
import { keepOutOfBackups } from './phoneBackups';
import { spanOf, spansExcept, type StateStorage } from './stateStorageTypes';

const open = shareRun(async () => {
  const database = await SQLite.openDatabaseAsync('state.db');
  await database.execAsync(
    'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;',
  );
  void keepOutOfBackups(SQLite.defaultDatabaseDirectory);
  return database;
});

/** A second write would find the database locked. */
const write = inTurn();

/**
 * The upper bound is excluded, so spans that meet at a key don't both return it.
 */
const select = 'SELECT key, value FROM entries WHERE key >= ? AND key < ?';

async function readSpans(spans: [string, string][]) {
  const database = await open();
  // Each span is found in the index: the entries between them are not even looked at.
  const rows = await database.getAllAsync<{ key: string; value: string }>(
    spans.map(() => select).join(' UNION ALL '),
    spans.flat(),
  );
  return new Map(rows.map(({ key, value }) => [key, value]));
}

const stateStorage: StateStorage = {
  read: (prefix) => readSpans([spanOf(prefix)]),
  readExcept: (prefixes) => readSpans(spansExcept(prefixes)),

  write: ({ set, remove }) =>
    write(async () => {
      const database = await open();
      // Entries set and removed together take effect together: if one statement fails, the whole
      // change is rolled back.
      await database.withExclusiveTransactionAsync(async (transaction) => {
        for (const entry of set) {
          await transaction.runAsync('INSERT OR REPLACE INTO entries (key, value) VALUES (?, ?)', entry);
        }
        // Removal comes last, so a key found in both lists ends up deleted.
        for (const key of remove) await transaction.runAsync('DELETE FROM entries WHERE key = ?', [key]);
      });
    }),
};

export default stateStorage;
