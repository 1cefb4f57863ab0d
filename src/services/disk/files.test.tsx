/*
 * Checks the file store against a phone kept in memory: mockPhone holds the document address and
 * the folders, and the mocked File and Directory classes read and change it. The tests set that
 * state, call the store, and then look at which address was opened or what was deleted.
 */
import { File } from 'expo-file-system';
import { msPerDay } from '@/utils/timeUnits';
import { files } from './files';

/**
 * Jest lifts the mocks above this line, and lets their factories use an outside variable like this
 * one only if its name begins with "mock".
 */
const mockPhone = { documents: '', opened: '', folders: {} as Record<string, File[]> };
jest.mock('./phoneBackups', () => ({ keepOutOfBackups: async () => undefined }));
jest.mock('expo-application', () => ({ applicationId: 'app.on.iphone' }));
jest.mock('expo-file-system', () => ({
  Paths: {
    // A getter, so that the address a test row sets is seen at the time of the call.
    get document() {
      return { uri: mockPhone.documents };
    },
    cache: { list: () => mockPhone.folders.cache ?? [] },
  },
  File: class {
    exists = true;
    constructor(uri: string) {
      mockPhone.opened = uri;
    }
  },
  Directory: class {
    name: string;
    constructor(_parent: unknown, name: string) {
      this.name = name;
    }
    get exists() {
      return this.name in mockPhone.folders;
    }
    create = () => undefined;
    list = () => mockPhone.folders[this.name];
    delete = () => delete mockPhone.folders[this.name];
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
  if (stored.startsWith('file:')) expect(files.addressToday(stored)).toBe(expected);
});

/**
 * Made as a File because the store reads lastModified only from one; anything else counts as too
 * new to be old.
 */
const stored = (name: string, days = 0, onDelete?: (name: string) => void) =>
  Object.assign(new File(name), {
    name,
    lastModified: Date.now() - days * msPerDay,
    delete: () => onDelete?.(name),
  });

test('a picture goes when it is old and nothing names it any more', async () => {
  const deleted: string[] = [];
  const picture = (name: string, days: number) => stored(name, days, (gone) => void deleted.push(gone));
  mockPhone.folders = {
    pictures: [picture('old.jpg', 1.1), picture('waiting.jpg', 90), picture('new.jpg', 0.9)],
    Camera: [picture('as taken.jpg', 2)],
  };
  await files.discardOldPictures([`${container('OLD')}Documents/pictures/waiting.jpg`]);
  // The limit is one day: 1.1 and 2 days are past it, 0.9 is not. The 90 days of waiting.jpg don't
  // matter, since names are compared by their last part, whatever folder stood before it.
  expect(deleted).toEqual(['old.jpg', 'as taken.jpg']);
  deleted.length = 0;
  await files.discardAll(['/pictures/waiting.jpg']);
  // Age no longer counts, so new.jpg goes too; old.jpg comes again because the mocked folder still
  // lists it.
  expect(deleted).toEqual(['old.jpg', 'new.jpg', 'as taken.jpg']);
});

test('nothing of the clients stays on the phone: neither pictures, taken or shown, nor documents, nor answers', async () => {
  const deleted: string[] = [];
  mockPhone.folders = {
    pictures: [],
    Camera: [],
    image_cache: [],
    'app.on.iphone': [],
    cache: ['plan.pdf', 'fonts'].map((name) => stored(name, 0, (gone) => void deleted.push(gone))),
  };
  await files.discardShown();
  expect(Object.keys(mockPhone.folders)).toEqual(['pictures', 'Camera', 'cache']);
  // Of the loose cache entries only names ending in .pdf or .pdf.tmp go, so fonts stays.
  expect(deleted).toEqual(['plan.pdf']);
});
