import type english from './en';

const texts: Record<keyof typeof english, string> = {
  'presence_verification.geolocation.location_does_not_match':
    'Vous n’êtes pas sur le lieu de la visite. Si vous continuez, une alerte sera envoyée à votre responsable.',
  'presence_verification.geolocation.permission_required_for_check_in':
    'Pour pointer l’arrivée avec votre position, autorisez Orvane à accéder à votre position exacte dans les réglages',
  'presence_verification.geolocation.permission_required_for_check_out':
    'Pour pointer le départ avec votre position, autorisez Orvane à accéder à votre position exacte dans les réglages',
  'presence_verification.geolocation.check_in': 'Pointer l’arrivée',
  'presence_verification.geolocation.check_out': 'Pointer le départ',
  'presence_verification.geolocation.trigger_force_check_in_alert':
    'Pointer l’arrivée et envoyer une alerte ?',
  'presence_verification.geolocation.trigger_force_check_out_alert':
    'Pointer le départ et envoyer une alerte ?',
  'presence_verification.geolocation.confirm_check_out': 'Voulez-vous vraiment pointer le départ ?',
  'presence_verification.geolocation.confirmed_check_out': 'Oui, pointer le départ',
  'presence_verification.geolocation.continue': 'Oui, continuer',
  'presence_verification.geolocation.retry_location_fetch_check_in':
    'Désolé, l’accès à votre position est nécessaire pour pointer l’arrivée',
  'presence_verification.geolocation.force_check_in': 'Pointer l’arrivée sans position',
  'presence_verification.geolocation.retry_location_fetch_check_out':
    'Désolé, l’accès à votre position est nécessaire pour pointer le départ',
  'presence_verification.geolocation.force_check_out': 'Pointer le départ sans position',
  'presence_verification.geolocation.permission_needed': 'Nous avons besoin d’accéder à votre position.',
  'presence_verification.geolocation.go_to_settings': 'Ouvrir les réglages',
  'presence_verification.geolocation.refresh_location': 'Actualiser la position',
  'presence_verification.geolocation.confirm_location': 'Confirmez votre position sur la carte ci-dessous.',
  'presence_verification.geolocation.check_in_to': 'Pointer l’arrivée',
  'presence_verification.geolocation.check_out_from': 'Pointer le départ',
  'presence_verification.geolocation.start_visit_before_check_in':
    'Commencez une visite avant de pointer l’arrivée',
  'presence_verification.geolocation.start_visit_before_check_out':
    'Commencez une visite avant de pointer le départ',
  'presence_verification.geolocation.checking_location': 'Vérification de votre position',
  'presence_verification.geolocation.use_wifi_improve_accuracy': 'Le Wi-Fi améliore la précision',
  'presence_verification.geolocation.turn_on_wifi': 'Activer le Wi-Fi',
  'presence_verification.otp.attempt_left': 'Code incorrect. {{count}} essai restant',
  'presence_verification.otp.attempt_left_plural': 'Code incorrect. {{count}} essais restants',
  'presence_verification.otp.too_many_attempts': 'Trop de codes incorrects saisis',
  'presence_verification.qr.title': 'Scanner le code QR',
  'presence_verification.qr.instructions': 'Placez votre téléphone\ndevant le code QR',
  'presence_verification.qr.button': 'Je ne peux pas scanner le code QR',
};

export default texts;
