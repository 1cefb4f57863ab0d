import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { apiClient } from '@/services/requests/apiClient';
import { queryClient } from '@/services/requests/queryClient';
import {
  communicationQueryKey,
  isReceiptOnItsWay,
  isUnreadBy,
  useCommunications,
  useReadCommunication,
} from './communications';

afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('goes on to the next page only after a full one, and keeps each message for its own screen', async () => {
  const pages = [100, 99].map((count, page) =>
    Array.from({ length: count }, (_, index) => ({ communication_id: `${page}-${index}` })),
  );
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
  unmount();
});

test('a receipt tells when the message was shown, however late it gets through, and marks every copy', async () => {
  const message = { communication_id: 'm', agency_id: 'a', read_by: {} };
  const requests: unknown[] = [];
  jest.spyOn(apiClient, 'requestCaregivers').mockImplementation(async (path, method, body) => {
    if (method !== 'post') return [null, message] as never;
    requests.push([path, body]);
    if (requests.length === 1) throw new Error('Network request failed');
    return {} as never;
  });
  const { result, unmount } = renderHook(
    () => ({ list: useCommunications(), receipt: useReadCommunication('Europe/London') }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.list.data).toEqual([message]));
  const readAt = DateTime.fromISO('2026-05-12T11:36:00.500Z');
  act(() => result.current.receipt.mutate({ communication_id: 'm', agencyId: 'a', me: 'me', readAt }));
  await waitFor(() => expect(isReceiptOnItsWay('m')).toBe(true));
  expect(isReceiptOnItsWay('other')).toBe(false);
  await waitFor(() => expect(isReceiptOnItsWay('m')).toBe(false), { timeout: 5000 });
  const receipt = [
    '/communications/m/read',
    { read_at_on_device: '2026-05-12T11:36:00.500Z', agency_id: 'a' },
  ];
  expect(requests).toEqual([receipt, receipt]);
  const read = { ...message, read_by: { me: '2026-05-12T12:36:00.500+01:00' } };
  await waitFor(() => expect(result.current.list.data).toEqual([read]));
  // What the service knew before the receipt takes nothing back.
  await act(() => result.current.list.refetch());
  expect(result.current.list.data).toEqual([read]);
  expect(queryClient.getQueryData(communicationQueryKey('m'))).toEqual(read);
  unmount();
});

test.each([
  [true, {}, true],
  [true, { other: '2026-05-01T10:00:00Z' }, true],
  [true, { me: '2026-05-01T10:00:00Z' }, false],
  [false, {}, false],
])('pushed: %s, read by %j: unread %s', (notification_sent, read_by, isUnread) => {
  expect(isUnreadBy('me', { notification_sent, read_by } as never)).toBe(isUnread);
});
