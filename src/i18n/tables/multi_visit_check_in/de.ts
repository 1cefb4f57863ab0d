/*
 * Gives the German texts for choosing among several visits, shifts or clients, with the keys taken
 * from the English table's type.
 */
import type english from './en';

/**
 * {{number}} is the placeholder here, not {{count}}; with 3 it gives 'und 3 weitere'.
 */
const texts: Record<keyof typeof english, string> = {
  'multi_visit_check_in.visit.care_recipient_unknown': '(Unbekannt)',
  'multi_visit_check_in.visit.error': 'Einsatz oder Betreuungskraft nicht gefunden',
  'multi_visit_check_in.select_client': 'Klient auswählen',
  'multi_visit_check_in.select_visit_or_shift': 'Schicht oder Klient auswählen',
  'multi_visit_check_in.any_unsaved_changes_will_be_lost': 'Nicht gespeicherte Änderungen gehen verloren.',
  'multi_visit_check_in.view_ongoing_visits': 'Laufende Einsätze ansehen',
  'multi_visit_check_in.select': 'Auswählen',
  'multi_visit_check_in.cancel': 'Abbrechen',
  'multi_visit_check_in.and_x_others': 'und {{number}} weitere',
};

export default texts;
