/**
 * Holds the English sign-in texts and defines the keys that the other languages must supply.
 */
const texts = {
  'login.errors.phone_number_doesnt_exist.title': "We can't find your phone number",
  'login.errors.phone_number_doesnt_exist.number':
    'You entered {{phoneNumber}}. If that is wrong, go back and correct it.',
  'login.errors.phone_number_doesnt_exist.region': 'Check that you have chosen the region of your agency.',
  'login.errors.phone_number_doesnt_exist.support':
    'If your number is right, ask your agency to check it, or contact Orvane support.',
  'login.errors.phone_number_doesnt_exist.support_button': 'Contact Orvane support',
  'login.welcome_back': 'Welcome back!',
  'login.welcome_note': "Enter your mobile number and we'll text you a code.",
  'login.or': 'or',
  'login.log_in_with_azure': 'Log in with Azure',
  'login.sign_in_using_sso': 'Sign in using single sign-on',
  'login.unsure_if_agency_uses_sso': 'Not sure if your agency uses single sign-on?',
  'login.contact_agency_recommendation': 'Please contact your agency to find out.',
  'login.no_country_found': 'No country found',
} as const;

/**
 * These texts sit in firstFamilies, so englishText finds them before addFamilies has been called.
 * 'login.errors.phone_number_doesnt_exist.title' is cut to 'login' for choosing the table, then
 * looked up there by its full key.
 */
export default texts;
