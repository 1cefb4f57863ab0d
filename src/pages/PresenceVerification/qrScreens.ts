/*
 * Names the routes of the QR screens and adds them to RouteParams, so that navigating to them is
 * checked against PresenceParams.
 */
import type { PresenceParams } from '@/navigation/routeParams';
import type { ValueOf } from '@/utils/ValueOf';

export const QRPresenceVerificationScreen = {
  QR_SCANNER: 'QR_SCANNER',
  QR_UNABLE_TO_SCAN_REASON: 'QR_UNABLE_TO_SCAN_REASON',
  QR_UNABLE_TO_SCAN_REASON_NOTE: 'QR_UNABLE_TO_SCAN_REASON_NOTE',
} as const;

declare module '@/navigation/routeParams' {
  interface RouteParams extends Record<ValueOf<typeof QRPresenceVerificationScreen>, PresenceParams> {}
}
