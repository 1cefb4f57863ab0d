/*
 * Runs the generated script against a fake window and checks that reads and writes stay in memory.
 */
import { memoryStorageScript } from './memoryStorage';

test('a page finds its items and may keep others, none of them on the disk', () => {
  const disk = { getItem: jest.fn(), setItem: jest.fn() };
  const window = { localStorage: disk as unknown as Storage };
  // Quotes and a backslash show that values survive being written into script text.
  const token = JSON.stringify({ access_token: `a"b'\\` });
  // The parameter shadows the global `window`, so only this object is changed.
  new Function('window', memoryStorageScript({ token }))(window);
  const { localStorage } = window;
  expect([localStorage.getItem('token'), localStorage.token, localStorage.length]).toEqual([token, token, 1]);
  localStorage.setItem('theme', 'dark');
  expect([localStorage.theme, localStorage.key(1)]).toEqual(['dark', 'theme']);
  localStorage.removeItem('token');
  expect(localStorage.getItem('token')).toBeNull();
  expect(disk.setItem).not.toHaveBeenCalled();
});
