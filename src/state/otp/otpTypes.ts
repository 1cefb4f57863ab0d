import type { ValueOf } from '@/utils/ValueOf';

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
