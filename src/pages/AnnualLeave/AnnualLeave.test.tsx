/*
 * Drives the annual leave page with its web view and token source mocked. The mocked view records
 * the latest props and lends the page a handle, so a test can play the web app by calling those
 * props and then see what the page did to the view. `open` sets the address, signs a user in,
 * renders the page and waits for the token. The cases cover links, the way back, failed loads and
 * renewed tokens.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import envConfig from '@/services/envConfig';
import rootReducer from '@/state/rootReducer';
import { loginSuccess } from '@/state/user/userActions';
import { defaultScreenOptions } from '@/ui/header/headerOptions';
import type { WebPageProps } from '@/ui/media/WebPage';
import AnnualLeave from './AnnualLeave';

/**
 * Replaced during a test to simulate a renewed token. Jest hoists the mock factories and lets them
 * refer to outer variables only if the name starts with `mock`.
 */
let mockToken = { access_token: 'first' };
/**
 * The props of the latest render. It stays undefined as long as the page shows no web view.
 */
let mockPage: WebPageProps | undefined;
const mockView = { goBack: jest.fn(), reload: jest.fn() };
jest.mock('@/ui/media/WebPage', () => ({
  WebPage: (props: WebPageProps & { ref: { current: unknown } }) => {
    mockPage = props;
    // Fills the page's own ref, so its calls to `goBack` and `reload` land on the mocked handle.
    props.ref.current = mockView;
    return null;
  },
}));
jest.mock('@/services/requests/session', () => ({
  ...jest.requireActual('@/services/requests/session'),
  // Returns the same object until a test assigns another. That matters because the page tells a
  // new token by identity, not by content.
  getTokenForPage: async () => mockToken,
}));

const Stack = createNativeStackNavigator();
const start = 'https://workforce.example/mobile/';

async function open(params?: object) {
  Object.assign(envConfig, { ZMT_URL: start });
  // Clears what an earlier test left behind; otherwise "no page was opened" could not be checked.
  mockPage = undefined;
  const store = createStore(rootReducer);
  store.dispatch(loginSuccess({ identity: { user: { id: 'me', agency_id: 'a1' }, permissions: [] } }));
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={defaultScreenOptions}>
          <Stack.Screen name="AnnualLeave" component={AnnualLeave} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the token's promise resolve, since the page shows only its loading state before that.
  await act(async () => undefined);
  return { store, go: (link: object) => act(async () => navigation.navigate('AnnualLeave', link)) };
}

test('a link opens its absence, also when the page is open; what is no id leads nowhere else', async () => {
  const { go } = await open();
  expect(mockPage?.uri).toBe(start);
  await go({ agencyId: 'a1', absenceId: 'b1' });
  expect(mockPage?.uri).toBe(`${start}caregivers/me/absences/b1`);
  // The slashes are encoded as %2F, so the whole text stays one path segment and cannot climb to
  // another address.
  await go({ agencyId: 'a1', absenceId: '../../../x' });
  expect(mockPage?.uri).toBe(`${start}caregivers/me/absences/..%2F..%2F..%2Fx`);
});

// "constructor" is a name that plain objects inherit, so a careless lookup by id would find
// something under it.
test.each(['a2', 'constructor'])('a link of another agency opens no page: %s', async (agencyId) => {
  await open({ agencyId, absenceId: 'b1' });
  expect(screen.getByText(/unknown agency/)).toBeTruthy();
  expect(mockPage).toBeUndefined();
});

test('back leads through the web app, then out; a page that does not load closes', async () => {
  // Replaced by a function that does nothing, which keeps the page mounted for the following
  // steps.
  const close = jest.spyOn(NavigationService, 'goBack').mockReturnValue(undefined);
  const { store } = await open();
  const show = (page: { title: string; canGoBack: boolean }) =>
    act(() => mockPage!.onNavigation!({ url: start, loading: false, ...page }));
  show({ title: 'Ask for time off', canGoBack: true });
  expect(screen.getByText('Ask for time off')).toBeTruthy();
  fireEvent.press(screen.getByTestId('Back'));
  // The web app has history, so the first press goes to the view once and leaves the screen open.
  expect([mockView.goBack.mock.calls.length, close.mock.calls.length]).toEqual([1, 0]);

  // Without history the header shows the app's own title, not the web app's "Start", and back now
  // closes the screen.
  show({ title: 'Start', canGoBack: false });
  expect(screen.getByText('Time off')).toBeTruthy();
  fireEvent.press(screen.getByTestId('Back'));
  expect(close).toHaveBeenCalledTimes(1);
  act(() => mockPage!.onError!('no connection'));
  expect(close).toHaveBeenCalledTimes(2);
  expect(store.getState().snackbar).toMatchObject({ message: expect.stringContaining('annual leave') });
});

test('a new token reaches the page with the next load, which a form is spared', async () => {
  // Has to be in place before the page opens, to catch its subscription.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open();
  // Takes the handler registered last, because the page subscribes anew when it enters or leaves a
  // form.
  const comeBack = () => act(async () => listen.mock.calls.at(-1)![1]('active'));
  // Pairs the number of reloads with the token that the next load would receive.
  const loads = () => [
    mockView.reload.mock.calls.length,
    /first|second|third/.exec(mockPage!.scriptBeforeLoad!)![0],
  ];
  await comeBack();
  expect(loads()).toEqual([0, 'first']);
  mockToken = { access_token: 'second' };
  await comeBack();
  expect(loads()).toEqual([1, 'second']);
  // Pulling down reloads even though the token is still the second one.
  await act(async () => screen.UNSAFE_getByType(ScrollView).props.refreshControl.props.onRefresh());
  expect(loads()).toEqual([2, 'second']);

  const form = { url: `${start}requests/new`, title: '', loading: false, canGoBack: true };
  act(() => mockPage!.onNavigation!(form));
  mockToken = { access_token: 'third' };
  await comeBack();
  // On the form the count stays at 2, yet the script already carries the third token for the next
  // load.
  expect(loads()).toEqual([2, 'third']);
});
