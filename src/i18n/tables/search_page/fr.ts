/*
 * Supplies the French search texts under the English keys, with separate sentences for one and for
 * several people found.
 */
import type english from './en';

/**
 * The participle agrees with the noun, so both words take an s in the _plural entries: 1 gives '1
 * intervenant trouvé', 2 gives '2 intervenants trouvés'.
 */
const texts: Record<keyof typeof english, string> = {
  'search_page.no_results_placeholder.find_reports': 'Trouvez les rapports que vous cherchez',
  'search_page.no_results_placeholder.could_not_find_results': 'Aucun résultat pour {{searchText}}',
  'search_page.no_results_placeholder.check_spelling': 'Vérifiez l’orthographe et réessayez.',
  'search_page.no_results_placeholder.search_for_client': 'Cherchez un bénéficiaire pour voir ses rapports.',
  'search_page.no_results_placeholder.search_for_caregiver_or_client':
    'Cherchez un intervenant ou un bénéficiaire pour voir ses rapports.',
  'search_page.search_text_input.enter_name': 'Saisissez un nom',
  'search_page.search_results.caregivers_found': '{{count}} intervenant trouvé',
  'search_page.search_results.caregivers_found_plural': '{{count}} intervenants trouvés',
  'search_page.search_results.care_recipients_found': '{{count}} bénéficiaire trouvé',
  'search_page.search_results.care_recipients_found_plural': '{{count}} bénéficiaires trouvés',
  'search_page.header_title.search': 'Rechercher',
};

/**
 * {{searchText}} and {{count}} keep their English names here.
 */
export default texts;
