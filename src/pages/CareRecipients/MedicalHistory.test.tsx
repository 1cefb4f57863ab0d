/*
 * Takes one drawn history through a whole run of connections: offline, a failed request, a second
 * request that succeeds, offline again. The steps build on each other, since the store, the query
 * cache and the mocked request carry over from one to the next.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { apiClient } from '@/services/requests/apiClient';
import { queryClient } from '@/services/requests/queryClient';
import { changeConnectionStatus } from '@/state/app/appActions';
import { createTestStore } from '../../../test/createTestStore';
import { MedicalHistory } from './MedicalHistory';

// The query client is shared by the whole module, so its cache would otherwise outlast the test.
afterEach(() => queryClient.clear());

test('opened without a signal it is read as soon as there is one; a failure is no empty history', async () => {
  const get = jest.spyOn(apiClient, 'request').mockRejectedValueOnce(new Error('no answer'));
  const store = createTestStore();
  const connect = (status: boolean) =>
    act(async () => void store.dispatch(changeConnectionStatus({ status, type: status ? 'wifi' : 'none' })));
  // Must come before drawing, or a request could go out at once.
  await connect(false);
  render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <MedicalHistory recipientId="ivy" />
      </Provider>
    </QueryClientProvider>,
  );
  expect(screen.getByText('Could not get medical history while offline.')).toBeTruthy();
  expect(get).not.toHaveBeenCalled();

  await connect(true);
  const failure = 'There was an error retrieving the medical history';
  await waitFor(() => expect(screen.getByText(failure)).toBeTruthy());
  expect(screen.getByText('Medical history')).toBeTruthy();
  expect(store.getState().snackbar?.message).toBe(failure);

  // The answer is put in place before the signal goes and returns, because that return sets off
  // the second request.
  get.mockResolvedValueOnce([{ id: '1', selected_term: 'Asthma' }] as never);
  await connect(false);
  await connect(true);
  await waitFor(() => expect(screen.getByText('- Asthma')).toBeTruthy());
  // Entries that were read stay on the page when the signal is lost.
  await connect(false);
  expect(screen.getByText('- Asthma')).toBeTruthy();
});
