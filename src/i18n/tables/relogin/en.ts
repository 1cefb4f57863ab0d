/**
 * Defines the English texts for logging in again and, through its keys, the shape that the German,
 * Spanish and French tables must match; adding a key here breaks their compilation until each has
 * it.
 */
const texts = {
  'relogin.logout_popup.title': 'Log out of Orvane?',
  'relogin.logout_popup.subtitle': 'Visit data that has not been sent yet will be lost.',
  'relogin.logout_popup.logout': 'Log out',
  'relogin.logout_popup.cancel': 'Cancel',
  'relogin.work_of_another':
    'Nobody else can log in on this phone until {{name}} has finished and sent everything.',
  'relogin.welcome_back': 'Welcome back',
  'relogin.not_your_account': 'Not your account?',
  'relogin.logout': 'Log out',
  'relogin.my_phone_number_has_changed': 'My phone number has changed',
  'relogin.enter_new_phone_number': 'Enter your new phone number',
  'relogin.ensure_number_is_updated': 'Make sure your agency has updated your number first.',
  'relogin.session_expired': 'Your session has expired.',
  'relogin.please_reauthenticate': 'Please log in again to carry on.',
  'relogin.continue_offline': 'Continue offline',
} as const;

/**
 * `as const` keeps the exact texts in the exported type and makes the entries readonly.
 */
export default texts;
