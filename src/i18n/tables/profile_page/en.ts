/**
 * Holds the English wording for the profile page and defines the keys its German counterpart must
 * supply. Most texts are plain labels; the longer ones explain why something is unavailable or
 * what a switch does. The offline notices come in sets of title, body and button, one set for
 * timesheets and one for annual leave, so the two can be reworded independently. The on and off
 * labels of each switch are separate entries as well, and the code showing them has to pick the
 * one that matches the current state.
 */
const texts = {
  'profile_page.personal_details': 'Personal details',
  'profile_page.view_timesheet': 'View timesheet',
  'profile_page.view_timesheet_offline_title': 'Please connect to the internet',
  'profile_page.view_timesheet_offline_body':
    'Timesheets are not accessible in offline mode. Please connect to the internet and try again.',
  'profile_page.view_timesheet_offline_ok': 'Ok',
  'profile_page.view_annual_leave_offline_title': 'Please connect to the internet',
  'profile_page.view_annual_leave_error':
    'There is an issue with viewing your annual leave. Please try again later.',
  'profile_page.view_annual_leave_offline_body':
    'Annual leave is not accessible in offline mode. Please connect to the internet and try again.',
  'profile_page.view_annual_leave_offline_ok': 'Ok',
  'profile_page.phone_number': 'Phone number',
  'profile_page.email_address': 'Email address',
  'profile_page.empty_email_address': 'No email address provided',
  'profile_page.settings': 'Settings',
  'profile_page.language': 'Language',
  'profile_page.app_options': 'App Options',
  'profile_page.switch_online_offline': 'Switch between online and offline mode',
  'profile_page.toggle_production': 'Toggle Production Mode',
  'profile_page.toggle_production_explanation':
    'Enabling this allows testing of older flows that are still enabled on production.',
  'profile_page.toggle_production_warning': 'Note: This will not persist if you kill the app.',
  'profile_page.permissions': 'Permissions',
  'profile_page.select_permissions': 'Select which permissions can be granted to the Orvane app.',
  'profile_page.help': 'Help',
  'profile_page.inhouse_care_manager_help':
    'Our Support team are here to answer your questions and provide support with using Orvane.',
  'profile_page.versions': 'Versions',
  'profile_page.application_number': 'Application',
  'profile_page.build_number': 'Build',
  'profile_page.logout': 'Log out',
  'profile_page.trigger_relogin': 'Trigger Relogin',
  'profile_page.permissions.notifications': 'Push notifications',
  'profile_page.help_buttons.live_chat': 'Live chat',
  'profile_page.help_buttons.privacy_notice': 'Privacy notice',
  'profile_page.offline_toggle.online': 'Online',
  'profile_page.offline_toggle.offline': 'Offline',
  'profile_page.production_ff_toggle.prod_enabled': 'Production flags enabled',
  'profile_page.production_ff_toggle.prod_disabled': 'Production flags disabled',
  'profile_page.xray_toggle.xray_enabled': 'XRay enabled',
  'profile_page.xray_toggle.xray_disabled': 'XRay disabled',
  'profile_page.feedback.header': 'Feedback',
  'profile_page.feedback.feedback_description':
    'Help us improve Orvane by sharing your thoughts and suggestions in our quick feedback survey.',
  'profile_page.feedback.send_feedback': 'Give feedback about Orvane now',
  'profile_page.feedback.join_us_description':
    'Join our feedback community and get a £20 gift voucher when you join our research interviews.',
  'profile_page.feedback.join_us': "Join Orvane's feedback community",
} as const;

/**
 * The production mode texts make a promise about behaviour: the setting is lost when the app is
 * killed. If it were ever stored, the warning would have to change in each language. No entry here
 * contains a placeholder, so the texts can be shown as they are, and any value put into one later
 * would also need a caller that passes it.
 */
export default texts;
