import { applyMiddleware, legacy_createStore as createStore, type Reducer } from 'redux';
import { listOfMiddleware } from './middleware/listOfMiddleware';
import { startWorkers } from './middleware/workerRunner';
import { setReduxPersistPersistor } from './persistence/persistenceHolder';
import { createPersistor } from './persistence/persistor';
import rootReducer, { persistedSlices } from './rootReducer';
import type { RootState } from './rootState';

/** Builds the store and starts its workers; the stored slices come back with `persistor.restore()`. */
export function buildStore(handleError: (error: unknown) => void) {
  /** An action whose reducer throws changes nothing. */
  const catchingReducer: Reducer<RootState> = (state, action) => {
    try {
      return rootReducer(state, action);
    } catch (error) {
      handleError(error);
      return state as RootState;
    }
  };
  const store = createStore(catchingReducer, applyMiddleware(...listOfMiddleware));
  const persistor = setReduxPersistPersistor(createPersistor(store, persistedSlices));
  const workersStarted = startWorkers(handleError);
  workersStarted.catch(handleError);
  return { store, persistor, workersStarted };
}
