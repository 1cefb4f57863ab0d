/**
 * Holds the English texts for choosing among several visits, shifts or clients, and sets the keys
 * for the translations.
 */
const texts = {
  'multi_visit_check_in.visit.care_recipient_unknown': '(Unknown)',
  'multi_visit_check_in.visit.error': 'Visit or caregiver not found',
  'multi_visit_check_in.select_client': 'Select client to manage',
  'multi_visit_check_in.select_visit_or_shift': 'Select shift or client to manage',
  'multi_visit_check_in.any_unsaved_changes_will_be_lost': 'Any unsaved changes will be lost.',
  'multi_visit_check_in.view_ongoing_visits': 'View visits in progress',
  'multi_visit_check_in.select': 'Select',
  'multi_visit_check_in.cancel': 'Cancel',
  'multi_visit_check_in.and_x_others': 'and {{number}} others',
} as const;

/**
 * The family word contains underscores but no dot, so englishText gets 'multi_visit_check_in'
 * whole.
 */
export default texts;
