/*
 * Provides the German texts of the report search: prompts, the empty result message and the counts
 * of people found.
 */
import type english from './en';

/**
 * Each count has two keys, the second ending in _plural, because the noun changes: 1 gives '1
 * Klient gefunden', 4 gives '4 Klienten gefunden'. Keep {{count}} in both forms.
 */
const texts: Record<keyof typeof english, string> = {
  'search_page.no_results_placeholder.find_reports': 'Finden Sie die gesuchten Berichte',
  'search_page.no_results_placeholder.could_not_find_results': 'Keine Ergebnisse für {{searchText}}',
  'search_page.no_results_placeholder.check_spelling':
    'Bitte prüfen Sie die Schreibweise und versuchen Sie es erneut.',
  'search_page.no_results_placeholder.search_for_client':
    'Suchen Sie einen Klienten, um seine Berichte zu sehen.',
  'search_page.no_results_placeholder.search_for_caregiver_or_client':
    'Suchen Sie eine Betreuungskraft oder einen Klienten, um die Berichte zu sehen.',
  'search_page.search_text_input.enter_name': 'Name einer Person eingeben',
  'search_page.search_results.caregivers_found': '{{count}} Betreuungskraft gefunden',
  'search_page.search_results.caregivers_found_plural': '{{count}} Betreuungskräfte gefunden',
  'search_page.search_results.care_recipients_found': '{{count}} Klient gefunden',
  'search_page.search_results.care_recipients_found_plural': '{{count}} Klienten gefunden',
  'search_page.header_title.search': 'Suche',
};

/**
 * The choice between singular and plural isn't made here.
 */
export default texts;
