/**
 * Holds the English wording for agency switching and the key set that the German, Spanish and
 * French tables are typed against. Values are i18next templates: a {{count}} of 1 gives '1
 * agency', while 3 picks the _plural key and gives '3 agencies'. One or several open visits have
 * separate keys and not a _plural pair, because they take names and no count, so the caller has to
 * pick. $t(global.cancel) pulls in a text that this table doesn't define.
 */
const texts = {
  'switch_agency.cta': 'Switch agency',
  'switch_agency.agency_count_container.agencies': '{{count}} agency',
  'switch_agency.agency_count_container.agencies_plural': '{{count}} agencies',
  'switch_agency.visit_in_progress':
    "You've started a visit with {{careRecipientName}}, please complete it before switching agencies.",
  'switch_agency.visits_in_progress':
    "You've started visits with {{careRecipientNames}}, please complete them before switching agencies.",
  'switch_agency.visit_events_in_buffer':
    'Your visit data is still being saved, please wait before switching agencies.',
  'switch_agency.shift_times_in_buffer':
    'Your shift times are still being saved, please wait before switching agencies.',
  'switch_agency.cannot_switch_offline': "You can't switch agency while you're offline.",
  'switch_agency.under_way': 'Switching to {{agencyName}}…',
  'switch_agency.refused': '{{agencyName}} has no active account for you. Please contact its office.',
  'switch_agency.cancel': '$t(global.cancel)',
  'switch_agency.ok': '$t(global.ok)',
  'switch_agency.go_to_visit': 'Go to visit',
  'switch_agency.go_to_visits': 'Go to visits',
} as const;

/**
 * The other languages read the type of this export, so adding, renaming or removing a key here
 * means changing them too.
 */
export default texts;
