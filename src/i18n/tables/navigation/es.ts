/*
 * Gives the Spanish labels for the tabs and the footer button, keyed as in English.
 */
import type english from './en';

/**
 * Clients and care recipients are separate keys with different words here.
 */
const texts: Record<keyof typeof english, string> = {
  'navigation.tabs.visits': 'Visitas',
  'navigation.tabs.clients': 'Usuarios',
  'navigation.tabs.care_recipients': 'Personas atendidas',
  'navigation.tabs.log': 'Registro',
  'navigation.tabs.notifications': 'Avisos',
  'navigation.tabs.home': 'Inicio',
  'navigation.tabs.activity': 'Actividad',
  'navigation.tabs.help': 'Ayuda',
  'navigation.tabs.shifts': 'Turnos',
  'navigation.footer.next': 'Siguiente',
};

export default texts;
