/*
 * Holds the Spanish wording for the details of a visit report, as fixed labels and as templates
 * with {{...}} gaps. Its keys follow the English table, which is imported as a type and so isn't
 * loaded at run time.
 */
import type english from './en';

/**
 * Word order may differ from English, but the placeholder names may not: the last-edited text puts
 * {{name}} before a colon and {{time}} after it, using both names unchanged. With 2 and 5, the
 * seizure duration reads '2 min y 5 s', and the short units suit singular and plural alike. Only
 * the text for several tasks takes {{count}}, so 4 yields '4 tareas'; the text for one task is
 * fixed.
 */
const texts: Record<keyof typeof english, string> = {
  'report_details.no_observations': 'Sin observaciones',
  'report_details.card_header.visited_by': 'visita de {{caregiverNames, humanCaregiverNames}}',
  'report_details.has_check_in.visit_time': 'Horario de la visita',
  'report_details.has_note_observations.general_notes': 'Notas generales',
  'report_details.has_soft_signs.soft_signs_deterioration_observed':
    'Primeros signos de empeoramiento observados',
  'report_details.has_section_types.observations': 'Observaciones',
  'report_details.has_tasks.completed_tasks': 'Tareas completadas',
  'report_details.has_tasks.tasks_count.one_task': '1 tarea',
  'report_details.has_tasks.tasks_count.multiple_tasks': '{{count}} tareas',
  'report_details.has_tasks.tasks_not_completed': 'Tareas no completadas',
  'report_details.has_tasks.tasks_not_completed.without_description':
    'La información sobre las tareas no completadas en esta visita no está disponible en la aplicación. Puede consultarla en Halvery.',
  'report_details.has_tasks.tasks.task_instructions': 'Instrucciones de la tarea',
  'report_details.has_tasks.completed_tasks.task_notes': 'Notas de la tarea',
  'report_details.has_sbards.concern_raised': 'Incidencia notificada con SBARD',
  'report_details.has_news2_scores.news2_score': 'Puntuación NEWS2™️',
  'report_details.visit_times.check_in': 'Entrada:',
  'report_details.visit_times.check_out': 'Salida:',
  'report_details.visit_times.total_visit_time': 'Duración total:',
  'report_details.sbard_concern.situation': 'Situación',
  'report_details.sbard_concern.background': 'Antecedentes',
  'report_details.sbard_concern.assessment': 'Valoración',
  'report_details.sbard_concern.recommendation': 'Recomendación',
  'report_details.sbard_concern.decision': 'Decisión',
  'report_details.seizures.seizure_observation_duration': '{{durationMinutes}} min y {{durationSeconds}} s',
  'report_details.reason': 'Motivo: {{reason}}',
  'report_details.seizures.recorded_at': 'Registro: {{time}}',
  'report_details.notes.last_edited_by': 'Última edición por {{name}}: {{time}}',
  'report_details.notes.last_edited': 'Última edición: {{time}}',
  'report_details.notes.see_edit_history_on_halvery_info':
    'Esta nota se ha editado. El historial de cambios está en Halvery.',
  'report_details.body_map': 'Mapa corporal e instrucciones',
};

/**
 * Values are typed as string, so a lost placeholder shows up only in the displayed text.
 */
export default texts;
