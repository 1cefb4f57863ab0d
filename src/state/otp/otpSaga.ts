/*
 * Checks a code that was entered in the popup against the secret of the current visit. A right one
 * is shown as such, sets off the check-in or check-out with the code as proof, and closes the
 * popup after a moment. A wrong one leaves the popup open for another try.
 */
import { delay, put, select, takeEvery } from 'typed-redux-saga';
import { PresenceVerificationMethod } from '@/domain/presenceVerification';
import { getPossibleTimes } from '@/services/requests/servicesClock';
import { traceSaga } from '@/services/vendors/tracing';
import { isCodeOfSecret, isWellFormedCode } from '@/utils/oneTimeCode';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { attemptWithProof } from '../visit/presenceVerificationActions';
import { getOtpSecretForCurrentVisit } from '../visit/presenceVerificationSelectors';
import { getOngoingVisitId } from '../visit/visitSelectors';
import { checkCodeFailure, checkCodeSuccess, hideOTPCode, types } from './otpActions';

const successShownInMs = 1500;

function* checkOtpCode({ code, otpAction }: ActionOf<'CHECK_CODE'>) {
  const visitId = yield* select(getOngoingVisitId);
  // Without an ongoing visit there is nothing to attempt; the failure is put as well, so that the
  // popup gets its answer.
  if (!visitId) {
    yield* put(reportError(new Error('Cannot verify OTP code before starting a visit.')));
    yield* put(checkCodeFailure());
    return;
  }
  const secret = yield* select(getOtpSecretForCurrentVisit);
  // The form is looked at first, so a malformed code is never compared with the secret.
  if (!isWellFormedCode(code) || !isCodeOfSecret(code, secret, getPossibleTimes())) {
    yield* put(checkCodeFailure());
    return;
  }
  yield* put(checkCodeSuccess());
  const proof = { otp_verified: true, otp_code: code, otp_timestamp: new Date().toISOString() };
  yield* put(attemptWithProof(otpAction, visitId, PresenceVerificationMethod.OTP, proof));
  // The attempt is already under way; the delay only keeps the success visible for 1.5 seconds.
  yield* delay(successShownInMs);
  yield* put(hideOTPCode());
}

export function* otpSaga() {
  yield* takeEvery(types.CHECK_CODE, traceSaga('checkOtpCode', checkOtpCode));
}
