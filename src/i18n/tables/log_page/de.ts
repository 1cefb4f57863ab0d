/*
 * Gives the German texts for the visit log, including separate wordings for none, one and several
 * entries, under the keys that the English table defines.
 */
import type english from './en';

/**
 * The endings _zero and _plural are part of the keys and mark the wording by number: with 3 filled
 * in, today_update_plural reads '3 Einträge heute'. The names inside the double braces are not
 * text and must stay untranslated.
 */
const texts: Record<keyof typeof english, string> = {
  'log_page.wellbeing_report_card.visited_by': 'Einsatz von {{caregiverNames, humanCaregiverNames}}',
  'log_page.visit_progress.visit_in_progress': 'Einsatz läuft',
  'log_page.visit_progress.visit_completed': 'Einsatz beendet',
  'log_page.visit_progress.report_cancelled': 'Bericht verworfen',
  'log_page.update_count_with_filters.showing_update': '{{count}} Eintrag angezeigt',
  'log_page.update_count_with_filters.showing_update_plural': '{{count}} Einträge angezeigt',
  'log_page.update_count.today_update_zero': 'Heute keine Einträge',
  'log_page.update_count.today_update': '{{count}} Eintrag heute',
  'log_page.update_count.today_update_plural': '{{count}} Einträge heute',
  'log_page.zero_state_placeholder_message.nothing_to_display':
    'Hier gibt es gerade nichts anzuzeigen. Bitte später erneut versuchen.',
  'log_page.tabs.previous_visits': 'Bisherige Einsätze',
  'log_page.tabs.upcoming_visits': 'Kommende Einsätze',
  'log_page.tabs.upcoming_visits.no_visits': 'Keine kommenden Einsätze geplant',
};

export default texts;
