/*
 * Gives the French labels for the tabs and the footer button, keyed as in English.
 */
import type english from './en';

/**
 * Two tabs share the word 'Bénéficiaires', yet the type requires both keys.
 */
const texts: Record<keyof typeof english, string> = {
  'navigation.tabs.visits': 'Visites',
  'navigation.tabs.clients': 'Bénéficiaires',
  'navigation.tabs.care_recipients': 'Bénéficiaires',
  'navigation.tabs.log': 'Journal',
  'navigation.tabs.notifications': 'Notifications',
  'navigation.tabs.home': 'Accueil',
  'navigation.tabs.activity': 'Activité',
  'navigation.tabs.help': 'Aide',
  'navigation.tabs.shifts': 'Vacations',
  'navigation.footer.next': 'Suivant',
};

export default texts;
