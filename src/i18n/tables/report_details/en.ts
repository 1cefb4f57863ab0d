/**
 * Sets the English texts for the details of a visit report and, by way of its type, the list of
 * keys that the German, Spanish and French tables have to cover. Fixed labels sit beside templates
 * whose {{...}} parts are filled in elsewhere.
 */
const texts = {
  'report_details.no_observations': 'No observations added',
  'report_details.card_header.visited_by': 'visited by {{caregiverNames, humanCaregiverNames}}',
  'report_details.has_check_in.visit_time': 'Visit time',
  'report_details.has_note_observations.general_notes': 'General notes',
  'report_details.has_soft_signs.soft_signs_deterioration_observed': 'Soft signs of deterioration observed',
  'report_details.has_section_types.observations': 'Observations',
  'report_details.has_tasks.completed_tasks': 'Completed tasks',
  'report_details.has_tasks.tasks_count.one_task': '1 task',
  'report_details.has_tasks.tasks_count.multiple_tasks': '{{count}} tasks',
  'report_details.has_tasks.tasks_not_completed': 'Not completed tasks',
  'report_details.has_tasks.tasks_not_completed.without_description':
    'Information about tasks not completed during this visit is not available in the app - this information is available in the halvery.',
  'report_details.has_tasks.tasks.task_instructions': 'Task instructions',
  'report_details.has_tasks.completed_tasks.task_notes': 'Task notes',
  'report_details.has_sbards.concern_raised': 'Concern raised using SBARD',
  'report_details.has_news2_scores.news2_score': 'NEWS2™️ score',
  'report_details.visit_times.check_in': 'Check in:',
  'report_details.visit_times.check_out': 'Check out:',
  'report_details.visit_times.total_visit_time': 'Total visit time:',
  'report_details.sbard_concern.situation': 'Situation',
  'report_details.sbard_concern.background': 'Background',
  'report_details.sbard_concern.assessment': 'Assessment',
  'report_details.sbard_concern.recommendation': 'Recommendation',
  'report_details.sbard_concern.decision': 'Decision',
  'report_details.seizures.seizure_observation_duration':
    '{{durationMinutes}} minutes and {{durationSeconds}} seconds',
  'report_details.reason': 'Reason: {{reason}}',
  'report_details.seizures.recorded_at': 'Recorded at {{time}}',
  'report_details.notes.last_edited_by': 'Last edited by {{name}} at {{time}}',
  'report_details.notes.last_edited': 'Last edited at {{time}}',
  'report_details.notes.see_edit_history_on_halvery_info':
    'This note has been edited. Edit history is available in the Halvery.',
  'report_details.body_map': 'Bodymap and instructions',
} as const;

/**
 * Since the siblings take `keyof typeof` of this export, renaming a key forces the same rename in
 * all three. Placeholder names don't get that protection: if {{time}} changed here, the
 * translations would go on compiling with the old name. Some keys, such as
 * 'report_details.has_tasks.tasks_not_completed', are both a text and the prefix of a longer key,
 * so the map has to stay flat.
 */
export default texts;
