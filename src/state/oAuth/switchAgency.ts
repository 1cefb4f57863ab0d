import type { Action } from 'redux';
import { call, put, select, take } from 'typed-redux-saga';
import type { Agency } from '@/domain/user';
import { i18n } from '@/i18n/i18n';
import type { TokenResponse } from '@/services/requests/oauth';
import { renewForSwitch, setAuthenticationToken, whoRefused } from '@/services/requests/session';
import type { ActionOf } from '../actionOf';
import { isNetworkAvailable } from '../app/appSelectors';
import { handleDeepLink } from '../deepLink/deepLinkActions';
import { reportError } from '../errorStore/errorStoreActions';
import { getLogoutObstacle, type LogoutObstacle } from '../logoutObstacle';
import { showLogoutObstacle } from '../logoutObstaclePopup';
import { showGenericPopup } from '../popup/popupActions';
import { needRelogin } from '../relogin/reloginActions';
import type { RootState } from '../rootState';
import { showSnackbar } from '../snackbar/snackbarActions';
import { loginSuccess, logout, startLoading, stopLoading, types as userTypes } from '../user/userActions';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { scopesOf, storeUserAndInitializeApp } from '../user/userSteps';
import { LogoutReason } from '../user/userTypes';
import { fetchAgencyRecords } from './agencyRecords';
import { isLogoutRunning } from './logoutWorker';

const wholeState = (state: RootState) => state;

/** Says what a switch has to wait for; nothing when the way is free. */
export function getSwitchObstaclePopup(state: RootState) {
  if (!isNetworkAvailable(state)) {
    return showGenericPopup({
      title: i18n.t('switch_agency.cannot_switch_offline'),
      confirmText: i18n.t('switch_agency.ok'),
      dismissText: null,
    });
  }
  const obstacle = getLogoutObstacle(state, true);
  return obstacle && showLogoutObstacle(obstacle, state, 'switch_agency');
}

export function* refuseSwitch(obstacle: LogoutObstacle) {
  yield* put(showLogoutObstacle(obstacle, yield* select(wholeState), 'switch_agency'));
}

/** Puts another agency's records in the place of the present one's. */
function* openAgency(token: TokenResponse, records: Action[], isTokenStored: boolean) {
  yield* put(startLoading());
  yield* put(logout(false, LogoutReason.SWITCHING_AGENCY));
  if (!isTokenStored) yield* call(setAuthenticationToken, token);
  // All in one step: whatever the phone has stored when the app is ended, it is one agency as a whole.
  yield* put(loginSuccess(token.user, scopesOf(token)));
  for (const record of records) yield* put(record);
  if (isLogoutRunning()) yield* take(userTypes.LOGOUT_COMPLETE);
  yield* call(storeUserAndInitializeApp, token, true);
}

/** For a sign-in that belongs to another agency. Tells what keeps the carer in the present one. */
export function* reopenWith(token: TokenResponse) {
  const records = yield* call(fetchAgencyRecords, token, yield* select(wholeState));
  const obstacle = yield* select(getLogoutObstacle, true);
  if (!obstacle) yield* call(openAgency, token, records, false);
  return obstacle;
}

/** The carer is where she was; what went wrong decides what helps. */
function* explainFailure(error: unknown, { id, name }: Agency) {
  const refusedBy = yield* call(whoRefused, error);
  if (refusedBy === 'services') {
    yield* put(needRelogin(false, id));
    return;
  }
  const message =
    refusedBy === 'agency'
      ? i18n.t('switch_agency.refused', { agencyName: name })
      : i18n.t('oauth_saga.switch_agency.error');
  yield* put(showSnackbar({ message, error: true }));
  yield* put(reportError(error, { skipDisplay: true }));
}

export function* switchAgency({ agency, link }: ActionOf<'SELECT_AGENCY'>) {
  const state = yield* select(wholeState);
  const obstacle = getSwitchObstaclePopup(state);
  if (obstacle) {
    yield* put(obstacle);
    return;
  }
  if (agency.id === getCurrentUserAgencyId(state)) return;
  yield* put(showSnackbar({ message: i18n.t('switch_agency.under_way', { agencyName: agency.name }) }));
  try {
    const { token, records } = yield* call(() =>
      renewForSwitch(agency.id, (renewed) => fetchAgencyRecords(renewed, state)),
    );
    // The logout guard asks the same in the same step, so the logout below is never held back.
    const newObstacle = yield* select(getLogoutObstacle, true);
    if (newObstacle) {
      yield* call(refuseSwitch, newObstacle);
      return;
    }
    yield* call(openAgency, token, records, true);
    const message = i18n.t('oauth_saga.switch_agency.success', { agencyName: agency.name });
    yield* put(showSnackbar({ message }));
    if (link) yield* put(handleDeepLink(link, true));
  } catch (error) {
    yield* put(stopLoading());
    yield* call(explainFailure, error, agency);
  }
}
