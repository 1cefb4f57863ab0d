/*
 * Gives the German texts for signing in and for a phone number that was not found, under the keys
 * of the English table.
 */
import type english from './en';

/**
 * {{phoneNumber}} must keep its spelling, since it marks where the number entered goes and the
 * type check covers the keys but not what the strings contain. The error is split over several
 * keys, so each part has to read well as a sentence of its own.
 */
const texts: Record<keyof typeof english, string> = {
  'login.errors.phone_number_doesnt_exist.title': 'Wir finden Ihre Telefonnummer nicht',
  'login.errors.phone_number_doesnt_exist.number':
    'Sie haben {{phoneNumber}} eingegeben. Wenn das nicht stimmt, gehen Sie zurück und korrigieren Sie die Nummer.',
  'login.errors.phone_number_doesnt_exist.region':
    'Prüfen Sie, ob Sie die Region Ihres Pflegedienstes gewählt haben.',
  'login.errors.phone_number_doesnt_exist.support':
    'Wenn Ihre Nummer stimmt, fragen Sie bitte Ihren Pflegedienst oder den Orvane-Support.',
  'login.errors.phone_number_doesnt_exist.support_button': 'Orvane-Support kontaktieren',
  'login.welcome_back': 'Willkommen zurück!',
  'login.welcome_note': 'Geben Sie Ihre Handynummer ein. Sie bekommen dann einen Code per SMS.',
  'login.or': 'oder',
  'login.log_in_with_azure': 'Mit Azure anmelden',
  'login.sign_in_using_sso': 'Per Single Sign-on anmelden',
  'login.unsure_if_agency_uses_sso': 'Nutzt Ihr Pflegedienst Single Sign-on?',
  'login.contact_agency_recommendation': 'Bitte fragen Sie bei Ihrem Pflegedienst nach.',
  'login.no_country_found': 'Kein Land gefunden',
};

export default texts;
