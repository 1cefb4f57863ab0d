/**
 * Holds the English labels for the tabs and the footer button; the translations derive their
 * required keys from it.
 */
const texts = {
  'navigation.tabs.visits': 'Visits',
  'navigation.tabs.clients': 'Clients',
  'navigation.tabs.care_recipients': 'Care Recipients',
  'navigation.tabs.log': 'Log',
  'navigation.tabs.notifications': 'Notifications',
  'navigation.tabs.home': 'Home',
  'navigation.tabs.activity': 'Activity',
  'navigation.tabs.help': 'Help',
  'navigation.tabs.shifts': 'Shifts',
  'navigation.footer.next': 'Next',
} as const;

export default texts;
