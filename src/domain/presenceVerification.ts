import { distanceInMetres, type Coordinates } from '@/utils/distance';
import type { ValueOf } from '@/utils/ValueOf';

export const PresenceVerificationMethod = {
  GEO: 'geo',
  OTP: 'otp',
  QR: 'qr',
  NONE: 'none',
} as const;
export type PresenceVerificationMethod = ValueOf<typeof PresenceVerificationMethod>;

/** Why no right code was entered. */
export const OtpNotVerifiedReason = {
  DEVICE_MISSING_OR_BROKEN: 'device_missing_or_broken',
  UNABLE_TO_ENTER_PROPERTY: 'unable_to_enter_property',
  OTHER_REASON: 'other_reason',
  INCORRECT_OTP_CODE_ENTERED: 'incorrect_otp_code_entered',
} as const;
export type OtpNotVerifiedReason = ValueOf<typeof OtpNotVerifiedReason>;

/** Why the right QR code was not scanned. */
export const QRCodeNotVerifiedReason = {
  QR_CODE_MISSING_OR_DAMAGED: 'qr_code_missing_or_damaged',
  UNABLE_TO_ENTER_PROPERTY: 'unable_to_enter_property',
  INVALID_QR_CODE_SCANNED: 'invalid_qr_code_scanned',
  ACCESS_TO_CAMERA_DENIED: 'access_to_camera_denied',
  OTHER_REASON: 'other_reason',
} as const;
export type QRCodeNotVerifiedReason = ValueOf<typeof QRCodeNotVerifiedReason>;

/** What each method of proving presence records. */
export interface PresenceProofs {
  geo: {
    geo_verified: boolean;
    geo_timestamp: string;
    geo_accuracy?: number;
    longitude?: number;
    latitude?: number;
  };
  otp: {
    otp_verified: boolean;
    otp_timestamp: string;
    otp_code: string;
    otp_not_verified_reason?: OtpNotVerifiedReason;
    otp_not_verified_note?: string;
  };
  qr: {
    qr_verified: boolean;
    qr_timestamp: string;
    qr_not_verified_reason?: QRCodeNotVerifiedReason;
    qr_not_verified_note?: string;
    /** What a wrong code held. */
    qr_invalid_code?: string;
  };
}

/** Metres around the client's home in which a carer counts as present, unless the client has a setting. */
export const CARE_RECIPIENT_ACCEPTANCE_ZONE = 100;

/** Metres: a position that claims to be less accurate than this is taken as this accurate. */
export const MAXIMUM_CHECK_IN_CHECK_OUT_LOCATION_UNCERTAINTY = 100;

/** The client's own setting, which the services send as a number or as text. */
export function acceptanceZoneRadius(setting: unknown): number {
  const radius = Number(setting);
  return radius > 0 && Number.isFinite(radius) ? radius : CARE_RECIPIENT_ACCEPTANCE_ZONE;
}

export interface Position extends Coordinates {
  /** Metres, 0 when unknown. */
  accuracy: number;
}

export const acceptedAccuracy = (accuracy: number | null | undefined): number =>
  Math.min(Math.max(accuracy || 0, 0), MAXIMUM_CHECK_IN_CHECK_OUT_LOCATION_UNCERTAINTY);

/** The uncertainty of a position speaks for the carer; a position that states none proves nothing. */
export const isInAcceptanceZone = (position: Position, home: Coordinates, radius: number): boolean =>
  position.accuracy > 0 && distanceInMetres(position, home) <= radius + position.accuracy;
