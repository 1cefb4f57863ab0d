/*
 * Defines the actions around the popup for one-time codes: showing and hiding it, asking for a
 * check and telling how the check ended.
 */
import type { OTPActions } from './otpTypes';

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

/**
 * The purpose travels with the code, since the saga goes on with that very action once the code is
 * right.
 */
export const checkCode = (code: string, otpAction: OTPActions) =>
  ({ type: types.CHECK_CODE, code, otpAction }) as const;
export const checkCodeSuccess = () => ({ type: types.CHECK_CODE_SUCCESS }) as const;
export const checkCodeFailure = () => ({ type: types.CHECK_CODE_FAILURE }) as const;
