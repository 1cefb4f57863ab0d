/*
 * Holds the French wording for the profile page, keyed by the same dotted identifiers as the
 * English table. Only the type of that table is used, so the import leaves no trace at run time
 * and the two tables can't drift apart in their keys without a compile error. None of the texts
 * contains a placeholder, so each entry is a complete sentence or label that needs no values
 * filled in.
 */
import type english from './en';

/**
 * A key added to or removed from the English table has to be added or removed here too, or this
 * literal no longer matches its type. The check covers keys alone: a value left in English or left
 * blank is still a string and compiles. The texts use the typographic apostrophe (’), which needs
 * no escaping inside single quotes; a straight one would end the string early. The voucher amount
 * of 20 £ is written into the sentence, so a new amount means editing the text in each language
 * that states it.
 */
const texts: Record<keyof typeof english, string> = {
  'profile_page.personal_details': 'Données personnelles',
  'profile_page.view_timesheet': 'Voir mes heures',
  'profile_page.view_timesheet_offline_title': 'Connectez-vous à Internet',
  'profile_page.view_timesheet_offline_body':
    'Le relevé d’heures n’est pas disponible hors ligne. Connectez-vous à Internet et réessayez.',
  'profile_page.view_timesheet_offline_ok': 'OK',
  'profile_page.view_annual_leave_offline_title': 'Connectez-vous à Internet',
  'profile_page.view_annual_leave_error': 'Impossible d’afficher vos congés. Réessayez plus tard.',
  'profile_page.view_annual_leave_offline_body':
    'Vos congés ne sont pas accessibles hors ligne. Connectez-vous à Internet et réessayez.',
  'profile_page.view_annual_leave_offline_ok': 'OK',
  'profile_page.phone_number': 'Téléphone',
  'profile_page.email_address': 'Adresse e-mail',
  'profile_page.empty_email_address': 'Aucune adresse e-mail',
  'profile_page.settings': 'Réglages',
  'profile_page.language': 'Langue',
  'profile_page.app_options': 'Options',
  'profile_page.switch_online_offline': 'Passer du mode en ligne au mode hors ligne',
  'profile_page.toggle_production': 'Changer le mode production',
  'profile_page.toggle_production_explanation':
    'Permet de tester les anciens parcours encore actifs en production.',
  'profile_page.toggle_production_warning': 'Remarque : ce réglage est perdu si vous fermez l’application.',
  'profile_page.permissions': 'Autorisations',
  'profile_page.select_permissions': 'Choisissez les autorisations accordées à l’application Orvane.',
  'profile_page.help': 'Aide',
  'profile_page.inhouse_care_manager_help':
    'Notre équipe d’assistance répond à vos questions et vous aide à utiliser Orvane.',
  'profile_page.versions': 'Versions',
  'profile_page.application_number': 'Application',
  'profile_page.build_number': 'Build',
  'profile_page.logout': 'Déconnexion',
  'profile_page.trigger_relogin': 'Forcer une nouvelle connexion',
  'profile_page.permissions.notifications': 'Notifications push',
  'profile_page.help_buttons.live_chat': 'Chat en direct',
  'profile_page.help_buttons.privacy_notice': 'Avis de confidentialité',
  'profile_page.offline_toggle.online': 'En ligne',
  'profile_page.offline_toggle.offline': 'Hors ligne',
  'profile_page.production_ff_toggle.prod_enabled': 'Options de production activées',
  'profile_page.production_ff_toggle.prod_disabled': 'Options de production désactivées',
  'profile_page.xray_toggle.xray_enabled': 'XRay activé',
  'profile_page.xray_toggle.xray_disabled': 'XRay désactivé',
  'profile_page.feedback.header': 'Votre avis',
  'profile_page.feedback.feedback_description':
    'Aidez-nous à améliorer Orvane : donnez votre avis et vos idées dans notre court questionnaire.',
  'profile_page.feedback.send_feedback': 'Donner mon avis sur Orvane',
  'profile_page.feedback.join_us_description':
    'Rejoignez notre communauté et recevez un bon d’achat de 20 £ quand vous participez à nos entretiens.',
  'profile_page.feedback.join_us': 'Rejoindre la communauté Orvane',
};

/**
 * The constant's name is local; what importers rely on is the default export and its set of keys,
 * which matches the Spanish table's.
 */
export default texts;
