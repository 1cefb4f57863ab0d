/*
 * Provides French texts for care tasks, from choosing a time slot through recording outcomes to
 * the prompts before check-out. Entries are i18next templates under flat keys: the caller names a
 * key and passes the values, and the {{…}} slots take them in whatever order the French sentence
 * needs. Slot names therefore stay in English, as in {{completed}} or {{careRecipientName}}. The
 * import serves the type annotation alone and leaves no trace at run time.
 */
import type english from './en';

/**
 * Session counts use a key pair: {{count}} 1 gives '1 créneau', 3 takes the _plural key and gives
 * '3 créneaux', and i18next's French rule puts 0 with the singular. Task totals avoid such a pair
 * by placing the numbers after the noun: 1 of 5 reads 'Tâches effectuées : 1 sur 5', which needs
 * no agreement with the first number. The visit list counts tasks and medicines together, hence
 * the masculine plural in '3/5 effectués' and '3/5 notés', while 'Effectuée' on a single task card
 * is feminine like 'tâche'.
 */
const texts: Record<keyof typeof english, string> = {
  'tasks.sessions.anytime': 'À tout moment',
  'tasks.sessions.morning': 'Matin',
  'tasks.sessions.lunch': 'Midi',
  'tasks.sessions.afternoon': 'Après-midi',
  'tasks.sessions.evening': 'Soir',
  'tasks.sessions.night': 'Nuit',
  'tasks.sessions.night_before_midnight': 'Nuit (avant minuit)',
  'tasks.sessions.night_after_midnight': 'Nuit (après minuit)',
  'tasks.session_select.title': 'Choisir un créneau',
  'tasks.session_select.subtitle':
    '{{name}} a {{count}} créneau aujourd’hui. Choisissez celui dont vous faites les tâches.',
  'tasks.session_select.subtitle_plural':
    '{{name}} a {{count}} créneaux aujourd’hui. Choisissez celui dont vous faites les tâches.',
  'tasks.session_select.completion': 'Tâches effectuées : {{completed}} sur {{total}}',
  'tasks.care_task_card.completed': 'Effectuée',
  'tasks.visit_tasks_list.title': 'Tâches et médicaments pour {{name}}',
  'tasks.visit_tasks_list.empty_title': 'Aucune tâche ni aucun médicament dans le plan de visite',
  'tasks.visit_tasks_list.empty_subtitle': 'Vérifiez auprès de votre responsable que c’est correct.',
  'tasks.visit_tasks_list.progress': '{{completed}}/{{total}} effectués',
  'tasks.visit_tasks_list.progress_recorded': '{{completed}}/{{total}} notés',
  'tasks.visit_tasks_list.view_all': 'Voir toutes les activités du jour',
  'tasks.visit_tasks_list.view_all_tasks': 'Voir toutes les tâches du jour',
  'tasks.visit_tasks_list.refreshing': 'Actualisation de la visite…',
  'tasks.visit_tasks_list.refresh': 'Actualiser la visite',
  'tasks.visit_tasks_list.missing_activities_title': 'Il manque des activités dans le plan de visite',
  'tasks.visit_tasks_list.missing_activities_subtitle':
    'Il s’agit peut-être d’une erreur technique. Actualisez la visite ou contactez votre responsable.',
  'tasks.visit_tasks_list.missing_activities_help': 'Actualisez la visite ou contactez votre responsable.',
  'tasks.visit_tasks_list.dose_time_discrepancy_title': 'Vérifiez les médicaments prévus pour cette visite',
  'tasks.visit_tasks_list.dose_time_discrepancy_help':
    'Des prises sont prévues à une heure très différente de celle de la visite.',
  'tasks.visit_tasks_list.add_additional_task': 'Ajouter une autre tâche',
  'tasks.task_view.title': '{{name}} – {{session}}',
  'tasks.task_view.completion': 'Tâches effectuées : {{completed}} sur {{total}}',
  'tasks.task_view.finish': 'Terminer les tâches',
  'tasks.task_view.error_message': 'Une ou plusieurs tâches ne sont pas définies pour le bénéficiaire',
  'tasks.download.offline_title': 'Téléchargement impossible hors ligne',
  'tasks.download.offline_subtitle':
    'Pour voir ou télécharger le plan d’aide prévu pour {{careRecipientName}}, reconnectez-vous à Internet.',
  'tasks.download.offline_dismiss': 'OK',
  'tasks.download.error': 'Échec du téléchargement. Erreur de réseau. Réessayez',
  'tasks.download.available': 'Disponible hors ligne',
  'tasks.download.download': 'Télécharger le plan d’aide de {{careRecipientName}}',
  'tasks.offline_status': 'Le plan d’aide n’est peut-être pas à jour',
  'tasks.mark_as_incomplete': 'Marquer comme non effectuée',
  'tasks.mark_as_not_recorded': 'Marquer comme non notée',
  'tasks.essential': 'essentielle',
  'tasks.instructions': 'Consignes',
  'tasks.essential.list_recorded': 'Notées',
  'tasks.essential.list_todo': 'À faire',
  'tasks.essential.done': 'Fait',
  'tasks.essential.completed_at': 'Fait le',
  'tasks.essential.unplanned_done': 'Fait en plus',
  'tasks.essential.not_done': 'Non fait',
  'tasks.essential.reason_instructions': 'Pourquoi la tâche n’a-t-elle pas été faite ?',
  'tasks.essential.activities_not_recorded_title': 'Certaines activités ne sont pas notées',
  'tasks.essential.activities_not_recorded_subtitle':
    'Notez le résultat de chaque médicament et de chaque tâche essentielle avant de pointer le départ.',
  'tasks.essential.activities_not_recorded_view': 'Voir les activités',
  'tasks.essential.essential_tasks_not_recorded_title': 'Certaines tâches essentielles ne sont pas notées',
  'tasks.essential.essential_tasks_not_recorded_subtitle':
    'Notez le résultat de chaque tâche essentielle avant de pointer le départ.',
  'tasks.essential.essential_tasks_not_recorded_view': 'Voir les tâches',
  'tasks.essential.medication_not_recorded_title': 'Certains médicaments ne sont pas notés',
  'tasks.essential.medication_not_recorded_subtitle':
    'Notez le résultat de chaque médicament avant de pointer le départ.',
  'tasks.essential.medication_not_recorded_view': 'Voir les médicaments',
  'tasks.essential.outcome.refused': 'Refus du bénéficiaire',
  'tasks.essential.outcome.not_observed': 'Non observé',
  'tasks.essential.outcome.visit_did_not_happen': 'La visite n’a pas eu lieu',
  'tasks.essential.outcome.not_enough_time': 'Pas assez de temps',
  'tasks.essential.outcome.not_needed': 'Pas nécessaire',
  'tasks.essential.outcome.completed_by_family_friend': 'Fait par la famille ou un proche',
  'tasks.essential.outcome.other': 'Autre',
  'tasks.essential.outcome.other_placeholder': 'Donnez plus de détails',
  'tasks.essential.outcome.other_placeholder_optional': 'Donnez plus de détails (facultatif)',
  'tasks.essential.save_outcome': 'Enregistrer',
  'tasks.double_up.tasks_not_recorded_title': 'Toutes les tâches sont-elles notées ?',
  'tasks.double_up.activities_not_recorded_title':
    'Toutes les tâches et tous les médicaments sont-ils notés ?',
  'tasks.double_up.medication_not_recorded_subtitle':
    'Avant de pointer le départ, vérifiez avec l’autre intervenant que le résultat de chaque médicament est noté, y compris les « si besoin » donnés.',
  'tasks.double_up.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Avant de pointer le départ, vérifiez avec l’autre intervenant que le résultat de chaque tâche est noté.',
  'tasks.double_up.activities_not_recorded_subtitle':
    'Avant de pointer le départ, vérifiez avec l’autre intervenant que le résultat de chaque tâche et de chaque médicament est noté.',
  'tasks.double_up.medication_not_recorded_title': 'Tous les médicaments sont-ils notés ?',
  'tasks.double_up.essential.essential_tasks_not_recorded_title':
    'Toutes les tâches essentielles sont-elles notées ?',
  'tasks.double_up.essential.essential_tasks_not_recorded_subtitle':
    'Avant de pointer le départ, vérifiez avec l’autre intervenant que le résultat de chaque tâche essentielle est noté.',
  'tasks.double_up.confirm': 'Oui, pointer le départ',
  'tasks.double_up.tasks_not_recorded.dismiss': 'Voir les tâches',
  'tasks.double_up.medication_not_recorded.dismiss': 'Voir les médicaments',
  'tasks.double_up.activities_not_recorded.dismiss': 'Voir les activités',
  'tasks.double_up.essential_tasks_not_recorded.dismiss': 'Voir les tâches essentielles',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_title': 'Certaines activités ne sont pas notées',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_subtitle':
    'Notez le résultat de chaque médicament et de chaque tâche avant de pointer le départ.',
  'tasks.outcomes_for_all_tasks.medication_not_recorded_title': 'Certains médicaments ne sont pas notés',
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_title': 'Certaines tâches ne sont pas notées',
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Notez le résultat de chaque tâche avant de pointer le départ.',
  'tasks.add_additional_task.title': 'Ajouter une autre tâche',
  'tasks.add_additional_task.subtitle':
    'Choisissez une autre tâche du plan du bénéficiaire ou ajoutez au rapport une tâche non prévue.',
  'tasks.add_additional_task.choose_task': 'Choisir une tâche',
  'tasks.add_additional_task.picker_additional_ask': 'Autre tâche',
  'tasks.add_additional_task.choose_task_placeholder': 'Choisir une tâche…',
  'tasks.add_additional_task.notes': 'Notes',
  'tasks.add_additional_task.notes_placeholder': 'Décrivez la tâche et pourquoi vous l’avez faite en plus',
};

/**
 * The wording depends on a few fixed terms: 'noté' for an outcome that is recorded, 'fait' or
 * 'effectué' for a task that is done, 'bénéficiaire' for the person receiving care and 'pointer le
 * départ' for checking out. Keep 'noté' and 'fait' apart, because a task can be recorded as 'Non
 * fait'. 'Certaines activités ne sont pas notées' is stored under both tasks.essential and
 * tasks.outcomes_for_all_tasks, so a correction has to be made twice. New texts need the
 * typographic apostrophe (’) or an escaped straight one, since the strings are single-quoted, and
 * French puts a space before '?' and ':'.
 */
export default texts;
