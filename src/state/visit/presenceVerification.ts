import { call, select } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { PresenceVerificationMethod } from '@/domain/presenceVerification';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import type { ActionOf } from '../actionOf';
import {
  getPresenceVerificationMethods,
  isVerificationComplete,
  type VerificationType,
} from './presenceVerificationSelectors';
import { types } from './visitActions';
import type { OngoingVisit } from './visitTypes';

const { GEO, OTP, QR, NONE } = PresenceVerificationMethod;

/** Where each method is carried out. */
const screens = {
  [GEO]: MainStackScreen.GEO_PRESENCE_VERIFICATION,
  [OTP]: MainStackScreen.OTP_PRESENCE_VERIFICATION,
  [QR]: MainStackScreen.QR_PRESENCE_VERIFICATION,
  [NONE]: MainStackScreen.CHECK_IN_CONFIRMATION,
};

/** Opens the screen of a method that is still to be done; true when there is nothing to do. */
function actOnVerificationIfNeeded(
  verificationType: VerificationType,
  method: PresenceVerificationMethod,
  { careRecipientId, visitId }: OngoingVisit,
): boolean {
  if (method === NONE && verificationType === EventType.check_out) return true;
  NavigationService.navigate(screens[method], { verificationType, careRecipientId, visitId });
  return false;
}

/** Lets the attempt through once the carer has proved being with the client in every way that applies. */
export function* validatePresenceVerificationOrAct(
  visit: OngoingVisit,
  { type }: ActionOf<'ATTEMPT_CHECK_IN'> | ActionOf<'ATTEMPT_CHECK_OUT'>,
) {
  const verificationType = type === types.ATTEMPT_CHECK_IN ? EventType.check_in : EventType.check_out;
  const methods = yield* select(getPresenceVerificationMethods, visit.careRecipientId, verificationType);
  for (const method of methods) {
    if (yield* select(isVerificationComplete, verificationType, method)) continue;
    if (!(yield* call(actOnVerificationIfNeeded, verificationType, method, visit))) return false;
  }
  return true;
}
