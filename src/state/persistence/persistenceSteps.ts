import { call } from 'typed-redux-saga';
import { everythingRestored, isEverythingRestored } from './persistenceHolder';

/** For whoever decides by what comes back last. Mostly it has been there for long, and nothing is put off. */
export function* waitUntilRestored() {
  if (!isEverythingRestored()) yield* call(everythingRestored);
}
