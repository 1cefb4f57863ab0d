/*
 * Gives the Spanish sentences for the screen shown when the app can't be used, with the English
 * table serving only as the type that fixes the keys.
 */
import type english from './en';

/**
 * The values are typed as plain strings, so the compiler can't tell if two sentences were swapped.
 * Compare by number with English: instructions2 states that no client is assigned, instructions8
 * that the app opens once one is.
 */
const texts: Record<keyof typeof english, string> = {
  'forbidden_access_screen.button': 'Cerrar sesión',
  'forbidden_access_screen.title': 'Ahora mismo no puede usar la aplicación',
  'forbidden_access_screen.instructions1':
    'Su empresa ha cambiado el teléfono con el que usted inicia sesión.',
  'forbidden_access_screen.instructions2': 'En este momento no tiene ningún usuario asignado.',
  'forbidden_access_screen.instructions3': 'Su cuenta está inactiva.',
  'forbidden_access_screen.instructions4': 'Vuelva a iniciar sesión en Orvane con su nuevo número.',
  'forbidden_access_screen.instructions5':
    'Mantenga Orvane abierto mientras guardamos los datos de sus visitas.',
  'forbidden_access_screen.instructions6': 'Si es un error, póngase en contacto con su empresa.',
  'forbidden_access_screen.instructions7':
    'Cuando su empresa lo haya solucionado, vuelva a iniciar sesión en Orvane.',
  'forbidden_access_screen.instructions8':
    'En cuanto su empresa le asigne un usuario, la aplicación se abrirá sola.',
  'forbidden_access_screen.family': 'Ya no puede seguir la atención de nadie en esta aplicación.',
};

export default texts;
