/*
 * Mounts the checker with a store of the real app and user reducers and plays the part of NetInfo
 * by calling the listener it registers. A third reducer records the connection changes that reach
 * the store.
 */
import NetInfo from '@react-native-community/netinfo';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux';
import { types } from '@/state/app/appActions';
import { appReducer } from '@/state/app/appReducer';
import { loginSuccess, logout } from '@/state/user/userActions';
import { userReducer } from '@/state/user/userReducer';
import { ConnectivityChecker } from './ConnectivityChecker';

test('the store hears of each change of the connection, and again after a logout', () => {
  let report = (_state: object) => undefined as void;
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    // Keeps the checker's own listener, so that the test can report a connection whenever it
    // likes.
    report = listener as typeof report;
    return () => undefined;
  });
  const told: unknown[] = [];
  // A reducer serves as the recorder, since `combineReducers` hands it each action. Its state is
  // null because undefined is not accepted there.
  const note = (state = null, action: UnknownAction) => {
    if (action.type === types.CHANGE_CONNECTION_STATUS)
      told.push([action.isConnected, action.connectionType]);
    return state;
  };
  const store = createStore(combineReducers({ app: appReducer, user: userReducer, note }));
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' } } } as never));
  render(
    <Provider store={store}>
      <ConnectivityChecker />
    </Provider>,
  );
  act(() => report({ isConnected: true, type: 'wifi' }));
  act(() => report({ isConnected: true, type: 'cellular' }));
  act(() => report({ isConnected: false, type: 'none' }));
  // Going from wifi to cellular leaves no entry, as the phone stays connected throughout.
  expect(told).toEqual([
    [true, 'wifi'],
    [false, 'none'],
  ]);

  // Nothing new is reported by NetInfo here, so the third entry must come from the checker
  // repeating what it last heard.
  act(() => void store.dispatch(logout(true)));
  expect(told).toHaveLength(3);
  expect(store.getState().app).toMatchObject({ isConnected: false, connectionType: 'none' });
});
