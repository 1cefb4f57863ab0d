/**
 * Holds the English passcode wording and, through its keys, defines which texts the German,
 * Spanish and French tables beside it must supply.
 */
const texts = {
  'passcode_screen.requiring_passcode.enter_passcode': 'Enter your passcode',
  'passcode_screen.requiring_passcode.success': 'Passcode correct',
  'passcode_screen.requiring_passcode.retry': 'Wrong passcode, please try again',
  'passcode_screen.forgot_passcode_button.forgot': 'Forgot?',
  'passcode_screen.creating_passcode.create_passcode': 'Create a 4-digit passcode',
  'passcode_screen.creating_passcode.loading': 'Saving your passcode...',
  'passcode_screen.creating_passcode.passcode_created': 'Passcode created',
  'passcode_screen.creating_passcode.passcode_not_matching': "The passcodes don't match. Please start again.",
  'passcode_screen.creating_passcode.re_enter_passcode': 'Enter your passcode again',
} as const;

/**
 * Renaming or adding a key breaks type checking in those tables until they follow; changing just
 * the wording does not.
 */
export default texts;
