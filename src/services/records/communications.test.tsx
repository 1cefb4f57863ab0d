/*
 * Runs the message list against a stubbed service and the app's shared query client, then checks
 * when a message counts as unread.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { apiClient } from '@/services/requests/apiClient';
import { queryClient } from '@/services/requests/queryClient';
import { communicationQueryKey, isUnreadBy, useCommunications } from './communications';

// The query client outlives each test, so cached messages would otherwise reach the next one.
afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('goes on to the next page only after a full one, and keeps each message for its own screen', async () => {
  // Page 0 holds 100 messages, the full page size, so another page is expected; page 1 holds 99,
  // which ends the list at 199.
  const pages = [100, 99].map((count, page) =>
    Array.from({ length: count }, (_, index) => ({ communication_id: `${page}-${index}` })),
  );
  // The stub takes the page from the last character of the path, which works for pages 0 to 9.
  const request = jest
    .spyOn(apiClient, 'requestCaregivers')
    .mockImplementation(async (path) => pages[Number(path.at(-1))] as never);
  const { result, unmount } = renderHook(() => useCommunications(), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(100));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data).toHaveLength(199));
  expect(result.current.hasNextPage).toBe(false);
  expect(request.mock.calls).toEqual([['/communications/me?page=0'], ['/communications/me?page=1']]);
  expect(queryClient.getQueryData(communicationQueryKey('1-3'))).toMatchObject({ communication_id: '1-3' });
  // Unmounting ends the list's refetch, which would otherwise come round every minute.
  unmount();
});

// In the second row only somebody else has read the message, so it stays unread for this user.
test.each([
  [true, {}, true],
  [true, { other: '2026-05-01T10:00:00Z' }, true],
  [true, { me: '2026-05-01T10:00:00Z' }, false],
  [false, {}, false],
])('pushed: %s, read by %j: unread %s', (notification_sent, read_by, isUnread) => {
  expect(isUnreadBy('me', { notification_sent, read_by } as never)).toBe(isUnread);
});
