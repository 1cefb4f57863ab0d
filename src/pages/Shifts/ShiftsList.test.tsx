/*
 * Renders the shifts page inside a navigator with a faked clock and watches the chosen date in the
 * store. The date must be cleared twice: once when the page mounts, and again when the day changes
 * while the page stays open.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { selectDate } from '@/state/shifts/shiftsActions';
import { loginSuccess } from '@/state/user/userActions';
import { createTestStore } from '../../../test/createTestStore';
import ShiftsList from './ShiftsList';

const Stack = createNativeStackNavigator();

test('a day that was chosen yesterday is not taken for today', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-05-12T09:00:00+01:00') });
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions: [] } }));
  const chosen = () => store.getState().shifts.selectedDate;
  // Chosen before the page is rendered, so that mounting the page is what clears it.
  store.dispatch(selectDate('2026-05-08'));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Shifts" component={ShiftsList} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => undefined);
  expect(chosen()).toBeUndefined();
  act(() => void store.dispatch(selectDate('2026-05-14')));
  // The clock starts at 09:00, so 14 hours lead to 23:00 on the same day and the choice stays. The
  // one hour added below reaches midnight, which clears it.
  act(() => jest.advanceTimersByTime(14 * 3_600_000));
  expect(chosen()).toBe('2026-05-14');
  act(() => jest.advanceTimersByTime(3_600_000));
  expect(chosen()).toBeUndefined();
  jest.useRealTimers();
});
