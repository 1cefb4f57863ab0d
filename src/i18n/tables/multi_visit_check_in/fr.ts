/*
 * Gives the French texts for choosing among several visits, shifts or clients, one for each
 * English key.
 */
import type english from './en';

/**
 * 'et {{number}} autres' is the tail of a list, so it stays in lower case and has no full stop.
 */
const texts: Record<keyof typeof english, string> = {
  'multi_visit_check_in.visit.care_recipient_unknown': '(Inconnu)',
  'multi_visit_check_in.visit.error': 'Visite ou intervenant introuvable',
  'multi_visit_check_in.select_client': 'Choisir un bénéficiaire',
  'multi_visit_check_in.select_visit_or_shift': 'Choisir une vacation ou un bénéficiaire',
  'multi_visit_check_in.any_unsaved_changes_will_be_lost':
    'Les modifications non enregistrées seront perdues.',
  'multi_visit_check_in.view_ongoing_visits': 'Voir les visites en cours',
  'multi_visit_check_in.select': 'Choisir',
  'multi_visit_check_in.cancel': 'Annuler',
  'multi_visit_check_in.and_x_others': 'et {{number}} autres',
};

export default texts;
