import { call, put, select } from 'typed-redux-saga';
import { secureStorage } from '@/services/secureStorage';
import { showPasscodeIfEnabled } from '../passcode/passcodeSteps';
import { isCareCircleMember } from '../user/careCircleSelectors';
import { getTokenFromStorage } from '../user/userSteps';
import { SetFamilyMemberOnBoardingStatus } from './appActions';

export function* setFamilyMemberOnBoardingStatus() {
  const isMember = yield* select(isCareCircleMember);
  // Asked for carers too: after a relogin the loading view shows meanwhile, and with it goes the relogin's page.
  const hasBeenOnBoarded = yield* call(secureStorage.getItem, 'hasFamilyMemberBeenOnBoarded');
  yield* put(SetFamilyMemberOnBoardingStatus(!isMember || hasBeenOnBoarded !== null));
}

/** Which screen of the signed-in app comes first: home, the family's welcome or the passcode. */
export function* chooseFirstScreen(isReinitialisation: boolean) {
  yield* setFamilyMemberOnBoardingStatus();
  yield* showPasscodeIfEnabled(!isReinitialisation);
}

/** All that a restarted app with clients on the phone does before it shows. */
export function* openWithStoredClients() {
  if (yield* call(getTokenFromStorage)) yield* chooseFirstScreen(true);
}
