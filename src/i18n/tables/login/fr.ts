/*
 * Gives the French texts for signing in and for a phone number that was not found, checked against
 * the English keys.
 */
import type english from './en';

/**
 * The agency recommendation says 'auprès d’elle', which refers back to 'Votre agence' in the
 * single sign-on question before it. Change the two together, or the pronoun loses what it points
 * to.
 */
const texts: Record<keyof typeof english, string> = {
  'login.errors.phone_number_doesnt_exist.title': 'Numéro de téléphone introuvable',
  'login.errors.phone_number_doesnt_exist.number':
    'Vous avez saisi {{phoneNumber}}. Si ce numéro est erroné, revenez en arrière et corrigez-le.',
  'login.errors.phone_number_doesnt_exist.region': 'Vérifiez que vous avez choisi la région de votre agence.',
  'login.errors.phone_number_doesnt_exist.support':
    'Si votre numéro est correct, demandez à votre agence de le vérifier ou contactez l’assistance Orvane.',
  'login.errors.phone_number_doesnt_exist.support_button': 'Contacter l’assistance Orvane',
  'login.welcome_back': 'Bienvenue !',
  'login.welcome_note': 'Saisissez votre numéro de portable pour recevoir un code par SMS.',
  'login.or': 'ou',
  'login.log_in_with_azure': 'Se connecter avec Azure',
  'login.sign_in_using_sso': 'Utiliser l’authentification unique',
  'login.unsure_if_agency_uses_sso': 'Votre agence utilise-t-elle l’authentification unique ?',
  'login.contact_agency_recommendation': 'Renseignez-vous auprès d’elle.',
  'login.no_country_found': 'Aucun pays trouvé',
};

export default texts;
