/** Why no right code was entered, as the services know it. */
export const OtpNotVerifiedReason = {
  DEVICE_MISSING_OR_BROKEN: 'device_missing_or_broken',
  UNABLE_TO_ENTER_PROPERTY: 'unable_to_enter_property',
  OTHER_REASON: 'other_reason',
  INCORRECT_OTP_CODE_ENTERED: 'incorrect_otp_code_entered',
} as const;

/** Why the right QR code was not scanned, as the services know it. */
export const QRCodeNotVerifiedReason = {
  QR_CODE_MISSING_OR_DAMAGED: 'qr_code_missing_or_damaged',
  UNABLE_TO_ENTER_PROPERTY: 'unable_to_enter_property',
  INVALID_QR_CODE_SCANNED: 'invalid_qr_code_scanned',
  ACCESS_TO_CAMERA_DENIED: 'access_to_camera_denied',
  OTHER_REASON: 'other_reason',
} as const;
