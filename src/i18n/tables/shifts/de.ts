/*
 * Holds the German texts for checking in to and out of a shift, including the confirmations and
 * the notices for refused, ended or withdrawn shifts.
 */
import type english from './en';

/**
 * The text adds 'Uhr' after the time, so the value filled in should be the bare time: 08:30 gives
 * 'Eingecheckt um 08:30 Uhr'. Check-in and check-out use different placeholder names, which must
 * not be swapped.
 */
const texts: Record<keyof typeof english, string> = {
  'shifts.check_in': 'Einchecken',
  'shifts.check_out': 'Auschecken',
  'shifts.check_in.title': 'Möchten Sie in diese Schicht einchecken?',
  'shifts.check_in.confirm': 'Ja, sicher',
  'shifts.check_in.cancel': 'Abbrechen',
  'shifts.check_in.error.title':
    'Checken Sie zuerst aus Ihrer laufenden Schicht aus, bevor Sie in eine neue einchecken.',
  'shifts.check_in.error.acknowledge': 'OK',
  'shifts.check_out.title': 'Möchten Sie aus dieser Schicht auschecken?',
  'shifts.check_out.confirm': 'Ja, sicher',
  'shifts.check_out.cancel': 'Abbrechen',
  'shifts.checked_in': 'Eingecheckt um {{humanCheckInTime}} Uhr',
  'shifts.checked_out': 'Ausgecheckt um {{humanCheckOutTime}} Uhr',
  'shifts.time_refused': 'Nicht angenommen: Bitte lassen Sie diese Zeit im Büro eintragen.',
  'shifts.ended': 'Diese Schicht ist vorbei: Bitte lassen Sie Ihre Arbeitszeit im Büro eintragen.',
  'shifts.taken_away': 'Diese Schicht ist nicht mehr für Sie geplant.',
  'shifts.notes': 'Notizen',
  'shifts.future_feature':
    'Künftig sehen und erledigen Sie hier die Einsätze dieser Schicht. Bis dahin: Checken Sie hier in Ihre Schicht ein, arbeiten Sie wie gewohnt und denken Sie daran, am Ende der Schicht wieder auszuchecken.',
};

/**
 * Keys are fixed by the English table.
 */
export default texts;
