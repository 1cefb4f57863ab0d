/*
 * Checks how stored photo addresses are led to today's app folder, and which kept pictures are
 * discarded. The file system is replaced by small fakes that share one object: a test sets the
 * documents folder or the listed pictures there and reads back the address that was opened last.
 */
import { File } from 'expo-file-system';
import { msPerDay } from '@/utils/timeUnits';
import { files } from './files';

/**
 * Jest lifts the mock factories above the imports and lets them refer only to outer variables
 * whose names begin with "mock".
 */
const mockPhone = { documents: '', opened: '', pictures: [] as File[] };
jest.mock('./phoneBackups', () => ({ keepOutOfBackups: async () => undefined }));
jest.mock('expo-file-system', () => ({
  Paths: {
    // A getter, because each case sets another folder after the module has been loaded.
    get document() {
      return { uri: mockPhone.documents };
    },
  },
  File: class {
    exists = true;
    constructor(uri: string) {
      mockPhone.opened = uri;
    }
  },
  Directory: class {
    create = () => undefined;
    list = () => mockPhone.pictures;
  },
}));

const container = (id: string) => `file:///var/mobile/Containers/Data/Application/${id}/`;

test.each([
  [
    'an iPhone after an update',
    container('NEW'),
    `${container('OLD')}Library/Caches/Camera/a.jpg`,
    `${container('NEW')}Library/Caches/Camera/a.jpg`,
  ],
  [
    'a path without its scheme',
    container('NEW'),
    '/var/mobile/Containers/Data/Application/OLD/Documents/a.jpg',
    `${container('NEW')}Documents/a.jpg`,
  ],
  [
    'an Android phone',
    'file:///data/user/0/app/files/',
    'file:///data/user/0/app/cache/a.jpg',
    'file:///data/user/0/app/cache/a.jpg',
  ],
])('finds a photo on %s', async (_, today, stored, expected) => {
  mockPhone.documents = today;
  expect(await files.exists(stored)).toBe(true);
  expect(mockPhone.opened).toBe(expected);
});

test('a kept picture goes when it is old and nothing names it any more', async () => {
  const deleted: string[] = [];
  // Built on the fake File, since the code under test passes over whatever is not an instance of
  // it.
  const kept = (name: string, days: number) =>
    Object.assign(new File(name), {
      name,
      lastModified: Date.now() - days * msPerDay,
      delete: () => void deleted.push(name),
    });
  // The limit is 30 days: 31 is over it, 1 is not, and the picture of 90 days is spared because it
  // is still named.
  mockPhone.pictures = [kept('old.jpg', 31), kept('waiting.jpg', 90), kept('new.jpg', 1)];
  // The address lies in an old app folder, yet counts, as only the file name is compared.
  await files.discardOldPictures([`${container('OLD')}Documents/pictures/waiting.jpg`]);
  expect(deleted).toEqual(['old.jpg']);
});
