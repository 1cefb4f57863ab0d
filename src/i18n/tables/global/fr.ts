/**
 * Holds the short French words shared across the app; {{n}} has to stay as spelled, so that 2 in
 * '{{n}} heures' can give '2 heures'.
 */
const texts = {
  'global.and': 'et',
  'global.back': 'Retour',
  'global.cancel': 'Annuler',
  'global.continue': 'Continuer',
  'global.day': 'jour',
  'global.days': '{{n}} jours',
  'global.delete': 'Supprimer',
  'global.dont_know': 'Je ne sais pas',
  'global.edit': 'Modifier',
  'global.submit': 'Envoyer',
  'global.hour': 'heure',
  'global.hours': '{{n}} heures',
  'global.loading': 'Chargement…',
  'global.minute': 'minute',
  'global.no': 'Non',
  'global.ok': 'OK',
  'global.retry': 'Réessayer',
  'global.today': 'Aujourd’hui',
  'global.yes': 'Oui',
} as const;

export default texts;
