import { call, put, select } from 'typed-redux-saga';
import { secureStorage } from '@/services/secrets/secureStorage';
import { showPasscodeIfEnabled } from '../passcode/passcodeSteps';
import { isCareCircleMember } from '../user/careCircleSelectors';
import { followFamilyAccess } from '../user/userSteps';
import { SetFamilyMemberOnBoardingStatus } from './appActions';

/** A locked store must not keep the app closed. */
const readWelcome = () => secureStorage.getItem('hasFamilyMemberBeenOnBoarded').catch(() => undefined);

export function* setFamilyMemberOnBoardingStatus() {
  yield* call(followFamilyAccess);
  const isMember = yield* select(isCareCircleMember);
  const isWelcomeDue = isMember && (yield* call(readWelcome)) === null;
  yield* put(SetFamilyMemberOnBoardingStatus(!isWelcomeDue));
}

/** Which screen of the signed-in app comes first: home, the family's welcome or the passcode. */
export function* chooseFirstScreen(isReinitialisation: boolean) {
  yield* setFamilyMemberOnBoardingStatus();
  yield* showPasscodeIfEnabled(!isReinitialisation);
}
