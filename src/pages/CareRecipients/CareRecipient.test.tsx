/*
 * Drives the client page through a real navigation container and a test store. The helper open
 * signs a carer in and hands back functions to mount the page, to put actions into the store and
 * to read which actions were dispatched. The answers to downloads are put in by hand, so each test
 * settles when the list or the care log arrives and whether that is before or after the page is
 * mounted. What is checked is the current route, the texts on screen and the dispatched actions.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AgencyPermissions, composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import '@/i18n/i18n';
import { navigationRef } from '@/navigation/navigationService';
import { readCareLogItems } from '@/domain/careLog';
import { changeConnectionStatus } from '@/state/app/appActions';
import { getCareLogSuccess } from '@/state/careLog/careLogActions';
import {
  getResidentsListFailed,
  getResidentsListSuccess,
} from '@/state/careRecipients/careRecipientsActions';
import { loginSuccess, logout } from '@/state/user/userActions';
import { createTestStore } from '../../../test/createTestStore';
import CareRecipient from './CareRecipient';
import CareRecipientUnlinked from './CareRecipientUnlinked';

const Stack = createNativeStackNavigator();
/**
 * Draws nothing; Home and VisitPage only have to exist as places to go to.
 */
const Nothing = () => null;
const ivy = { id: 'ivy', firstname: 'Ivy' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Ivy's page, for a carer who may start visits. */
async function open(params = {}) {
  const store = createTestStore();
  const permissions = [
    composePermission(RecipientPermissionTemplate.VISIT_START, 'ivy'),
    AgencyPermissions.VISITS_WARN_UNSCHEDULED_VISIT,
  ];
  // The login and the connection come before the spy is set, so they do not show up in asked().
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions } }));
  store.dispatch(changeConnectionStatus({ status: true, type: 'wifi' }));
  const dispatch = jest.spyOn(store, 'dispatch');
  // Looks dispatch up on the store at each call, so actions put in by a test pass through the spy
  // as well and are counted in asked(). The async act lets effects and navigation settle before
  // the next expectation.
  const put = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  const asked = () => dispatch.mock.calls.map(([{ type }]) => type);
  const show = async () => {
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={Nothing} />
            <Stack.Screen name="CareRecipient" component={CareRecipient} />
            <Stack.Screen name="CareRecipientUnlinked" component={CareRecipientUnlinked} />
            <Stack.Screen name="VisitPage" component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    // The test's own params are spread last, so { visitId: 'v1' } is added to the defaults and
    // could also override them.
    const route = { careRecipientId: 'ivy', fullname: 'Ivy', ...params };
    // The page is reached from Home, the stack's first screen, rather than being the first itself,
    // so there is a page beneath it.
    await act(async () => navigationRef.navigate('CareRecipient', route));
  };
  return { put, asked, show, dispatch };
}

const current = () => navigationRef.getCurrentRoute()?.name;

test('only a downloaded list says that a client is not linked; until then nothing else is asked for', async () => {
  const { put, asked, show } = await open();
  await show();
  expect(asked()).toEqual(['GET_RESIDENTS_LIST']);
  expect(current()).toBe('CareRecipient');
  await put(getResidentsListFailed());
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  // One request came from mounting the page and the second from pressing Retry.
  expect(asked().filter((type) => type === 'GET_RESIDENTS_LIST')).toHaveLength(2);
  await put(getResidentsListSuccess([]));
  expect(current()).toBe('CareRecipientUnlinked');
  // The care log is asked for by the part of the page that is drawn only for a client in the
  // store, and that part was never mounted here.
  expect(asked()).not.toContain('GET_CARE_LOG');
  await act(async () => fireEvent.press(screen.getByText('Ok, go back to visits')));
  expect(current()).toBe('Home');
});

test('a client who is taken away takes nobody out of another page, and logging out takes away nobody', async () => {
  const { put, show } = await open();
  await put(getResidentsListSuccess([ivy]));
  await show();
  // Navigating on leaves Ivy's page mounted beneath VisitPage, so it still sees the list change.
  // The test is that it does not navigate from there.
  await act(async () => navigationRef.navigate('VisitPage'));
  await put(getResidentsListSuccess([]));
  expect(current()).toBe('VisitPage');
  // Ivy is put back before going back, so that the return to her page meets a linked client and
  // the logout is tested by itself.
  await put(getResidentsListSuccess([ivy]));
  await act(async () => navigationRef.goBack());
  await put(logout());
  expect(current()).toBe('CareRecipient');
});

test('a visit that was cancelled is not the last one', async () => {
  const { put, show } = await open();
  await put(getResidentsListSuccess([ivy]));
  await show();
  const report = (hour: string, event_type: string) => ({
    id: hour,
    event_type: 'visit_report',
    timestamp: `2026-01-12T${hour}:00:00Z`,
    visit_events: [{ event_type }],
  });
  // The cancelled report is the later one, 12 against 08, so taking simply the newest report would
  // fail the expectation below.
  const reports = [report('12', 'visit_cancelled'), report('08', 'visit_completed')];
  await put(getCareLogSuccess(readCareLogItems(reports), 1, { recipientId: 'ivy' }));
  expect(screen.getByText(/^Last visited .* at 08:00$/)).toBeOnTheScreen();
});

// Without a visit in the route, and with none started in the store, the action has to carry null
// rather than undefined; with 'v1' in the route it carries 'v1'.
test.each([
  [{}, 'Start unscheduled visit', null],
  [{ visitId: 'v1' }, 'Start report', 'v1'],
])('with %j the button says "%s"', async (params, text, visitId) => {
  const { put, show, dispatch } = await open(params);
  await put(getResidentsListSuccess([ivy]));
  await show();
  fireEvent.press(screen.getByLabelText(`Visit - ${text}`));
  expect(dispatch).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'ATTEMPT_START_VISIT', careRecipientId: 'ivy', visitId }),
  );
});
