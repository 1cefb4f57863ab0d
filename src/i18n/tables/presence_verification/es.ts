/*
 * Supplies the Spanish wording for proving presence at a visit by location, QR code or single-use
 * code. Arriving and leaving are mostly expressed as "fichar la entrada" and "fichar la salida",
 * so the two directions differ by one noun and the paired texts should be changed together. Where
 * a check fails, the texts either offer to go on without it or ask for a reason and more details.
 * Warnings say that "coordinación" will be alerted, which names a function rather than a person
 * and so needs no gender.
 */
import type english from './en';

/**
 * The attempt messages differ in more than the noun: a count of 1 fits "Queda 1 intento", and 3
 * needs "Quedan 3 intentos", so the verb changes as well and the two entries cannot be merged. The
 * forced check-in and check-out questions name both effects, recording the entry or exit and
 * sending an alert, so that the user agrees to both. {{name}} is set in brackets after "en casa",
 * which lets any name be inserted without changing the sentence around it.
 */
const texts: Record<keyof typeof english, string> = {
  'presence_verification.geolocation.location_does_not_match':
    'Su ubicación no coincide con la de la visita. Si continúa, se enviará una alerta a coordinación.',
  'presence_verification.geolocation.permission_required_for_check_in':
    'Para fichar la entrada con su ubicación, permita en los ajustes que la aplicación Orvane acceda a su ubicación exacta',
  'presence_verification.geolocation.permission_required_for_check_out':
    'Para fichar la salida con su ubicación, permita en los ajustes que la aplicación Orvane acceda a su ubicación exacta',
  'presence_verification.geolocation.check_in': 'Fichar entrada',
  'presence_verification.geolocation.check_out': 'Fichar salida',
  'presence_verification.geolocation.trigger_force_check_in_alert': '¿Fichar entrada y enviar una alerta?',
  'presence_verification.geolocation.trigger_force_check_out_alert': '¿Fichar salida y enviar una alerta?',
  'presence_verification.geolocation.confirm_check_out': '¿Seguro que quiere fichar la salida?',
  'presence_verification.geolocation.confirmed_check_out': 'Sí, fichar salida',
  'presence_verification.geolocation.continue': 'Sí, continuar',
  'presence_verification.geolocation.retry_location_fetch_check_in':
    'Para fichar la entrada hay que permitir el acceso a la ubicación',
  'presence_verification.geolocation.force_check_in': 'Fichar entrada sin ubicación',
  'presence_verification.geolocation.retry_location_fetch_check_out':
    'Para fichar la salida hay que permitir el acceso a la ubicación',
  'presence_verification.geolocation.force_check_out': 'Fichar salida sin ubicación',
  'presence_verification.geolocation.permission_needed': 'Necesitamos permiso para acceder a su ubicación.',
  'presence_verification.geolocation.go_to_settings': 'Ir a los ajustes',
  'presence_verification.geolocation.refresh_location': 'Actualizar ubicación',
  'presence_verification.geolocation.confirm_location': 'Confirme su ubicación en el mapa.',
  'presence_verification.geolocation.check_in_to': 'Fichar entrada',
  'presence_verification.geolocation.check_out_from': 'Fichar salida',
  'presence_verification.geolocation.start_visit_before_check_in':
    'Empiece una visita antes de fichar la entrada',
  'presence_verification.geolocation.start_visit_before_check_out':
    'Empiece una visita antes de fichar la salida',
  'presence_verification.geolocation.checking_location': 'Comprobando su ubicación',
  'presence_verification.geolocation.use_wifi_improve_accuracy': 'El wifi mejora la precisión',
  'presence_verification.geolocation.turn_on_wifi': 'Activar el wifi',
  'presence_verification.otp.attempt_left': 'Código incorrecto. Queda {{count}} intento',
  'presence_verification.otp.attempt_left_plural': 'Código incorrecto. Quedan {{count}} intentos',
  'presence_verification.otp.too_many_attempts': 'Demasiados intentos con un código incorrecto',
  'presence_verification.qr.title': 'Escanear el código QR',
  'presence_verification.qr.instructions': 'Acerque el móvil\nal código QR',
  'presence_verification.qr.button': 'No puedo escanear el código QR',
  'presence_verification.reasons.qr_title': 'No se puede escanear el código QR',
  'presence_verification.reasons.otp_title': 'No se puede introducir el código de un solo uso',
  'presence_verification.reasons.subtitle': 'Elija un motivo',
  'presence_verification.reasons.qr_code_missing_or_damaged': 'El código QR falta o está dañado',
  'presence_verification.reasons.device_missing_or_broken': 'El dispositivo falta o está averiado',
  'presence_verification.reasons.unable_to_enter_property': 'No se puede entrar en la vivienda',
  'presence_verification.reasons.other_reason': 'Otro motivo',
  'presence_verification.reasons.note_title': 'Más detalles',
  'presence_verification.reasons.note_subtitle': 'Describa abajo lo que ha pasado',
  'presence_verification.reasons.note_placeholder': 'Escriba aquí',
  'presence_verification.reasons.note_submit': 'Registrar el motivo',
  'presence_verification.qr.incorrect_title': 'Código QR incorrecto',
  'presence_verification.qr.incorrect_subtitle':
    'Si continúa sin escanear el código QR correcto, se avisará a coordinación',
  'presence_verification.qr.try_again': 'Intentar de nuevo',
  'presence_verification.otp.title': 'Código de un solo uso',
  'presence_verification.otp.subtitle':
    'Introduzca el código de seis cifras que muestra el dispositivo en casa ({{name}})',
  'presence_verification.otp.unable': 'No puedo introducir el código',
  'presence_verification.permission.camera': 'Cámara',
  'presence_verification.permission.camera_description':
    'Orvane necesita la cámara para su foto de perfil, para las fotos del informe y para registrar la entrada con códigos QR.',
  'presence_verification.permission.camera_link': 'Continuar sin la cámara',
  'presence_verification.permission.location': 'Ubicación',
  'presence_verification.permission.location_description':
    'Orvane necesita su ubicación para que pueda registrar la entrada y la salida de las visitas.',
  'presence_verification.permission.location_link': 'Continuar sin la ubicación',
  'presence_verification.permission.update': 'Cambiar los ajustes',
};

/**
 * The location permission texts ask for the exact position ("ubicación exacta"). Keep that word
 * when rewording: phone systems can also grant an approximate position, and the user needs to know
 * which setting is meant. The check-in and check-out versions are separate entries, so a change to
 * one has to be repeated in the other.
 */
export default texts;
