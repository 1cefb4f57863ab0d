import * as SQLite from 'expo-sqlite';
import { shareRun } from '@/utils/shareRun';
import type { StateStorage } from './stateStorageTypes';

const open = shareRun(async () => {
  const database = await SQLite.openDatabaseAsync('state.db');
  await database.execAsync(
    'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;',
  );
  return database;
});

/** Sorts behind every key with the prefix. */
const endOf = (prefix: string) => `${prefix}\u{10ffff}`;

async function select(condition: string, prefix: string) {
  const database = await open();
  const rows = await database.getAllAsync<{ key: string; value: string }>(
    `SELECT key, value FROM entries WHERE ${condition}`,
    [prefix, endOf(prefix)],
  );
  return new Map(rows.map(({ key, value }) => [key, value]));
}

const stateStorage: StateStorage = {
  read: (prefix) => select('key >= ? AND key < ?', prefix),
  // Two spans of the index: the entries between them are not even looked at.
  readExcept: (prefix) => select('key < ? UNION ALL SELECT key, value FROM entries WHERE key >= ?', prefix),

  async write({ set, remove }) {
    const database = await open();
    await database.withExclusiveTransactionAsync(async (transaction) => {
      for (const entry of set) {
        await transaction.runAsync('INSERT OR REPLACE INTO entries (key, value) VALUES (?, ?)', entry);
      }
      for (const key of remove) await transaction.runAsync('DELETE FROM entries WHERE key = ?', [key]);
    });
  },
};

export default stateStorage;
