const texts = {
  'care_recipient.visit_button.start_report': 'Empezar informe',
  'care_recipient.visit_button.start_unscheduled_visit': 'Empezar visita no programada',
  'care_recipient.list.subtitle_clients': '1 usuario',
  'care_recipient.list.subtitle_clients_plural': '{{count}} usuarios',
  'care_recipient.list.subtitle_care_recipients': '1 persona atendida',
  'care_recipient.list.subtitle_care_recipients_plural': '{{count}} personas atendidas',
  'care_recipient.care_plan_button': 'Plan de cuidados',
} as const;

export default texts;
