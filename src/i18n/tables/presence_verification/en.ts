/**
 * Holds the English wording for proving presence at a visit by location, QR code or one-time
 * password, and sets the keys that the German, Spanish and French tables must match. Each method
 * has texts for its normal course and for getting stuck: location offers a forced check-in or
 * check-out, while the QR and password screens lead to a list of reasons with a free-text note.
 * The permission texts explain why camera and location are wanted and offer a way on without them.
 * "as const" makes the entries read-only for the type checker and keeps each sentence as its own
 * literal type; it does not freeze the object at run time.
 */
const texts = {
  'presence_verification.geolocation.location_does_not_match':
    'Your location does not match the visit location, if you continue an alert will be sent to your care manager.',
  'presence_verification.geolocation.permission_required_for_check_in':
    'In order to check-in with your location you must grant the Orvane app permission to access your precise location via the settings page',
  'presence_verification.geolocation.permission_required_for_check_out':
    'In order to check-out with your location you must grant the Orvane app permission to access your precise location via the settings page',
  'presence_verification.geolocation.check_in': 'Check in to visit',
  'presence_verification.geolocation.check_out': 'Check out from visit',
  'presence_verification.geolocation.trigger_force_check_in_alert': 'Trigger force check-in alert?',
  'presence_verification.geolocation.trigger_force_check_out_alert': 'Trigger force check-out alert?',
  'presence_verification.geolocation.confirm_check_out': 'Are you sure you want to check out?',
  'presence_verification.geolocation.confirmed_check_out': 'Yes, check me out',
  'presence_verification.geolocation.continue': 'Yes, continue',
  'presence_verification.geolocation.retry_location_fetch_check_in':
    'Unfortunately, you need to provide location access to check in',
  'presence_verification.geolocation.force_check_in': 'Force check-in without location',
  'presence_verification.geolocation.retry_location_fetch_check_out':
    'Unfortunately, you need to provide location access to check out',
  'presence_verification.geolocation.force_check_out': 'Force check-out without location',
  'presence_verification.geolocation.permission_needed': 'We need permission to access your location.',
  'presence_verification.geolocation.go_to_settings': 'Go to app settings',
  'presence_verification.geolocation.refresh_location': 'Refresh location',
  'presence_verification.geolocation.confirm_location': 'Confirm your location on the map below.',
  'presence_verification.geolocation.check_in_to': 'Check in to visit',
  'presence_verification.geolocation.check_out_from': 'Check out from visit',
  'presence_verification.geolocation.start_visit_before_check_in':
    'You must start a visit before checking-in',
  'presence_verification.geolocation.start_visit_before_check_out':
    'You must start a visit before checking-out',
  'presence_verification.geolocation.checking_location': 'Checking your location',
  'presence_verification.geolocation.use_wifi_improve_accuracy': 'Use WiFi to improve accuracy',
  'presence_verification.geolocation.turn_on_wifi': 'Turn on WiFi',
  'presence_verification.otp.attempt_left': 'Incorrect code. {{count}} attempt left',
  'presence_verification.otp.attempt_left_plural': 'Incorrect code. {{count}} attempts left',
  'presence_verification.otp.too_many_attempts': 'Incorrect password entered too many times',
  'presence_verification.qr.title': 'Scan QR code',
  'presence_verification.qr.instructions': 'Hold your phone up to the \n QR code to scan',
  'presence_verification.qr.button': "I'm unable to scan the QR code",
  'presence_verification.reasons.qr_title': 'Unable to scan QR code',
  'presence_verification.reasons.otp_title': 'Unable to enter one time password',
  'presence_verification.reasons.subtitle': 'Choose from the options below',
  'presence_verification.reasons.qr_code_missing_or_damaged': 'The QR code was missing or damaged',
  'presence_verification.reasons.device_missing_or_broken': 'The device was missing or broken',
  'presence_verification.reasons.unable_to_enter_property': 'Unable to enter the property',
  'presence_verification.reasons.other_reason': 'A different reason',
  'presence_verification.reasons.note_title': 'Further details',
  'presence_verification.reasons.note_subtitle': 'Please describe what happened in the box below',
  'presence_verification.reasons.note_placeholder': 'Add your comments here',
  'presence_verification.reasons.note_submit': 'Add reason to report',
  'presence_verification.qr.incorrect_title': 'Incorrect QR code',
  'presence_verification.qr.incorrect_subtitle':
    'If you continue without scanning the correct QR code an alert will be sent to your care manager',
  'presence_verification.qr.try_again': 'Try again',
  'presence_verification.otp.title': 'One time password',
  'presence_verification.otp.subtitle': "Enter the six digit code displayed on the device in {{name}}'s home",
  'presence_verification.otp.unable': 'I’m unable to enter the six digit code',
  'presence_verification.permission.camera': 'Camera',
  'presence_verification.permission.camera_description':
    'Orvane requires access to your camera so you can update your profile picture, attach photos to visit reports, or to check in with QR codes.',
  'presence_verification.permission.camera_link': 'Continue without camera',
  'presence_verification.permission.location': 'Location',
  'presence_verification.permission.location_description':
    'Orvane requires access to your location so you can check in and out of a visit using the geolocation service.',
  'presence_verification.permission.location_link': 'Continue without location',
  'presence_verification.permission.update': 'Update Settings',
} as const;

/**
 * The sibling tables import just the type of this object, so a key added here must be added to all
 * three before type checking passes again. Placeholders get no such check: {{count}} in the two
 * attempt messages and {{name}} in the password prompt have to be kept in step by hand. With a
 * count of 1 the singular text reads "1 attempt left"; with 2 the "_plural" text reads "2 attempts
 * left". The six-digit length is fixed in the wording, so another length means editing each
 * language. "check_in" and "check_in_to" share one English text but remain separate keys, and
 * German words them differently.
 */
export default texts;
