/*
 * Keeps analytics, error reports, tracing, feature flags and the support chat informed about who
 * uses the app. The saga listens for the app's opening, a sign-in and a sign-out, and each worker
 * passes the user, or the lack of one, to the clients. The workers start these calls without
 * waiting for them, so a slow client holds up neither the saga nor the others.
 */
import { select, takeEvery } from 'typed-redux-saga';
import type { CurrentUser } from '@/domain/user';
import AnalyticsService from '@/services/vendors/analytics';
import { setReportingUser } from '@/services/vendors/errorReporting';
import { setUserInConfigCat } from '@/services/vendors/featureFlags';
import { supportChat } from '@/services/vendors/supportChat';
import { setUser, traceSaga } from '@/services/vendors/tracing';
import { sizesOf } from '@/utils/calculateDataSize';
import type { ActionOf } from '../actionOf';
import { types as appTypes } from '../app/appActions';
import type { RootState } from '../rootState';
import { types as userTypes } from '../user/userActions';
import { getCurrentUser } from '../user/userSelectors';

/** No one waits for any of these: each client takes its tasks in turn. */
function identify({ id, agency_id }: CurrentUser) {
  void AnalyticsService.identify(id, { user_id: id, group_id: agency_id });
  setReportingUser({ id, agency_id });
  setUser({ id, agency_id });
}

function* applicationHasBeenInitialised() {
  // Takes the whole state, since the size of its parts is reported below as well as the user.
  const state = yield* select((root: RootState) => root);
  const user = getCurrentUser(state);
  if (user?.id) {
    identify(user);
    setUserInConfigCat({ user });
  } else {
    // Nobody is signed in, so no chat session may stay open from an earlier user; the two events
    // below are sent either way.
    void supportChat.logOut();
  }
  void AnalyticsService.track('REDUX_STATE_SIZE_ON_INIT', sizesOf(state));
  void AnalyticsService.track('APPLICATION_INITIALIZED');
}

function userLoggedIn({ user: { identity } }: ActionOf<'LOGIN_SUCCESS'>) {
  const { id, agency_id, intercom_user_hash_android } = identity.user;
  identify(identity.user);
  // The chat takes the hash that came with the sign-in; an opening with a stored user identifies
  // that user to the other clients but does not log in to the chat here.
  void supportChat.logIn(id, intercom_user_hash_android);
  if (agency_id) void AnalyticsService.group(agency_id);
}

function userHasBeenLoggedOut() {
  // Tracked before the reset, so that the event still belongs to the user who is leaving.
  void AnalyticsService.track('Logout - Navigation');
  void AnalyticsService.reset();
  setReportingUser();
  setUser();
  void supportChat.logOut();
}

/** Tells the services that watch over the app whose phone it is. */
export function* analyticsSaga() {
  const initialised = traceSaga('applicationHasBeenInitialisedAnalytic', applicationHasBeenInitialised);
  yield* takeEvery([appTypes.PERFORM_INITIAL_LOGIN, appTypes.REINITIALIZE_APP], initialised);
  yield* takeEvery(userTypes.LOGOUT, traceSaga('userHasBeenLoggedOutAnalytic', userHasBeenLoggedOut));
  yield* takeEvery(userTypes.LOGIN_SUCCESS, traceSaga('userLoggedInAnalytic', userLoggedIn));
}
