/*
 * Checks when useScreenView sends its event, by firing the navigation's focus and blur by hand.
 */
import { renderHook } from '@testing-library/react-native';
import AnalyticsService from './analytics';
import { useScreenView, VisitIdContext } from './useScreenView';

const mockListeners: Record<string, () => void> = {};
jest.mock('@react-navigation/native', () => ({
  // Each render gets a new navigation object, which makes the hook subscribe again and forget that
  // the screen was left. A rerender between blur and focus would thus change the outcome.
  useNavigation: () => ({
    addListener: (event: string, listener: () => void) => {
      mockListeners[event] = listener;
      return () => delete mockListeners[event];
    },
  }),
}));

test('a screen is counted when it opens and at each return, with the visit it belongs to', () => {
  const track = jest.spyOn(AnalyticsService, 'track').mockResolvedValue();
  let properties: object | undefined = { tab: 'a' };
  const { unmount } = renderHook(() => useScreenView('Report', () => properties as never), {
    wrapper: ({ children }) => <VisitIdContext.Provider value="v1">{children}</VisitIdContext.Provider>,
  });
  // The first focus belongs to the opening.
  mockListeners.focus!();
  expect(track.mock.calls).toEqual([['Report', { visit_id: 'v1', tab: 'a' }]]);
  mockListeners.blur!();
  mockListeners.focus!();
  // The hook reads this at sending time. The screen still counts as left, so the next focus gets
  // as far as the missing properties and stops there.
  properties = undefined;
  mockListeners.focus!();
  expect(track).toHaveBeenCalledTimes(2);
  unmount();
  expect(mockListeners).toEqual({});
});
