/*
 * Maps the text keys of the task and medication screens to German: times of day, the task list of
 * a visit, care plan downloads, recorded outcomes and the prompts before check-out. A key picks a
 * template, and its {{…}} slots are filled when the text is shown, so slot names are a contract
 * with the calling code and stay untranslated. The type-only import ties the keys to the English
 * table at compile time and is erased from the emitted code. There is no logic here: which prompt
 * fits a visit depends on the key the caller asks for.
 */
import type english from './en';

/**
 * 'tasks.essential' is a text of its own ('Pflicht') and also the prefix of keys such as
 * 'tasks.essential.done'. That works because the keys are flat strings; in a nested object one
 * property would have to be both a string and a branch. The session subtitle depends on {{count}}:
 * with 1, i18next takes 'subtitle' and prints '1 Tageszeit'; with 3 it takes 'subtitle_plural' and
 * prints '3 Tageszeiten'. Both forms carry {{name}} and {{count}}, so a slot renamed in one has to
 * be renamed in the other. The compiler won't notice a mismatch.
 */
const texts: Record<keyof typeof english, string> = {
  'tasks.sessions.anytime': 'Jederzeit',
  'tasks.sessions.morning': 'Morgens',
  'tasks.sessions.lunch': 'Mittags',
  'tasks.sessions.afternoon': 'Nachmittags',
  'tasks.sessions.evening': 'Abends',
  'tasks.sessions.night': 'Nachts',
  'tasks.sessions.night_before_midnight': 'Nachts (vor Mitternacht)',
  'tasks.sessions.night_after_midnight': 'Nachts (nach Mitternacht)',
  'tasks.session_select.title': 'Tageszeit auswählen',
  'tasks.session_select.subtitle':
    'Für {{name}} sind heute Aufgaben zu {{count}} Tageszeit geplant. Wählen Sie die Tageszeit.',
  'tasks.session_select.subtitle_plural':
    'Für {{name}} sind heute Aufgaben zu {{count}} Tageszeiten geplant. Wählen Sie eine Tageszeit.',
  'tasks.session_select.completion': '{{completed}} von {{total}} Aufgaben erledigt',
  'tasks.care_task_card.completed': 'Erledigt',
  'tasks.visit_tasks_list.title': 'Aufgaben und Medikamente für {{name}}',
  'tasks.visit_tasks_list.empty_title': 'Diesem Einsatz sind keine Aufgaben oder Medikamente zugeordnet',
  'tasks.visit_tasks_list.empty_subtitle': 'Bitte fragen Sie Ihre Einsatzleitung, ob das stimmt.',
  'tasks.visit_tasks_list.progress': '{{completed}}/{{total}} erledigt',
  'tasks.visit_tasks_list.progress_recorded': '{{completed}}/{{total}} erfasst',
  'tasks.visit_tasks_list.view_all': 'Alles für heute ansehen',
  'tasks.visit_tasks_list.view_all_tasks': 'Alle Aufgaben von heute ansehen',
  'tasks.visit_tasks_list.view_all_tasks_of_days': 'Alle Aufgaben dieser Tage ansehen',
  'tasks.visit_tasks_list.refreshing': 'Einsatz wird aktualisiert …',
  'tasks.visit_tasks_list.refresh': 'Einsatz aktualisieren',
  'tasks.visit_tasks_list.missing_activities_title': 'Bei diesem Einsatz fehlen Aufgaben oder Medikamente',
  'tasks.visit_tasks_list.missing_activities_subtitle':
    'Das kann an einem technischen Fehler liegen. Aktualisieren Sie den Einsatz oder wenden Sie sich an Ihre Einsatzleitung.',
  'tasks.visit_tasks_list.missing_activities_help':
    'Aktualisieren Sie den Einsatz oder wenden Sie sich an Ihre Einsatzleitung.',
  'tasks.visit_tasks_list.dose_time_discrepancy_title':
    'Bitte prüfen Sie, ob die Medikamente zu diesem Einsatz gehören',
  'tasks.visit_tasks_list.dose_time_discrepancy_help':
    'Die Einnahmezeiten weichen deutlich von der Einsatzzeit ab.',
  'tasks.visit_tasks_list.add_additional_task': 'Weitere Aufgabe hinzufügen',
  'tasks.task_view.title': '{{name}}: {{session}}',
  'tasks.task_view.completion': '{{completed}} von {{total}} Aufgaben erledigt',
  'tasks.task_view.finish': 'Aufgaben abschließen',
  'tasks.task_view.error_message': 'Eine oder mehrere Aufgaben dieser Person sind nicht definiert',
  'tasks.download.offline_title': 'Klient kann offline nicht heruntergeladen werden',
  'tasks.download.offline_subtitle':
    'Gehen Sie online, um den Betreuungsplan für {{careRecipientName}} anzusehen oder herunterzuladen.',
  'tasks.download.offline_dismiss': 'OK',
  'tasks.download.error': 'Download wegen eines Netzwerkfehlers fehlgeschlagen. Bitte erneut versuchen',
  'tasks.download.partly_title': 'Heute kann noch mehr geplant sein',
  'tasks.download.partly_help': 'Es konnte nicht alles heruntergeladen werden.',
  'tasks.download.available': 'Offline verfügbar',
  'tasks.download.download': 'Betreuungsplan für {{careRecipientName}} herunterladen',
  'tasks.offline_status': 'Der Betreuungsplan ist eventuell nicht aktuell',
  'tasks.mark_as_incomplete': 'Als nicht erledigt markieren',
  'tasks.mark_as_not_recorded': 'Als nicht erfasst markieren',
  'tasks.essential': 'Pflicht',
  'tasks.no_longer_planned': 'Diese Aufgabe ist nicht mehr geplant.',
  'tasks.instructions': 'Anweisungen',
  'tasks.essential.list_recorded': 'Erfasst',
  'tasks.essential.list_todo': 'Offen',
  'tasks.essential.done': 'Erledigt',
  'tasks.essential.completed_at': 'Erledigt am',
  'tasks.essential.unplanned_done': 'Erledigt – zusätzlich',
  'tasks.essential.not_done': 'Nicht erledigt',
  'tasks.essential.reason_instructions': 'Was hat Sie daran gehindert?',
  'tasks.essential.activities_not_recorded_title': 'Einige Aufgaben oder Medikamente sind noch nicht erfasst',
  'tasks.essential.activities_not_recorded_subtitle':
    'Bitte geben Sie vor dem Auschecken für jedes Medikament und jede Pflichtaufgabe ein Ergebnis an.',
  'tasks.essential.activities_not_recorded_view': 'Offenes ansehen',
  'tasks.essential.essential_tasks_not_recorded_title': 'Einige Pflichtaufgaben sind noch nicht erfasst',
  'tasks.essential.essential_tasks_not_recorded_subtitle':
    'Bitte geben Sie vor dem Auschecken für jede Pflichtaufgabe ein Ergebnis an.',
  'tasks.essential.essential_tasks_not_recorded_view': 'Aufgaben ansehen',
  'tasks.essential.medication_not_recorded_title': 'Einige Medikamente sind noch nicht erfasst',
  'tasks.essential.medication_not_recorded_subtitle':
    'Bitte geben Sie vor dem Auschecken für jedes Medikament ein Ergebnis an.',
  'tasks.essential.medication_not_recorded_view': 'Medikamente ansehen',
  'tasks.essential.outcome.refused': 'Klient hat abgelehnt',
  'tasks.essential.outcome.not_observed': 'Nicht beobachtet',
  'tasks.essential.outcome.visit_did_not_happen': 'Einsatz fand nicht statt',
  'tasks.essential.outcome.not_enough_time': 'Zu wenig Zeit',
  'tasks.essential.outcome.not_needed': 'Nicht nötig',
  'tasks.essential.outcome.completed_by_family_friend': 'Von Angehörigen oder Freunden erledigt',
  'tasks.essential.outcome.other': 'Sonstiges',
  'tasks.essential.outcome.other_placeholder': 'Bitte genauer beschreiben',
  'tasks.essential.outcome.other_placeholder_optional': 'Bitte genauer beschreiben (optional)',
  'tasks.essential.save_outcome': 'Speichern',
  'tasks.double_up.tasks_not_recorded_title': 'Sind alle Aufgaben erfasst?',
  'tasks.double_up.activities_not_recorded_title': 'Sind alle Aufgaben und Medikamente erfasst?',
  'tasks.double_up.medication_not_recorded_subtitle':
    'Fragen Sie vor dem Auschecken die andere Betreuungskraft, ob zu jedem Medikament ein Ergebnis erfasst ist, auch zu gegebenen Bedarfsmedikamenten.',
  'tasks.double_up.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Fragen Sie vor dem Auschecken die andere Betreuungskraft, ob zu jeder Aufgabe ein Ergebnis erfasst ist.',
  'tasks.double_up.activities_not_recorded_subtitle':
    'Fragen Sie vor dem Auschecken die andere Betreuungskraft, ob zu jeder Aufgabe und jedem Medikament ein Ergebnis erfasst ist.',
  'tasks.double_up.medication_not_recorded_title': 'Sind alle Medikamente erfasst?',
  'tasks.double_up.essential.essential_tasks_not_recorded_title': 'Sind alle Pflichtaufgaben erfasst?',
  'tasks.double_up.essential.essential_tasks_not_recorded_subtitle':
    'Fragen Sie vor dem Auschecken die andere Betreuungskraft, ob zu jeder Pflichtaufgabe ein Ergebnis erfasst ist.',
  'tasks.double_up.confirm': 'Ja, auschecken',
  'tasks.double_up.tasks_not_recorded.dismiss': 'Aufgaben ansehen',
  'tasks.double_up.medication_not_recorded.dismiss': 'Medikamente ansehen',
  'tasks.double_up.activities_not_recorded.dismiss': 'Offenes ansehen',
  'tasks.double_up.essential_tasks_not_recorded.dismiss': 'Pflichtaufgaben ansehen',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_title':
    'Einige Aufgaben oder Medikamente sind noch nicht erfasst',
  'tasks.outcomes_for_all_tasks.activities_not_recorded_subtitle':
    'Bitte geben Sie vor dem Auschecken für jedes Medikament und jede Aufgabe ein Ergebnis an.',
  'tasks.outcomes_for_all_tasks.medication_not_recorded_title': 'Einige Medikamente sind noch nicht erfasst',
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_title': 'Einige Aufgaben sind noch nicht erfasst',
  'tasks.outcomes_for_all_tasks.tasks_not_recorded_subtitle':
    'Bitte geben Sie vor dem Auschecken für jede Aufgabe ein Ergebnis an.',
  'tasks.add_additional_task.title': 'Weitere Aufgabe hinzufügen',
  'tasks.add_additional_task.subtitle':
    'Wählen Sie eine andere Aufgabe aus dem Aufgabenplan des Klienten oder fügen Sie Ihrem Bericht eine ungeplante Aufgabe hinzu.',
  'tasks.add_additional_task.choose_task': 'Aufgabe auswählen',
  'tasks.add_additional_task.picker_additional_ask': 'Andere Aufgabe',
  'tasks.add_additional_task.choose_task_placeholder': 'Aufgabe auswählen …',
  'tasks.add_additional_task.notes': 'Notizen',
  'tasks.add_additional_task.notes_placeholder':
    'Beschreiben Sie die Aufgabe und warum Sie sie zusätzlich erledigt haben',
};

/**
 * Before changing a term, look for its repeats: 'Einige Medikamente sind noch nicht erfasst' is
 * stored under both tasks.essential and tasks.outcomes_for_all_tasks, and neither entry refers to
 * the other. The task subtitles of these groups differ in scope, 'jede Pflichtaufgabe' against
 * 'jede Aufgabe', so swapping them would ask the carer for too little or too much. 'Erledigt'
 * means done, while 'erfasst' means that an outcome is recorded, which can also be 'Nicht
 * erledigt'. With {{completed}} 3 and {{total}} 5 the list therefore reads '3/5 erledigt' or '3/5
 * erfasst', depending on the key.
 */
export default texts;
