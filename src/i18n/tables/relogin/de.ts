/*
 * Provides the German texts for logging in again and for confirming a logout, with keys dictated
 * by the English table.
 */
import type english from './en';

/**
 * {{name}} must stay spelled exactly as in English, since the value type is just string and a
 * changed placeholder still compiles. German puts the verb last, so the name sits mid-sentence.
 */
const texts: Record<keyof typeof english, string> = {
  'relogin.logout_popup.title': 'Bei Orvane abmelden?',
  'relogin.logout_popup.subtitle': 'Noch nicht gesendete Einsatzdaten gehen verloren.',
  'relogin.logout_popup.logout': 'Abmelden',
  'relogin.logout_popup.cancel': 'Abbrechen',
  'relogin.work_of_another':
    'Auf diesem Telefon kann sich sonst niemand anmelden, bis {{name}} alles abgeschlossen und gesendet hat.',
  'relogin.welcome_back': 'Willkommen zurück',
  'relogin.not_your_account': 'Nicht Ihr Konto?',
  'relogin.logout': 'Abmelden',
  'relogin.my_phone_number_has_changed': 'Meine Telefonnummer hat sich geändert',
  'relogin.enter_new_phone_number': 'Neue Telefonnummer eingeben',
  'relogin.ensure_number_is_updated': 'Ihr Pflegedienst muss die neue Nummer schon eingetragen haben.',
  'relogin.session_expired': 'Ihre Sitzung ist abgelaufen.',
  'relogin.please_reauthenticate': 'Bitte melden Sie sich erneut an, um fortzufahren.',
  'relogin.continue_offline': 'Offline weiterarbeiten',
};

/**
 * Exposed with string values, like the Spanish and French tables.
 */
export default texts;
