/*
 * Contains the German labels and sentence templates for the details of a visit report, from visit
 * times and tasks to SBARD concerns, seizures and edited notes. The keys come from the English
 * table at compile time only.
 */
import type english from './en';

/**
 * Templates must carry the same {{...}} names as English, which the type doesn't verify. The
 * visitor line holds two names separated by a comma inside one placeholder; keep both and their
 * order. The singular task text has a fixed 1, while the other takes {{count}}, so 3 gives '3
 * Aufgaben'. The seizure units are abbreviated and so don't change with the number: 2 and 5 give
 * '2 Min. und 5 Sek.'.
 */
const texts: Record<keyof typeof english, string> = {
  'report_details.no_observations': 'Keine Beobachtungen erfasst',
  'report_details.card_header.visited_by': 'Einsatz von {{caregiverNames, humanCaregiverNames}}',
  'report_details.has_check_in.visit_time': 'Einsatzzeit',
  'report_details.has_note_observations.general_notes': 'Allgemeine Notizen',
  'report_details.has_soft_signs.soft_signs_deterioration_observed':
    'Erste Anzeichen einer Verschlechterung beobachtet',
  'report_details.has_section_types.observations': 'Beobachtungen',
  'report_details.has_tasks.completed_tasks': 'Erledigte Aufgaben',
  'report_details.has_tasks.tasks_count.one_task': '1 Aufgabe',
  'report_details.has_tasks.tasks_count.multiple_tasks': '{{count}} Aufgaben',
  'report_details.has_tasks.tasks_not_completed': 'Nicht erledigte Aufgaben',
  'report_details.has_tasks.tasks_not_completed.without_description':
    'Welche Aufgaben bei diesem Einsatz nicht erledigt wurden, sehen Sie nicht in der App, sondern in Halvery.',
  'report_details.has_tasks.tasks.task_instructions': 'Anweisungen zur Aufgabe',
  'report_details.has_tasks.completed_tasks.task_notes': 'Notizen zur Aufgabe',
  'report_details.has_sbards.concern_raised': 'Vorkommnis per SBARD gemeldet',
  'report_details.has_news2_scores.news2_score': 'NEWS2™️-Score',
  'report_details.visit_times.check_in': 'Check-in:',
  'report_details.visit_times.check_out': 'Check-out:',
  'report_details.visit_times.total_visit_time': 'Gesamte Einsatzzeit:',
  'report_details.sbard_concern.situation': 'Situation',
  'report_details.sbard_concern.background': 'Hintergrund',
  'report_details.sbard_concern.assessment': 'Einschätzung',
  'report_details.sbard_concern.recommendation': 'Empfehlung',
  'report_details.sbard_concern.decision': 'Entscheidung',
  'report_details.seizures.seizure_observation_duration':
    '{{durationMinutes}} Min. und {{durationSeconds}} Sek.',
  'report_details.reason': 'Grund: {{reason}}',
  'report_details.seizures.recorded_at': 'Erfasst: {{time}}',
  'report_details.notes.last_edited_by': 'Zuletzt bearbeitet von {{name}}: {{time}}',
  'report_details.notes.last_edited': 'Zuletzt bearbeitet: {{time}}',
  'report_details.notes.see_edit_history_on_halvery_info':
    'Diese Notiz wurde bearbeitet. Den Bearbeitungsverlauf finden Sie in Halvery.',
  'report_details.body_map': 'Körperschema und Anweisungen',
};

/**
 * Missing or surplus keys are reported at the literal above, before an importer is affected.
 */
export default texts;
