import type { Persistor } from './persistor';

let held: Persistor | undefined;

export function setReduxPersistPersistor(persistor: Persistor): Persistor {
  held = persistor;
  return persistor;
}

export const getReduxPersistPersistor = () => held;

/** Writes every pending change of the persisted slices now and answers when done. */
export const manuallyPersistState = async (): Promise<void> => held?.flush();
