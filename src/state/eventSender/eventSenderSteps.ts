import { call, put, select } from 'typed-redux-saga';
import { whenIdle } from '@/utils/whenIdle';
import { isNetworkAvailable } from '../app/appSelectors';
import { manuallyPersistState } from '../persistence/persistenceHolder';
import { isUserLoggedIn } from '../user/userSelectors';
import { startCollection } from './eventSenderActions';

/**
 * Nothing is sent that the phone could still forget: after a kill the carer would record it again, and it would count
 * twice.
 */
export function* storeBeforeSending() {
  try {
    yield* call(manuallyPersistState);
  } catch {
    // With a full storage, which the carer is told of, sending is the one way left to keep what was recorded.
  }
}

/** Starts the delivery of recorded facts, once they are safe on the device. */
export function* collectEventsIfNetworkAvailable() {
  yield* call(storeBeforeSending);
  // First the carer sees that it is recorded.
  yield* call(whenIdle);
  if ((yield* select(isUserLoggedIn)) && (yield* select(isNetworkAvailable))) yield* put(startCollection());
}
