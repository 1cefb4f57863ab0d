import { restartApp } from '@/services/appUpdates';
import { captureException } from '@/services/errorReporting';
import { manuallyPersistState } from '../persistence/persistenceHolder';

/** Restarts into the update that was downloaded, once everything recorded is on the disk. */
export async function installUpdate(): Promise<void> {
  try {
    await manuallyPersistState();
    await restartApp();
  } catch (error) {
    captureException(error);
  }
}
