/*
 * Joins the screens for proving presence by a typed code: the input page, a choice of reasons for
 * having no code, and a note, the last two built by one shared factory.
 */
import { OtpNotVerifiedReason, PresenceVerificationMethod } from '@/domain/presenceVerification';
import { createReasonScreens } from './createReasonScreens';
import { OTPInputPage } from './OTPInputPage';
import { OTPPresenceVerificationScreen } from './otpScreens';
import { presenceStack } from './presenceStack';

const { OTP_INPUT, OTP_UNABLE_ENTER_OTP, OTP_UNABLE_TO_ENTER_OTP_REASON_NOTE } =
  OTPPresenceVerificationScreen;
const { DEVICE_MISSING_OR_BROKEN, UNABLE_TO_ENTER_PROPERTY, OTHER_REASON } = OtpNotVerifiedReason;

const { ReasonsPage, NotePage } = createReasonScreens({
  method: PresenceVerificationMethod.OTP,
  title: 'presence_verification.reasons.otp_title',
  reasons: [DEVICE_MISSING_OR_BROKEN, UNABLE_TO_ENTER_PROPERTY, OTHER_REASON],
  // The proof of a check without a code. An empty or missing note adds no field, since spreading a
  // falsy value adds nothing.
  createProof: (otp_not_verified_reason, note) => ({
    otp_verified: false,
    otp_timestamp: new Date().toISOString(),
    otp_code: '',
    otp_not_verified_reason,
    ...(note && { otp_not_verified_note: note }),
  }),
  noteScreen: OTP_UNABLE_TO_ENTER_OTP_REASON_NOTE,
});

/**
 * The input page comes first and so opens the stack.
 */
export default presenceStack('OTPPresenceVerification', {
  [OTP_INPUT]: OTPInputPage,
  [OTP_UNABLE_ENTER_OTP]: ReasonsPage,
  [OTP_UNABLE_TO_ENTER_OTP_REASON_NOTE]: NotePage,
});
