/*
 * Gives the French wording for checking in to and out of a shift, with the English table used only
 * to check the keys.
 */
import type english from './en';

/**
 * The preposition 'à' is already in the templates, so 08:30 gives 'Arrivée pointée à 08:30'. The
 * check-in dialog has an extra error pair for a shift still in progress, which the check-out
 * dialog lacks.
 */
const texts: Record<keyof typeof english, string> = {
  'shifts.check_in': 'Pointer l’arrivée',
  'shifts.check_out': 'Pointer le départ',
  'shifts.check_in.title': 'Voulez-vous vraiment pointer votre arrivée pour cette vacation ?',
  'shifts.check_in.confirm': 'Oui, je confirme',
  'shifts.check_in.cancel': 'Annuler',
  'shifts.check_in.error.title':
    'Pointez le départ de votre vacation en cours avant d’en commencer une autre.',
  'shifts.check_in.error.acknowledge': 'D’accord',
  'shifts.check_out.title': 'Voulez-vous vraiment pointer votre départ de cette vacation ?',
  'shifts.check_out.confirm': 'Oui, je confirme',
  'shifts.check_out.cancel': 'Annuler',
  'shifts.checked_in': 'Arrivée pointée à {{humanCheckInTime}}',
  'shifts.checked_out': 'Départ pointé à {{humanCheckOutTime}}',
  'shifts.time_refused': 'Refusé : demandez à votre agence de saisir cette heure.',
  'shifts.ended': 'Cette vacation est terminée : demandez à votre agence de saisir vos heures.',
  'shifts.taken_away': 'Cette vacation n’est plus prévue pour vous.',
  'shifts.notes': 'Notes',
  'shifts.future_feature':
    'Bientôt, vous pourrez voir et effectuer ici les visites de cette vacation. Pour le moment, pointez votre arrivée ici, travaillez comme d’habitude et pensez à revenir pointer votre départ à la fin de la vacation.',
};

/**
 * Covers the same shift keys as the German and Spanish tables.
 */
export default texts;
