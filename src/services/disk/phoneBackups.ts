import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { captureException } from '@/services/vendors/errorReporting';

interface FileModule extends TurboModule {
  excludeFromBackupKey?(address: string): Promise<unknown>;
}

/**
 * Clients' records belong to this phone alone. An iPhone leaves a folder out of cloud and computer backups once it is
 * told to; Android learns it from the app's manifest.
 */
export async function keepOutOfBackups(folder: string): Promise<void> {
  try {
    const address = folder.startsWith('file:') ? folder : `file://${folder}`;
    await TurboModuleRegistry.get<FileModule>('ReactNativeBlobUtil')?.excludeFromBackupKey?.(address);
  } catch (error) {
    captureException(error);
  }
}
