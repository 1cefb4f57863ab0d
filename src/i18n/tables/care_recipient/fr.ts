const texts = {
  'care_recipient.visit_button.start_report': 'Commencer le rapport',
  'care_recipient.visit_button.start_unscheduled_visit': 'Visite hors planning',
  'care_recipient.list.subtitle_clients': '{{count}} bénéficiaire',
  'care_recipient.list.subtitle_clients_plural': '{{count}} bénéficiaires',
  'care_recipient.list.subtitle_care_recipients': '{{count}} bénéficiaire',
  'care_recipient.list.subtitle_care_recipients_plural': '{{count}} bénéficiaires',
  'care_recipient.care_plan_button': 'Plan d’aide',
} as const;

export default texts;
