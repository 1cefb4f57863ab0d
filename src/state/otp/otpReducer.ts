/*
 * Holds what the popup for one-time codes shows and how its last check ended.
 */
import { mappedReducer } from '../mappedReducer';
import { types } from './otpActions';
import { OTPActions, type OtpState } from './otpTypes';

export const initialState: OtpState = { displayOtpCode: false, otpAction: OTPActions.check_in };

export const otpReducer = mappedReducer(initialState, {
  // Built afresh and not from the old state, so the outcome of an earlier check is gone when the
  // popup opens.
  [types.SHOW_OTP_CODE]: (_, { otpAction, otpPopupTitle, otpPopupSubtitle }) => ({
    displayOtpCode: true,
    otpAction,
    otpPopupTitle,
    otpPopupSubtitle,
  }),
  // Titles and outcome stay until the popup is shown again.
  [types.HIDE_OTP_CODE]: (state) => ({ ...state, displayOtpCode: false }),
  [types.CHECK_CODE_SUCCESS]: (state) => ({ ...state, checkCodeStatus: true }),
  [types.CHECK_CODE_FAILURE]: (state) => ({ ...state, checkCodeStatus: false }),
});
