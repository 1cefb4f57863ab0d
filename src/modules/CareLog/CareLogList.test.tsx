import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { readCareLogItems } from '@/domain/careLog';
import { CareLogList } from './CareLogList';

test('a list that stopped before its end leads on, also when a refresh has forgotten why it stopped', () => {
  const loadMore = jest.fn();
  const log = {
    items: readCareLogItems([{ id: '1' }]),
    identifiers: ['1'],
    lastSyncAt: undefined,
    page: 1,
    hasMore: true,
    loading: false,
    error: false,
    isOnline: true,
    refresh: jest.fn(),
    loadMore,
  };
  render(<CareLogList log={log} />);
  fireEvent.press(screen.getByText('Retry'));
  expect(loadMore).toHaveBeenCalledTimes(1);
});
