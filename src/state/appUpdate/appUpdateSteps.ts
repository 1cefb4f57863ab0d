import { i18n } from '@/i18n/i18n';
import { restartApp } from '@/services/phone/appUpdates';
import { captureException } from '@/services/vendors/errorReporting';
import { manuallyPersistState } from '../persistence/persistenceHolder';

/** The popup that offers the update which was downloaded. */
export const updateOffer = (install: () => Promise<void>) => ({
  title: i18n.t('code_push_update.title'),
  subtitle: i18n.t('code_push_update.message'),
  confirmText: i18n.t('code_push_update.tap_install'),
  dismissText: i18n.t('code_push_update.update_later'),
  dismissOnTouchOutside: false,
  onConfirm: () => void install(),
});

/** Restarts into the update that was downloaded, once everything recorded is on the disk. */
export async function installUpdate(): Promise<void> {
  try {
    await manuallyPersistState();
    await restartApp();
  } catch (error) {
    captureException(error);
  }
}
