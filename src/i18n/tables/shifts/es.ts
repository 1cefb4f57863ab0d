/*
 * Maps the shift keys to Spanish, from the check-in and check-out dialogs to the notices about
 * times that the office has to enter.
 */
import type english from './en';

/**
 * 'a las' comes before the placeholder, so the value should hold only the time: 08:30 gives
 * 'Entrada fichada a las 08:30'. The placeholder names are not verified by the type.
 */
const texts: Record<keyof typeof english, string> = {
  'shifts.check_in': 'Fichar entrada',
  'shifts.check_out': 'Fichar salida',
  'shifts.check_in.title': '¿Seguro que quiere fichar la entrada de este turno?',
  'shifts.check_in.confirm': 'Sí, seguro',
  'shifts.check_in.cancel': 'Cancelar',
  'shifts.check_in.error.title': 'Fiche la salida de su turno actual antes de empezar otro.',
  'shifts.check_in.error.acknowledge': 'De acuerdo',
  'shifts.check_out.title': '¿Seguro que quiere fichar la salida de este turno?',
  'shifts.check_out.confirm': 'Sí, seguro',
  'shifts.check_out.cancel': 'Cancelar',
  'shifts.checked_in': 'Entrada fichada a las {{humanCheckInTime}}',
  'shifts.checked_out': 'Salida fichada a las {{humanCheckOutTime}}',
  'shifts.time_refused': 'No se ha aceptado: pida a su empresa que anote esta hora.',
  'shifts.ended': 'Este turno ya ha terminado: pida a su empresa que anote las horas que trabajó.',
  'shifts.taken_away': 'Este turno ya no está programado para usted.',
  'shifts.notes': 'Notas',
  'shifts.future_feature':
    'Más adelante podrá ver y realizar aquí las visitas de este turno. Por ahora, fiche aquí la entrada, trabaje como siempre y no olvide volver para fichar la salida cuando termine el turno.',
};

/**
 * A new English shift key must be translated above before this compiles.
 */
export default texts;
