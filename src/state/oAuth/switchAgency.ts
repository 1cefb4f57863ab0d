import { call, put, select, take } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { renewStoredToken, setAuthenticationToken } from '@/services/requests/session';
import type { ActionOf } from '../actionOf';
import { isNetworkAvailable } from '../app/appSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { getLogoutObstacle, type LogoutObstacle } from '../logoutObstacle';
import { showLogoutObstacle } from '../logoutObstaclePopup';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import { showSnackbar } from '../snackbar/snackbarActions';
import { logout, startLoading, stopLoading, types as userTypes } from '../user/userActions';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { storeUserAndInitializeApp } from '../user/userSteps';
import { LogoutReason } from '../user/userTypes';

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
  const obstacle = getLogoutObstacle(state);
  return obstacle && showLogoutObstacle(obstacle, state, 'switch_agency');
}

export function* refuseSwitch(obstacle: LogoutObstacle) {
  yield* put(showLogoutObstacle(obstacle, yield* select(wholeState), 'switch_agency'));
}

/** Leaves the present agency's state behind and opens the app with the given token. */
export function* reopenWith(token: Parameters<typeof storeUserAndInitializeApp>[0]) {
  yield* put(startLoading());
  yield* put(logout(false, LogoutReason.SWITCHING_AGENCY));
  yield* take(userTypes.LOGOUT_COMPLETE);
  yield* call(storeUserAndInitializeApp, token, true);
}

export function* switchAgency({ agency }: ActionOf<'SELECT_AGENCY'>) {
  const obstacle = getSwitchObstaclePopup(yield* select(wholeState));
  if (obstacle) {
    yield* put(obstacle);
    return;
  }
  const currentId = yield* select(getCurrentUserAgencyId);
  if (agency.id === currentId) return;
  try {
    const token = yield* call(renewStoredToken, { agencyId: agency.id });
    // The logout guard asks the same in the same step, so the logout below is never held back.
    const newObstacle = yield* select(getLogoutObstacle);
    if (newObstacle) {
      yield* call(setAuthenticationToken, yield* call(renewStoredToken, { agencyId: currentId, token }));
      yield* call(refuseSwitch, newObstacle);
      return;
    }
    yield* call(reopenWith, token);
    const message = i18n.t('oauth_saga.switch_agency.success', { agencyName: agency.name });
    yield* put(showSnackbar({ message, aboveCta: true }));
  } catch (error) {
    yield* put(stopLoading());
    yield* put(showSnackbar({ message: i18n.t('oauth_saga.switch_agency.error'), error: true }));
    yield* put(reportError(error));
  }
}
