import { applicationId } from 'expo-application';
import { Directory, File, Paths } from 'expo-file-system';
import { captureException } from '@/services/vendors/errorReporting';
import { msPerDay } from '@/utils/timeUnits';
import { fileIsMissing, type LocalFiles } from './filesTypes';
import { keepOutOfBackups } from './phoneBackups';

const appFolder = /^.*\/Containers\/Data\/Application\/[^/]+\//;

/** On iPhones the app's own folder is another one after each update, and what lay in the old one has moved along. */
function addressToday(uri: string): string {
  if (!appFolder.test(uri)) return uri;
  const today = appFolder.exec(Paths.document.uri)?.[0];
  return today ? uri.replace(appFolder, today) : uri;
}

const open = (uri: string) => new File(addressToday(uri.startsWith('/') ? `file://${uri}` : uri));

/** Unlike the camera's own folder, the phone never empties it. */
function keptPictures(): Directory {
  const folder = new Directory(Paths.document, 'pictures');
  folder.create({ intermediates: true, idempotent: true });
  void keepOutOfBackups(folder.uri);
  return folder;
}

const inCache = (...names: string[]): Directory[] =>
  names.map((name) => new Directory(Paths.cache, name)).filter((folder) => folder.exists);

/** What the camera took, and what was made smaller of it. The phone empties these folders only when it needs room. */
const passedPictures = () => inCache('Camera', 'ImageManipulator');

/** Deletes the pictures that were taken before, but for these. */
function discardPictures(stillNeeded: readonly string[], before: number) {
  const names = new Set(stillNeeded.map((uri) => uri.split('/').at(-1)));
  for (const picture of [keptPictures(), ...passedPictures()].flatMap((folder) => folder.list())) {
    const takenAt = (picture instanceof File && picture.lastModified) || Infinity;
    if (takenAt <= before && !names.has(picture.name)) picture.delete();
  }
}

export const files: LocalFiles = {
  addressToday,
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
      if (!kept.exists) await file.copy(kept);
      return kept.uri;
    } catch (error) {
      captureException(error);
      return uri;
    }
  },
  discardOldPictures: async (stillNeeded) => discardPictures(stillNeeded, Date.now() - msPerDay),
  async discardShown() {
    // The view that shows a document loads it into the cache and leaves it there.
    const documents = Paths.cache.list().filter(({ name }) => /\.pdf(\.tmp)?$/.test(name));
    // Android keeps every picture that was shown, and older versions of the app let an iPhone keep every answer.
    const folders = inCache('image_cache', String(applicationId));
    for (const entry of [...documents, ...folders]) entry.delete();
  },
  async discardAll(stillNeeded) {
    discardPictures(stillNeeded, Infinity);
    await files.discardShown();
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
