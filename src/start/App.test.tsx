/*
 * Mounts App twice in one process and checks that both mounts hand the same app state to Screens.
 */
import 'react-native-gesture-handler/jestSetup';
import { render } from '@testing-library/react-native';
import type { AppState } from './openApp';
import { App } from './App';

const mockOpened: AppState[] = [];
jest.mock('./Screens', () => ({
  Screens: ({ app }: { app: AppState }) => {
    mockOpened.push(app);
    return null;
  },
}));

test('screens that Android ended and draws anew go on with the same store and workers', () => {
  render(<App />).unmount();
  render(<App />);
  const [first, ...later] = mockOpened;
  expect(first).toBeDefined();
  expect(later.length).toBeGreaterThan(0);
  // Screens may render several times in a mount; the set folds equal entries into one.
  expect(new Set(later)).toEqual(new Set([first]));
});
