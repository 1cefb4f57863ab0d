/*
 * Supplies the German wording for proving presence at a visit by location, QR code or one-time
 * code. The texts follow the user through each method: asking for a permission, checking the
 * result, and, when a method fails, offering to go on without it or to choose a reason and
 * describe what happened. Several of them announce a consequence, namely that the "Einsatzleitung"
 * is notified if the user continues with a wrong location or QR code. The table holds text alone;
 * choosing a message and filling its placeholders is left to the code that uses it.
 */
import type english from './en';

/**
 * Two texts form a singular and plural pair around the same number: a count of 1 fits "Noch 1
 * Versuch", while 3 needs the "_plural" entry, "Noch 3 Versuche". Both must keep {{count}} spelt
 * exactly so, since the type does not look inside strings. In the one-time code prompt {{name}}
 * stands in brackets at the end, which spares the sentence a German genitive ending. The "\n" in
 * the QR instructions is a real line break, so it decides where the second line starts.
 */
const texts: Record<keyof typeof english, string> = {
  'presence_verification.geolocation.location_does_not_match':
    'Ihr Standort stimmt nicht mit dem Einsatzort überein. Wenn Sie fortfahren, wird Ihre Einsatzleitung benachrichtigt.',
  'presence_verification.geolocation.permission_required_for_check_in':
    'Um mit Ihrem Standort einzuchecken, müssen Sie der Orvane-App in den Einstellungen den Zugriff auf Ihren genauen Standort erlauben',
  'presence_verification.geolocation.permission_required_for_check_out':
    'Um mit Ihrem Standort auszuchecken, müssen Sie der Orvane-App in den Einstellungen den Zugriff auf Ihren genauen Standort erlauben',
  'presence_verification.geolocation.check_in': 'Einchecken',
  'presence_verification.geolocation.check_out': 'Auschecken',
  'presence_verification.geolocation.trigger_force_check_in_alert':
    'Trotzdem einchecken und Meldung auslösen?',
  'presence_verification.geolocation.trigger_force_check_out_alert':
    'Trotzdem auschecken und Meldung auslösen?',
  'presence_verification.geolocation.confirm_check_out': 'Möchten Sie wirklich auschecken?',
  'presence_verification.geolocation.confirmed_check_out': 'Ja, auschecken',
  'presence_verification.geolocation.continue': 'Ja, fortfahren',
  'presence_verification.geolocation.retry_location_fetch_check_in':
    'Zum Einchecken müssen Sie leider den Zugriff auf Ihren Standort erlauben',
  'presence_verification.geolocation.force_check_in': 'Ohne Standort einchecken',
  'presence_verification.geolocation.retry_location_fetch_check_out':
    'Zum Auschecken müssen Sie leider den Zugriff auf Ihren Standort erlauben',
  'presence_verification.geolocation.force_check_out': 'Ohne Standort auschecken',
  'presence_verification.geolocation.permission_needed': 'Wir benötigen Zugriff auf Ihren Standort.',
  'presence_verification.geolocation.go_to_settings': 'Zu den App-Einstellungen',
  'presence_verification.geolocation.refresh_location': 'Standort aktualisieren',
  'presence_verification.geolocation.confirm_location': 'Bestätigen Sie Ihren Standort unten auf der Karte.',
  'presence_verification.geolocation.check_in_to': 'Beim Einsatz einchecken',
  'presence_verification.geolocation.check_out_from': 'Beim Einsatz auschecken',
  'presence_verification.geolocation.start_visit_before_check_in':
    'Starten Sie zuerst einen Einsatz, bevor Sie einchecken',
  'presence_verification.geolocation.start_visit_before_check_out':
    'Starten Sie zuerst einen Einsatz, bevor Sie auschecken',
  'presence_verification.geolocation.checking_location': 'Ihr Standort wird geprüft',
  'presence_verification.geolocation.use_wifi_improve_accuracy': 'Mit WLAN wird der Standort genauer',
  'presence_verification.geolocation.turn_on_wifi': 'WLAN einschalten',
  'presence_verification.otp.attempt_left': 'Falscher Code. Noch {{count}} Versuch',
  'presence_verification.otp.attempt_left_plural': 'Falscher Code. Noch {{count}} Versuche',
  'presence_verification.otp.too_many_attempts': 'Code zu oft falsch eingegeben',
  'presence_verification.qr.title': 'QR-Code scannen',
  'presence_verification.qr.instructions': 'Halten Sie Ihr Handy\nvor den QR-Code',
  'presence_verification.qr.button': 'Ich kann den QR-Code nicht scannen',
  'presence_verification.reasons.qr_title': 'QR-Code lässt sich nicht scannen',
  'presence_verification.reasons.otp_title': 'Einmalcode lässt sich nicht eingeben',
  'presence_verification.reasons.subtitle': 'Wählen Sie einen Grund',
  'presence_verification.reasons.qr_code_missing_or_damaged': 'Der QR-Code fehlt oder ist beschädigt',
  'presence_verification.reasons.device_missing_or_broken': 'Das Gerät fehlt oder ist defekt',
  'presence_verification.reasons.unable_to_enter_property': 'Kein Zugang zur Wohnung',
  'presence_verification.reasons.other_reason': 'Ein anderer Grund',
  'presence_verification.reasons.note_title': 'Weitere Angaben',
  'presence_verification.reasons.note_subtitle': 'Bitte beschreiben Sie unten, was passiert ist',
  'presence_verification.reasons.note_placeholder': 'Hier schreiben',
  'presence_verification.reasons.note_submit': 'Grund eintragen',
  'presence_verification.qr.incorrect_title': 'Falscher QR-Code',
  'presence_verification.qr.incorrect_subtitle':
    'Wenn Sie ohne den richtigen QR-Code fortfahren, wird Ihre Einsatzleitung benachrichtigt',
  'presence_verification.qr.try_again': 'Noch einmal versuchen',
  'presence_verification.otp.title': 'Einmalcode',
  'presence_verification.otp.subtitle':
    'Geben Sie den sechsstelligen Code ein, den das Gerät in der Wohnung anzeigt ({{name}})',
  'presence_verification.otp.unable': 'Ich kann den Code nicht eingeben',
  'presence_verification.permission.camera': 'Kamera',
  'presence_verification.permission.camera_description':
    'Orvane braucht die Kamera für Ihr Profilbild, für Fotos im Bericht und zum Scannen von QR-Codes beim Einchecken.',
  'presence_verification.permission.camera_link': 'Ohne Kamera fortfahren',
  'presence_verification.permission.location': 'Standort',
  'presence_verification.permission.location_description':
    'Orvane braucht Ihren Standort, damit Sie sich bei Einsätzen ein- und auschecken können.',
  'presence_verification.permission.location_link': 'Ohne Standort fortfahren',
  'presence_verification.permission.update': 'Einstellungen ändern',
};

/**
 * Keys are grouped by prefix but not stored in one block per prefix: the reasons sit between two
 * runs of QR and one-time code texts. Search by key before adding an entry, because a repeated key
 * in one object literal is rejected by the type checker. The order of entries has no effect on
 * lookup by key.
 */
export default texts;
