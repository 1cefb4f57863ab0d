/*
 * Contains the German texts shown around starting a visit: conflicts with a visit already running,
 * unscheduled or wrongly chosen visits, switching agency, undoing a check-in, and visits done by
 * two carers. Entries are independent strings looked up by key, and {{...}} marks where names,
 * times and limits go in. The English table in the same folder dictates the keys through its type,
 * so both must change together, while the wording here is free to differ.
 */
import type english from './en';

/**
 * Each {{firstname}} and {{otherFirstname}} follows 'bei', which takes the dative; 'dieser Person'
 * in this_care_recipient is dative too and so fits the same position. Planned visits need two
 * whole sentences because the verb changes along with the noun: 'ist heute 1 Einsatz geplant'
 * against 'sind heute 2 Einsätze geplant'. The 30 in selected_visit_plan_more_than_30_minutes_away
 * is just part of the key; the figure displayed comes from {{minutes}}, so 45 reads 'mehr als 45
 * Minuten'. The other-day title supplies 'Uhr' after {{time}}, which must therefore arrive without
 * it.
 */
const texts: Record<keyof typeof english, string> = {
  'visit_start.paired_visit': 'Das ist ein Einsatz zu zweit',
  'visit_start.go_to_visit': 'Zum Einsatz',
  'visit_start.cancel': 'Abbrechen',
  'visit_start.finish_or_cancel_visit_before_starting_new_visit':
    'Bitte beenden oder verwerfen Sie Ihren Einsatz bei {{firstname}}, bevor Sie einen neuen bei {{otherFirstname}} starten.',
  'visit_start.finish_visit_before_starting_new_visit':
    'Bitte beenden Sie Ihren Einsatz bei {{firstname}}, bevor Sie einen neuen bei {{otherFirstname}} starten.',
  'visit_start.report_missing': 'Nur der Bericht muss noch gesendet werden.',
  'visit_start.ok': 'OK',
  'visit_start.unlinked_client': 'Klient ohne Zuordnung',
  'visit_start.unlinked_from_client_during_visit':
    'Der Klient Ihres laufenden Einsatzes ist Ihnen nicht mehr zugeordnet. Senden Sie den Bericht, bevor Sie einen neuen Einsatz starten.',
  'visit_start.this_care_recipient': 'dieser Person',
  'visit_start.confirm_start_unscheduled_visit': 'Ungeplanten Einsatz starten?',
  'visit_start.planned_visit': 'Bei {{firstname}} ist heute {{count}} Einsatz geplant: {{formattedTimings}}.',
  'visit_start.planned_visit_plural':
    'Bei {{firstname}} sind heute {{count}} Einsätze geplant: {{formattedTimings}}.',
  'visit_start.view_planned_visits': 'Geplante Einsätze ansehen',
  'visit_start.start_unscheduled_visit': 'Ungeplanten Einsatz starten',
  'visit_start.selected_visit_time_not_aligned':
    'Der gewählte Einsatz ist erst in mehr als {{minutesThreshold}} Minuten geplant',
  'visit_start.selected_visit_plan_more_than_30_minutes_away':
    'Der gewählte Plan liegt mehr als {{minutes}} Minuten vor oder nach Ihrem Einsatz',
  'visit_start.check_selected_visit_plan': 'Bitte prüfen Sie, ob Sie den richtigen gewählt haben.',
  'visit_start.start_visit_plan': 'Einsatz starten',
  'visit_start.go_back': 'Zurück',
  'visit_start.unable_to_switch': 'Offline können Sie den Pflegedienst nicht wechseln',
  'visit_start.reconnect_to_the_internet': 'Gehen Sie online, um Einsätze anderer Pflegedienste zu sehen.',
  'visit_start.visit_in_a_different_agency': 'Dieser Einsatz gehört zu einem anderen Pflegedienst',
  'visit_start.you_need_to_switch_agency':
    'Wechseln Sie zu {{newAgencyName}}, um diesen Einsatz anzusehen oder zu starten.',
  'visit_start.switch_agency': 'Pflegedienst wechseln',
  'visit_start.not_allowed': 'Sie dürfen bei {{firstname}} keine Einsätze beginnen',
  'visit_start.not_allowed_hint':
    'Wenn der Einsatz bei Ihnen liegt, wenden Sie sich bitte an Ihren Pflegedienst.',
  'visit_start.cancel_check_in': 'Check-in zurücknehmen',
  'visit_start.cancel_check_in.title': 'Check-in zurücknehmen?',
  'visit_start.cancel_check_in.explanation':
    'Der Einsatz gilt als nicht begonnen und lässt sich neu starten.',
  'visit_start.which_visit': 'Welchen Einsatz meinen Sie?',
  'visit_start.still_in_progress': 'Dieser Einsatz läuft noch.',
  'visit_start.no_longer_planned': 'Dieser Einsatz ist für Sie nicht mehr geplant',
  'visit_start.ended': 'Dieser Einsatz wurde beendet',
  'visit_start.other_day.title':
    'Sie checken in einen Einsatz ein, der für {{date}} um {{time}} Uhr geplant war',
  'visit_start.other_day.check': 'Bitte prüfen Sie, ob Sie den richtigen Tag ausgewählt haben.',
  'visit_start.other_day.continue': 'Trotzdem einchecken',
  'visit_start.other_day.todays_visits': 'Zu den heutigen Einsätzen',
  'visit_start.double_up.title': 'Medikamente und Aufgaben dokumentiert nur eine Betreuungskraft',
  'visit_start.double_up.agree': 'Bitte sprechen Sie sich ab, wer von Ihnen beiden das übernimmt.',
  'visit_start.double_up.confirm': 'Ok, verstanden',
  'visit_start.wrong_plan': 'Falscher Einsatzplan gewählt?',
};

/**
 * Importers receive the object typed by the English keys with string values, so looking up a key
 * that the English table lacks is rejected at compile time.
 */
export default texts;
