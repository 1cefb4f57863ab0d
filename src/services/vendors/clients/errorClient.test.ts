/**
 * Replaces the vendor's `init` with a mock and checks the options that it gets when the client is
 * imported.
 */
const mockInit = jest.fn();
jest.mock('@sentry/react-native', () => ({ init: mockInit }));

test('an iPhone notes neither requests nor touches by itself: no filter of ours would see those notes', async () => {
  await import('./errorClient');
  expect(mockInit).toHaveBeenCalledWith(
    expect.objectContaining({ enableAutoBreadcrumbTracking: false, enableNetworkBreadcrumbs: false }),
  );
});
