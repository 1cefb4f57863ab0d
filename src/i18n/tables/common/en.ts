/**
 * Defines the shared English wording and, through its keys, the contract that the German table is
 * typed against. Adding, renaming or removing a key here makes that table fail type checking until
 * it matches, while changing only a text raises no error there, so the translation has to be
 * compared by hand. The texts are templates: a lookup by key fills the {{...}} slots from named
 * values and resolves $t(...) to another key's text. The closing as const makes the entries
 * readonly and keeps each value as a literal type, which is why the German side widens values to
 * string.
 */
const texts = {
  'annual_leave.loading': 'Loading annual leave...',
  'annual_leave.link_text': 'View time off',
  'annual_leave.page_title': 'Time off',
  'app_start.loading_text.logging_in': 'Logging you in...',
  'app_start.loading_text.loading_app_settings': 'Loading app settings...',
  'app_start.loading_text.loading_agency_data': 'Loading agency data...',
  'app_start.loading_text.loading_clients': 'Loading clients...',
  'app_start.loading_text.downloading_visits': 'Downloading visits...',
  'app_start.loading_text.loading_visit_activities': 'Loading visit activities...',
  'callout.dismiss': 'Dismiss',
  'camera.enable_camera_permission': 'Please enable access to the camera in your device settings.',
  'camera.grant_access': 'Grant Access',
  'camera.failed': 'The photo was not taken. Make sure that this phone has space left, then try again.',
  'care_plan_limit_reached_popup.title': 'Care Plan limit reached',
  'care_plan_limit_reached_popup.description':
    'You can make more care plans available offline by downloading them in your client list. Downloading more care plans may affect the performance of the app.',
  'care_plan_limit_reached_popup.confirm_read': 'I have read this message',
  'care_plan_limit_reached_popup.confirm': 'Confirm',
  'care_recipient_unlinked.forbidden_access':
    'You don’t have access to this care recipient. Please check with your care manager',
  'care_recipient_unlinked.back_to_visits': 'Ok, go back to visits',
  'care_recipient_unlinked.family':
    'You can no longer follow this person’s care here. If you have any questions, please contact the agency.',
  'caregiver.zero_state': "We don't have anything to display here at the moment",
  'check_in_confirmation_page.confirm_check_in':
    'Are you sure you want to check-in and start a visit with {{careRecipientName}}?',
  'check_in_confirmation_page.confirmed_check_in': 'Yes, check me in',
  'code_push_update.title': 'Update available.',
  'code_push_update.tap_install': 'Tap to install',
  'code_push_update.message':
    'A new update of the Orvane app is available. Restart to get the latest features and improvements.',
  'code_push_update.update_later': 'Not now',
  'concerns.concern_type_description.describe_your_concern': 'Describe your concern',
  'concerns.concern_type_description.concern_type': 'What concern do you want to raise?',
  'concerns.concern_type_description.describe_concern_type':
    'Describe the type of concern in one or two words. For example, behaviour or faulty equipment',
  'concerns.cancel_button_with_popup.confirm_delete_concern': 'Are you sure you want to delete this concern?',
  'concerns.cancel_button_with_popup.delete_concern': 'Delete concern',
  'concerns.cancel_button_with_popup.cancel': 'Cancel',
  'concerns.cancel_button_with_popup.cancel_concern_report': 'Cancel concern report',
  'date_picker_filter.select_date': 'Select a date',
  'date_picker_filter.select_dates': 'Select dates',
  'date_picker_filter.no_date_selected': 'No date selected',
  'date_picker_filter.clear': 'Clear',
  'date_picker_filter.clear_selection': 'Clear selection',
  'deep_link_saga.handle_deep_link.log_in_necessary':
    'You must be logged-in to perform this operation, please log in and retry',
  'deep_link_saga.handle_deep_link.forbidden_access':
    "Oops, it looks like you don't have access to this resident",
  'deep_link_saga.other_agency.title': 'This client isn’t with {{agencyName}}',
  'deep_link_saga.other_agency.subtitle': 'Switch agency to open the link.',
  'error_boundary.title': 'Oops, something went wrong',
  'error_boundary.subtitle': 'We are taking care of this.',
  'error_boundary.button': 'Restart the app',
  'event_details_care_log.concern_event.concern_type': 'Concern type',
  'event_details_care_log.concern_event.body_sites': 'Body sites',
  'event_details_care_log.concern_event.privacy_status': 'Privacy status',
  'event_details_care_log.concern_event.carer_notes': 'Carer notes',
  'event_details_care_log.media_item.photo_added': '1 photo added',
  'event_details_care_log.media_item.photo_added_plural': '{{count}} photos added',
  'filter_modal.modal_button.apply_filters': 'Apply filters',
  'filter_modal.header_title.filter_options': 'Filter options',
  'filter_modal.sub_header_title.filter': 'Filter',
  'forgot_password.header': 'Forgotten your passcode?',
  'forgot_password.explanation':
    'Ask your agency to reset your Orvane passcode. Then tap the button below to create a new one.',
  'forgot_password.cta': 'Create a new passcode',
  'in_progress_visits_banner.x_visits_in_progress': '{{numberOfOngoingVisits}} visits in progress',
  'in_progress_visits_banner.one_visit_in_progress': 'Visit in progress',
  'in_progress_visits_banner.one_shift_in_progress': 'Shift in progress',
  'in_progress_visits_banner.one_shift_and_one_visit_in_progress': '1 shift and 1 visit in progress',
  'in_progress_visits_banner.one_shift_and_x_visits_in_progress':
    '1 shift and {{numberOfOngoingVisits}} visits in progress',
  'in_progress_visits_banner.client_unlinked':
    'You have been unlinked from a client during a visit. Tap to submit the report.',
  'in_progress_visits_banner.visit_end': 'End of the visit: {{time}}',
  'in_progress_visits_banner.submit_report': 'Submit report',
  'last_visit_date.no_recent_visit': 'No recent visit',
  'last_visit_date.last_visit': 'Last visited {{timeFromNow}} at {{visitHour}}',
  'log_out.visit_in_progress':
    "You've started a visit with {{careRecipientName}}, please complete it before logging out.",
  'log_out.visits_in_progress':
    "You've started visits with {{careRecipientNames}}, please complete them before logging out.",
  'log_out.visit_events_in_buffer':
    'Your visit data is still being saved, please do not log out or uninstall the app.',
  'log_out.shift_times_in_buffer':
    'Your shift times are still being saved, please do not log out or uninstall the app.',
  'log_out.photo_stays':
    'A photo has not been sent yet. It stays on this phone and is only sent once you log in here again.',
  'log_out.cancel': '$t(switch_agency.cancel)',
  'log_out.ok': '$t(switch_agency.ok)',
  'log_out.go_to_visit': '$t(switch_agency.go_to_visit)',
  'log_out.go_to_visits': '$t(switch_agency.go_to_visits)',
  'login_code_input_page.enter_login_code': 'Enter login code',
  'login_code_input_page.login_code_sent':
    'Please enter the 6-digit code we sent over SMS to {{phoneNumber}}',
  'login_code_input_page.code_not_received': "Didn't receive a code? Send a new one",
  'login_code_input_page.please_wait_for_a_few_minutes':
    'The code can take a few minutes to arrive. Please wait before you ask for a new one.',
  'login_page.offline_title': "You're offline",
  'login_page.offline_warning_text': 'Connect to the internet to log in to Orvane.',
  'event_sender.outcome_refused': 'Your office did not get this record',
  'event_sender.outcome_refused_help':
    'It was refused: this may no longer be on the plan. Please tell your office what happened. The app keeps the record and offers it again for a week.',
  'media_sender_saga.generate_snackbar_message.error_message_with_client_name':
    "Sorry, we couldn't upload your image for your visit with {{firstname}} {{lastname}}, please try to add the image again.",
  'media_sender_saga.generate_snackbar_message.error_message':
    "Sorry, we can't upload your image at the moment, please try to add the image again.",
  'media_sender_saga.photo_refused_with_client_name':
    'The office did not get a photo from your visit with {{firstname}} {{lastname}}: it was refused for a week. Please tell them what it showed.',
  'media_sender_saga.photo_refused':
    'The office did not get one of your photos: it was refused for a week. Please tell them what it showed.',
  'medication_medication_details.minimum_dose_interval_title': 'Minimum interval',
  'medication_medication_details.minimum_dose_interval_content_one':
    'At least {{count}} {{unit}} between doses.',
  'medication_medication_details.minimum_dose_interval_content_other':
    'At least {{count}} {{unit}}s between doses.',
  'native_update.title': 'Update available.',
  'native_update.required_title': 'Update required.',
  'native_update.required_message':
    'This version of the app is not supported anymore. Please update the app to continue using Orvane.',
  'native_update.message':
    'A new update of the Orvane app is available in the store. Update to get the latest features and improvements.',
  'native_update.confirm_text': 'Update',
  'native_update.dismiss_text': 'No thanks',
  'oauth_saga.login.error': "Sorry, we couldn't log you in. Please check your code and try again.",
  'oauth_saga.login.failed': "Sorry, we couldn't log you in. Please try again.",
  'oauth_saga.login.number_missing':
    "This link can't sign you in on its own. Enter your mobile number here, and we'll text you a new code.",
  'oauth_saga.login.link_expired': 'This link no longer works.',
  'oauth_saga.login.signed_in': "You're signed in as {{name}}.",
  'oauth_saga.switch_agency.error': "Sorry, we couldn't switch agency. Please try again.",
  'oauth_saga.switch_agency.success': 'Successfully switched to {{agencyName}}.',
  'oauth_saga.logout.success': 'You have been logged out.',
  'oauth_saga.challenge.error': "Sorry, we couldn't send you a code. Please try again.",
  'oauth_saga.challenge.relogin_error':
    "Sorry, we couldn't send you a code. If your number has changed, tell your agency.",
  'offline_status.do_not_logout_or_uninstall':
    'Do not logout or uninstall the app while visit data is saving.',
  'offline_status.visit_data_will_be_saved':
    'Visit data will be saved when you’re back online. Don’t logout or uninstall the app until visit data is saved.',
  'offline_status.visit_data_will_be_posted': "Visit data will be posted when you're back online.",
  'offline_status.offline_mode': 'Offline mode',
  'offline_status.saving_visit_data': 'Saving visit data',
  'offline_status.saving_shift_times': 'Saving shift times',
  'phone_input.login_with_azure': 'Log in with Azure',
  'phone_input.entire_mobile_number': 'Enter your full mobile number',
  'phone_input.send_me_code': 'Send me a code',
  'phone_input.number_not_valid': 'Phone number is not valid',
  'pull_to_refresh.refreshing': 'Refreshing',
  'pull_to_refresh.cta': 'Pull down to refresh',
  'pull_to_refresh.last_updated': 'Last updated {{timeFromNow}}.',
  'region_selector.label': 'Region',
  'region_selector.region.united_kingdom': '🇬🇧 United Kingdom',
  'region_selector.region.germany': '🇩🇪 Germany',
  'seizures.questions.when_did_seizure_take_place': 'When did the seizure take place?',
  'seizures.questions.how_long_did_seizure_last_for': 'How long did the seizure last for?',
  'seizures.questions.what_happened_before_seizure': 'What happened before the seizure?',
  'seizures.questions.describe_seizure': 'Describe the seizure.',
  'seizures.questions.what_happened_after_seizure': 'What happened after the seizure?',
  'seizures.questions.actions': 'What actions did you take?',
  'seizures.cancellation.title': 'Are you sure you want to stop recording this seizure?',
  shift: 'Shift',
  'shifts_list.error': "We couldn't load your shifts",
  'shifts_list.no_shifts': 'No scheduled shifts for {{date, humanDate}}',
  'spinner.syncing': 'Saving...',
  'spinner.synced': 'Saved',
  'timesheets.loading': 'Loading timesheets...',
  'timesheets.max_date_range': '*A maximum of 8 weeks can be selected',
  visit: 'Visit',
  'visit_list_item.paired_visit_popup.make_sure_you_attend':
    'Make sure you attend the visit with the following carer(s):',
  'visit_saga.concern_raised.alert_raised': 'An alert has been raised.',
  'visit_saga.concern_raised.alert_waits':
    "Not sent yet: the office doesn't know. If it is urgent, call them.",
  'visit_saga.visit_completed.report_submitted': 'Your report has been successfully submitted.',
  'visit_saga.not_recorded': 'This was not recorded: its visit is no longer open.',
  'visit_saga.not_recorded_after_switch': 'This was not recorded: another visit is open now.',
  'visits.hours': '{{hours}}h',
  'visits.hours_and_minutes': '{{hours}}h {{minutes}}m',
  'visits.minutes': '{{minutes}}m',
  'visits.rota_navigation.planned_visits.error':
    'There was an issue getting your planned visits, please retry',
  'visits_list.no_visits': 'No scheduled visits for {{date, humanDate}}',
  'visits_list.offline_alert': 'Your visit schedule may be out of date. Reconnect to the internet.',
  'visits_list.time_critical': 'Time critical',
  'visits_list_footer.planned_hours_disclaimer':
    'Only planned hours are displayed. Excludes confirmed visit times, cancelled and unscheduled visits, or clients that you no longer have access to.',
  'visits_list_footer.total_planned_hours': 'Total planned hours',
  'visits_list_footer.timesheet_link': 'View timesheet for confirmed hours',
  'partner_app.go_back': 'Would you like to go back to {{appName}} to check-out of your visit?',
  'partner_app.no': 'No, thanks',
  'partner_app.open': 'Go to {{appName}}',
} as const;

/**
 * Which text appears depends on the key looked up, and paired keys are not interchangeable. One
 * shift with one visit has a fixed sentence, while numberOfOngoingVisits 3 in the x_visits form
 * gives "1 shift and 3 visits in progress". photo_added has its 1 written in; photo_added_plural
 * with count 3 gives "3 photos added". In the _other dose text an s follows the slot, so unit must
 * be singular: 4 and "hour" give "At least 4 hours between doses." agencyName is the destination
 * in switch_agency.success, but in other_agency.title it is the agency the client is not with.
 */
export default texts;
