/*
 * Puts the request to collect photos only when somebody is logged in and the network is there;
 * otherwise it does nothing.
 */
import { put, select } from 'typed-redux-saga';
import { isNetworkAvailable } from '../app/appSelectors';
import { isUserLoggedIn } from '../user/userSelectors';
import { startMediaCollection } from './mediaSenderActions';

/** Asks again for every photo that still waits. */
export function* collectMediaIfNetworkAvailable() {
  if ((yield* select(isUserLoggedIn)) && (yield* select(isNetworkAvailable)))
    yield* put(startMediaCollection());
}
