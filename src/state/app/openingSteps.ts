import { call, put, select } from 'typed-redux-saga';
import { secureStorage } from '@/services/secureStorage';
import { showPasscodeIfEnabled } from '../passcode/passcodeSteps';
import { isCareCircleMember } from '../user/careCircleSelectors';
import { SetFamilyMemberOnBoardingStatus } from './appActions';

export function* setFamilyMemberOnBoardingStatus() {
  const isMember = yield* select(isCareCircleMember);
  const isWelcomeDue =
    isMember && (yield* call(secureStorage.getItem, 'hasFamilyMemberBeenOnBoarded')) === null;
  yield* put(SetFamilyMemberOnBoardingStatus(!isWelcomeDue));
}

/** Which screen of the signed-in app comes first: home, the family's welcome or the passcode. */
export function* chooseFirstScreen(isReinitialisation: boolean) {
  yield* setFamilyMemberOnBoardingStatus();
  yield* showPasscodeIfEnabled(!isReinitialisation);
}
