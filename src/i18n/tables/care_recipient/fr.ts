/*
 * Holds the French texts for lists of clients and for their visits, with the keys prescribed by
 * the English family.
 */
import type english from './en';

/**
 * The singular forms need {{count}} because French uses them for 0 as well: 0 gives "0
 * bénéficiaire". The space before a colon must be a non-breaking one, or the table test fails.
 */
const texts: Record<keyof typeof english, string> = {
  'care_recipient.visit_button.start_report': 'Commencer le rapport',
  'care_recipient.visit_button.start_unscheduled_visit': 'Visite hors planning',
  'care_recipient.list.subtitle_clients': '{{count}} bénéficiaire',
  'care_recipient.list.subtitle_clients_plural': '{{count}} bénéficiaires',
  'care_recipient.list.subtitle_care_recipients': '{{count}} bénéficiaire',
  'care_recipient.list.subtitle_care_recipients_plural': '{{count}} bénéficiaires',
  'care_recipient.care_plan_button': 'Plan d’aide',
  'care_recipient.next_visit.header': 'Prochaine visite chez {{name}}',
  'care_recipient.next_visit.empty': 'Aucune visite prévue chez {{name}}',
  'care_recipient.next_visit.cancelled': 'Annulée',
  'care_recipient.next_visit.not_allocated': 'Pas encore attribuée',
  'care_recipient.next_visit.previous_visits': 'Visites précédentes chez {{name}} :',
  'care_recipient.next_visit.see_upcoming_visits': 'Voir toutes les visites à venir',
  'care_recipient.upcoming_visits.title': 'Visites à venir',
};

export default texts;
