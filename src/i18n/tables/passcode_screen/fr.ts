/*
 * Supplies the French wording for entering, creating and repeating the passcode, called "code
 * d’accès".
 */
import type english from './en';

/**
 * The repeat prompt says "Saisissez-le", where "le" stands for the code just created, so it makes
 * sense only after the creation prompt has been shown.
 */
const texts: Record<keyof typeof english, string> = {
  'passcode_screen.requiring_passcode.enter_passcode': 'Saisissez votre code d’accès',
  'passcode_screen.requiring_passcode.success': 'Code d’accès correct',
  'passcode_screen.requiring_passcode.retry': 'Code d’accès incorrect, réessayez',
  'passcode_screen.forgot_passcode_button.forgot': 'Oublié ?',
  'passcode_screen.creating_passcode.create_passcode': 'Créez un code d’accès à 4 chiffres',
  'passcode_screen.creating_passcode.loading': 'Enregistrement du code d’accès…',
  'passcode_screen.creating_passcode.passcode_created': 'Code d’accès créé',
  'passcode_screen.creating_passcode.passcode_not_matching':
    'Les codes d’accès sont différents. Recommencez.',
  'passcode_screen.creating_passcode.re_enter_passcode': 'Saisissez-le à nouveau',
};

export default texts;
