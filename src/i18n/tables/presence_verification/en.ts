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
} as const;

export default texts;
