import { shouldShowPasscodeScreen } from './passcode/passcodeSelectors';
import { canWorkWithoutRelogin, shouldShowReloginScreen } from './relogin/reloginSelectors';
import type { RootState } from './rootState';
import { isLockedOut } from './user/userSelectors';

/**
 * What shows of the signed-in app; nothing else is drawn. Only "app" tells of clients. The other parts lead to a logout or
 * a new sign-in without the passcode, and to nothing else as long as it is due.
 */
export type ShownPart = 'closedAccount' | 'signIn' | 'passcode' | 'app';

export function getShownPart(state: RootState): ShownPart {
  if (isLockedOut(state)) return 'closedAccount';
  if (state.relogin.isLocked) return 'signIn';
  if (shouldShowPasscodeScreen(state)) return 'passcode';
  return shouldShowReloginScreen(state) && !canWorkWithoutRelogin(state) ? 'signIn' : 'app';
}

/** What the carer of a closed account doesn't get to see without the passcode: notices, or the choice of an agency. */
export const getPopupsBehindPasscode = (state: RootState) =>
  isLockedOut(state) && shouldShowPasscodeScreen(state)
    ? state.popup.queue.filter(({ isForAnybody }) => !isForAnybody)
    : [];
