/*
 * Turns the verification fields of an event into one verdict per method. The exported function
 * gathers the methods, then hands each kind of code to codeStatus with its own table of reasons,
 * and the location to locationStatus. Only the location reads the context, for the home, the
 * zone's radius, the accuracy and the reporter's name. A failed location gets a general sentence
 * where there is nothing to measure between, and one with the distance otherwise.
 */
import { EventType } from '@/domain/eventTypes';
import { getFullname } from '@/domain/personNames';
import { PresenceVerificationMethod, acceptanceZoneRadius } from '@/domain/presenceVerification';
import { SettingType } from '@/domain/settings';
import { distanceInMetres, type Coordinates } from '@/utils/distance';

/* Why a check-in or check-out does not count as proven, in English whatever the app's language. */

interface VerifiedEvent extends Partial<Coordinates> {
  event_type: string;
  presence_verification_method?: readonly string[] | null;
  otp_verified?: boolean | null;
  otp_not_verified_reason?: string | null;
  otp_not_verified_note?: string | null;
  qr_verified?: boolean | null;
  qr_not_verified_reason?: string | null;
  qr_not_verified_note?: string | null;
  geo_verified?: boolean | null;
}

interface RelatedEvent {
  event_type: string;
  coordinates?: Coordinates | null;
  name?: string;
  value?: unknown;
}

/** What was known when the event was recorded. */
interface EventContext {
  /**
   * Searched from the start, so of several events that match, the first in the list counts.
   */
  related_events_at_time_of_creation?: readonly RelatedEvent[] | null;
  care_recipient?: { address?: { coordinates?: Coordinates | null } | null } | null;
  source?: { geo_accuracy?: number | null } | null;
  reporter?: { firstname?: string; lastname?: string } | null;
}

interface Verification {
  success: boolean;
  failureReason?: string;
}

const otpReasons: Partial<Record<string, string>> = {
  device_missing_or_broken: 'The OTP device was missing or broken',
  unable_to_enter_property: 'Unable to enter the property',
  incorrect_otp_code_entered: 'Incorrect OTP code was entered',
};

const qrReasons: Partial<Record<string, string>> = {
  qr_code_missing_or_damaged: 'The QR code was missing or damaged',
  unable_to_enter_property: 'Unable to enter the property',
  invalid_qr_code_scanned: 'Incorrect QR code was scanned',
  access_to_camera_denied: 'Access to camera was denied',
};

/**
 * The result has a key only for a method that was found on the event, so a caller must expect each
 * one to be absent. Methods that are none of the three are passed over.
 */
export function getPresenceVerificationStatusForEvent(
  event: VerifiedEvent,
  context?: EventContext,
): Partial<Record<string, Verification>> {
  const { GEO, OTP, QR } = PresenceVerificationMethod;
  // A null or missing list gives an empty set, and a method that is listed twice is judged once.
  const methods = new Set(event.presence_verification_method);
  // A recorded OTP outcome counts even when the list doesn't name the method. False is an outcome
  // too; only null and undefined are not.
  if (event.otp_verified != null) methods.add(OTP);

  const result: Partial<Record<string, Verification>> = {};
  for (const method of methods) {
    if (method === OTP) {
      const { otp_verified, otp_not_verified_reason, otp_not_verified_note } = event;
      result[OTP] = codeStatus(otp_verified, otp_not_verified_reason, otp_not_verified_note, otpReasons);
    } else if (method === QR) {
      const { qr_verified, qr_not_verified_reason, qr_not_verified_note } = event;
      result[QR] = codeStatus(qr_verified, qr_not_verified_reason, qr_not_verified_note, qrReasons);
    } else if (method === GEO) {
      result[GEO] = locationStatus(event, context);
    }
  }
  return result;
}

function codeStatus(
  isVerified: boolean | null | undefined,
  reason: string | null | undefined,
  note: string | null | undefined,
  reasons: Partial<Record<string, string>>,
): Verification {
  // Null and undefined count as not verified, just like false.
  if (isVerified) return { success: true };
  // For "other_reason" the carer's note is the explanation. A code that the table lacks, or a null
  // note, leaves failureReason undefined, so a failure may come without a text.
  return {
    success: false,
    failureReason: (reason === 'other_reason' ? note : reasons[reason ?? '']) ?? undefined,
  };
}

function locationStatus(event: VerifiedEvent, context?: EventContext): Verification {
  const verb = event.event_type === EventType.check_in ? 'checked in' : 'checked out';
  const outside = { success: false, failureReason: `Caregiver ${verb} outside of the secure check in zone` };
  const { latitude, longitude } = event;
  // This comes before the check of the coordinates, so that an event already verified passes
  // without a position.
  if (event.geo_verified) return { success: true };
  // Compared with null because 0 is a valid latitude and longitude.
  if (latitude == null || longitude == null) return outside;
  if (!context) return { success: true };

  const related = context.related_events_at_time_of_creation ?? [];
  // An address update among the related events takes precedence over the care recipient's own
  // address. If it holds no coordinates, the care recipient's are used.
  const address = related.find(({ event_type }) => event_type === EventType.care_recipient_address_updated);
  const home = address?.coordinates ?? context.care_recipient?.address?.coordinates;
  if (!home) return outside;

  const radiusSetting = related.find(
    ({ event_type, name }) =>
      event_type === EventType.care_recipient_setting_changed &&
      name === SettingType.GEO_CHECK_IN_ZONE_RADIUS,
  );
  // An unknown accuracy becomes 0 and adds nothing to the zone.
  const accuracy = context.source?.geo_accuracy || 0;
  const distance = distanceInMetres({ latitude, longitude }, home);
  // The zone is widened by the uncertainty of the position: with a radius of 250 m and an accuracy
  // of 10 m, 260 m still counts as inside.
  const isInZone = distance <= acceptanceZoneRadius(radiusSetting?.value) + accuracy;
  // Distance decides only where no verdict was recorded. A recorded false goes on to the failure
  // text, even at 0 metres.
  if (event.geo_verified == null && isInZone) return { success: true };

  const who = getFullname(context.reporter) || 'The caregiver';
  // distanceText divides by the accuracy and multiplies by it again, so a 0 would print as NaN; 1
  // rounds to whole metres instead.
  const away = distanceText(distance, accuracy || 1);
  return {
    success: false,
    failureReason: `${who} ${verb} approximately ${away} away from secure check-in zone`,
  };
}

/** No more exact than the position was. */
function distanceText(distance: number, accuracy: number): string {
  // The nearest multiple of the accuracy: 222 m at 10 m is 22 steps, so 220. A distance under half
  // the accuracy becomes 0.
  const metres = Math.round(distance / accuracy) * accuracy;
  // Exactly 1000 is still told in metres, and 2220 becomes "2.2 kilometres".
  if (metres > 1000) return `${(metres / 1000).toFixed(1)} kilometres`;
  return `${metres.toFixed(0)} metre${metres === 1 ? '' : 's'}`;
}
