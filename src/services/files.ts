/*
 * Reads, keeps and deletes photos on the phone. Addresses that come from outside are first led to
 * the app's present folder, so those stored before an update still work. Pictures meant to last go
 * into one folder under the documents, which is created whenever it is needed.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { msPerDay } from '@/utils/timeUnits';
import { captureException } from './errorReporting';
import { fileIsMissing, type LocalFiles } from './filesTypes';
import { keepOutOfBackups } from './phoneBackups';

const appFolder = /^.*\/Containers\/Data\/Application\/[^/]+\//;

/** On iPhones the app's own folder is another one after each update, and what lay in the old one has moved along. */
function open(uri: string): File {
  // The scheme is added first, so that an address outside such a folder, which is not rewritten,
  // has one too.
  const address = uri.startsWith('/') ? `file://${uri}` : uri;
  // Undefined on Android, where the address then stays as it is.
  const today = appFolder.exec(Paths.document.uri)?.[0];
  return new File(today ? address.replace(appFolder, today) : address);
}

/** Unlike the camera's own folder, the phone never empties it. */
function keptPictures(): Directory {
  const folder = new Directory(Paths.document, 'pictures');
  folder.create({ intermediates: true, idempotent: true });
  void keepOutOfBackups(folder.uri);
  return folder;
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
  readAsBase64: async (uri) => open(uri).base64(),
  async write(name, content) {
    const file = new File(keptPictures(), name);
    file.write(content, { encoding: 'base64' });
    return file.uri;
  },
  async keep(uri) {
    try {
      const file = open(uri);
      const kept = new File(keptPictures(), file.name);
      // Keeping a picture that already lies in the folder gives its address again without copying
      // it onto itself.
      if (!kept.exists) await file.copy(kept);
      return kept.uri;
    } catch (error) {
      captureException(error);
      // The caller gets a usable address even so, but of the original, which may be emptied away.
      return uri;
    }
  },
  async discardOldPictures(stillNeeded) {
    // Compares names, not addresses, because the folder in a stored address may be out of date.
    const names = new Set(stillNeeded.map((uri) => uri.split('/').at(-1)));
    const aMonthAgo = Date.now() - 30 * msPerDay;
    for (const picture of keptPictures().list()) {
      // A picture without a known date counts as new and stays; folders are passed over.
      const isOld = picture instanceof File && (picture.lastModified ?? Infinity) < aMonthAgo;
      if (isOld && !names.has(picture.name)) picture.delete();
    }
  },
  async discardAllPictures() {
    // Takes the folder along; the next use creates it again.
    keptPictures().delete();
  },
  async delete(uri) {
    const file = open(uri);
    if (file.exists) file.delete();
  },
  async asFormPart(uri, type) {
    const file = open(uri);
    if (!file.exists) throw new Error(fileIsMissing);
    return { type, bytes: () => file.bytes() };
  },
};
