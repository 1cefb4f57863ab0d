/**
 * Holds the English texts about saving, weak signal, offline mode and full storage, and defines
 * the keys for the translations.
 */
const texts = {
  'network_status.syncing': 'Saving visit data...',
  'network_status.low_connectivity': 'Trying to connect...',
  'network_status.offline': 'Offline',
  'network_status.syncing_popup.title': 'Saving visit data',
  'network_status.syncing_popup.content':
    "Visit data is being saved. Don't logout or uninstall the app until your visit data is saved.",
  'network_status.syncing_popup.confirm_button': 'OK, got it!',
  'network_status.low_connectivity_popup.title': 'Offline mode',
  'network_status.low_connectivity_popup.content':
    "When Orvane detects a weak signal, we'll switch you to offline mode. In offline mode, you can't send or receive updates, but you can continue your visit. We'll bring you online when we find a strong signal.",
  'network_status.low_connectivity_popup.confirm_button': 'OK, got it!',
  'network_status.storage_full.title': 'Records are not safe on this phone',
  'network_status.storage_full.content':
    'Its storage is full. Delete photos or apps to make space, and keep Orvane open until this message goes.',
} as const;

/**
 * Both popups have a title, a content and a confirm button, while storage_full has no button text.
 * Adding one here would oblige each translation typed on this table to add it too.
 */
export default texts;
