/*
 * Gives the Spanish texts for signing in and for a phone number that was not found, in the formal
 * form of address throughout.
 */
import type english from './en';

/**
 * A sign-in text added in English stops this table from compiling until it has a Spanish entry.
 * The check ends at the keys: a sentence that lost {{phoneNumber}} would still pass, and the user
 * would no longer see which number was entered.
 */
const texts: Record<keyof typeof english, string> = {
  'login.errors.phone_number_doesnt_exist.title': 'No encontramos su número de teléfono',
  'login.errors.phone_number_doesnt_exist.number':
    'Ha introducido {{phoneNumber}}. Si no es correcto, vuelva atrás y corríjalo.',
  'login.errors.phone_number_doesnt_exist.region': 'Compruebe que ha elegido la región de su empresa.',
  'login.errors.phone_number_doesnt_exist.support':
    'Si el número es correcto, pida a su empresa que lo revise o póngase en contacto con el soporte de Orvane.',
  'login.errors.phone_number_doesnt_exist.support_button': 'Contactar con soporte de Orvane',
  'login.welcome_back': '¡Hola de nuevo!',
  'login.welcome_note': 'Introduzca su número de móvil y le enviaremos un código por SMS.',
  'login.or': 'o',
  'login.log_in_with_azure': 'Iniciar sesión con Azure',
  'login.sign_in_using_sso': 'Usar el inicio de sesión único',
  'login.unsure_if_agency_uses_sso': '¿No sabe si su empresa usa el inicio de sesión único?',
  'login.contact_agency_recommendation': 'Pregúntele a su empresa.',
  'login.no_country_found': 'No se ha encontrado ningún país',
};

export default texts;
