/*
 * Supplies the German wording for entering, creating and repeating the passcode, which is called
 * "PIN" throughout.
 */
import type english from './en';

/**
 * The length of 4 is written into the creation prompt rather than passed in, so a different length
 * means editing this text in each language.
 */
const texts: Record<keyof typeof english, string> = {
  'passcode_screen.requiring_passcode.enter_passcode': 'PIN eingeben',
  'passcode_screen.requiring_passcode.success': 'PIN richtig',
  'passcode_screen.requiring_passcode.retry': 'Falsche PIN, bitte erneut versuchen',
  'passcode_screen.forgot_passcode_button.forgot': 'Vergessen?',
  'passcode_screen.creating_passcode.create_passcode': '4-stellige PIN erstellen',
  'passcode_screen.creating_passcode.loading': 'PIN wird gespeichert …',
  'passcode_screen.creating_passcode.passcode_created': 'PIN erstellt',
  'passcode_screen.creating_passcode.passcode_not_matching':
    'Die PINs stimmen nicht überein. Bitte beginnen Sie von vorn.',
  'passcode_screen.creating_passcode.re_enter_passcode': 'PIN noch einmal eingeben',
};

export default texts;
