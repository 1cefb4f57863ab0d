/**
 * Supplies the English texts for starting a visit and, through its keys, sets the contract for the
 * German, Spanish and French tables beside it. Those tables build their type from typeof this
 * object, so a key added here stops them compiling until each has a translation, and a key removed
 * here turns their leftover entries into errors. Slot names such as {{firstname}} are not covered
 * by that check: renaming one means editing the translations by hand. Keys must stay flat, because
 * visit_start.cancel_check_in is a text itself and also the prefix of cancel_check_in.title, which
 * a nested object could not express.
 */
const texts = {
  'visit_start.paired_visit': 'This is a paired visit',
  'visit_start.go_to_visit': 'Go to visit',
  'visit_start.cancel': 'Cancel',
  'visit_start.finish_or_cancel_visit_before_starting_new_visit':
    'You have to finish or cancel your visit with {{firstname}} before starting a new visit with {{otherFirstname}}.',
  'visit_start.finish_visit_before_starting_new_visit':
    'You have to finish your visit with {{firstname}} before starting a new visit with {{otherFirstname}}.',
  'visit_start.report_missing': 'Only the report is missing.',
  'visit_start.ok': 'Ok',
  'visit_start.unlinked_client': 'Unlinked client',
  'visit_start.unlinked_from_client_during_visit':
    'You have been unlinked from a client during a visit. You must submit the report before you can start another visit.',
  'visit_start.this_care_recipient': 'this care recipient',
  'visit_start.confirm_start_unscheduled_visit': 'Start unscheduled visit?',
  'visit_start.planned_visit':
    'You have {{count}} visit planned with {{firstname}} today at {{formattedTimings}}.',
  'visit_start.planned_visit_plural':
    'You have {{count}} visits planned with {{firstname}} today at {{formattedTimings}}.',
  'visit_start.view_planned_visits': 'View planned visits',
  'visit_start.start_unscheduled_visit': 'Start unscheduled visit',
  'visit_start.selected_visit_time_not_aligned':
    'You have selected a visit that’s scheduled more than {{minutesThreshold}} minutes away from now',
  'visit_start.selected_visit_plan_more_than_30_minutes_away':
    'You have selected a visit plan that’s scheduled more than {{minutes}} minutes away from your visit',
  'visit_start.check_selected_visit_plan': 'Please check that you’ve selected the right one to complete.',
  'visit_start.start_visit_plan': 'Start visit plan',
  'visit_start.go_back': 'Go back',
  'visit_start.unable_to_switch': 'Unable to switch agencies in offline mode',
  'visit_start.reconnect_to_the_internet': 'Reconnect to the internet to access visits in other agencies.',
  'visit_start.visit_in_a_different_agency': 'This is a visit in a different agency',
  'visit_start.you_need_to_switch_agency':
    'You need to switch to {{newAgencyName}} to view or start this visit.',
  'visit_start.switch_agency': 'Switch agency',
  'visit_start.not_allowed': "You aren't allowed to start visits with {{firstname}}",
  'visit_start.not_allowed_hint': 'If you should visit, please contact your agency.',
  'visit_start.cancel_check_in': 'Cancel check-in',
  'visit_start.cancel_check_in.title': 'Cancel your check-in?',
  'visit_start.cancel_check_in.explanation': 'The visit counts as not begun, and can be started again.',
  'visit_start.which_visit': 'Which visit do you mean?',
  'visit_start.still_in_progress': 'This visit is still in progress.',
  'visit_start.no_longer_planned': 'This visit is no longer planned for you',
  'visit_start.ended': 'This visit has been ended',
  'visit_start.other_day.title': 'You’re checking in to a visit that was scheduled for {{date}} at {{time}}',
  'visit_start.other_day.check': 'Please check that you’ve selected the right day.',
  'visit_start.other_day.continue': 'Continue to check-in to visit',
  'visit_start.other_day.todays_visits': "Go to today's visits",
  'visit_start.double_up.title': 'Only one carer is required to record medications and tasks',
  'visit_start.double_up.agree': 'Please confirm with your double-up partner who is responsible.',
  'visit_start.double_up.confirm': 'Ok, I understand',
  'visit_start.wrong_plan': 'Checked into the wrong visit plan?',
} as const;

/**
 * Because of as const, the exported type is readonly and keeps the exact English wording of each
 * value. The translations therefore take only its keys and pair them with string; annotating them
 * with typeof this table would accept nothing but the English sentences. The readonly part exists
 * in the type system alone and does not freeze the object at run time.
 */
export default texts;
