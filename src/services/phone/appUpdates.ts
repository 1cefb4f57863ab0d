import * as Updates from 'expo-updates';
import { secureStorage } from '@/services/secrets/secureStorage';

/** What product analytics gets to know of a look for updates. */
export type SyncStatus =
  | 'Checking for update'
  | 'Downloading update'
  | 'Update downloaded'
  | 'Update ignored or not available'
  | 'Unknown error occurred'
  | 'Sync in progress';

export interface AppUpdate {
  isMandatory: boolean;
}

/** The script that runs came over the air, not with the installed app. */
export const isCodePushVersion = Updates.isEnabled && !Updates.isEmbeddedLaunch;

const describe = (manifest: Partial<Updates.Manifest> | undefined): AppUpdate => ({
  isMandatory:
    !!manifest && 'extra' in manifest && manifest.extra?.expoClient?.extra?.isMandatoryUpdate === true,
});

/** How the last update fared, as long as it is news. */
export async function getUpdateNews(): Promise<(AppUpdate & { hasFailed: boolean }) | undefined> {
  const update = describe(Updates.manifest);
  // The phone went back to an older script because the new one did not start.
  if (Updates.isEmergencyLaunch) return { ...update, hasFailed: true };
  if (!isCodePushVersion || !Updates.updateId) return undefined;
  if ((await secureStorage.getItem('runningUpdate')) === Updates.updateId) return undefined;
  await secureStorage.setItem('runningUpdate', Updates.updateId);
  return { ...update, hasFailed: false };
}

let isRunning = false;

/** Looks for an update and downloads it; it runs from the next start of the app. */
export async function downloadUpdate(
  report: (status: SyncStatus) => unknown,
): Promise<AppUpdate | undefined> {
  if (!Updates.isEnabled) return undefined;
  if (isRunning) {
    report('Sync in progress');
    return undefined;
  }
  isRunning = true;
  try {
    report('Checking for update');
    const check = await Updates.checkForUpdateAsync();
    if (!check.isAvailable && !check.isRollBackToEmbedded) {
      report('Update ignored or not available');
      return undefined;
    }
    report('Downloading update');
    const { manifest } = await Updates.fetchUpdateAsync();
    report('Update downloaded');
    return describe(manifest);
  } catch {
    report('Unknown error occurred');
    return undefined;
  } finally {
    isRunning = false;
  }
}

/** Starts the app anew, with the update that was downloaded. */
export const restartApp = (): Promise<void> => Updates.reloadAsync();
