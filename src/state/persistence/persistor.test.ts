/*
 * Plays restarts of the app: one store is filled and flushed, then another is built on the same
 * stateStorage and must come back with what the first held. Some tests write entries directly, to
 * stand for older forms or damage, and others make reads or writes fail. restore() brings back
 * what is needed first and restoreRest() the whole, while flush() writes pending changes, so a
 * test awaits the one before it judges the state and the other before it judges the storage. The
 * storage is shared by the tests and emptied before each.
 */
import { exampleNote } from '../../../test/basics/exampleEvents';
import { combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux';
import { v4 as uuid } from 'uuid';
import stateStorage from '@/services/disk/stateStorage';
import { careRecipientsStateMigration } from '../careRecipients/careRecipientsMigrations';
import { eventsCollected, queueEventForCollection } from '../eventSender/eventSenderActions';
import { eventSenderReducer } from '../eventSender/eventSenderReducer';
import { mappedReducer } from '../mappedReducer';
import { userStateMigration } from '../user/userMigrations';
import { changedEntries, type Slice } from './entries';
import { formatVersion } from './formatVersion';
import {
  makePersistedReducer,
  type Migration,
  type Persistence,
  type Protection,
} from './makePersistedReducer';
import type { StoredSlice } from './persistenceActions';
import { createPersistor, type Persistor } from './persistor';
import { forgetCopies } from './storedState';

const set = (slice: string, change: Slice) => ({ type: `SET_${slice}`, change });

function slice(name: string, initial: Slice, migrate?: Migration, protection?: Protection) {
  const reducer = mappedReducer(initial, {
    [`SET_${name}`]: (state: Slice, { change }: { change: Slice }) => ({ ...state, ...change }),
  });
  // Any other name, "user" included, makes a downloaded slice. The contents decide how a slice is
  // treated when the storage is full or damaged, so the choice of name matters to a test.
  const contents = name === 'eventSender' || name === 'visit' ? 'recorded' : 'downloaded';
  return { [name]: makePersistedReducer(name, contents, reducer, migrate, protection) };
}

/** What a store writes a moment later must not reach the next test's phone. */
const started: Persistor[] = [];
// Runs before the next test empties the storage. Taking the persistors out of the list flushes
// each of them once, and a flush that fails on purpose does not fail the hook.
afterEach(() => Promise.allSettled(started.splice(0).map(({ flush }) => flush())));

/** The app as it starts on a phone that holds what was written before. */
function start(slices: Record<string, ReturnType<typeof makePersistedReducer<Slice>>>) {
  const reducer = combineReducers(slices);
  // As the app does it: an action whose reducer throws changes nothing.
  const store = createStore((state: ReturnType<typeof reducer> | undefined, action: UnknownAction) => {
    try {
      return reducer(state, action);
    } catch {
      return state!;
    }
  });
  // The persistor learns how to store a slice from what makePersistedReducer hung on its reducer,
  // so a wrapped reducer has to carry that property along.
  const persisted = Object.fromEntries(
    Object.entries(slices).map(([name, { persistence }]): [string, Persistence] => [name, persistence]),
  );
  const persistor = createPersistor(store, persisted);
  started.push(persistor);
  return { store, persistor, state: () => store.getState() as Record<string, Slice> };
}

const write = (entries: [string, string][]) => stateStorage.write({ set: entries, remove: [] });
/**
 * Compared with an empty slice, each member counts as new, so this gives the entries of the
 * present form. They go past the persistor: no copies are written, and there is a format version
 * only if the test passes one.
 */
const writeSlice = (name: string, stored: Slice) => write(changedEntries(name, {}, stored).set);

beforeEach(async () => {
  const keys = [...(await stateStorage.read('')).keys()];
  await stateStorage.write({ set: [], remove: keys });
});

const queue = () => slice('eventSender', { buffer: [], failedAttempts: [] });

test('what was recorded comes back after a kill', async () => {
  const first = start({ ...queue(), ...slice('tasks', { byClient: {} }) });
  await first.persistor.restoreRest();
  // Long enough for several pages: e1, e88 and e95 end one, as for e88 3 * 56 + 56 = 224 is a
  // multiple of 32. The four pages begin with e0, e2, e89 and e96.
  const events = Array.from({ length: 100 }, (_, index) => ({ id: `e${index}`, note: 'x' }));
  first.store.dispatch(set('eventSender', { buffer: events }));
  first.store.dispatch(set('tasks', { byClient: { ann: { done: 1 }, bob: { done: 2 } } }));
  await first.persistor.flush();

  // A member that was never stored keeps the reducer's initial value, since the stored members are
  // merged over the reduced state.
  const second = start({ ...queue(), ...slice('tasks', { byClient: {}, addedLater: 'initial' }) });
  await second.persistor.restoreRest();
  expect(second.state().eventSender?.buffer).toEqual(events);
  expect(second.state().tasks).toMatchObject({
    byClient: { ann: { done: 1 }, bob: { done: 2 } },
    addedLater: 'initial',
  });
});

test('however many events wait, one that comes or goes writes little, and no damage to their order loses one', async () => {
  // Some 94 pages of about 32 ids: the last ten lie under "list", the others under "older", so
  // both kinds are tried.
  const events = Array.from({ length: 3000 }, () => ({ id: uuid() }));
  const first = start(queue());
  await first.persistor.restoreRest();
  first.store.dispatch(set('eventSender', { buffer: events }));
  await first.persistor.flush();

  const writes = jest.spyOn(stateStorage, 'write');
  // The events that stay are the same objects, so pages away from the two ends are found unchanged
  // item by item. What is written is mainly the pages at the ends and the lists of page ids.
  const changed = [...events.slice(10), { id: uuid() }];
  first.store.dispatch(set('eventSender', { buffer: changed }));
  await first.persistor.flush();
  const [{ set: written }] = writes.mock.calls[0]!;
  writes.mockRestore();
  // All ids together take 117,000.
  expect(written.reduce((sum, [, text]) => sum + text.length, 0)).toBeLessThan(40_000);

  const second = start(queue());
  await second.persistor.restoreRest();
  expect(second.state().eventSender?.buffer).toEqual(changed);

  for (const damaged of ['eventSender/buffer/list', 'eventSender/buffer/older']) {
    // The copy is broken as well, so the order can't be taken from there, and the keys of the
    // pages have to tell which pages exist.
    await write([
      [damaged, '{'],
      [`copy:${damaged}`, '['],
    ]);
    const third = start(queue());
    await third.persistor.restoreRest();
    const ids = (third.state().eventSender?.buffer as typeof events).map(({ id }) => id);
    // Without their order the pages may come in another sequence, so only the set of ids is
    // compared.
    expect(ids.sort()).toEqual(changed.map(({ id }) => id).sort());
  }
});

test('an unreadable event is put aside and takes no other with it; an unreadable order neither', async () => {
  await writeSlice('eventSender', {
    buffer: [{ id: 'a' }, { id: 'b' }, { id: 'c' }],
    _persist: { version: formatVersion },
  });
  // An id of one character never ends a page, because charCodeAt(-1) is NaN. All three events
  // therefore share the page that is named after "a".
  const page = 'eventSender/buffer/list:a';
  const text = (await stateStorage.read(page)).get(page)!;
  // Each item has a line of its own, so the cut spoils the middle line alone. No copy exists that
  // could mend it, as writeSlice makes none.
  await write([[page, text.replace('{"id":"b"}', '{"id":"b","no')]]);
  const app = start(queue());
  await app.persistor.restoreRest();
  expect(app.state().eventSender?.buffer).toEqual([{ id: 'a' }, { id: 'c' }]);
  await app.persistor.flush();
  expect([...(await stateStorage.read('aside:')).values()]).toEqual(['{"id":"b","no']);

  await write([['eventSender/buffer/list', '{']]);
  const again = start(queue());
  await again.persistor.restoreRest();
  expect(again.state().eventSender?.buffer).toEqual([{ id: 'a' }, { id: 'c' }]);

  const scrub = jest.spyOn(stateStorage, 'scrub');
  await forgetCopies();
  expect(scrub).toHaveBeenCalledTimes(1);
  expect((await stateStorage.read('aside:')).size + (await stateStorage.read('copy:')).size).toBe(0);
});

test('what was recorded is written twice: a damaged entry comes back from its copy', async () => {
  const visit = () => slice('visit', { observations: null });
  const first = start(visit());
  await first.persistor.restoreRest();
  // Two rounds, so that a copy left at the first state would show: it would bring back the tea
  // without the walk.
  for (const observations of [['tea'], ['tea', 'walk']]) {
    first.store.dispatch(set('visit', { observations }));
    await first.persistor.flush();
  }
  // Strings have no ids to make pages of, so the list is stored whole, under the key of the member
  // itself.
  await write([['visit/observations', '']]);
  const second = start(visit());
  await second.persistor.restoreRest();
  expect(second.state().visit?.observations).toEqual(['tea', 'walk']);
});

test('slices of older format versions are brought up to date, also when one takes from another', async () => {
  // Names for a care recipient carry the id: those with "cr:ann:" are expected under
  // care_recipients.ann, with their order kept, and the agency's becomes a member set to true.
  const permissions = ['agency:visits:list', 'cr:ann:visit:check_in', 'cr:ann:care-plan:view'];
  await writeSlice('user', {
    user: { identity: { permissions } },
    residents: [{ id: 'ann' }, { id: 'bob' }],
    refreshingRecipients: true,
    initLoading: true,
    _persist: { version: 6 },
  });
  // The stored list is empty here while the residents lie under "user". The one slice can only be
  // filled from what the other had stored.
  await writeSlice('careRecipients', { residents: [], _persist: { version: 7 } });
  const app = start({
    ...slice('careRecipients', { residents: [] }, careRecipientsStateMigration),
    ...slice('user', {}, userStateMigration),
  });
  await app.persistor.restoreRest();
  await app.persistor.flush();
  expect(app.state().careRecipients).toMatchObject({
    residents: [{ id: 'ann' }, { id: 'bob' }],
    refreshingRecipients: false,
  });
  // An exact comparison, unlike the one above: residents left behind on the user would fail it.
  expect(app.state().user).toEqual({
    initLoading: false,
    user: {
      identity: {
        permissions: {
          agency: { 'agency:visits:list': true },
          care_recipients: { ann: permissions.slice(1) },
        },
      },
    },
    _persist: { version: formatVersion },
  });
  // Nothing was dispatched by the test, yet the flush must write the migrated form and remove the
  // entries of members that the migration dropped.
  const stored = await stateStorage.read('user/');
  expect(stored.get('user/_persist')).toBe(JSON.stringify({ version: formatVersion }));
  expect([...stored.keys()].filter((key) => key.startsWith('user/residents'))).toEqual([]);
});

test('what the first versions wrote, item by item, is read and written anew', async () => {
  // The "record" in the _persist entry is what marks the first form. The pages spell out the order
  // tea, walk, lunch, whereas the item entries stand here in another one, so the order must come
  // from the pages.
  const entries = {
    _persist: { record: ['version'] },
    '_persist/record:version': 9,
    startedSendingAt: { value: '2026-05-12T11:35:01.015Z' },
    failedAttempts: { list: [] },
    // Many items have pages, which name their first ones.
    buffer: { list: ['tea', 'lunch'], isPaged: true },
    'buffer/page:tea': ['tea', 'walk'],
    'buffer/page:lunch': ['lunch'],
    ...Object.fromEntries(['lunch', 'tea', 'walk'].map((id) => [`buffer/list:${id}`, { id }])),
  };
  const stored = Object.entries(entries).map(([key, content]): [string, string] => [
    `eventSender/${key}`,
    JSON.stringify(content),
  ]);
  await write([...stored, ['last:eventSender/buffer/list:tea', '{"id":"tea"}']]);
  const expected = {
    buffer: [{ id: 'tea' }, { id: 'walk' }, { id: 'lunch' }],
    failedAttempts: [],
    startedSendingAt: '2026-05-12T11:35:01.015Z',
    _persist: { version: formatVersion },
  };
  // The first start converts the old entries, the second reads what the first has written.
  for (let starts = 0; starts < 2; starts++) {
    const app = start(queue());
    await app.persistor.restoreRest();
    expect(app.state().eventSender).toEqual(expected);
    await app.persistor.flush();
  }
  const keys = [...(await stateStorage.read('')).keys()];
  // No old page, item or "last:" entry may be left. The key "buffer/list:tea" occurs in both
  // forms: it held one item before and now holds the page of all three.
  const present = changedEntries('eventSender', {}, expected).set.map(([key]) => key);
  expect(keys.filter((key) => !key.startsWith('copy:'))).toEqual(present.sort());
});

function failingToTakeOver({ visits }: ReturnType<typeof slice>) {
  const failing: typeof visits = Object.assign(
    (state: Slice | undefined, action: UnknownAction) => {
      const { visits: stored } = (action.slices ?? {}) as Record<string, StoredSlice | undefined>;
      // Throws only when there is stored content to take over. Since the store then drops the
      // whole action, for the other slices too, the persistor has to offer the slice again without
      // its payload for "user" to come back.
      if (stored?.payload) throw new Error('odd data');
      return visits!(state, action);
    },
    { persistence: visits!.persistence },
  );
  return { visits: failing };
}

test.each([
  ['migration', slice('visits', { byDay: {} }, () => Promise.reject(new Error('odd data')))],
  ['reducer', failingToTakeOver(slice('visits', { byDay: {} }))],
])('a slice whose %s fails starts anew, its old entries are kept aside', async (_, visits) => {
  await writeSlice('visits', { byDay: { monday: {} }, _persist: { version: 4 } });
  await writeSlice('user', { name: 'Ann' });
  const app = start({ ...visits, ...slice('user', {}) });
  await app.persistor.restoreRest();
  app.store.dispatch(set('visits', { byDay: { friday: {} } }));
  await app.persistor.flush();
  expect(app.state()).toMatchObject({ visits: { byDay: { friday: {} } }, user: { name: 'Ann' } });
  const aside = [...(await stateStorage.read('aside:')).keys()];
  // An object whose values are objects has an entry for each item, hence a key for Monday alone.
  expect(aside.some((key) => key.endsWith('visits/byDay/record:monday'))).toBe(true);
});

test('what changes the tasks before they are back changes the stored ones; recorded events need not wait for them', async () => {
  const slices = () => ({ ...queue(), ...slice('tasks', { byClient: {}, synced: '' }) });
  const tasks = { byClient: { ann: 'wash' }, synced: 'yesterday', _persist: { version: formatVersion } };
  await writeSlice('tasks', tasks);
  const first = start(slices());
  await first.persistor.restore();
  // The tasks have no _persist marker yet, so this action is applied now and also kept, to be
  // repeated on the stored tasks once they arrive.
  first.store.dispatch(set('tasks', { synced: 'today' }));
  expect(first.persistor.isComplete()).toBe(false);
  expect(first.state().tasks?.byClient).toEqual({});

  // The tasks can't be brought back during this flush. The event must be written all the same,
  // while the half-known tasks must leave their entries alone.
  const read = jest.spyOn(stateStorage, 'read').mockRejectedValueOnce(new Error('locked'));
  first.store.dispatch(set('eventSender', { buffer: [{ id: 'a' }] }));
  await first.persistor.flush();
  read.mockRestore();
  // One entry for the order of the pages and one for the only page.
  expect((await stateStorage.read('eventSender/buffer')).size).toBe(2);
  expect((await stateStorage.read('tasks/synced')).get('tasks/synced')).toContain('yesterday');

  await first.persistor.flush();
  // The repeated action changes one member; the stored "wash", unknown when it was dispatched, is
  // still there.
  expect(first.state().tasks).toEqual({ ...tasks, synced: 'today' });

  const second = start(slices());
  await second.persistor.restore();
  // A logout before the tasks are back must hold for them too: it is repeated on the stored ones,
  // so they vanish from the storage and not just from memory.
  second.store.dispatch({ type: 'LOGOUT' });
  await second.persistor.flush();
  expect(second.state().tasks).toEqual({ byClient: {}, synced: '', _persist: { version: formatVersion } });
  expect([...(await stateStorage.read('')).values()].join()).not.toContain('wash');
});

test('of a long queue the newest events come first; what happens before the others holds for the whole', async () => {
  const events = Array.from({ length: 3000 }, (_, second) =>
    exampleNote({ id: uuid(), timestamp: new Date(second * 1000).toISOString() }),
  );
  // The real reducer is needed, because queueing and collecting events are repeated on the whole
  // queue and must give the same result there.
  const realQueue = () => ({
    ...slice('visit', {}),
    eventSender: makePersistedReducer('eventSender', 'recorded', eventSenderReducer) as never,
  });
  const buffer = ({ state }: ReturnType<typeof start>) => state().eventSender?.buffer as typeof events;
  await writeSlice('eventSender', { buffer: events, _persist: { version: formatVersion } });

  const first = start(realQueue());
  await first.persistor.restore();
  const newest = buffer(first);
  // Ten pages of about 32 make some 320 events. The length of a page depends on random ids, so the
  // bound is wide.
  expect(newest.length).toBeLessThan(1500);
  expect(newest).toEqual(events.slice(-newest.length));
  const added = { ...events[0]!, id: uuid(), timestamp: new Date().toISOString() };
  first.store.dispatch(queueEventForCollection(added));
  first.store.dispatch(eventsCollected([newest[0]!]));

  const read = jest.spyOn(stateStorage, 'read').mockRejectedValueOnce(new Error('locked'));
  // Here the changed slice is itself the incomplete one, so the flush must fail aloud instead of
  // writing a queue without its older events. The next one, with the read working again, goes
  // through.
  await expect(first.persistor.flush()).rejects.toThrow('can not be written');
  read.mockRestore();
  await first.persistor.flush();
  const expected = [...events.filter(({ id }) => id !== newest[0]!.id), added];
  expect(buffer(first)).toEqual(expected);

  const second = start(realQueue());
  await second.persistor.restoreRest();
  expect(buffer(second)).toEqual(expected);

  const third = start(realQueue());
  await third.persistor.restore();
  // The older pages have not been read at this point, but they have to go as well. An empty buffer
  // is stored whole under "eventSender/buffer", which the filter below lets pass because of its
  // slash.
  third.store.dispatch({ type: 'LOGOUT' });
  await third.persistor.flush();
  expect(buffer(third)).toEqual([]);
  expect([...(await stateStorage.read('')).keys()].filter((key) => key.includes('buffer/'))).toEqual([]);
});

test('with the storage full the carer is told, records take what room there is, and nothing is given up', async () => {
  // Timers are stepped by hand to reach the retries, while microtasks and immediates stay real so
  // that awaited work can go on.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const app = start({ ...queue(), ...slice('tasks', { byClient: {} }), ...slice('app', {}) });
  const told: unknown[] = [];
  await app.persistor.restoreRest();
  await app.persistor.flush();
  const really = stateStorage.write;
  // Measured in characters of one whole write. The tasks, with 4000 for the washing alone, never
  // fit into 1000, whereas the single event does.
  let room = 1000;
  const write = jest.spyOn(stateStorage, 'write').mockImplementation((changes) => {
    if (JSON.stringify(changes).length > room) return Promise.reject(new Error('QuotaExceeded'));
    return really(changes);
  });
  const { dispatch } = app.store;
  jest.spyOn(app.store, 'dispatch').mockImplementation((action) => {
    if (action.type === 'RECORDS_AT_RISK') told.push(action.areAtRisk);
    return dispatch(action);
  });
  const stored = async () => JSON.stringify([...(await stateStorage.read('')).entries()]);

  // Dispatched before the event, so that both are pending together. The event gets through only if
  // a failed write of the tasks does not hold it up, and tasks at risk are no reason to tell the
  // carer.
  app.store.dispatch(set('tasks', { byClient: { ann: 'wash'.repeat(1000) } }));
  app.store.dispatch(set('eventSender', { buffer: [{ id: 'check-in' }] }));
  await jest.advanceTimersByTimeAsync(100);
  expect([told, (await stored()).includes('check-in')]).toEqual([[], true]);

  // Now even the record fails. Ten seconds leave time for several tries, yet the carer is to be
  // told once.
  room = 0;
  app.store.dispatch(set('eventSender', { buffer: [{ id: 'check-in' }, { id: 'tea' }] }));
  await jest.advanceTimersByTimeAsync(10_000);
  expect([told, (await stored()).includes('tea')]).toEqual([[true], false]);

  // Nothing more is dispatched: the persistor has to try again by itself, take the warning back,
  // and write the tasks that were waiting, too.
  room = Infinity;
  await jest.advanceTimersByTimeAsync(2000);
  expect([told, (await stored()).includes('tea')]).toEqual([[true, false], true]);
  expect(await stored()).toContain('washwash');
  write.mockRestore();
  jest.useRealTimers();
});

test('storage that can not be read just now is not overwritten, and read again', async () => {
  await writeSlice('eventSender', { buffer: [{ id: 'a' }], _persist: { version: formatVersion } });
  const app = start(queue());
  const read = jest.spyOn(stateStorage, 'readExcept').mockRejectedValueOnce(new Error('locked'));
  await expect(app.persistor.restoreRest()).rejects.toThrow('locked');
  read.mockRestore();
  // The store still has its initial, empty buffer. Writing that now would cost the stored event,
  // so the flush must read first or leave the entries alone.
  app.store.dispatch(set('eventSender', { failedAttempts: [1] }));
  await app.persistor.flush();
  await app.persistor.restoreRest();
  expect(app.state().eventSender?.buffer).toEqual([{ id: 'a' }]);
});

test('what may not lie in the clear is taken out before writing and put back after reading', async () => {
  // Stands for a second place to keep things, outside the state storage. Both starts share it, so
  // the second can put back what the first took out.
  const secrets = new Map<string, unknown>();
  const protection: Protection = {
    beforeWrite: async ({ secret, ...rest }) => {
      secrets.set('secret', secret);
      return rest;
    },
    afterRead: async (record) => ({ ...record, secret: secrets.get('secret') }),
  };
  const clients = () => slice('careRecipients', { name: '', secret: '' }, undefined, protection);
  const first = start(clients());
  await first.persistor.restoreRest();
  first.store.dispatch(set('careRecipients', { name: 'Ann', secret: 'JBSWY3DP' }));
  await first.persistor.flush();
  // Looks through all values in the storage, so a copy holding the secret would be noticed as
  // well.
  expect([...(await stateStorage.read('')).values()].join()).not.toContain('JBSWY3DP');
  const second = start(clients());
  await second.persistor.restoreRest();
  expect(second.state().careRecipients).toMatchObject({ name: 'Ann', secret: 'JBSWY3DP' });
});
