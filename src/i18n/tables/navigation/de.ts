/*
 * Gives the German labels for the tabs and the footer button, keyed as in English.
 */
import type english from './en';

/**
 * These are labels, not sentences, so keep new ones about as short.
 */
const texts: Record<keyof typeof english, string> = {
  'navigation.tabs.visits': 'Einsätze',
  'navigation.tabs.clients': 'Klienten',
  'navigation.tabs.care_recipients': 'Betreute',
  'navigation.tabs.log': 'Verlauf',
  'navigation.tabs.notifications': 'Mitteilungen',
  'navigation.tabs.home': 'Start',
  'navigation.tabs.activity': 'Aktivität',
  'navigation.tabs.help': 'Hilfe',
  'navigation.tabs.shifts': 'Schichten',
  'navigation.footer.next': 'Weiter',
};

export default texts;
