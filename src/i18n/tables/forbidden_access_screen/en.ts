/**
 * Holds the English sentences for the screen shown when the app can't be used, and its keys are
 * the list that the German, Spanish and French tables must match exactly.
 */
const texts = {
  'forbidden_access_screen.button': 'Log out',
  'forbidden_access_screen.title': "You can't use the app at the moment",
  'forbidden_access_screen.instructions1': 'Your phone number has been changed by your agency.',
  'forbidden_access_screen.instructions2': 'You are not linked to any clients at the moment.',
  'forbidden_access_screen.instructions3': 'Your account is inactive.',
  'forbidden_access_screen.instructions4': 'Log in to Orvane again with your new number.',
  'forbidden_access_screen.instructions5': 'Please keep Orvane open while we save your visit data.',
  'forbidden_access_screen.instructions6': 'If this is a mistake, please contact your agency.',
  'forbidden_access_screen.instructions7': 'Once your agency has put this right, log in to Orvane again.',
  'forbidden_access_screen.instructions8':
    'As soon as your agency has linked you to a client, the app opens by itself.',
  'forbidden_access_screen.family': 'You can no longer follow anybody’s care in this app.',
} as const;

/**
 * The translations take only the type of this export, while pageFamilies returns its value.
 * Renaming a key here breaks their build until they follow.
 */
export default texts;
