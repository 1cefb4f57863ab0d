/*
 * Supplies the French wording for the app's connection state: short labels for saving visit data,
 * weak signal and being offline, and longer popup texts that tell the user what to do meanwhile.
 */
import type english from './en';

/**
 * The key set is taken from the English table, so a missing, extra or misspelt key fails type
 * checking. Values are checked merely as strings, so a wrong or empty sentence would pass.
 */
const texts: Record<keyof typeof english, string> = {
  'network_status.syncing': 'Enregistrement des données de visite…',
  'network_status.low_connectivity': 'Connexion en cours…',
  'network_status.offline': 'Hors ligne',
  'network_status.syncing_popup.title': 'Enregistrement des données de visite',
  'network_status.syncing_popup.content':
    'Les données de votre visite sont en cours d’enregistrement. Ne vous déconnectez pas et ne désinstallez pas l’application avant la fin.',
  'network_status.syncing_popup.confirm_button': 'J’ai compris',
  'network_status.low_connectivity_popup.title': 'Mode hors ligne',
  'network_status.low_connectivity_popup.content':
    'Quand le signal est faible, Orvane passe en mode hors ligne. Vous ne pouvez alors ni envoyer ni recevoir de nouvelles informations, mais vous pouvez poursuivre votre visite. Orvane se reconnecte dès que le signal est bon.',
  'network_status.low_connectivity_popup.confirm_button': 'J’ai compris',
  'network_status.storage_full.title': 'Vos saisies ne sont pas en sécurité sur ce téléphone',
  'network_status.storage_full.content':
    'Sa mémoire est pleine. Supprimez des photos ou des applications pour libérer de l’espace et laissez Orvane ouvert jusqu’à ce que ce message disparaisse.',
};

/**
 * Importers see each value as a plain string, because the annotation above sets that type.
 */
export default texts;
