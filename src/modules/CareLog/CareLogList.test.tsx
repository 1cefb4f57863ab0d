/*
 * Renders the list with a hand-made log in place of the hook's result. With `page` at 1 and
 * `hasMore` true the footer appears, and its button must call `loadMore` once under either label.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { readCareLogItems } from '@/domain/careLog';
import { CareLogList } from './CareLogList';

test.each([
  [true, 'Retry'],
  [false, 'Show more'],
])('a list that stopped before its end leads on; it failed: %s', (error, text) => {
  const loadMore = jest.fn();
  const log = {
    items: readCareLogItems([{ id: '1' }]),
    identifiers: ['1'],
    lastSyncAt: undefined,
    page: 1,
    hasMore: true,
    loading: false,
    error,
    isOnline: true,
    refresh: jest.fn(),
    loadMore,
  };
  render(<CareLogList log={log} />);
  fireEvent.press(screen.getByText(text));
  expect(loadMore).toHaveBeenCalledTimes(1);
});
