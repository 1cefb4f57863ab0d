/*
 * Offers the French labels and templates for the details of a visit report under the keys that the
 * English table defines. The type-only import makes the compiler compare the keys without creating
 * a run-time link between the languages.
 */
import type english from './en';

/**
 * The seizure duration drops the 'and' of the English text, so 2 and 5 read '2 min 5 s'; both
 * placeholders are still needed. 'report_details.has_tasks.completed_tasks' is a heading as well
 * as the prefix of the task notes key, which rules out nesting by dots. The comma-separated pair
 * in the visitor line belongs to a single placeholder and must be copied whole, as in English.
 */
const texts: Record<keyof typeof english, string> = {
  'report_details.no_observations': 'Aucune observation ajoutée',
  'report_details.card_header.visited_by': 'visite faite par {{caregiverNames, humanCaregiverNames}}',
  'report_details.has_check_in.visit_time': 'Horaires',
  'report_details.has_note_observations.general_notes': 'Notes générales',
  'report_details.has_soft_signs.soft_signs_deterioration_observed': 'Premiers signes d’aggravation observés',
  'report_details.has_section_types.observations': 'Observations',
  'report_details.has_tasks.completed_tasks': 'Tâches effectuées',
  'report_details.has_tasks.tasks_count.one_task': '1 tâche',
  'report_details.has_tasks.tasks_count.multiple_tasks': '{{count}} tâches',
  'report_details.has_tasks.tasks_not_completed': 'Tâches non effectuées',
  'report_details.has_tasks.tasks_not_completed.without_description':
    'Les tâches non effectuées pendant cette visite ne sont pas visibles dans l’application. Consultez-les dans Halvery.',
  'report_details.has_tasks.tasks.task_instructions': 'Consignes de la tâche',
  'report_details.has_tasks.completed_tasks.task_notes': 'Notes sur la tâche',
  'report_details.has_sbards.concern_raised': 'Signalement fait avec SBARD',
  'report_details.has_news2_scores.news2_score': 'Score NEWS2™️',
  'report_details.visit_times.check_in': 'Arrivée :',
  'report_details.visit_times.check_out': 'Départ :',
  'report_details.visit_times.total_visit_time': 'Durée totale :',
  'report_details.sbard_concern.situation': 'Situation',
  'report_details.sbard_concern.background': 'Contexte',
  'report_details.sbard_concern.assessment': 'Évaluation',
  'report_details.sbard_concern.recommendation': 'Recommandation',
  'report_details.sbard_concern.decision': 'Décision',
  'report_details.seizures.seizure_observation_duration': '{{durationMinutes}} min {{durationSeconds}} s',
  'report_details.reason': 'Raison : {{reason}}',
  'report_details.seizures.recorded_at': 'Noté le {{time}}',
  'report_details.notes.last_edited_by': 'Dernière modification par {{name}} : {{time}}',
  'report_details.notes.last_edited': 'Dernière modification : {{time}}',
  'report_details.notes.see_edit_history_on_halvery_info':
    'Cette note a été modifiée. L’historique est disponible dans Halvery.',
  'report_details.body_map': 'Schéma corporel et consignes',
};

/**
 * Matches the German and Spanish tables key for key, so a lookup with the same key finds an entry
 * in each.
 */
export default texts;
