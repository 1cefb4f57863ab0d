import { applyMiddleware, legacy_createStore as createStore, type Reducer } from 'redux';
import type { Saga } from 'redux-saga';
import { shareRun } from '@/utils/shareRun';
import { listOfMiddleware } from './middleware/listOfMiddleware';
import { startWorkers } from './middleware/workerRunner';
import { setReduxPersistPersistor } from './persistence/persistenceHolder';
import { createPersistor } from './persistence/persistor';
import rootReducer, { persistedSlices } from './rootReducer';
import type { RootState } from './rootState';

/** An action whose reducer throws changes nothing. */
export const catching =
  (reducer: Reducer<RootState>, handleError: (error: unknown) => void): Reducer<RootState> =>
  (state, action) => {
    try {
      return reducer(state, action);
    } catch (error) {
      handleError(error);
      return state as RootState;
    }
  };

/** Builds the store: the stored slices come back with `persistor.restore()`, its workers run after `startWorkers()`. */
export function buildStore(fetchRootSaga: () => Promise<Saga>, handleError: (error: unknown) => void) {
  const store = createStore(catching(rootReducer, handleError), applyMiddleware(...listOfMiddleware));
  const persistor = setReduxPersistPersistor(createPersistor(store, persistedSlices));
  return { store, persistor, startWorkers: shareRun(() => startWorkers(fetchRootSaga, handleError)) };
}
