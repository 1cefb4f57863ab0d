/*
 * Gives the French wording for agency switching, from the button through the blocking messages to
 * the refusal, with the reader addressed as 'vous'.
 */
import type english from './en';

/**
 * Apostrophes are typographic (’), which keeps texts like 'd’agence' valid inside single quotes; a
 * straight one would end the string. i18next's French rule takes the singular for 0 as well as 1,
 * so 'agences' starts at a {{count}} of 2.
 */
const texts: Record<keyof typeof english, string> = {
  'switch_agency.cta': 'Changer d’agence',
  'switch_agency.agency_count_container.agencies': '{{count}} agence',
  'switch_agency.agency_count_container.agencies_plural': '{{count}} agences',
  'switch_agency.visit_in_progress':
    'Vous avez commencé une visite chez {{careRecipientName}}. Terminez-la avant de changer d’agence.',
  'switch_agency.visits_in_progress':
    'Vous avez commencé des visites chez {{careRecipientNames}}. Terminez-les avant de changer d’agence.',
  'switch_agency.visit_events_in_buffer':
    'Les données de votre visite sont en cours d’enregistrement. Patientez avant de changer d’agence.',
  'switch_agency.shift_times_in_buffer':
    'Vos heures de vacation sont en cours d’enregistrement. Patientez avant de changer d’agence.',
  'switch_agency.cannot_switch_offline': 'Vous ne pouvez pas changer d’agence hors ligne.',
  'switch_agency.under_way': 'Passage à {{agencyName}}…',
  'switch_agency.refused':
    'Vous n’avez pas de compte actif chez {{agencyName}}. Veuillez contacter son bureau.',
  'switch_agency.cancel': '$t(global.cancel)',
  'switch_agency.ok': '$t(global.ok)',
  'switch_agency.go_to_visit': 'Voir la visite',
  'switch_agency.go_to_visits': 'Voir les visites',
};

export default texts;
