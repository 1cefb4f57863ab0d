/*
 * Provides the Spanish texts for the steps before and around a check-in, including warnings about
 * another open visit, a different day or a different agency. It is a constant table without
 * behaviour: a key selects a sentence, and its {{...}} slots are filled with names, dates or
 * minute limits. Its shape follows the English table through a type that vanishes on compilation,
 * so drift in the keys shows up when building rather than on screen.
 */
import type english from './en';

/**
 * Client names come after 'con' in each sentence that has one, and 'este usuario' in
 * this_care_recipient reads correctly there as well. The planned-visit pair differs in noun and
 * participle: '1 visita programada' but '2 visitas programadas'. Its {{formattedTimings}} stands
 * in brackets, so no preposition has to agree with the times. Of the two texts about an unfinished
 * visit, only finish_or_cancel offers cancelling ('Termine o cancele'); keep that difference,
 * since the other tells the carer to finish. The other-day title already has the articles before
 * {{date}} and {{time}}.
 */
const texts: Record<keyof typeof english, string> = {
  'visit_start.paired_visit': 'Visita con más de un auxiliar',
  'visit_start.go_to_visit': 'Ir a la visita',
  'visit_start.cancel': 'Cancelar',
  'visit_start.finish_or_cancel_visit_before_starting_new_visit':
    'Termine o cancele la visita con {{firstname}} antes de empezar otra con {{otherFirstname}}.',
  'visit_start.finish_visit_before_starting_new_visit':
    'Termine la visita con {{firstname}} antes de empezar otra con {{otherFirstname}}.',
  'visit_start.report_missing': 'Solo falta enviar el informe.',
  'visit_start.ok': 'Aceptar',
  'visit_start.unlinked_client': 'Usuario desvinculado',
  'visit_start.unlinked_from_client_during_visit':
    'Se le ha desvinculado de un usuario durante una visita. Envíe el informe antes de empezar otra visita.',
  'visit_start.this_care_recipient': 'este usuario',
  'visit_start.confirm_start_unscheduled_visit': '¿Empezar visita no programada?',
  'visit_start.planned_visit':
    'Hoy tiene {{count}} visita programada con {{firstname}} ({{formattedTimings}}).',
  'visit_start.planned_visit_plural':
    'Hoy tiene {{count}} visitas programadas con {{firstname}} ({{formattedTimings}}).',
  'visit_start.view_planned_visits': 'Ver visitas programadas',
  'visit_start.start_unscheduled_visit': 'Empezar visita no programada',
  'visit_start.selected_visit_time_not_aligned':
    'La visita seleccionada está programada a más de {{minutesThreshold}} minutos de la hora actual',
  'visit_start.selected_visit_plan_more_than_30_minutes_away':
    'El plan de visita seleccionado está programado a más de {{minutes}} minutos de su visita',
  'visit_start.check_selected_visit_plan': 'Compruebe que la selección es correcta.',
  'visit_start.start_visit_plan': 'Empezar plan de visita',
  'visit_start.go_back': 'Volver',
  'visit_start.unable_to_switch': 'No se puede cambiar de empresa sin conexión',
  'visit_start.reconnect_to_the_internet': 'Conéctese a internet para ver las visitas de otras empresas.',
  'visit_start.visit_in_a_different_agency': 'Esta visita es de otra empresa',
  'visit_start.you_need_to_switch_agency': 'Cambie a {{newAgencyName}} para ver o empezar esta visita.',
  'visit_start.switch_agency': 'Cambiar de empresa',
  'visit_start.not_allowed': 'No tiene permiso para iniciar visitas con {{firstname}}',
  'visit_start.not_allowed_hint': 'Si le corresponde la visita, póngase en contacto con su empresa.',
  'visit_start.cancel_check_in': 'Anular la entrada',
  'visit_start.cancel_check_in.title': '¿Anular la entrada?',
  'visit_start.cancel_check_in.explanation':
    'La visita figurará como no empezada y podrá empezarla de nuevo.',
  'visit_start.which_visit': '¿A qué visita se refiere?',
  'visit_start.still_in_progress': 'Esta visita sigue en curso.',
  'visit_start.no_longer_planned': 'Ya no tiene programada esta visita',
  'visit_start.ended': 'Esta visita ha sido finalizada',
  'visit_start.other_day.title':
    'Va a fichar la entrada de una visita prevista para el {{date}} a las {{time}}',
  'visit_start.other_day.check': 'Compruebe que ha elegido el día correcto.',
  'visit_start.other_day.continue': 'Fichar entrada de todos modos',
  'visit_start.other_day.todays_visits': 'Ir a las visitas de hoy',
  'visit_start.double_up.title': 'Solo un cuidador tiene que registrar la medicación y las tareas',
  'visit_start.double_up.agree': 'Acuerde con su compañero quién se encarga.',
  'visit_start.double_up.confirm': 'Entendido',
  'visit_start.wrong_plan': '¿Ha elegido un plan de visita equivocado?',
};

/**
 * The object is shared by its importers and not frozen, so treat it as read-only: a changed entry
 * would be seen wherever the table is used.
 */
export default texts;
