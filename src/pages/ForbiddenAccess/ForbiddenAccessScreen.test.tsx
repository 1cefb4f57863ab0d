/*
 * Follows an account with one unsent note through a lost and a regained connection, with a real
 * reducer and a fake clock. It checks when the way to log out appears, and that using it warns of
 * the loss.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { exampleNote } from '../../../test/basics/exampleEvents';
import { changeConnectionStatus } from '@/state/app/appActions';
import { queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import rootReducer from '@/state/rootReducer';
import ForbiddenAccessScreen from './ForbiddenAccessScreen';

// Fake timers would otherwise leak into whatever test runs next.
afterEach(() => jest.useRealTimers());

test('an account whose records no service takes any more keeps nobody locked in', () => {
  jest.useFakeTimers();
  const store = createStore(rootReducer);
  const note = exampleNote({ id: 'tea', timestamp: '2026-05-12T11:40:00.000Z', caregiver_id: 'mara' });
  store.dispatch(queueEventForCollection(note));
  store.dispatch(changeConnectionStatus({ status: false, type: 'none' }));
  render(
    <Provider store={store}>
      <ForbiddenAccessScreen />
    </Provider>,
  );
  // Wrapped in act, so that state set by a timer is drawn before the next check.
  const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * 60_000));

  // Without a signal there is still hope.
  pass(10);
  expect(screen.queryByText('Log out')).toBeNull();
  // The countdown starts only with the signal. The ten minutes offline do not count towards it, so
  // the button is still missing.
  act(() => void store.dispatch(changeConnectionStatus({ status: true, type: 'wifi' })));
  expect(screen.queryByText('Log out')).toBeNull();
  // One minute is exactly the limit of 60,000 ms, enough for the timer to fire.
  pass(1);
  fireEvent.press(screen.getByText('Log out'));
  expect(store.getState().popup.subtitle).toBe('Visit data that has not been sent yet will be lost.');
});
