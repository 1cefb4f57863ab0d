/*
 * Holds the Spanish texts for lists of clients and for their visits, with the keys prescribed by
 * the English family.
 */
import type english from './en';

/**
 * A count of 1 picks "1 usuario" and any other the "_plural" key, so 0 reads "0 usuarios".
 * {{name}} may move within the sentence but not change its spelling.
 */
const texts: Record<keyof typeof english, string> = {
  'care_recipient.visit_button.start_report': 'Empezar informe',
  'care_recipient.visit_button.start_unscheduled_visit': 'Empezar visita no programada',
  'care_recipient.list.subtitle_clients': '1 usuario',
  'care_recipient.list.subtitle_clients_plural': '{{count}} usuarios',
  'care_recipient.list.subtitle_care_recipients': '1 persona atendida',
  'care_recipient.list.subtitle_care_recipients_plural': '{{count}} personas atendidas',
  'care_recipient.care_plan_button': 'Plan de cuidados',
  'care_recipient.next_visit.header': 'Próxima visita a {{name}}',
  'care_recipient.next_visit.empty': 'No hay visitas previstas para {{name}}',
  'care_recipient.next_visit.cancelled': 'Cancelada',
  'care_recipient.next_visit.not_allocated': 'Aún sin asignar',
  'care_recipient.next_visit.previous_visits': 'Visitas anteriores a {{name}}:',
  'care_recipient.next_visit.see_upcoming_visits': 'Ver todas las próximas visitas',
  'care_recipient.upcoming_visits.title': 'Próximas visitas',
};

export default texts;
