/*
 * Names the routes of the screens for a typed code and adds them to RouteParams, so that
 * navigating to them is checked against PresenceParams.
 */
import type { PresenceParams } from '@/navigation/routeParams';
import type { ValueOf } from '@/utils/ValueOf';

export const OTPPresenceVerificationScreen = {
  OTP_INPUT: 'OTP_INPUT',
  OTP_UNABLE_ENTER_OTP: 'OTP_UNABLE_TO_ENTER_OTP',
  OTP_UNABLE_TO_ENTER_OTP_REASON_NOTE: 'OTP_UNABLE_TO_ENTER_OTP_REASON_NOTE',
} as const;

declare module '@/navigation/routeParams' {
  interface RouteParams extends Record<ValueOf<typeof OTPPresenceVerificationScreen>, PresenceParams> {}
}
