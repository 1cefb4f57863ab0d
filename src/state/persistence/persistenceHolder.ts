import type { Persistor } from './persistor';

let held: Persistor | undefined;

export function setReduxPersistPersistor(persistor: Persistor): Persistor {
  held = persistor;
  return persistor;
}

/** @public */
export const getReduxPersistPersistor = () => held;

const nothingStored = Promise.resolve();

/** Resolves once every stored slice is back, also the one that comes behind the first screen. */
export const everythingRestored = (): Promise<void> => held?.restoreRest() ?? nothingStored;
export const isEverythingRestored = (): boolean => held?.isComplete() ?? true;

/** Writes every pending change of the persisted slices now and answers when done. */
export const manuallyPersistState = async (): Promise<void> => held?.flush();
