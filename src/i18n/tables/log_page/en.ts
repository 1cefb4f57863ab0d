/**
 * Holds the English texts for the visit log and fixes the keys for its translations. The keys must
 * stay flat: 'log_page.tabs.upcoming_visits' is a text itself and also the beginning of another
 * key, which nested objects could not express. englishText accordingly looks up the whole key,
 * dots included.
 */
const texts = {
  'log_page.wellbeing_report_card.visited_by': 'Visited by {{caregiverNames, humanCaregiverNames}}',
  'log_page.visit_progress.visit_in_progress': 'Visit in progress',
  'log_page.visit_progress.visit_completed': 'Visit completed',
  'log_page.visit_progress.report_cancelled': 'Report cancelled',
  'log_page.update_count_with_filters.showing_update': 'Showing {{count}} update',
  'log_page.update_count_with_filters.showing_update_plural': 'Showing {{count}} updates',
  'log_page.update_count.today_update_zero': 'No updates today',
  'log_page.update_count.today_update': '{{count}} update today',
  'log_page.update_count.today_update_plural': '{{count}} updates today',
  'log_page.zero_state_placeholder_message.nothing_to_display':
    "We don't have anything to display here at the moment. Please try again later.",
  'log_page.tabs.previous_visits': 'Previous visits',
  'log_page.tabs.upcoming_visits': 'Upcoming visits',
  'log_page.tabs.upcoming_visits.no_visits': 'No upcoming visits scheduled',
} as const;

export default texts;
