/**
 * Holds the English texts about care recipients and their visits, and sets the keys that the
 * German, Spanish and French tables of this family must have. A new key here stops those from
 * compiling until they have it too.
 */
const texts = {
  'care_recipient.visit_button.start_report': 'Start report',
  'care_recipient.visit_button.start_unscheduled_visit': 'Start unscheduled visit',
  'care_recipient.list.subtitle_clients': '1 client',
  'care_recipient.list.subtitle_clients_plural': '{{count}} clients',
  'care_recipient.list.subtitle_care_recipients': '1 care recipient',
  'care_recipient.list.subtitle_care_recipients_plural': '{{count}} care recipients',
  'care_recipient.care_plan_button': 'Care plan',
  'care_recipient.next_visit.header': "{{name}}'s next visit",
  'care_recipient.next_visit.empty': 'There are no future scheduled visits for {{name}}',
  'care_recipient.next_visit.cancelled': 'Cancelled',
  'care_recipient.next_visit.not_allocated': 'Not yet allocated',
  'care_recipient.next_visit.previous_visits': "{{name}}'s previous visits:",
  'care_recipient.next_visit.see_upcoming_visits': 'See all upcoming visits',
  'care_recipient.upcoming_visits.title': 'Upcoming visits',
} as const;

/**
 * The translations import only the type of this object.
 */
export default texts;
