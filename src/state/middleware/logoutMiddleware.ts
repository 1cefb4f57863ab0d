import type { Middleware } from 'redux';
import type { RootState } from '../rootState';
import { getLogoutObstacle } from '../logoutObstacle';
import { askToLogOut, getNewsForLogout, showLogoutObstacle } from '../logoutObstaclePopup';
import { LogoutReason } from '../user/userTypes';

/** Logouts that the carer did not ask for: nothing holds them back. */
const unstoppableReasons: readonly (string | undefined)[] = [
  LogoutReason.TOKEN_NOT_FOUND,
  LogoutReason.PHONE_NUMBER_CHANGED,
  LogoutReason.ACCOUNT_INACTIVE,
  LogoutReason.NOT_LINKED_TO_ANY_RECIPIENTS,
];

/** Stops a logout that the carer asked for while visits are in progress, records wait or the office lacks a concern. */
export const logoutMiddleware: Middleware<object, RootState> = (store) => (next) => (action) => {
  const { type, force, reason } = action as { type: string; force?: boolean; reason?: string };
  if (type !== 'LOGOUT' || force || unstoppableReasons.includes(reason)) return next(action);
  const state = store.getState();
  const isSwitching = reason === LogoutReason.SWITCHING_AGENCY;
  const obstacle = getLogoutObstacle(state, isSwitching);
  if (!obstacle && (isSwitching || !getNewsForLogout(state).length)) return next(action);
  store.dispatch(obstacle ? showLogoutObstacle(obstacle, state) : askToLogOut(state));
  return undefined;
};
