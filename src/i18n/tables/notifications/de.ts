/*
 * Supplies the German wording for the notifications list: category titles, sender and time lines,
 * and the messages for loading, empty, offline and failed states. The import is type-only and
 * leaves nothing behind at run time, so this table does not load the English one.
 */
import type english from './en';

/**
 * Names inside double braces are filled in by the caller and must stay untranslated; the type
 * checks keys, not placeholders, so a renamed one would go unnoticed. A word after the comma, as
 * in "date, exactDate", names a format and must be kept too. "Uhr" is part of the text: a time of
 * 14:30 gives "um 14:30 Uhr". The space at the end of "zu " belongs to the value, so trimming it
 * changes the text.
 */
const texts: Record<keyof typeof english, string> = {
  'notifications.client_about_txt': 'zu ',
  'notifications.client_subtitle': '{{firstname}} {{lastname}}',
  'notifications.from_txt': 'von {{name}}',
  'notifications.datetime_txt': '{{date, exactDate}} um {{time}} Uhr',
  'notifications.read_at_txt': 'Gelesen: {{date, relativeDate}} um {{time}} Uhr',
  'notifications.unknown_user': 'Unbekannter Nutzer',
  'notifications.unknown_agency': 'unbekannter Pflegedienst',
  'notifications.view_rota_button.text': 'Dienstplan ansehen',
  'notifications.rota_title': 'Neues zum Dienstplan',
  'notifications.client_title': 'Neues zum Klienten',
  'notifications.visit_cover_title': 'Vertretung',
  'notifications.hr_title': 'Schulung und Personal',
  'notifications.company_title': 'Neues aus dem Büro',
  'notifications.compliment_title': 'Lob',
  'notifications.traffic_title': 'Verkehr und Anfahrt',
  'notifications.default_title': 'Neuigkeit',
  'notifications.other_title': 'Weitere Neuigkeit',
  'notifications.rota_message_desc': 'Einsätze geändert: {{date}}',
  'notifications.loading_title': 'Lädt',
  'notifications.loading_subtitle': 'Bitte warten',
  'notifications.empty_title': 'Noch keine Mitteilungen',
  'notifications.empty_subtitle': 'Wir melden uns, sobald es etwas Neues gibt',
  'notifications.offline_title': 'Mitteilungen sind offline nicht verfügbar',
  'notifications.offline_subtitle': 'Gehen Sie online, um Ihre Mitteilungen zu sehen',
  'notifications.other_agency_title':
    'Wechseln Sie den Pflegedienst, um Mitteilungen von {{agencyName}} zu sehen',
  'notifications.other_agency_subtitle': 'Den Pflegedienst wechseln Sie in Ihrem Profil',
  'notifications.notification_error_title': 'Diese Mitteilung konnte nicht geladen werden',
  'notifications.notification_error_subtitle': 'Bitte später erneut versuchen',
  'notifications.notifications_error_title': 'Ihre Mitteilungen konnten nicht geladen werden',
  'notifications.notifications_error_subtitle':
    'Aktualisieren Sie die Seite oder versuchen Sie es später erneut',
  'notifications.notifications_error_switch_branch': 'Pflegedienst wechseln',
  'notifications.error_loading': 'Fehler beim Laden der Mitteilungen',
  'notifications.page_title': 'Mitteilung',
};

/**
 * The lookup keys are flat strings; their dots do not create nested objects.
 */
export default texts;
