/*
 * Runs the hook against a real test store with the location service mocked, and counts how often
 * the phone is asked. The first answer comes back at once as a refusal, which should fill the
 * popup; the second is held open by hand, so that taps can land while it is pending.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { askForLocation } from '@/services/phone/location';
import { createTestStore } from '../../../test/createTestStore';
import { useLocationPermission } from './useLocationPermission';

jest.mock('@/services/phone/location');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The hook opens its question only on a focused screen, so the popup assertion below depends on
  // this answer.
  useNavigation: () => ({ isFocused: () => true }),
}));

it('asks once, however often the carer taps while the question is open, and offers the settings', async () => {
  const ask = jest.mocked(askForLocation).mockResolvedValue(false);
  const store = createTestStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useLocationPermission('check_in'), { wrapper });
  await act(async () => {});
  expect(result.current.permission).toBe('refused');
  expect(store.getState().popup.confirmText).toBe('Go to app settings');

  // The Promise constructor runs its callback at once, so `refuse` already holds the real resolver
  // before the first tap.
  let refuse = () => {};
  ask.mockReturnValue(new Promise((resolve) => (refuse = () => resolve(false))));
  // Each tap has its own `act`, so the effect of the first has run before the second. Counted with
  // the opening: 1 call, then 2 after the first tap, still 2 after the second.
  for (let taps = 0; taps < 2; taps++) await act(async () => result.current.check());
  expect(ask).toHaveBeenCalledTimes(2);
  await act(async () => refuse());
  await act(async () => result.current.check());
  expect(ask).toHaveBeenCalledTimes(3);
});
