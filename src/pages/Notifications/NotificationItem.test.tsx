/*
 * Checks that the age in a row moves on by itself, with no new props.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Communication } from '@/services/records/communications';
import { createTestStore } from '../../../test/createTestStore';
import { NotificationItem } from './NotificationItem';

test('the age of a message goes on while the list lies open', () => {
  // The clock stands 42 seconds after created_at, hence the first age of 42s.
  jest.useFakeTimers({ now: Date.parse('2026-05-12T08:00:42Z') });
  const message = { communication_id: 'm1', created_at: '2026-05-12T08:00:00Z', read_by: {} };
  render(
    <Provider store={createTestStore()}>
      <NotificationItem message={message as Communication} />
    </Provider>,
  );
  expect(screen.getByText('42s')).toBeTruthy();
  // Now 10 minutes and 42 seconds have passed, shown as whole minutes. Inside act, the redraws set
  // off by the timers are done before the next check.
  act(() => void jest.advanceTimersByTime(10 * 60_000));
  expect(screen.getByText('10m')).toBeTruthy();
  jest.useRealTimers();
});
