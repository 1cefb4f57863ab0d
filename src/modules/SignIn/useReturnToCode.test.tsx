/*
 * Checks that a recently texted code leads straight to the code page and an old one does not. The
 * hook runs against the root reducer with a mocked read, so both the navigation and the stored
 * number can be looked at.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { numberOfCode } from '@/services/requests/numberOfCode';
import rootReducer from '@/state/rootReducer';
import { useReturnToCode } from './useReturnToCode';

jest.mock('@/services/requests/numberOfCode', () => ({ numberOfCode: { read: jest.fn() } }));

test.each([
  [1, ['LoginCodeInputPage']],
  [11, []],
])('the app is opened %i minutes after a code was texted', async (minutes, pages) => {
  const code = { phoneNumber: '+44 7400 123456', sentAt: Date.now() - minutes * 60_000 };
  const read = Promise.resolve(code);
  jest.mocked(numberOfCode.read).mockReturnValue(read);
  const store = createStore(rootReducer);
  const navigation = { navigate: jest.fn() };
  renderHook(() => useReturnToCode(navigation), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  // The hook attached its callback to this promise first, so it has run once the await ends.
  // Otherwise the case without pages would pass before anything was decided.
  await read;
  await waitFor(() => expect(navigation.navigate.mock.calls.flat()).toEqual(pages));
  expect(store.getState().oAuth.authenticationNumber).toBe(pages.length ? code.phoneNumber : undefined);
});
