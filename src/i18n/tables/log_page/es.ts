/*
 * Gives the Spanish texts for the visit log, with its count wordings split by number in the same
 * way as the English keys.
 */
import type english from './en';

/**
 * Singular and plural differ in the verb too, 'Se muestra 1 novedad' against 'Se muestran 3
 * novedades', so swapping the noun alone would not do. The _zero text has no {{count}}, as it says
 * in words that there is nothing new.
 */
const texts: Record<keyof typeof english, string> = {
  'log_page.wellbeing_report_card.visited_by': 'Visita de {{caregiverNames, humanCaregiverNames}}',
  'log_page.visit_progress.visit_in_progress': 'Visita en curso',
  'log_page.visit_progress.visit_completed': 'Visita terminada',
  'log_page.visit_progress.report_cancelled': 'Informe cancelado',
  'log_page.update_count_with_filters.showing_update': 'Se muestra {{count}} novedad',
  'log_page.update_count_with_filters.showing_update_plural': 'Se muestran {{count}} novedades',
  'log_page.update_count.today_update_zero': 'Sin novedades hoy',
  'log_page.update_count.today_update': '{{count}} novedad hoy',
  'log_page.update_count.today_update_plural': '{{count}} novedades hoy',
  'log_page.zero_state_placeholder_message.nothing_to_display':
    'Ahora mismo no hay nada que mostrar. Inténtelo de nuevo más tarde.',
  'log_page.tabs.previous_visits': 'Visitas anteriores',
  'log_page.tabs.upcoming_visits': 'Próximas visitas',
  'log_page.tabs.upcoming_visits.no_visits': 'No hay visitas previstas',
};

export default texts;
