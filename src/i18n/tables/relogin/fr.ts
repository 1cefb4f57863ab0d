/*
 * Maps the login-again and logout keys to French, with the English table imported only for its key
 * names.
 */
import type english from './en';

/**
 * In the text with {{name}}, the placeholder stands between 'tant que' and 'n’a pas', so the
 * filled-in value has to work as the subject of the clause. Renaming the placeholder would compile
 * but no longer match the English one.
 */
const texts: Record<keyof typeof english, string> = {
  'relogin.logout_popup.title': 'Se déconnecter d’Orvane ?',
  'relogin.logout_popup.subtitle': 'Les données de visite qui n’ont pas encore été envoyées seront perdues.',
  'relogin.logout_popup.logout': 'Déconnexion',
  'relogin.logout_popup.cancel': 'Annuler',
  'relogin.work_of_another':
    'Personne d’autre ne peut se connecter sur ce téléphone tant que {{name}} n’a pas tout terminé et envoyé.',
  'relogin.welcome_back': 'Bienvenue',
  'relogin.not_your_account': 'Ce n’est pas votre compte ?',
  'relogin.logout': 'Déconnexion',
  'relogin.my_phone_number_has_changed': 'Mon numéro de téléphone a changé',
  'relogin.enter_new_phone_number': 'Saisissez votre nouveau numéro',
  'relogin.ensure_number_is_updated': 'Votre agence doit d’abord avoir mis à jour votre numéro.',
  'relogin.session_expired': 'Votre session a expiré.',
  'relogin.please_reauthenticate': 'Reconnectez-vous pour continuer.',
  'relogin.continue_offline': 'Continuer hors ligne',
};

/**
 * Typed by key, with plain string values.
 */
export default texts;
