/*
 * Supplies the Spanish wording for entering, creating and repeating the passcode, addressing the
 * user formally ("Introduzca", "Cree").
 */
import type english from './en';

/**
 * Values are typed as string because the English table is "as const": using its full type would
 * demand the exact English sentences here.
 */
const texts: Record<keyof typeof english, string> = {
  'passcode_screen.requiring_passcode.enter_passcode': 'Introduzca su PIN',
  'passcode_screen.requiring_passcode.success': 'PIN correcto',
  'passcode_screen.requiring_passcode.retry': 'PIN incorrecto. Inténtelo de nuevo',
  'passcode_screen.forgot_passcode_button.forgot': '¿PIN olvidado?',
  'passcode_screen.creating_passcode.create_passcode': 'Cree un PIN de 4 cifras',
  'passcode_screen.creating_passcode.loading': 'Guardando su PIN…',
  'passcode_screen.creating_passcode.passcode_created': 'PIN creado',
  'passcode_screen.creating_passcode.passcode_not_matching': 'Los PIN no coinciden. Empiece de nuevo.',
  'passcode_screen.creating_passcode.re_enter_passcode': 'Introduzca el PIN otra vez',
};

export default texts;
