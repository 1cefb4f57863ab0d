import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import '@/i18n/i18n';
import { getLocationPermissionStatus, requestLocationPermissionStatus } from '@/services/location';
import rootReducer from '@/state/rootReducer';
import { useLocationPermission } from './useLocationPermission';

jest.mock('@/services/location');
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));

it('asks once, however often the carer taps while the question is open', async () => {
  const refused = { granted: false, canAskAgain: true } as never;
  jest.mocked(getLocationPermissionStatus).mockResolvedValue(refused);
  const request = jest.mocked(requestLocationPermissionStatus).mockResolvedValue(refused);
  const store = createStore(rootReducer);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useLocationPermission('check_in'), { wrapper });
  await act(async () => {});
  expect(result.current.permission).toBe('refused');

  let refuse = () => {};
  request.mockReturnValue(new Promise((resolve) => (refuse = () => resolve(refused))));
  for (let taps = 0; taps < 2; taps++) await act(async () => result.current.check());
  expect(request).toHaveBeenCalledTimes(2);
  await act(async () => refuse());
  await act(async () => result.current.check());
  expect(request).toHaveBeenCalledTimes(3);
});
