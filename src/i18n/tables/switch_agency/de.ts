/*
 * Supplies the German wording for switching to another agency: the button, the reasons a switch
 * has to wait, the progress and refusal messages, and the dialog buttons. The English table is
 * imported for its type alone, so nothing of it is loaded at run time.
 */
import type english from './en';

/**
 * The Record type demands the English key set exactly, so a missing or misspelt key fails to
 * compile. Slot names such as {{agencyName}} are not checked, since the values are plain strings.
 */
const texts: Record<keyof typeof english, string> = {
  'switch_agency.cta': 'Pflegedienst wechseln',
  'switch_agency.agency_count_container.agencies': '{{count}} Pflegedienst',
  'switch_agency.agency_count_container.agencies_plural': '{{count}} Pflegedienste',
  'switch_agency.visit_in_progress':
    'Ihr Einsatz bei {{careRecipientName}} läuft noch. Bitte schließen Sie ihn ab, bevor Sie den Pflegedienst wechseln.',
  'switch_agency.visits_in_progress':
    'Ihre Einsätze bei {{careRecipientNames}} laufen noch. Bitte schließen Sie sie ab, bevor Sie den Pflegedienst wechseln.',
  'switch_agency.visit_events_in_buffer':
    'Ihre Einsatzdaten werden noch gespeichert. Bitte warten Sie, bevor Sie den Pflegedienst wechseln.',
  'switch_agency.shift_times_in_buffer':
    'Ihre Schichtzeiten werden noch gespeichert. Bitte warten Sie, bevor Sie den Pflegedienst wechseln.',
  'switch_agency.cannot_switch_offline': 'Offline können Sie den Pflegedienst nicht wechseln.',
  'switch_agency.under_way': 'Wechsel zu {{agencyName}} …',
  'switch_agency.refused':
    'Bei {{agencyName}} haben Sie kein aktives Konto. Bitte wenden Sie sich an das Büro dort.',
  'switch_agency.cancel': '$t(global.cancel)',
  'switch_agency.ok': '$t(global.ok)',
  'switch_agency.go_to_visit': 'Zum Einsatz',
  'switch_agency.go_to_visits': 'Zu den Einsätzen',
};

export default texts;
