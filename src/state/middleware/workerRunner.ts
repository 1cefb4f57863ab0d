import createSagaMiddleware, { stdChannel, type Saga } from 'redux-saga';
import type { Action, Middleware } from 'redux';
import { captureException } from '@/services/vendors/errorReporting';

const channel = stdChannel<Action>();

/** Hands each action to the workers after the reducers have applied it. */
export const sagaMiddleware = createSagaMiddleware({ channel, onError: (error) => captureException(error) });

/** Runs a single worker, also before the others have been started. */
export const runWorker = <Args extends unknown[]>(worker: Saga<Args>, ...args: Args): Promise<void> =>
  sagaMiddleware.run(worker, ...args).toPromise();

/** What was put before the workers had been started. */
let early: Action[] | undefined = [];

export const earlyActionsMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  early?.push(action as Action);
  return result;
};

/** Fetches the workers and starts them. They miss nothing that was put before. */
export async function startWorkers(
  fetchRootSaga: () => Promise<Saga>,
  handleError: (error: unknown) => void,
) {
  const rootSaga = await fetchRootSaga();
  sagaMiddleware.run(rootSaga).toPromise().catch(handleError);
  const missed = early ?? [];
  early = undefined;
  missed.forEach((action) => channel.put(action));
}
