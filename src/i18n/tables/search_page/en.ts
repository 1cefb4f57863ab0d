/**
 * Sets the English search texts and the keys that the other three languages must provide,
 * including the singular and _plural pairs.
 */
const texts = {
  'search_page.no_results_placeholder.find_reports': "Find the reports you're looking for",
  'search_page.no_results_placeholder.could_not_find_results':
    'We couldn’t find any results matching {{searchText}}',
  'search_page.no_results_placeholder.check_spelling':
    'We recommend checking your spelling and trying again.',
  'search_page.no_results_placeholder.search_for_client':
    'Search for a client and we’ll show you their reports.',
  'search_page.no_results_placeholder.search_for_caregiver_or_client':
    'Search for a care professional or client and we’ll show you their reports.',
  'search_page.search_text_input.enter_name': 'Enter the name of a person',
  'search_page.search_results.caregivers_found': '{{count}} caregiver found',
  'search_page.search_results.caregivers_found_plural': '{{count}} caregivers found',
  'search_page.search_results.care_recipients_found': '{{count}} care recipient found',
  'search_page.search_results.care_recipients_found_plural': '{{count}} care recipients found',
  'search_page.header_title.search': 'Search',
} as const;

/**
 * The suffix _plural is part of the key, so both forms are required in each translation.
 * {{searchText}} and {{count}} are agreed by name only, without a compiler check.
 */
export default texts;
