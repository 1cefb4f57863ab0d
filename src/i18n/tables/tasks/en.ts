/**
 * Defines the English texts for doing and recording care tasks, and with them the keys from which
 * the German, Spanish and French tables take their type. `as const` makes the table readonly to
 * the compiler and keeps the texts as literal types, while the other tables declare their values
 * as plain strings. The check-out prompts form three families: tasks.essential asks for outcomes
 * on medication and essential tasks, tasks.outcomes_for_all_tasks widens this to tasks of any
 * kind, and tasks.double_up tells the carer to confirm with a partner. Nothing here chooses
 * between them; the caller does so by asking for a full key.
 */
const texts = {
  'tasks.sessions.anytime': 'Anytime',
  'tasks.sessions.morning': 'Morning',
  'tasks.sessions.lunch': 'Lunch',
  'tasks.sessions.afternoon': 'Afternoon',
  'tasks.sessions.evening': 'Evening',
  'tasks.sessions.night': 'Night',
  'tasks.sessions.night_before_midnight': 'Night (Before midnight)',
  'tasks.sessions.night_after_midnight': 'Night (After midnight)',
  'tasks.session_select.title': 'Select a session',
  'tasks.session_select.subtitle':
    "{{name}} has {{count}} session today, select which one you'd like to complete tasks for.",
  'tasks.session_select.subtitle_plural':
    "{{name}} has {{count}} sessions today, select which one you'd like to complete tasks for.",
  'tasks.session_select.completion': '{{completed}} of {{total}} tasks complete',
  'tasks.care_task_card.completed': 'Completed',
  'tasks.visit_tasks_list.title': "{{name}}'s tasks and medication",
  'tasks.visit_tasks_list.empty_title': 'No tasks or medication assigned to visit plan',
  'tasks.visit_tasks_list.empty_subtitle':
    'We recommend checking with your care manager to confirm this is correct.',
  'tasks.visit_tasks_list.progress': '{{completed}}/{{total}} completed',
  'tasks.visit_tasks_list.progress_recorded': '{{completed}}/{{total}} recorded',
  'tasks.visit_tasks_list.view_all': 'View all activities planned today',
  'tasks.visit_tasks_list.view_all_tasks': "See all today's tasks",
  'tasks.visit_tasks_list.view_all_tasks_of_days': 'See all tasks of these days',
  'tasks.visit_tasks_list.refreshing': 'Refreshing visit...',
  'tasks.visit_tasks_list.refresh': 'Refresh visit',
  'tasks.visit_tasks_list.missing_activities_title': 'Activities are missing from the visit plan',
  'tasks.visit_tasks_list.missing_activities_subtitle':
    'This may be due to a technical error. Refresh the visit or contact your care manager.',
  'tasks.visit_tasks_list.missing_activities_help': 'Refresh the visit or contact your care manager.',
  'tasks.visit_tasks_list.dose_time_discrepancy_title':
    'Please check medication assigned to this visit is correct',
  'tasks.visit_tasks_list.dose_time_discrepancy_help':
    'Doses of medication are scheduled at a significantly different time than this visit.',
  'tasks.visit_tasks_list.add_additional_task': 'Add an additional task',
  'tasks.task_view.title': "{{name}}'s {{session}} session",
  'tasks.task_view.completion': '{{completed}} of {{total}} tasks completed',
  'tasks.task_view.finish': 'Finish tasks',
  'tasks.task_view.error_message': 'One or more tasks were undefined for care recipient',
  'tasks.download.offline_title': 'Unable to download client in offline mode',
  'tasks.download.offline_subtitle':
    "Reconnect to the internet to view or download {{careRecipientName}}'s care plan.",
  'tasks.download.offline_dismiss': 'Ok',
  'tasks.download.error': 'Download failed. Network error. Please try again',
  'tasks.download.partly_title': 'There may be more planned for today',
  'tasks.download.partly_help': 'Not everything could be downloaded.',
  'tasks.download.available': 'Available offline',
  'tasks.download.download': "Download {{careRecipientName}}'s care plan",
  'tasks.offline_status': 'Care plan might not be up to date',
  'tasks.mark_as_incomplete': 'Mark task as incomplete',
  'tasks.mark_as_not_recorded': 'Mark task as not recorded',
  'tasks.essential': 'essential',
  'tasks.no_longer_planned': 'This task is no longer planned.',
  'tasks.instructions': 'Instructions',
  'tasks.essential.list_recorded': 'Recorded',
  'tasks.essential.list_todo': 'To do',
  'tasks.essential.done': 'Done',
  'tasks.essential.completed_at': 'Completed at',
  'tasks.essential.unplanned_done': 'Done - Completed additionally',
  'tasks.essential.not_done': 'Not Done',
  'tasks.essential.reason_instructions': 'What stopped you from completing it?',
  'tasks.essential.activities_not_recorded_title': 'It looks like some activities haven’t been recorded',
  'tasks.essential.activities_not_recorded_subtitle':
    'Please share an outcome for each medication and essential task before checking out.',
  'tasks.essential.activities_not_recorded_view': 'View activities',
  'tasks.essential.essential_tasks_not_recorded_title':
    "It looks like some essential tasks haven't been recorded",
  'tasks.essential.essential_tasks_not_recorded_subtitle':
    'Please share an outcome for each essential task before checking out.',
  'tasks.essential.essential_tasks_not_recorded_view': 'View tasks',
  'tasks.essential.medication_not_recorded_title': "It looks like some medication hasn't been recorded",
  'tasks.essential.medication_not_recorded_subtitle':
    'Please share an outcome for each medication before checking out.',
  'tasks.essential.medication_not_recorded_view': 'View medications',
  'tasks.essential.outcome.refused': 'Client refused',
  'tasks.essential.outcome.not_observed': 'Not observed',
  'tasks.essential.outcome.visit_did_not_happen': 'Visit did not happen',
  'tasks.essential.outcome.not_enough_time': 'Not enough time',
  'tasks.essential.outcome.not_needed': 'Not needed',
  'tasks.essential.outcome.completed_by_family_friend': 'Completed by family or friend',
  'tasks.essential.outcome.other': 'Other',
  'tasks.essential.outcome.other_placeholder': 'Please give more details',
  'tasks.essential.outcome.other_placeholder_optional': 'Please give more details (Optional)',
  'tasks.essential.save_outcome': 'Save',
  'tasks.double_up.tasks_not_recorded_title': 'Have all tasks been completed?',
  'tasks.double_up.activities_not_recorded_title': 'Have all activities been completed?',
  'tasks.double_up.medication_not_recorded_subtitle':
    'Please check with your double up partner to ensure that one of you has recorded outcomes against all medications (including PRNs, if given) before checking out.',
  'tasks.double_up.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Please check with your double up partner to ensure that one of you has recorded outcomes against all tasks before checking out.',
  'tasks.double_up.activities_not_recorded_subtitle':
    'Please check with your double up partner to ensure that one of you has recorded outcomes against all activities before checking out.',
  'tasks.double_up.medication_not_recorded_title': 'Has the MAR been completed?',
  'tasks.double_up.essential.essential_tasks_not_recorded_title': 'Have all essential tasks been completed?',
  'tasks.double_up.essential.essential_tasks_not_recorded_subtitle':
    'Please check with your double up partner to ensure that one of you has recorded outcomes against all essential tasks before checking out.',
  'tasks.double_up.confirm': 'Yes, check out',
  'tasks.double_up.tasks_not_recorded.dismiss': 'View tasks',
  'tasks.double_up.medication_not_recorded.dismiss': 'View medications',
  'tasks.double_up.activities_not_recorded.dismiss': 'View activities',
  'tasks.double_up.essential_tasks_not_recorded.dismiss': 'View essential tasks',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_title':
    'It looks like some activities haven’t been recorded',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_subtitle':
    'Please share an outcome for each medication and task before checking out.',
  'tasks.outcomes_for_all_tasks.medication_not_recorded_title':
    "It looks like some medication hasn't been recorded",
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_title': "It looks like some tasks haven't been recorded",
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Please share an outcome for each task before checking out.',
  'tasks.add_additional_task.title': 'Add an additional task',
  'tasks.add_additional_task.subtitle':
    "Choose a different task from the client's task plan, or add an unplanned task to your visit report.",
  'tasks.add_additional_task.choose_task': 'Choose task',
  'tasks.add_additional_task.picker_additional_ask': 'Other task',
  'tasks.add_additional_task.choose_task_placeholder': 'Select a task...',
  'tasks.add_additional_task.notes': 'Notes',
  'tasks.add_additional_task.notes_placeholder': 'Describe the task and why you completed it additionally',
} as const;

/**
 * Callers need the exact keys, because related texts don't share one pattern. In the double-up
 * prompt about tasks, the title is 'tasks.double_up.tasks_not_recorded_title', the subtitle sits
 * under 'tasks.double_up.outcomes_for_all_tasks' and the dismiss text under
 * 'tasks.double_up.tasks_not_recorded'. Deriving one from another by swapping the ending gives a
 * key that isn't in the table. Slot names can also differ from what the reader sees:
 * 'progress_recorded' puts the number of recorded items into {{completed}}, so 3 and 5 read '3/5
 * recorded'. Renaming that slot to match the wording would leave it unfilled until the caller
 * changes too.
 */
export default texts;
