/*
 * Runs the storage module against a database mocked in memory, whose files are maps that a test
 * can damage or leave behind. Each test begins with no files and a freshly loaded module, goes
 * through write, read or scrub, and then checks the entries, the statements that ran or the files
 * that are left.
 */
import type storage from './stateStorage';

/** A file of the database: its entries, and the keys on its damaged page. "whole": not even its head can be read. */
interface StoredFile {
  entries: Map<string, string>;
  /** Keys of removed entries whose texts can still be found in the file. */
  traces?: Set<string>;
  damaged: Set<string> | 'whole';
}
/**
 * Outlives start(), as a phone's disk outlives the app.
 */
const mockFiles = new Map<string, StoredFile>();
const mockStatements: string[] = [];

jest.mock('@/services/vendors/errorReporting');
jest.mock('./phoneBackups', () => ({ keepOutOfBackups: async () => undefined }));
jest.mock('./files', () => ({
  files: {
    // The address /SQLite/state.db becomes the key state.db. The -wal and -shm files have no entry
    // here, so deleting them changes nothing.
    exists: async (uri: string) => mockFiles.has(uri.replace('/SQLite/', '')),
    delete: async (uri: string) => void mockFiles.delete(uri.replace('/SQLite/', '')),
  },
}));
jest.mock('expo-sqlite', () => {
  const openDatabaseAsync = async (name: string) => {
    if (!mockFiles.has(name)) mockFiles.set(name, { entries: new Map(), damaged: new Set() });
    const file = mockFiles.get(name)!;
    const read = (keys: string[]) =>
      keys.map((key) => {
        // The wording matters: only errors that say "malformed" or "not a database" make the
        // storage replace its file.
        if (file.damaged === 'whole' || file.damaged.has(key)) throw new Error('disk image is malformed');
        return { key, value: file.entries.get(key)! };
      });
    const database = {
      async execAsync(statements: string) {
        if (file.damaged === 'whole') throw new Error('file is not a database');
        // Either alone leaves them: in the log, or in the file itself.
        if (/VACUUM;.*wal_checkpoint\(TRUNCATE\)/.test(statements)) file.traces = new Set();
      },
      closeAsync: async () => undefined,
      getAllAsync: async (_: string, [from, end]: string[]) =>
        read([...file.entries.keys()].filter((key) => key >= from! && key < end!)),
      // Finds the nearest key strictly beyond the last one, in either direction. If that key is
      // damaged the read throws, which ends the walk from this side.
      async getFirstAsync(statement: string, [last]: string[]) {
        const keys = [...file.entries.keys()].sort();
        const next = statement.includes('DESC')
          ? keys.reverse().find((key) => key < last!)
          : keys.find((key) => key > last!);
        return next === undefined ? null : read([next])[0]!;
      },
      // An insert's values alternate between key and value, so the even positions are keys; a
      // delete's values are keys alone.
      async runAsync(statement: string, values: string[]) {
        if (file.damaged === 'whole') throw new Error('disk image is malformed');
        mockStatements.push(statement);
        if (statement.startsWith('DELETE')) {
          values.forEach((key) => file.entries.delete(key));
          file.traces = new Set([...(file.traces ?? []), ...values]);
        } else values.forEach((key, at) => at % 2 || file.entries.set(key, values[at + 1]!));
      },
      // Hands over the same database, with no rollback.
      withExclusiveTransactionAsync: async (task: (transaction: unknown) => Promise<void>) => task(database),
    };
    return database;
  };
  return { defaultDatabaseDirectory: '/SQLite', openDatabaseAsync };
});

let stateStorage: typeof storage;

/** Starts the app anew. */
async function start() {
  // The module keeps its open database in a variable; loading it anew drops that.
  jest.resetModules();
  ({ default: stateStorage } = await import('./stateStorage'));
}

beforeEach(async () => {
  mockFiles.clear();
  mockStatements.length = 0;
  await start();
});

const write = (...keys: string[]) =>
  stateStorage.write({ set: keys.map((key): [string, string] => [key, 'x']), remove: [] });
const keysRead = async () => [...(await stateStorage.read('')).keys()].sort();

test('a write takes few statements, however many entries it changes', async () => {
  const keys = Array.from({ length: 1200 }, (_, index) => `tasks/${index}`);
  await write(...keys);
  await stateStorage.write({ set: [['user/1', 'y']], remove: keys.slice(1) });
  expect([...(await stateStorage.read(''))]).toEqual([
    ['tasks/0', 'x'],
    ['user/1', 'y'],
  ]);
  // At 500 rows a statement, the first write takes 3 inserts for 1200 entries, and the second
  // takes 1 insert and 3 deletes for 1199 keys.
  expect(mockStatements).toHaveLength(7);
});

test('the scrubbed file gives away nothing of what was removed', async () => {
  await write('careRecipients/1');
  await stateStorage.write({ set: [], remove: ['careRecipients/1'] });
  await stateStorage.scrub();
  expect(mockFiles.get('state.db')!.traces).toEqual(new Set());
});

test('a database that got damaged gives back all that can be read, and the app goes on with a new one', async () => {
  const events = ['eventSender/1', 'eventSender/2'];
  await write('banner/1', 'tasks/1', 'tasks/2', 'user/1', ...events, ...events.map((key) => `copy:${key}`));
  mockFiles.get('state.db')!.damaged = new Set([...events, 'tasks/1']);
  // Both readers meet the damage and share one replacement. The walk from the front reaches the
  // copies, the one from the back stops after tasks/2. The copies then give back both events, and
  // only tasks/1, which has none, is lost.
  const [all] = await Promise.all([keysRead(), keysRead()]);
  expect(all.filter((key) => !key.startsWith('copy:'))).toEqual(['banner/1', ...events, 'tasks/2', 'user/1']);

  // Now no entry can be read, so the write lands in an empty new file.
  mockFiles.get('state.db')!.damaged = 'whole';
  await write('user/2');
  expect(await keysRead()).toEqual(['user/2']);
});

test('what was saved from a damaged database is not lost when the app ends before a new one holds it', async () => {
  const file = (...keys: string[]) => ({
    entries: new Map(keys.map((key) => [key, 'x'])),
    damaged: new Set<string>(),
  });
  mockFiles.set('rescued.db', file('eventSender/1', 'user/1')).set('state.db', file());
  await start();
  expect(await keysRead()).toEqual(['eventSender/1', 'user/1']);
  // The rescue file is deleted last, once the new state.db holds its rows.
  expect([...mockFiles.keys()]).toEqual(['state.db']);
});
