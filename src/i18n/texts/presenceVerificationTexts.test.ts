/*
 * Checks how an event and its context become one verdict per method, with the exact English
 * failure text. The location cases vary a check-in, a home and a context with 10 m accuracy; the
 * last test covers the two kinds of code.
 */
import { getPresenceVerificationStatusForEvent } from './presenceVerificationTexts';

const home = { latitude: 51.5, longitude: -0.12 };
const checkIn = { event_type: 'check_in', presence_verification_method: ['geo'] };
const context = {
  care_recipient: { address: { coordinates: home } },
  source: { geo_accuracy: 10 },
  reporter: { firstname: 'Cara', lastname: 'Lind' },
};
/**
 * The zone's radius comes as a related event and may be a text: with "250", the 222 m of north(2)
 * lie within 250 + 10.
 */
const radius = (value: unknown) => ({
  related_events_at_time_of_creation: [
    { event_type: 'care_recipient_setting_changed', name: 'GEO_CHECK_IN_ZONE_RADIUS', value },
  ],
});
// A thousandth of a degree of latitude is 111 m.
const north = (thousandths: number) => ({
  ...checkIn,
  ...home,
  latitude: home.latitude + thousandths / 1000,
});
const plain = 'Caregiver checked in outside of the secure check in zone';

// Without a context 2.2 km still passes, while an empty context has no home and fails. At 10 m
// accuracy, 222 m is told as 220. An explicit geo_verified of false fails even at 0 m.
test.each([
  [undefined, { ...checkIn, geo_verified: true }, context],
  [plain, checkIn, context],
  [undefined, north(20), undefined],
  [plain, north(0), {}],
  [undefined, north(0.9), context],
  ['Cara Lind checked in approximately 220 metres away from secure check-in zone', north(2), context],
  [undefined, north(2), { ...context, ...radius('250') }],
  [
    'The caregiver checked in approximately 2.2 kilometres away from secure check-in zone',
    north(20),
    { ...context, reporter: null },
  ],
  [
    'Cara Lind checked in approximately 0 metres away from secure check-in zone',
    { ...north(0), geo_verified: false },
    context,
  ],
])('the location: %s', (failureReason, event, known) => {
  const { geo } = getPresenceVerificationStatusForEvent(event, known);
  expect(geo).toEqual(failureReason ? { success: false, failureReason } : { success: true });
});

// The list doesn't name otp, yet it gets a verdict because otp_verified is set. "none" matches no
// method and leaves no entry.
test('codes that were not checked say why', () => {
  const event = {
    event_type: 'check_out',
    presence_verification_method: ['qr', 'none'],
    qr_verified: false,
    qr_not_verified_reason: 'access_to_camera_denied',
    otp_verified: false,
    otp_not_verified_reason: 'other_reason',
    otp_not_verified_note: 'Flat battery',
  };
  expect(getPresenceVerificationStatusForEvent(event)).toEqual({
    qr: { success: false, failureReason: 'Access to camera was denied' },
    otp: { success: false, failureReason: 'Flat battery' },
  });
});
