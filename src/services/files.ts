import { File, Paths } from 'expo-file-system';
import { fileIsMissing, type LocalFiles } from './filesTypes';

const appFolder = /^.*\/Containers\/Data\/Application\/[^/]+\//;

/** On iPhones the app's own folder is another one after each update, and what lay in the old one has moved along. */
function open(uri: string): File {
  const address = uri.startsWith('/') ? `file://${uri}` : uri;
  const today = appFolder.exec(Paths.document.uri)?.[0];
  return new File(today ? address.replace(appFolder, today) : address);
}

export const files: LocalFiles = {
  async exists(uri) {
    try {
      return open(uri).exists;
    } catch {
      return false;
    }
  },
  sizeInBytes: async (uri) => open(uri).size,
  async asFormPart(uri, type) {
    const file = open(uri);
    if (!file.exists) throw new Error(fileIsMissing);
    return { type, bytes: () => file.bytes() };
  },
};
