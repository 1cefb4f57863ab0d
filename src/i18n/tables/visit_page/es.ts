/*
 * Gives the visit page its Spanish wording as a flat lookup from dotted key to text, with no logic
 * of its own. Values known only while the app runs, such as a name, a time or a number of tasks,
 * appear as {{...}} slots inside the sentences. Which keys must exist is decided by the English
 * table, used here purely as a type, so a key is added there first and then translated here.
 */
import type english from './en';

/**
 * Slot names are part of the contract with whoever fills them and must stay untranslated, though
 * the words around them may move freely; the string type does not check this. Noun and participle
 * both agree with {{count}}: 1 gives '1 tarea completada hoy' after '1 de', while 2 out of 5 gives
 * '2 de 5 tareas completadas hoy'. The popup's confirm text repeats the check-in label 'Fichar
 * entrada', and the report's check-out button repeats 'Fichar salida', so reword each pair
 * together or the same action appears under two names.
 */
const texts: Record<keyof typeof english, string> = {
  'visit_page.visit_with_cr_name': 'Visita con {{careRecipientName}}',
  'visit_page.select_options': 'Seleccione una opción.',
  'visit_page.check_in_list_item.check_in': 'Fichar entrada',
  'visit_page.check_in_list_item.checked_in_hour': 'Entrada a las {{checkInHour}}',
  'visit_page.check_out_list_item.check_out': 'Fichar salida',
  'visit_page.check_out_list_item.checked_out_hour': 'Salida a las {{checkInHour}}',
  'visit_page.care_recipient_banner.date_of_birth': 'F. nac.: {{dateOfBirth}}',
  'visit_page.care_log_list_item.care_log': 'Registro de cuidados',
  'visit_page.medication_list_item.medication': 'Medicación',
  'visit_page.medication_list_item.tasks_scheduled': '{{count}} para hoy',
  'visit_page.tasks_list_item.tasks': 'Tareas y medicación',
  'visit_page.care_log_disabled': 'Registre las observaciones solo en papel.',
  'visit_page.no_recipient_error':
    'No se han podido cargar los datos de la visita.\nActualice la lista de usuarios e inténtelo de nuevo.',
  'visit_page.submit_report.completion_title': '¿Seguro que quiere terminar la visita con {{name}}?',
  'visit_page.submit_report.completion_subtitle': 'No ha fichado la salida de la visita.',
  'visit_page.submit_report.completion_confirm': 'Sí, seguro',
  'visit_page.submit_report.completion_confirm_check_out': 'Fichar salida',
  'visit_page.submit_report.submit': 'Enviar informe',
  'visit_page.raise_concern.raise_concern': 'Notificar incidencia',
  'visit_page.not_available_offline': 'No disponible sin conexión',
  'visit_page.task_list_item.care_plan': 'Plan de cuidados',
  'visit_page.task_list_item.none_assigned': 'Sin tareas asignadas',
  'visit_page.task_list_item.all_completed': 'Todas las tareas completadas',
  'visit_page.task_list_item.tasks_scheduled': '{{count}} tarea para hoy',
  'visit_page.task_list_item.tasks_scheduled_plural': '{{count}} tareas para hoy',
  'visit_page.task_list_item.tasks_completed': '{{completed}} de {{count}} tarea completada hoy',
  'visit_page.task_list_item.tasks_completed_plural': '{{completed}} de {{count}} tareas completadas hoy',
  'visit_page.check_in_required_popup.title': 'Para hacer esto tiene que fichar la entrada',
  'visit_page.check_in_required_popup.confirm': 'Fichar entrada',
  'visit_page.check_in_required_popup.cancel': 'Cancelar',
  'visit_page.office.concern_not_sent':
    'Su empresa aún no sabe nada de la incidencia notificada. Si es urgente, llame a su empresa.',
  'visit_page.office.escalation_not_sent':
    'Su empresa aún no lo sabe: NEWS2 y SBARD se envían con su informe. Si es urgente, llame a su empresa.',
  'visit_page.office.escalation_waits':
    'Su empresa aún no ha recibido su NEWS2 o SBARD. Si es urgente, llame a su empresa.',
  'visit_page.discrepancy.longer_title': '¿Por qué ha durado la visita más de lo previsto?',
  'visit_page.discrepancy.shorter_title': '¿Por qué ha durado la visita menos de lo previsto?',
  'visit_page.discrepancy.longer_subtitle': 'Describa por qué ha durado más.',
  'visit_page.discrepancy.shorter_subtitle': 'Describa por qué ha durado menos.',
  'visit_page.discrepancy.check_out_time': 'Salida: {{time}}. ¿Sigue allí? Vuelva atrás.',
  'visit_page.care_recipient_banner.nhs_number': 'N.º del NHS: {{number}}',
};

/**
 * The annotation widens the values to string, so importers get the English key set without the
 * Spanish wording being part of the type.
 */
export default texts;
