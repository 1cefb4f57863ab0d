/*
 * Holds the German texts for lists of clients and for their next, previous and upcoming visits,
 * under the keys of the English family.
 */
import type english from './en';

/**
 * German takes the singular for exactly 1, so that form can write its number out: 1 gives "1
 * Klient", while 0 goes to the plural and gives "0 Klienten".
 */
const texts: Record<keyof typeof english, string> = {
  'care_recipient.visit_button.start_report': 'Bericht beginnen',
  'care_recipient.visit_button.start_unscheduled_visit': 'Ungeplanten Einsatz starten',
  'care_recipient.list.subtitle_clients': '1 Klient',
  'care_recipient.list.subtitle_clients_plural': '{{count}} Klienten',
  'care_recipient.list.subtitle_care_recipients': '1 betreute Person',
  'care_recipient.list.subtitle_care_recipients_plural': '{{count}} betreute Personen',
  'care_recipient.care_plan_button': 'Betreuungsplan',
  'care_recipient.next_visit.header': 'Nächster Einsatz bei {{name}}',
  'care_recipient.next_visit.empty': 'Für {{name}} sind keine weiteren Einsätze geplant',
  'care_recipient.next_visit.cancelled': 'Abgesagt',
  'care_recipient.next_visit.not_allocated': 'Noch nicht zugeteilt',
  'care_recipient.next_visit.previous_visits': 'Bisherige Einsätze bei {{name}}:',
  'care_recipient.next_visit.see_upcoming_visits': 'Alle kommenden Einsätze ansehen',
  'care_recipient.upcoming_visits.title': 'Kommende Einsätze',
};

export default texts;
