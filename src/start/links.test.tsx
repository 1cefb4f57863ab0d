/*
 * Runs the link handling twice within one test, each time with fresh modules but the same set of
 * noted keys, and checks that the launch link and the notification reach the store once each, the
 * link first.
 */
import type { Store } from 'redux';

/**
 * Lives outside the module registry, so resetting the modules leaves it filled, as a process
 * outlives its script.
 */
const mockProcess = new Set<string>();
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    noteOnce: (key: string) => !mockProcess.has(key) && !!mockProcess.add(key),
  }),
}));
const mockTapped = { id: 'n1', data: { url: 'orvane://a1/notifications/m1' } };
jest.mock('@/services/phone/notifications', () => ({
  notificationTray: {
    lastResponse: async () => mockTapped,
    onResponse: () => undefined,
    onReceived: () => undefined,
  },
}));
jest.mock('@/navigation/incomingLinks', () => ({
  handleIncomingUrlAndDispatchActionIfNeeded: (url: string, store: Store) => store.dispatch({ type: url }),
}));
jest.mock('./fetchSignedInApp', () => ({}));
jest.mock('@/services/vendors/errorReporting', () => ({ captureException: jest.fn() }));

test('an update that starts the script anew follows no link and no notification again', async () => {
  const dispatch = jest.fn();
  const startScript = async () => {
    jest.resetModules();
    // Required after the reset, so that the spy sits on the copy of the module that links loads
    // next.
    const { Linking } = jest.requireActual('react-native');
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('orvane://login?token=used');
    jest.requireActual('./links').startHandlingLinks({ dispatch });
    await new Promise((resolve) => setTimeout(resolve));
  };
  await startScript();
  await startScript();
  expect(dispatch.mock.calls).toEqual([
    [{ type: 'orvane://login?token=used' }],
    [{ type: 'orvane://a1/notifications/m1' }],
  ]);
});
