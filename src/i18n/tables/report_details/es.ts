const texts = {
  'report_details.no_observations': 'Sin observaciones',
  'report_details.card_header.visited_by': 'visita de {{caregiverNames, humanCaregiverNames}}',
  'report_details.has_check_in.visit_time': 'Horario de la visita',
  'report_details.has_note_observations.general_notes': 'Notas generales',
  'report_details.has_section_types.observations': 'Observaciones',
  'report_details.has_tasks.completed_tasks': 'Tareas completadas',
  'report_details.has_tasks.tasks_count.one_task': '1 tarea',
  'report_details.has_tasks.tasks_count.multiple_tasks': '{{count}} tareas',
  'report_details.has_tasks.tasks_not_completed': 'Tareas no completadas',
  'report_details.has_tasks.tasks_not_completed.without_description':
    'La información sobre las tareas no completadas en esta visita no está disponible en la aplicación. Puede consultarla en Halvery.',
  'report_details.has_tasks.tasks.task_instructions': 'Instrucciones de la tarea',
  'report_details.has_tasks.completed_tasks.task_notes': 'Notas de la tarea',
  'report_details.visit_times.check_in': 'Entrada:',
  'report_details.visit_times.check_out': 'Salida:',
  'report_details.visit_times.total_visit_time': 'Duración total:',
  'report_details.seizures.seizure_observation_duration': '{{durationMinutes}} min y {{durationSeconds}} s',
  'report_details.seizures.recorded_at': 'Registro: {{time}}',
  'report_details.notes.see_edit_history_on_halvery_info':
    'Esta nota se ha editado. El historial de cambios está en Halvery.',
} as const;

export default texts;
