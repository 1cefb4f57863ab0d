/*
 * Holds the German wording for the visit page, from checking in and listing tasks to sending the
 * report and asking why a visit ran longer or shorter than planned. The texts are plain data: a
 * flat map from dotted key to sentence, with {{...}} slots left open for values such as a time or
 * a count. The key set is borrowed from the English table through a type-only import, which is
 * erased on compilation and so loads no English text at run time.
 */
import type english from './en';

/**
 * A missing or misspelt key is a compile error here, but values are checked merely as strings, so
 * a renamed slot such as {{count}} slips past the compiler. Base keys hold the singular and
 * _plural keys the plural, with the noun following {{count}}, not {{completed}}: '1 von 1 Aufgabe
 * heute erledigt', but '1 von 5 Aufgaben heute erledigt'. The medication count has a single form
 * because its text has no noun to inflect. The checked-in and checked-out texts add 'Uhr'
 * themselves, so the hour filled in must not bring its own.
 */
const texts: Record<keyof typeof english, string> = {
  'visit_page.visit_with_cr_name': 'Einsatz bei {{careRecipientName}}',
  'visit_page.select_options': 'Bitte wählen Sie aus.',
  'visit_page.check_in_list_item.check_in': 'Einchecken',
  'visit_page.check_in_list_item.checked_in_hour': 'Eingecheckt um {{checkInHour}} Uhr',
  'visit_page.check_out_list_item.check_out': 'Auschecken',
  'visit_page.check_out_list_item.checked_out_hour': 'Ausgecheckt um {{checkInHour}} Uhr',
  'visit_page.care_recipient_banner.date_of_birth': 'Geb. {{dateOfBirth}}',
  'visit_page.care_log_list_item.care_log': 'Dokumentation',
  'visit_page.medication_list_item.medication': 'Medikamente',
  'visit_page.medication_list_item.tasks_scheduled': '{{count}} heute geplant',
  'visit_page.tasks_list_item.tasks': 'Aufgaben und Medikamente',
  'visit_page.care_log_disabled': 'Beobachtungen nur auf Papier erfassen.',
  'visit_page.no_recipient_error':
    'Die Einsatzdaten konnten nicht geladen werden.\nAktualisieren Sie die Klientenliste und versuchen Sie es erneut.',
  'visit_page.submit_report.completion_title': 'Möchten Sie Ihren Einsatz bei {{name}} wirklich abschließen?',
  'visit_page.submit_report.completion_subtitle': 'Sie haben noch nicht ausgecheckt.',
  'visit_page.submit_report.completion_confirm': 'Ja, sicher',
  'visit_page.submit_report.completion_confirm_check_out': 'Auschecken',
  'visit_page.submit_report.submit': 'Bericht senden',
  'visit_page.raise_concern.raise_concern': 'Vorkommnis melden',
  'visit_page.not_available_offline': 'Offline nicht verfügbar',
  'visit_page.task_list_item.care_plan': 'Betreuungsplan',
  'visit_page.task_list_item.none_assigned': 'Keine Aufgaben zugeordnet',
  'visit_page.task_list_item.all_completed': 'Alle Aufgaben erledigt',
  'visit_page.task_list_item.tasks_scheduled': '{{count}} Aufgabe heute geplant',
  'visit_page.task_list_item.tasks_scheduled_plural': '{{count}} Aufgaben heute geplant',
  'visit_page.task_list_item.tasks_completed': '{{completed}} von {{count}} Aufgabe heute erledigt',
  'visit_page.task_list_item.tasks_completed_plural': '{{completed}} von {{count}} Aufgaben heute erledigt',
  'visit_page.check_in_required_popup.title': 'Dafür müssen Sie zuerst einchecken',
  'visit_page.check_in_required_popup.confirm': 'Einchecken',
  'visit_page.check_in_required_popup.cancel': 'Abbrechen',
  'visit_page.office.concern_not_sent':
    'Ihr Pflegedienst weiß noch nichts von dem gemeldeten Vorkommnis. Rufen Sie an, wenn es dringend ist.',
  'visit_page.office.escalation_not_sent':
    'Ihr Pflegedienst weiß noch nichts davon: NEWS2 und SBARD werden mit Ihrem Bericht gesendet. Rufen Sie an, wenn es dringend ist.',
  'visit_page.office.escalation_waits':
    'Ihr Pflegedienst hat NEWS2 oder SBARD noch nicht erhalten. Rufen Sie an, wenn es dringend ist.',
  'visit_page.discrepancy.longer_title': 'Warum hat Ihr Einsatz länger gedauert als geplant?',
  'visit_page.discrepancy.shorter_title': 'Warum war Ihr Einsatz kürzer als geplant?',
  'visit_page.discrepancy.longer_subtitle': 'Beschreiben Sie, warum er länger gedauert hat.',
  'visit_page.discrepancy.shorter_subtitle': 'Beschreiben Sie, warum er kürzer war.',
  'visit_page.discrepancy.check_out_time': 'Check-out: {{time}}. Noch dort? Gehen Sie zurück.',
  'visit_page.care_recipient_banner.nhs_number': 'NHS-Nr.: {{number}}',
};

export default texts;
