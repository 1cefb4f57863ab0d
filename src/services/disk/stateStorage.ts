import * as SQLite from 'expo-sqlite';
import { captureException } from '@/services/vendors/errorReporting';
import { inTurn } from '@/utils/inTurn';
import { shareRun } from '@/utils/shareRun';
import { files } from './files';
import { keepOutOfBackups } from './phoneBackups';
import { type Changes, copyPrefix, spanOf, spansExcept, type StateStorage } from './stateStorageTypes';

type Database = SQLite.SQLiteDatabase;

const fileName = 'state.db';
/** Holds what was saved from a damaged file until a new one has it: the app may be ended in between. */
const rescuedName = 'rescued.db';

const addressOf = (name: string) => `${SQLite.defaultDatabaseDirectory}/${name}`;

/** The file itself last: as long as it is there, its deletion can be begun again. */
async function deleteDatabase(name: string) {
  for (const ending of ['-wal', '-shm', '']) await files.delete(addressOf(name) + ending);
}

async function openDatabase(name = fileName): Promise<Database> {
  const database = await SQLite.openDatabaseAsync(name);
  try {
    await database.execAsync(
      'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;',
    );
  } catch (error) {
    await database.closeAsync().catch(() => undefined);
    throw error;
  }
  void keepOutOfBackups(SQLite.defaultDatabaseDirectory);
  return database;
}

const select = 'SELECT key, value FROM entries WHERE key >= ? AND key < ?';

const rowsPerStatement = 500;

/** One record has some twenty entries, and each statement is three ways to the database and back. */
async function inFewStatements<Row>(rows: Row[], run: (part: Row[]) => Promise<unknown>) {
  for (let done = 0; done < rows.length; done += rowsPerStatement) {
    await run(rows.slice(done, done + rowsPerStatement));
  }
}

const change = (database: Database, { set, remove }: Changes) =>
  database.withExclusiveTransactionAsync(async (transaction) => {
    await inFewStatements(set, (part) => {
      const rows = part.map(() => '(?, ?)').join();
      return transaction.runAsync(`INSERT OR REPLACE INTO entries (key, value) VALUES ${rows}`, part.flat());
    });
    await inFewStatements(remove, (part) => {
      const keys = part.map(() => '?').join();
      return transaction.runAsync(`DELETE FROM entries WHERE key IN (${keys})`, part);
    });
  });

/** The file itself can't be read any more, now or later: no restart of the app mends it. */
const isDamage = (error: unknown) => /malformed|not a database/.test(String(error));

const directions = [
  ['>', 'ASC', ''],
  ['<', 'DESC', '\uffff'],
] as const;

/** All entries but those on the damaged page: it is approached from both sides. What has a copy elsewhere is complete. */
async function readAroundDamage(database: Database) {
  const entries = new Map<string, string>();
  for (const [comparison, order, start] of directions) {
    const next = `SELECT key, value FROM entries WHERE key ${comparison} ? ORDER BY key ${order} LIMIT 1`;
    const read = (key: string) => database.getFirstAsync<{ key: string; value: string }>(next, [key]);
    let entry = await read(start).catch(() => null);
    while (entry && !entries.has(entry.key)) {
      entries.set(entry.key, entry.value);
      entry = await read(entry.key).catch(() => null);
    }
  }
  for (const [key, value] of [...entries]) {
    const original = key.startsWith(copyPrefix) && key.slice(copyPrefix.length);
    if (original && !entries.has(original)) entries.set(original, value);
  }
  return entries;
}

/** Puts a new file with what was saved in the place of the damaged one. Of a saving that was cut off nothing is there. */
async function moveRescued(): Promise<Database> {
  const rescued = await openDatabase(rescuedName);
  const rows = await rescued.getAllAsync<{ key: string; value: string }>(select, spanOf(''));
  await rescued.closeAsync();
  if (rows.length) await deleteDatabase(fileName);
  const database = await openDatabase();
  await change(database, { set: rows.map(({ key, value }) => [key, value]), remove: [] });
  await deleteDatabase(rescuedName);
  return database;
}

/** A new file with everything that the damaged one still gives. Its clients' records must not stay behind on the phone. */
async function replaceDatabase(damaged: Database | undefined): Promise<Database> {
  const entries = damaged ? await readAroundDamage(damaged) : new Map<string, string>();
  captureException(new Error('The stored state was damaged'), { savedEntries: entries.size });
  await damaged?.closeAsync().catch(captureException);
  if (!entries.size) {
    await deleteDatabase(fileName);
    return openDatabase();
  }
  const rescued = await openDatabase(rescuedName);
  await change(rescued, { set: [...entries], remove: [] });
  await rescued.closeAsync();
  return moveRescued();
}

let open = shareRun(async () =>
  (await files.exists(addressOf(rescuedName))) ? moveRescued() : openDatabase(),
);

/** Does the task, if need be with a new file in place of a damaged one: else every start of the app would fail. */
async function withDatabase<Result>(task: (database: Database) => Promise<Result>): Promise<Result> {
  const openPresent = open;
  try {
    return await task(await openPresent());
  } catch (error) {
    if (!isDamage(error)) throw error;
    // Several readers may meet the same damage.
    if (open === openPresent) {
      open = shareRun(async () => replaceDatabase(await openPresent().catch(() => undefined)));
    }
    return task(await open());
  }
}

/** A second write would find the database locked. */
const write = inTurn();

const readSpans = (spans: [string, string][]) =>
  withDatabase(async (database) => {
    // Each span is found in the index: the entries between them are not even looked at.
    const rows = await database.getAllAsync<{ key: string; value: string }>(
      spans.map(() => select).join(' UNION ALL '),
      spans.flat(),
    );
    return new Map(rows.map(({ key, value }) => [key, value]));
  });

const stateStorage: StateStorage = {
  read: (prefix) => readSpans([spanOf(prefix)]),
  readExcept: (prefixes) => readSpans(spansExcept(prefixes)),

  write: (changes) => write(() => withDatabase((database) => change(database, changes))),

  // What is removed stays in the file until something else needs its place, and in the log beside it.
  scrub: () =>
    write(() => withDatabase((database) => database.execAsync('VACUUM; PRAGMA wal_checkpoint(TRUNCATE);'))),
};

export default stateStorage;
