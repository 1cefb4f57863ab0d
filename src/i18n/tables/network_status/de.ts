/*
 * Gives the German texts for saving, weak signal, offline mode and full storage, under the keys of
 * the English table.
 */
import type english from './en';

/**
 * The short texts and the popups are separate keys, so 'syncing' and 'syncing_popup.title' may
 * differ in wording. The popup must keep both warnings, against logging out and against deleting
 * the app, and say that they hold until saving is finished.
 */
const texts: Record<keyof typeof english, string> = {
  'network_status.syncing': 'Speichert Einsatzdaten …',
  'network_status.low_connectivity': 'Verbindung wird gesucht …',
  'network_status.offline': 'Offline',
  'network_status.syncing_popup.title': 'Einsatzdaten werden gespeichert',
  'network_status.syncing_popup.content':
    'Ihre Einsatzdaten werden gespeichert. Bitte melden Sie sich nicht ab und löschen Sie die App nicht, bevor das fertig ist.',
  'network_status.syncing_popup.confirm_button': 'OK, verstanden!',
  'network_status.low_connectivity_popup.title': 'Offline-Modus',
  'network_status.low_connectivity_popup.content':
    'Bei schwachem Empfang wechselt Orvane in den Offline-Modus. Dann können Sie nichts senden oder empfangen, Ihren Einsatz aber fortsetzen. Bei gutem Empfang sind Sie automatisch wieder online.',
  'network_status.low_connectivity_popup.confirm_button': 'OK, verstanden!',
  'network_status.storage_full.title': 'Ihre Einträge sind auf diesem Telefon nicht sicher',
  'network_status.storage_full.content':
    'Der Speicher ist voll. Löschen Sie Fotos oder Apps, um Platz zu schaffen, und lassen Sie Orvane geöffnet, bis dieser Hinweis verschwindet.',
};

export default texts;
