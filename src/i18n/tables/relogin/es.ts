/*
 * Gives the Spanish texts for the login-again and logout prompts, using the English table purely
 * as a type.
 */
import type english from './en';

/**
 * Both logout keys read 'Cerrar sesión' but remain separate entries, so rewording the popup's
 * button doesn't touch the other. {{name}} is not checked by the compiler and has to be kept by
 * hand.
 */
const texts: Record<keyof typeof english, string> = {
  'relogin.logout_popup.title': '¿Cerrar sesión en Orvane?',
  'relogin.logout_popup.subtitle': 'Se perderán los datos de visitas que aún no se hayan enviado.',
  'relogin.logout_popup.logout': 'Cerrar sesión',
  'relogin.logout_popup.cancel': 'Cancelar',
  'relogin.work_of_another':
    'Nadie más puede iniciar sesión en este teléfono hasta que {{name}} lo haya terminado y enviado todo.',
  'relogin.welcome_back': 'Hola de nuevo',
  'relogin.not_your_account': '¿No es su cuenta?',
  'relogin.logout': 'Cerrar sesión',
  'relogin.my_phone_number_has_changed': 'Mi número de teléfono ha cambiado',
  'relogin.enter_new_phone_number': 'Introduzca su nuevo número',
  'relogin.ensure_number_is_updated': 'Compruebe antes que su empresa ya tiene el número nuevo.',
  'relogin.session_expired': 'Su sesión ha caducado.',
  'relogin.please_reauthenticate': 'Vuelva a iniciar sesión para continuar.',
  'relogin.continue_offline': 'Continuar sin conexión',
};

/**
 * Has the same keys as the English default export.
 */
export default texts;
