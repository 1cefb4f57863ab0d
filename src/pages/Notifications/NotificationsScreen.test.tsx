/*
 * Checks what a pull tells the connectivity monitor: one good request when the server answered, be
 * it with a refusal, and nothing when no answer came. Each case loads an empty list first, then
 * changes the answer and calls the list's onRefresh by hand.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { HttpError } from '@/services/HttpError';
import { apiClient } from '@/services/requests/apiClient';
import { connectivityMonitor } from '@/services/requests/connectivityMonitor';
import { queryClient } from '@/services/requests/queryClient';
import rootReducer from '@/state/rootReducer';
import NotificationsScreen from './NotificationsScreen';

// The real hook needs a navigator around the screen, and its refetch would mix with that of the
// pull.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));

// The second try of a request comes at once.
beforeAll(() => queryClient.setDefaultOptions({ queries: { retryDelay: 0 } }));
// The cases share one client, and a cached answer of one would reach the next.
afterEach(() => queryClient.clear());

const response = { url: '/communications/me', status: 500 };
test.each([
  ['messages', async () => [], 1],
  ['a refusal', () => Promise.reject(new HttpError({ path: response.url, response, status: 500 })), 1],
  ['no answer', () => Promise.reject(new Error('Network request failed')), 0],
])('a pull that brings %s', async (_, answer, goodRequests) => {
  const request = jest.spyOn(apiClient, 'requestCaregivers').mockResolvedValue([]);
  const report = jest.spyOn(connectivityMonitor, 'registerRequestPerformance').mockReset();
  render(
    <Provider store={createStore(rootReducer)}>
      <QueryClientProvider client={queryClient}>
        <NotificationsScreen />
      </QueryClientProvider>
    </Provider>,
  );
  // The first load has to be over before the answer is changed, so that the new one meets the
  // pull.
  await screen.findByText('No notifications yet');
  request.mockImplementation(answer as never);
  const { onRefresh } = screen.UNSAFE_getByType(FlatList).props.refreshControl.props;
  act(() => onRefresh());
  // Failed requests are tried again before they settle, so the check waits until nothing is being
  // fetched.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 5000 });
  // The whole list of calls is compared, so a report of false or a second report would fail as
  // well.
  expect(report.mock.calls).toEqual(Array(goodRequests).fill([true]));
  screen.unmount();
});
