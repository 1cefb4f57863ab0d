/*
 * Gives the Spanish texts for choosing among several visits, shifts or clients, one for each
 * English key.
 */
import type english from './en';

/**
 * The text for further names begins with 'y' because it continues a list: 3 gives 'y 3 más'.
 */
const texts: Record<keyof typeof english, string> = {
  'multi_visit_check_in.visit.care_recipient_unknown': '(Desconocido)',
  'multi_visit_check_in.visit.error': 'No se encuentra la visita o el auxiliar',
  'multi_visit_check_in.select_client': 'Elija un usuario',
  'multi_visit_check_in.select_visit_or_shift': 'Elija un turno o un usuario',
  'multi_visit_check_in.any_unsaved_changes_will_be_lost': 'Se perderán los cambios sin guardar.',
  'multi_visit_check_in.view_ongoing_visits': 'Ver visitas en curso',
  'multi_visit_check_in.select': 'Seleccionar',
  'multi_visit_check_in.cancel': 'Cancelar',
  'multi_visit_check_in.and_x_others': 'y {{number}} más',
};

export default texts;
