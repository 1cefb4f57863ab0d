/*
 * Gives the Spanish search texts, covering prompts, the message for no matches and the number of
 * people found.
 */
import type english from './en';

/**
 * Noun and participle both change with the number, so each _plural entry is a full sentence: 1
 * gives '1 usuario encontrado', 3 gives '3 usuarios encontrados'.
 */
const texts: Record<keyof typeof english, string> = {
  'search_page.no_results_placeholder.find_reports': 'Encuentre los informes que busca',
  'search_page.no_results_placeholder.could_not_find_results': 'No hay resultados para {{searchText}}',
  'search_page.no_results_placeholder.check_spelling': 'Compruebe la ortografía e inténtelo de nuevo.',
  'search_page.no_results_placeholder.search_for_client': 'Busque un usuario para ver sus informes.',
  'search_page.no_results_placeholder.search_for_caregiver_or_client':
    'Busque un auxiliar o un usuario para ver sus informes.',
  'search_page.search_text_input.enter_name': 'Escriba el nombre de una persona',
  'search_page.search_results.caregivers_found': '{{count}} auxiliar encontrado',
  'search_page.search_results.caregivers_found_plural': '{{count}} auxiliares encontrados',
  'search_page.search_results.care_recipients_found': '{{count}} usuario encontrado',
  'search_page.search_results.care_recipients_found_plural': '{{count}} usuarios encontrados',
  'search_page.header_title.search': 'Buscar',
};

/**
 * Contains both number forms for caregivers and care recipients.
 */
export default texts;
