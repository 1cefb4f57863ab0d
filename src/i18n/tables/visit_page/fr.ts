/*
 * Carries the French wording of the visit page: check-in and check-out, task and medication
 * counts, notices that something has not yet reached the agency, and the questions about an
 * unexpected duration. Each entry is a finished sentence or label under a flat dotted key, with
 * {{...}} slots for run-time values. The English table fixes the keys by type alone, so the two
 * tables are tied together at compile time and stay independent at run time.
 */
import type english from './en';

/**
 * Apostrophes are the typographic ’ throughout, which lets words like l’arrivée sit in
 * single-quoted strings; a straight one would end the string unless escaped. The completed-task
 * texts put the noun before the figures, so 2 out of 5 reads 'Tâches effectuées aujourd’hui : 2
 * sur 5', and the separate singular entry reads 'Tâche effectuée aujourd’hui : 1 sur 1'. In
 * no_recipient_error, \n is a real line break between the problem and the remedy. The three office
 * texts share the closing advice to call when urgent, so keep it in step when editing one.
 */
const texts: Record<keyof typeof english, string> = {
  'visit_page.visit_with_cr_name': 'Visite chez {{careRecipientName}}',
  'visit_page.select_options': 'Choisissez parmi les options ci-dessous.',
  'visit_page.check_in_list_item.check_in': 'Pointer l’arrivée',
  'visit_page.check_in_list_item.checked_in_hour': 'Arrivée pointée à {{checkInHour}}',
  'visit_page.check_out_list_item.check_out': 'Pointer le départ',
  'visit_page.check_out_list_item.checked_out_hour': 'Départ pointé à {{checkInHour}}',
  'visit_page.care_recipient_banner.date_of_birth': 'Né(e) le {{dateOfBirth}}',
  'visit_page.care_log_list_item.care_log': 'Cahier de liaison',
  'visit_page.medication_list_item.medication': 'Médicaments',
  'visit_page.medication_list_item.tasks_scheduled': 'Prévus aujourd’hui : {{count}}',
  'visit_page.tasks_list_item.tasks': 'Tâches et médicaments',
  'visit_page.care_log_disabled': 'Observations à noter sur papier uniquement.',
  'visit_page.no_recipient_error':
    'Impossible de charger la visite.\nActualisez la liste des bénéficiaires et réessayez.',
  'visit_page.submit_report.completion_title': 'Voulez-vous vraiment terminer votre visite chez {{name}} ?',
  'visit_page.submit_report.completion_subtitle': 'Vous n’avez pas pointé le départ.',
  'visit_page.submit_report.completion_confirm': 'Oui, terminer',
  'visit_page.submit_report.completion_confirm_check_out': 'Pointer le départ',
  'visit_page.submit_report.submit': 'Envoyer le rapport',
  'visit_page.raise_concern.raise_concern': 'Faire un signalement',
  'visit_page.not_available_offline': 'Non disponible hors ligne',
  'visit_page.task_list_item.care_plan': 'Plan d’aide',
  'visit_page.task_list_item.none_assigned': 'Aucune tâche prévue',
  'visit_page.task_list_item.all_completed': 'Tout est effectué',
  'visit_page.task_list_item.tasks_scheduled': '{{count}} tâche prévue aujourd’hui',
  'visit_page.task_list_item.tasks_scheduled_plural': '{{count}} tâches prévues aujourd’hui',
  'visit_page.task_list_item.tasks_completed': 'Tâche effectuée aujourd’hui : {{completed}} sur {{count}}',
  'visit_page.task_list_item.tasks_completed_plural':
    'Tâches effectuées aujourd’hui : {{completed}} sur {{count}}',
  'visit_page.check_in_required_popup.title': 'Vous devez d’abord pointer l’arrivée',
  'visit_page.check_in_required_popup.confirm': 'Pointer l’arrivée',
  'visit_page.check_in_required_popup.cancel': 'Annuler',
  'visit_page.office.concern_not_sent':
    'Votre agence n’a pas encore reçu votre signalement. En cas d’urgence, appelez-la.',
  'visit_page.office.escalation_not_sent':
    'Votre agence n’est pas encore prévenue : NEWS2 et SBARD partent avec votre rapport. En cas d’urgence, appelez-la.',
  'visit_page.office.escalation_waits':
    'Votre agence n’a pas encore reçu votre NEWS2 ou SBARD. En cas d’urgence, appelez-la.',
  'visit_page.discrepancy.longer_title': 'Pourquoi la visite a-t-elle duré plus longtemps que prévu ?',
  'visit_page.discrepancy.shorter_title': 'Pourquoi la visite a-t-elle été plus courte que prévu ?',
  'visit_page.discrepancy.longer_subtitle': 'Décrivez pourquoi elle a duré plus longtemps.',
  'visit_page.discrepancy.shorter_subtitle': 'Décrivez pourquoi elle a été plus courte.',
  'visit_page.discrepancy.check_out_time': 'Départ : {{time}}. Encore sur place ? Revenez en arrière.',
  'visit_page.care_recipient_banner.nhs_number': 'N° NHS : {{number}}',
};

/**
 * Only the default export leaves the module, so the local name texts can be the same in each
 * language table without clashing.
 */
export default texts;
