/*
 * Runs the watchers against a real redux store and saga middleware, with short real timers instead
 * of a mocked clock. Each test starts its watchers through one helper, dispatches fetch actions
 * and compares the action types that reached the reducer, in order. The shared worker waits 20 ms
 * before it reports, so a test can step in while it runs.
 */
import { applyMiddleware, legacy_createStore as createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { delay, put } from 'typed-redux-saga';
import { connectivityMonitor } from '@/services/requests/connectivityMonitor';
import type { ActionOf } from './actionOf';
import { getResidentTasks } from './tasks/tasksActions';
import { takeEveryWhileOnline, takeLatestWhileOnline, takeLeading } from './watchers';

function run(watcher: () => Generator, isConnected: boolean | null = true) {
  const seen: string[] = [];
  const saga = createSagaMiddleware();
  // The middleware hands an action to the reducer before the sagas see it, so a request is listed
  // ahead of what it causes.
  const store = createStore((state = { app: { isConnected } }, action: UnknownAction) => {
    seen.push(String(action.recipientId ? `${action.type} ${action.recipientId}` : action.type));
    return state;
  }, applyMiddleware(saga));
  saga.run(watcher);
  // Drops the store's own init action. The array is emptied in place because the reducer keeps
  // pushing to this one.
  seen.length = 0;
  return { dispatch: store.dispatch, seen };
}

const fetchClient = (client: string, extra = {}) => ({ ...getResidentTasks(client), ...extra });
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The truthy return value matters: only with it is a manual run reported to the connectivity
 * monitor.
 */
function* worker({ recipientId }: ActionOf<'GET_RESIDENT_TASKS'>) {
  yield* delay(20);
  yield* put({ type: 'DONE', recipientId });
  return true;
}

test('the latest run of each client wins, other clients go on', async () => {
  const app = run(function* () {
    yield* takeLatestWhileOnline('GET_RESIDENT_TASKS', worker, undefined, ({ recipientId }) => recipientId);
  });
  // The second ann cancels the first and starts after bob, hence bob is done first.
  ['ann', 'bob', 'ann'].forEach((client) => app.dispatch(fetchClient(client)));
  await pause(50);
  expect(app.seen.filter((type) => type.startsWith('DONE'))).toEqual(['DONE bob', 'DONE ann']);
});

test('a run that a logout overtakes puts nothing, and the watcher goes on for the next carer', async () => {
  const app = run(function* () {
    yield* takeEveryWhileOnline('GET_RESIDENT_TASKS', worker);
    yield* takeLeading('GET_RESIDENT_TASKS', worker);
  });
  // Both watchers take each action, so bob yields two DONE entries only if both survived the
  // logout.
  app.dispatch(fetchClient('ann'));
  app.dispatch({ type: 'LOGOUT' });
  await pause(40);
  app.dispatch(fetchClient('bob'));
  await pause(40);
  expect(app.seen.filter((type) => type.startsWith('DONE'))).toEqual(['DONE bob', 'DONE bob']);
});

test('offline the failure action is put, unless the carer asked: then a good answer is told to the monitor', async () => {
  const told = jest.spyOn(connectivityMonitor, 'registerRequestPerformance');
  const app = run(function* () {
    yield* takeEveryWhileOnline('GET_RESIDENT_TASKS', worker, ({ recipientId }) => ({
      type: 'FAILED',
      recipientId,
    }));
  }, null);
  app.dispatch(fetchClient('ann'));
  app.dispatch(fetchClient('bob', { isManual: true }));
  await pause(40);
  expect(app.seen).toEqual(['GET_RESIDENT_TASKS ann', 'FAILED ann', 'GET_RESIDENT_TASKS bob', 'DONE bob']);
  expect(told.mock.calls).toEqual([[true]]);
});

test('a leading run is alone until its pause is over', async () => {
  const app = run(function* () {
    yield* takeLeading('GET_RESIDENT_TASKS', worker, 30);
  });
  // ann runs until about 20 ms and pauses until 50; bob (8) and cleo (16) are dropped, dan (61) is
  // taken.
  for (const client of ['ann', 'bob', 'cleo', 'dan']) {
    app.dispatch(fetchClient(client));
    await pause(client === 'cleo' ? 45 : 8);
  }
  await pause(40);
  expect(app.seen.filter((type) => type.startsWith('DONE'))).toEqual(['DONE ann', 'DONE dan']);
});
