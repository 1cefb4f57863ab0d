import { applyMiddleware, legacy_createStore as createStore, type Middleware, type Reducer } from 'redux';
import type { Saga } from 'redux-saga';
import { captureException } from '@/services/vendors/errorReporting';
import { shareRun } from '@/utils/shareRun';
import { errorsMiddlewareFactory } from './middleware/errorsMiddleware';
import { logoutMiddleware } from './middleware/logoutMiddleware';
import { reduxTracingMiddleware } from './middleware/reduxTracingMiddleware';
import { earlyActionsMiddleware, sagaMiddleware, startWorkers } from './middleware/workerRunner';
import { setReduxPersistPersistor } from './persistence/persistenceHolder';
import { createPersistor } from './persistence/persistor';
import rootReducer, { persistedSlices } from './rootReducer';
import type { RootState } from './rootState';

/** An action whose reducer throws changes nothing. */
const catching =
  (reducer: Reducer<RootState>, handleError: (error: unknown) => void): Reducer<RootState> =>
  (state, action) => {
    try {
      return reducer(state, action);
    } catch (error) {
      handleError(error);
      return state as RootState;
    }
  };

/** The store alone; `workers` see each action that is not held back, once the reducers have applied it. */
export const createAppStore = (handleError: (error: unknown) => void, ...workers: Middleware[]) =>
  createStore(
    catching(rootReducer, handleError),
    applyMiddleware(
      logoutMiddleware,
      ...workers,
      errorsMiddlewareFactory(captureException),
      reduxTracingMiddleware,
    ),
  );

/** Builds the store: the stored slices come back with `persistor.restore()`, its workers run after `startWorkers()`. */
export function buildStore(fetchRootSaga: () => Promise<Saga>, handleError: (error: unknown) => void) {
  const store = createAppStore(handleError, earlyActionsMiddleware, sagaMiddleware);
  const persistor = setReduxPersistPersistor(createPersistor(store, persistedSlices));
  return { store, persistor, startWorkers: shareRun(() => startWorkers(fetchRootSaga, handleError)) };
}
