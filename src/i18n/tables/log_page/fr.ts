/*
 * Gives the French texts for the visit log, keyed as in English and with its own agreement in
 * number.
 */
import type english from './en';

/**
 * The participle follows the number, as in '1 mise à jour affichée' and '3 mises à jour
 * affichées'. In visited_by both names around the comma belong to the placeholder; the compiler
 * sees only a string and won't notice if either is altered.
 */
const texts: Record<keyof typeof english, string> = {
  'log_page.wellbeing_report_card.visited_by': 'Visite faite par {{caregiverNames, humanCaregiverNames}}',
  'log_page.visit_progress.visit_in_progress': 'Visite en cours',
  'log_page.visit_progress.visit_completed': 'Visite terminée',
  'log_page.visit_progress.report_cancelled': 'Rapport annulé',
  'log_page.update_count_with_filters.showing_update': '{{count}} mise à jour affichée',
  'log_page.update_count_with_filters.showing_update_plural': '{{count}} mises à jour affichées',
  'log_page.update_count.today_update_zero': 'Aucune mise à jour aujourd’hui',
  'log_page.update_count.today_update': '{{count}} mise à jour aujourd’hui',
  'log_page.update_count.today_update_plural': '{{count}} mises à jour aujourd’hui',
  'log_page.zero_state_placeholder_message.nothing_to_display':
    'Rien à afficher pour le moment. Réessayez plus tard.',
  'log_page.tabs.previous_visits': 'Visites passées',
  'log_page.tabs.upcoming_visits': 'Visites à venir',
  'log_page.tabs.upcoming_visits.no_visits': 'Aucune visite prévue',
};

export default texts;
