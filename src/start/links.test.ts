/*
 * Checks that startHandlingLinks follows each launch link and notification once, though it is
 * called three times. The mocks offer the same link and the same last response again at each
 * start, as happens when screens are rebuilt.
 */
import { Linking } from 'react-native';
import type { NotificationResponse } from '@/services/phone/notificationsTypes';
import { startHandlingLinks } from './links';

/**
 * Comes both as the last response and as a tap, so the same id arrives twice.
 */
const mockTapped = { id: 'n1', data: { url: 'orvane://a1/notifications/m1' } };
let mockTap: (response: NotificationResponse) => void;

let mockLaunchLink = 'orvane://login?token=old';
// Reads the variable at each call, so that the test can put another link there later.
jest.mock('@/services/phone/launchLink', () => ({ takeLaunchLink: async () => mockLaunchLink }));
jest.mock('@/services/phone/notifications', () => ({
  notificationTray: {
    lastResponse: async () => mockTapped,
    onResponse: (listener: typeof mockTap) => (mockTap = listener),
    onReceived: () => undefined,
  },
}));

test('the launch link and each tapped notification are followed once, however often the screens are built', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  const dispatch = jest.fn();
  const store = { dispatch } as never;
  startHandlingLinks(store);
  // Works only if the listener is registered before startHandlingLinks returns, without waiting
  // for anything.
  mockTap(mockTapped);
  await new Promise((resolve) => setTimeout(resolve));
  startHandlingLinks(store);
  // A new id but no url: nothing is dispatched for it.
  mockTap({ id: 'n2', data: {} });
  await new Promise((resolve) => setTimeout(resolve));

  // Sorted, since the order in which the two arrive doesn't matter here.
  expect(dispatch.mock.calls.map(([{ type }]) => type).sort()).toEqual([
    'HANDLE_DEEP_LINK',
    'LOGIN_WITH_TOKEN',
  ]);

  // A different link is followed even at a third start, which makes the third action.
  mockLaunchLink = 'orvane://visits';
  startHandlingLinks(store);
  await new Promise((resolve) => setTimeout(resolve));
  expect(dispatch).toHaveBeenCalledTimes(3);
  expect(dispatch.mock.lastCall).toEqual([expect.objectContaining({ url: 'orvane://visits' })]);
  expect(listen).toHaveBeenCalledTimes(1);
});
