/*
 * Gives the Spanish wording for agency switching as flat keys mapped to i18next templates.
 * 'Empresa' is the word for the agency, and the reader is addressed formally as 'usted'.
 */
import type english from './en';

/**
 * The pronouns follow the number of visits: 'Termínela' goes with one {{careRecipientName}},
 * 'Termínelas' with several {{careRecipientNames}}. Asking for the wrong key would therefore break
 * the grammar as well as leave the name slot unfilled.
 */
const texts: Record<keyof typeof english, string> = {
  'switch_agency.cta': 'Cambiar de empresa',
  'switch_agency.agency_count_container.agencies': '{{count}} empresa',
  'switch_agency.agency_count_container.agencies_plural': '{{count}} empresas',
  'switch_agency.visit_in_progress':
    'Tiene una visita en curso con {{careRecipientName}}. Termínela antes de cambiar de empresa.',
  'switch_agency.visits_in_progress':
    'Tiene visitas en curso con {{careRecipientNames}}. Termínelas antes de cambiar de empresa.',
  'switch_agency.visit_events_in_buffer':
    'Los datos de la visita aún se están guardando. Espere antes de cambiar de empresa.',
  'switch_agency.shift_times_in_buffer':
    'Las horas de su turno aún se están guardando. Espere antes de cambiar de empresa.',
  'switch_agency.cannot_switch_offline': 'No se puede cambiar de empresa sin conexión.',
  'switch_agency.under_way': 'Cambiando a {{agencyName}}…',
  'switch_agency.refused':
    'No tiene ninguna cuenta activa en {{agencyName}}. Póngase en contacto con su oficina.',
  'switch_agency.cancel': '$t(global.cancel)',
  'switch_agency.ok': '$t(global.ok)',
  'switch_agency.go_to_visit': 'Ir a la visita',
  'switch_agency.go_to_visits': 'Ir a las visitas',
};

export default texts;
