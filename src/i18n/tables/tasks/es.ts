/*
 * Provides the Spanish texts for the screens where a carer sees, completes and records the tasks
 * and medication of a visit. Lookups go by flat key, and the {{…}} slots in the chosen template
 * are then filled with names, counts or a session label. Word order is free in each sentence, but
 * the slots must keep the names used in English, since the same caller values serve whichever
 * language is active. The English table contributes only its type, which makes the compiler reject
 * a key that is absent here or unknown there.
 */
import type english from './en';

/**
 * Session labels have to read well alone and inside another text. 'Por la mañana' is a phrase that
 * would not fit a sentence built like the English title, so 'tasks.task_view.title' joins the
 * parts with a colon: {{name}} 'Ana' and {{session}} 'Por la mañana' give 'Ana: Por la mañana'.
 * 'Tarde-noche' keeps evening apart from 'Por la tarde' and 'Por la noche', because 'tarde' alone
 * could mean either afternoon or evening. Status words such as 'Completada', 'Hecha' and 'No
 * observada' are feminine to agree with 'tarea'; another noun for task could require changing them
 * as well.
 */
const texts: Record<keyof typeof english, string> = {
  'tasks.sessions.anytime': 'Cualquier hora',
  'tasks.sessions.morning': 'Por la mañana',
  'tasks.sessions.lunch': 'A mediodía',
  'tasks.sessions.afternoon': 'Por la tarde',
  'tasks.sessions.evening': 'Tarde-noche',
  'tasks.sessions.night': 'Por la noche',
  'tasks.sessions.night_before_midnight': 'Noche (antes de medianoche)',
  'tasks.sessions.night_after_midnight': 'Noche (después de medianoche)',
  'tasks.session_select.title': 'Seleccione una franja horaria',
  'tasks.session_select.subtitle':
    'Hoy {{name}} tiene {{count}} franja horaria con tareas. Elija la que quiera completar.',
  'tasks.session_select.subtitle_plural':
    'Hoy {{name}} tiene {{count}} franjas horarias con tareas. Elija la que quiera completar.',
  'tasks.session_select.completion': '{{completed}} de {{total}} tareas completadas',
  'tasks.care_task_card.completed': 'Completada',
  'tasks.visit_tasks_list.title': 'Tareas y medicación de {{name}}',
  'tasks.visit_tasks_list.empty_title': 'El plan de la visita no tiene tareas ni medicación',
  'tasks.visit_tasks_list.empty_subtitle': 'Consulte con coordinación si es correcto.',
  'tasks.visit_tasks_list.progress': '{{completed}}/{{total}} completadas',
  'tasks.visit_tasks_list.progress_recorded': '{{completed}}/{{total}} registradas',
  'tasks.visit_tasks_list.view_all': 'Ver todas las actividades de hoy',
  'tasks.visit_tasks_list.view_all_tasks': 'Ver todas las tareas de hoy',
  'tasks.visit_tasks_list.view_all_tasks_of_days': 'Ver todas las tareas de estos días',
  'tasks.visit_tasks_list.refreshing': 'Actualizando visita…',
  'tasks.visit_tasks_list.refresh': 'Actualizar visita',
  'tasks.visit_tasks_list.missing_activities_title': 'Faltan actividades en el plan de la visita',
  'tasks.visit_tasks_list.missing_activities_subtitle':
    'Puede deberse a un error técnico. Actualice la visita o contacte con coordinación.',
  'tasks.visit_tasks_list.missing_activities_help': 'Actualice la visita o contacte con coordinación.',
  'tasks.visit_tasks_list.dose_time_discrepancy_title':
    'Compruebe que la medicación de esta visita es correcta',
  'tasks.visit_tasks_list.dose_time_discrepancy_help':
    'Hay dosis pautadas a una hora muy distinta de la de esta visita.',
  'tasks.visit_tasks_list.add_additional_task': 'Añadir otra tarea',
  'tasks.task_view.title': '{{name}}: {{session}}',
  'tasks.task_view.completion': '{{completed}} de {{total}} tareas completadas',
  'tasks.task_view.finish': 'Terminar tareas',
  'tasks.task_view.error_message': 'Una o más tareas del usuario no están definidas',
  'tasks.download.offline_title': 'No se pueden descargar los datos del usuario sin conexión',
  'tasks.download.offline_subtitle':
    'Conéctese a internet para ver o descargar el plan de cuidados de {{careRecipientName}}.',
  'tasks.download.offline_dismiss': 'Aceptar',
  'tasks.download.error': 'Error de red al descargar. Inténtelo de nuevo',
  'tasks.download.partly_title': 'Puede haber más cosas previstas para hoy',
  'tasks.download.partly_help': 'No se ha podido descargar todo.',
  'tasks.download.available': 'Disponible sin conexión',
  'tasks.download.download': 'Descargar el plan de cuidados de {{careRecipientName}}',
  'tasks.offline_status': 'El plan de cuidados puede no estar actualizado',
  'tasks.mark_as_incomplete': 'Marcar como no completada',
  'tasks.mark_as_not_recorded': 'Marcar como no registrada',
  'tasks.essential': 'esencial',
  'tasks.no_longer_planned': 'Esta tarea ya no está prevista.',
  'tasks.instructions': 'Instrucciones',
  'tasks.essential.list_recorded': 'Registradas',
  'tasks.essential.list_todo': 'Pendientes',
  'tasks.essential.done': 'Hecha',
  'tasks.essential.completed_at': 'Completada el',
  'tasks.essential.unplanned_done': 'Hecha (adicional)',
  'tasks.essential.not_done': 'No hecha',
  'tasks.essential.reason_instructions': '¿Qué le ha impedido completarla?',
  'tasks.essential.activities_not_recorded_title': 'Parece que hay actividades sin registrar',
  'tasks.essential.activities_not_recorded_subtitle':
    'Indique el resultado de cada medicamento y tarea esencial antes de fichar la salida.',
  'tasks.essential.activities_not_recorded_view': 'Ver actividades',
  'tasks.essential.essential_tasks_not_recorded_title': 'Parece que hay tareas esenciales sin registrar',
  'tasks.essential.essential_tasks_not_recorded_subtitle':
    'Indique el resultado de cada tarea esencial antes de fichar la salida.',
  'tasks.essential.essential_tasks_not_recorded_view': 'Ver tareas',
  'tasks.essential.medication_not_recorded_title': 'Parece que hay medicación sin registrar',
  'tasks.essential.medication_not_recorded_subtitle':
    'Indique el resultado de cada medicamento antes de fichar la salida.',
  'tasks.essential.medication_not_recorded_view': 'Ver medicación',
  'tasks.essential.outcome.refused': 'El usuario la rechazó',
  'tasks.essential.outcome.not_observed': 'No observada',
  'tasks.essential.outcome.visit_did_not_happen': 'La visita no se hizo',
  'tasks.essential.outcome.not_enough_time': 'Falta de tiempo',
  'tasks.essential.outcome.not_needed': 'No era necesaria',
  'tasks.essential.outcome.completed_by_family_friend': 'Hecha por familia o amigos',
  'tasks.essential.outcome.other': 'Otro',
  'tasks.essential.outcome.other_placeholder': 'Dé más detalles',
  'tasks.essential.outcome.other_placeholder_optional': 'Dé más detalles (opcional)',
  'tasks.essential.save_outcome': 'Guardar',
  'tasks.double_up.tasks_not_recorded_title': '¿Están registradas todas las tareas?',
  'tasks.double_up.activities_not_recorded_title': '¿Están registradas todas las tareas y la medicación?',
  'tasks.double_up.medication_not_recorded_subtitle':
    'Antes de fichar la salida, confirme con el otro auxiliar que está registrado el resultado de cada medicamento, también los administrados a demanda.',
  'tasks.double_up.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Antes de fichar la salida, confirme con el otro auxiliar que está registrado el resultado de cada tarea.',
  'tasks.double_up.activities_not_recorded_subtitle':
    'Antes de fichar la salida, confirme con el otro auxiliar que está registrado el resultado de cada tarea y cada medicamento.',
  'tasks.double_up.medication_not_recorded_title': '¿Está registrada toda la medicación?',
  'tasks.double_up.essential.essential_tasks_not_recorded_title':
    '¿Están registradas todas las tareas esenciales?',
  'tasks.double_up.essential.essential_tasks_not_recorded_subtitle':
    'Antes de fichar la salida, confirme con el otro auxiliar que está registrado el resultado de cada tarea esencial.',
  'tasks.double_up.confirm': 'Sí, fichar salida',
  'tasks.double_up.tasks_not_recorded.dismiss': 'Ver tareas',
  'tasks.double_up.medication_not_recorded.dismiss': 'Ver medicación',
  'tasks.double_up.activities_not_recorded.dismiss': 'Ver actividades',
  'tasks.double_up.essential_tasks_not_recorded.dismiss': 'Ver tareas esenciales',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_title': 'Parece que hay actividades sin registrar',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_subtitle':
    'Indique el resultado de cada medicamento y cada tarea antes de fichar la salida.',
  'tasks.outcomes_for_all_tasks.medication_not_recorded_title': 'Parece que hay medicación sin registrar',
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_title': 'Parece que hay tareas sin registrar',
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Indique el resultado de cada tarea antes de fichar la salida.',
  'tasks.add_additional_task.title': 'Añadir otra tarea',
  'tasks.add_additional_task.subtitle':
    'Elija otra tarea del plan del usuario o añada al informe una tarea no programada.',
  'tasks.add_additional_task.choose_task': 'Elegir tarea',
  'tasks.add_additional_task.picker_additional_ask': 'Otra tarea',
  'tasks.add_additional_task.choose_task_placeholder': 'Seleccione una tarea…',
  'tasks.add_additional_task.notes': 'Notas',
  'tasks.add_additional_task.notes_placeholder':
    'Describa la tarea y por qué la ha hecho además de las previstas',
};

/**
 * 'Usuario' in these texts is the person receiving care, not the person using the app, who is
 * addressed as 'usted'. 'Fichar la salida' is the term for checking out; it links the subtitles to
 * the confirming answer 'Sí, fichar salida', so change it in both places. The double-up titles are
 * yes/no questions that share this one answer, which means a reworded title must still make sense
 * when answered with 'Sí'. Of the two placeholders for the outcome 'Otro', one adds '(opcional)';
 * swapping them would tell the carer that a required explanation may be skipped, or the reverse.
 */
export default texts;
