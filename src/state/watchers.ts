import type { Task } from 'redux-saga';
import type { ActionPattern } from 'redux-saga/effects';
import type { Action } from 'redux';
import { call, cancel, delay, fork, put, race, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { connectivityMonitor } from '@/services/requests/connectivityMonitor';
import type { ActionOf, AppAction } from './actionOf';
import { isNetworkAvailable } from './app/appSelectors';

/**
 * How workers are started. Every run ends at LOGOUT and puts nothing afterwards: what was asked for one carer must not
 * reach the next one. `takeLeadingAcrossLogout` is for the few workers that log in and out themselves.
 */

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- the watchers below see to it that action and worker fit
type TakenAction = any;
type Worker = (action: TakenAction) => unknown;
type OfflineAction = (action: TakenAction) => Action;

type ActionType = AppAction['type'];
type Pattern<Type extends ActionType> = Type | readonly Type[];
type WorkerOf<Type extends ActionType> = (action: ActionOf<Type>) => unknown;

/** Also for runs that no watcher of this file starts. */
export function* runUntilLogout(worker: Worker, action?: TakenAction) {
  const { result } = yield* race({ result: call(worker, action), logout: take('LOGOUT') });
  return result;
}

/** Runs the worker when the device is connected or the carer asked for it, else puts the failure action. */
function* runSagaIfOnline(worker: Worker, action: TakenAction, offlineAction?: OfflineAction) {
  const isManual = action.isManual === true;
  if (isManual || (yield* select(isNetworkAvailable))) {
    const result = yield* call(runUntilLogout, worker, action);
    if (isManual && result) connectivityMonitor.registerRequestPerformance(true);
  } else if (offlineAction) {
    yield* put(offlineAction(action));
  }
}

type Run = (worker: Worker, action: TakenAction) => unknown;

/** One run at a time: what is asked for meanwhile, or during the pause after a run, is not done. */
function* lead(run: Run, pattern: ActionPattern, worker: Worker, pauseInMs?: number) {
  for (;;) {
    const action = yield* take(pattern);
    yield* call(run, worker, action);
    if (pauseInMs) yield* delay(pauseInMs);
  }
}

const leading =
  (run: Run) =>
  <Type extends ActionType>(pattern: Pattern<Type>, worker: WorkerOf<Type>, pauseInMs?: number) =>
    fork(lead, run, pattern as ActionPattern, worker, pauseInMs);

export const takeLeading = leading(runUntilLogout);
/** @public */
export const takeLeadingWhileOnline = leading(runSagaIfOnline);
export const takeLeadingAcrossLogout = leading((worker, action) => worker(action));

type KeyOf<Type extends ActionType> = (action: ActionOf<Type>) => unknown;

/** One run at a time for each key: an action that comes meanwhile ends it, or is not done. */
const watchPerKey = (
  meanwhile: 'begin anew' | 'go on',
  keyOf: (action: TakenAction) => unknown,
  pattern: ActionPattern,
  worker: Worker,
) =>
  fork(function* () {
    const running = new Map<unknown, Task>();
    for (;;) {
      const action = yield* take(pattern);
      const key = keyOf(action);
      const previous = running.get(key);
      if (previous?.isRunning()) {
        if (meanwhile === 'go on') continue;
        yield* cancel(previous);
      }
      running.set(key, yield* fork(worker, action));
    }
  });

/** A page that opens and comes to the front at once asks twice. */
export const takeLeadingForEach = <Type extends ActionType>(
  keyOf: KeyOf<Type>,
  pattern: Pattern<Type>,
  worker: WorkerOf<Type>,
) => watchPerKey('go on', keyOf, pattern as ActionPattern, (action) => runUntilLogout(worker, action));

type Watch = (pattern: ActionPattern, worker: Worker) => ReturnType<typeof fork>;

/** Watches with the given effect and runs the worker only while online. */
export const runEffectWhileOnline =
  (watch: Watch) =>
  <Type extends ActionType>(
    pattern: Pattern<Type>,
    worker: WorkerOf<Type>,
    offlineAction?: (action: ActionOf<Type>) => Action,
  ) =>
    watch(pattern as ActionPattern, (action) => runSagaIfOnline(worker, action, offlineAction));

/** Each action gets a run of its own. */
export const takeEveryWhileOnline = runEffectWhileOnline(takeEvery as Watch);

/**
 * A new action ends the run still in progress, which then puts nothing. With `keyOf` only a run for the same key is
 * ended: opening client B must not stop what is being fetched for client A.
 */
export const takeLatestWhileOnline = <Type extends ActionType>(
  pattern: Pattern<Type>,
  worker: WorkerOf<Type>,
  offlineAction?: (action: ActionOf<Type>) => Action,
  keyOf?: KeyOf<Type>,
) => {
  const watch = keyOf ? (p: ActionPattern, w: Worker) => watchPerKey('begin anew', keyOf, p, w) : takeLatest;
  return runEffectWhileOnline(watch as Watch)(pattern, worker, offlineAction);
};
