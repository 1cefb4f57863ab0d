import { distanceInMetres, type Coordinates } from '@/utils/distance';
import type { ValueOf } from '@/utils/ValueOf';

export const PresenceVerificationMethod = {
  GEO: 'geo',
  OTP: 'otp',
  QR: 'qr',
  NONE: 'none',
} as const;
export type PresenceVerificationMethod = ValueOf<typeof PresenceVerificationMethod>;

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
