/*
 * Supplies the French wording for proving presence at a visit by location, QR code or single-use
 * code. Check-in and check-out are called "pointer l’arrivée" and "pointer le départ", and this
 * pair runs through buttons, questions and permission requests, so a new term has to be changed in
 * all of them. When a check cannot be completed, the texts let the user continue without it or
 * give a reason with details. Continuing at the wrong place or without the right QR code is
 * announced as something the "responsable" will hear about.
 */
import type english from './en';

/**
 * The apostrophes in these sentences are the typographic ’, which does not end a single-quoted
 * string; a straight ' typed in its place would have to be escaped or it would cut the string
 * short. In the attempt messages both noun and participle change: 1 gives "1 essai restant", 3
 * gives "3 essais restants", hence two entries. The "\n" in the QR instructions splits them into
 * "Placez votre téléphone" and "devant le code QR".
 */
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
  'presence_verification.reasons.qr_title': 'Impossible de scanner le code QR',
  'presence_verification.reasons.otp_title': 'Impossible de saisir le code à usage unique',
  'presence_verification.reasons.subtitle': 'Choisissez un motif',
  'presence_verification.reasons.qr_code_missing_or_damaged': 'Le code QR est absent ou abîmé',
  'presence_verification.reasons.device_missing_or_broken': 'L’appareil est absent ou en panne',
  'presence_verification.reasons.unable_to_enter_property': 'Impossible d’entrer dans le logement',
  'presence_verification.reasons.other_reason': 'Un autre motif',
  'presence_verification.reasons.note_title': 'Précisions',
  'presence_verification.reasons.note_subtitle': 'Décrivez ci-dessous ce qui s’est passé',
  'presence_verification.reasons.note_placeholder': 'Écrivez ici',
  'presence_verification.reasons.note_submit': 'Enregistrer le motif',
  'presence_verification.qr.incorrect_title': 'Mauvais code QR',
  'presence_verification.qr.incorrect_subtitle':
    'Si vous continuez sans scanner le bon code QR, votre responsable sera prévenu',
  'presence_verification.qr.try_again': 'Réessayer',
  'presence_verification.otp.title': 'Code à usage unique',
  'presence_verification.otp.subtitle':
    'Saisissez le code à six chiffres affiché par l’appareil au domicile ({{name}})',
  'presence_verification.otp.unable': 'Je ne peux pas saisir le code',
  'presence_verification.permission.camera': 'Appareil photo',
  'presence_verification.permission.camera_description':
    'Orvane a besoin de l’appareil photo pour votre photo de profil, les photos du rapport et les codes QR à l’arrivée.',
  'presence_verification.permission.camera_link': 'Continuer sans appareil photo',
  'presence_verification.permission.location': 'Position',
  'presence_verification.permission.location_description':
    'Orvane a besoin de votre position pour enregistrer votre arrivée et votre départ.',
  'presence_verification.permission.location_link': 'Continuer sans position',
  'presence_verification.permission.update': 'Modifier les réglages',
};

/**
 * Some entries hold identical text, such as "check_in" and "check_in_to", both "Pointer
 * l’arrivée". They still have to exist separately, because the annotation requires each English
 * key to be present. Removing one as a duplicate would fail type checking, and pointing callers at
 * a single key would tie together texts that other languages word differently.
 */
export default texts;
