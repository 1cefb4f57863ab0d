/*
 * Holds the state of a popup that asks for a one-time code, and checks the code that is entered.
 * The reducer opens and closes the popup and notes how a check ended; `checkCode` changes no state
 * itself but starts the saga. The saga answers with success or failure, and after a success it
 * passes the check-in or check-out on together with its proof and then closes the popup. Each half
 * needs the other: without the saga a check would never get a result, without the reducer nobody
 * would see it.
 */
import type { UnknownAction } from 'redux';
import { delay, put, select, takeEvery } from 'typed-redux-saga';
import { PresenceVerificationMethod } from '@/domain/presenceVerification';
import { getPossibleTimes } from '@/services/requests/servicesClock';
import { traceSaga } from '@/services/vendors/tracing';
import { reportError } from '@/state/errorStore/errorStoreActions';
import { attemptWithProof } from '@/state/visit/presenceVerificationActions';
import { getOtpSecretForCurrentVisit } from '@/state/visit/presenceVerificationSelectors';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';
import { isCodeOfSecret, isWellFormedCode } from '@/utils/oneTimeCode';
import type { ValueOf } from '@/utils/ValueOf';

/* The one-time code in a popup. The app itself asks for it on a page: `OTPInputPage.tsx`. */

/** What a code of the popup is for. */
export const OTPActions = { check_in: 'check_in', check_out: 'check_out' } as const;
export type OTPActions = ValueOf<typeof OTPActions>;

export interface OtpState {
  displayOtpCode: boolean;
  otpPopupTitle?: string;
  otpPopupSubtitle?: string;
  otpAction: OTPActions;
  /** How the last check has ended, since the popup was shown. */
  checkCodeStatus?: boolean;
}

export const types = {
  SHOW_OTP_CODE: 'SHOW_OTP_CODE',
  HIDE_OTP_CODE: 'HIDE_OTP_CODE',
  CHECK_CODE: 'CHECK_CODE',
  CHECK_CODE_SUCCESS: 'CHECK_CODE_SUCCESS',
  CHECK_CODE_FAILURE: 'CHECK_CODE_FAILURE',
} as const;

export const showOTPCode = (otpAction: OTPActions, otpPopupTitle: string, otpPopupSubtitle: string) =>
  ({ type: types.SHOW_OTP_CODE, otpAction, otpPopupTitle, otpPopupSubtitle }) as const;
export const hideOTPCode = () => ({ type: types.HIDE_OTP_CODE }) as const;

export const checkCode = (code: string, otpAction: OTPActions) =>
  ({ type: types.CHECK_CODE, code, otpAction }) as const;
export const checkCodeSuccess = () => ({ type: types.CHECK_CODE_SUCCESS }) as const;
export const checkCodeFailure = () => ({ type: types.CHECK_CODE_FAILURE }) as const;

type OtpAction = ReturnType<
  | typeof showOTPCode
  | typeof hideOTPCode
  | typeof checkCode
  | typeof checkCodeSuccess
  | typeof checkCodeFailure
>;

export const initialState: OtpState = { displayOtpCode: false, otpAction: OTPActions.check_in };

export function otpReducer(state = initialState, unknown: UnknownAction): OtpState {
  // Every action of the store may come through here, so the cast is no promise: it only lets the
  // comparisons below narrow the type. What matches none of them leaves the state as it is.
  const action = unknown as OtpAction;
  if (action.type === types.SHOW_OTP_CODE) {
    const { type: _, ...shown } = action;
    // Built from the action alone, without the old state, so the `checkCodeStatus` of an earlier
    // popup is gone when a new one opens. `type` is taken out first, or it would end up in the
    // state.
    return { displayOtpCode: true, ...shown };
  }
  if (action.type === types.HIDE_OTP_CODE) return { ...state, displayOtpCode: false };
  if (action.type === types.CHECK_CODE_SUCCESS) return { ...state, checkCodeStatus: true };
  if (action.type === types.CHECK_CODE_FAILURE) return { ...state, checkCodeStatus: false };
  return state;
}

const successShownInMs = 1500;

function* checkOtpCode({ code, otpAction }: ReturnType<typeof checkCode>) {
  const visitId = yield* select(getOngoingVisitId);
  if (!visitId) {
    yield* put(reportError(new Error('Cannot verify OTP code before starting a visit.')));
    // The error alone would leave the popup without a result, so the check is ended as failed too.
    yield* put(checkCodeFailure());
    return;
  }
  const secret = yield* select(getOtpSecretForCurrentVisit);
  if (!isWellFormedCode(code) || !isCodeOfSecret(code, secret, getPossibleTimes())) {
    yield* put(checkCodeFailure());
    return;
  }
  // Success means that the code matched, not that the check-in or check-out went through: that is
  // asked for below, and its outcome is not looked at here.
  yield* put(checkCodeSuccess());
  const proof = { otp_verified: true, otp_code: code, otp_timestamp: new Date().toISOString() };
  yield* put(attemptWithProof(otpAction, visitId, PresenceVerificationMethod.OTP, proof));
  // Leaves the success on view for 1.5 seconds. The attempt was already put, so it does not wait
  // for this.
  yield* delay(successShownInMs);
  yield* put(hideOTPCode());
}

export function* otpSaga() {
  yield* takeEvery(types.CHECK_CODE, traceSaga('checkOtpCode', checkOtpCode));
}
