import { files } from './files';

const mockPhone = { documents: '', opened: '' };
jest.mock('expo-file-system', () => ({
  Paths: {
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
