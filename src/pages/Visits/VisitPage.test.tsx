/*
 * Tests the visit page inside a real navigator and a test store, with other pages before and after
 * it. A shared helper signs in, loads two recipients, starts Joan's visit and opens her page; the
 * tests then dispatch actions and check the screen, the store or both. They cover which steps
 * show, what is said about missing data, and when leaving the page ends the visit. Fake timers are
 * in force throughout, so deferred work runs when a test lets it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AgencyPermissions, composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import '@/i18n/i18n';
import { changeConnectionStatus } from '@/state/app/appActions';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import { getResidentTasksFailure, getResidentTasksSuccess } from '@/state/tasks/tasksActions';
import { loginSuccess } from '@/state/user/userActions';
import { attemptCheckIn, startVisit } from '@/state/visit/visitActions';
import { getOngoingVisit, getOngoingVisitId } from '@/state/visit/visitSelectors';
import { createTestStore } from '../../../test/createTestStore';
import VisitPage from './VisitPage';

const { VISIT_CHECK_IN, TASKS_VIEW, MEDICATION_VIEW, NEWS2_SCORES_RECORD } = RecipientPermissionTemplate;
const Stack = createNativeStackNavigator();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Joan's page, with her visit open; the carer may go on to the next page at once. */
async function open(permissions: RecipientPermissionTemplate[], { goesOn = false } = {}) {
  const store = createTestStore();
  // Permissions are composed for Joan alone; the other recipient has none of them.
  const granted = permissions.map((permission) => composePermission(permission, 'joan'));
  const identity = { user: { id: 'me' }, permissions: [...granted, AgencyPermissions.VISITS_LIST] };
  // The order matters for the page: the user and the recipients are in the store before the visit
  // starts, and the visit before the page mounts.
  store.dispatch(loginSuccess({ identity }));
  store.dispatch(getResidentsListSuccess([{ id: 'joan', firstname: 'Joan' }, { id: 'alan' }]));
  store.dispatch(startVisit('joan', 'me', 'v1', null));
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  // Home lies under the page so that goBack has somewhere to go, and NextPage can be put on top of
  // it.
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="VisitPage" component={VisitPage} />
          <Stack.Screen name="NextPage">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => navigation.navigate('VisitPage', { careRecipientId: 'joan' }));
  // Done before the pending timers run, so the page is already covered when its deferred work
  // comes due.
  if (goesOn) await act(async () => navigation.navigate('NextPage'));
  // Runs the timers waiting now but not those they set in turn, which avoids an endless loop with
  // repeating ones.
  act(() => jest.runOnlyPendingTimers());
  return { store, leave: () => act(async () => navigation.goBack()) };
}

/**
 * Labels come back in the order of this array, not by their position on the screen, so the
 * expected lists have to be written in the same order.
 */
const rows = () =>
  ['Check in', 'Care plan', 'Medication', 'Care log', 'NEWS2™\uFE0F', 'SBARD', 'Check out'].filter((label) =>
    screen.queryByText(label),
  );

test.each([
  [
    'everything',
    [VISIT_CHECK_IN, TASKS_VIEW, MEDICATION_VIEW],
    'Check in,Care plan,Medication,Care log,Check out',
  ],
  ['no check-in', [TASKS_VIEW], 'Care plan,Care log'],
  [
    'the score only',
    [VISIT_CHECK_IN, TASKS_VIEW, NEWS2_SCORES_RECORD],
    'Check in,NEWS2™\uFE0F,SBARD,Check out',
  ],
])('the steps of a visit with %s are numbered as they show', async (_, permissions, steps) => {
  await open(permissions);
  // The first case splits into five steps, so a "5" must be on the screen and a "6" must not: the
  // numbering leaves no gap for hidden steps.
  const expected = steps.split(',');
  expect(rows()).toEqual(expected);
  expect(screen.getByText(String(expected.length))).toBeTruthy();
  expect(screen.queryByText(String(expected.length + 1))).toBeNull();
  // The submit button and the check-in steps exclude each other: it shows just when the check-in
  // permission is absent.
  expect(!!screen.queryByTestId('the submit report button')).toBe(!permissions.includes(VISIT_CHECK_IN));
});

test('nothing to do is said only after a download of today', async () => {
  const { store } = await open([VISIT_CHECK_IN, TASKS_VIEW, MEDICATION_VIEW]);
  const says = (text: string) => screen.queryAllByText(text).length;
  // Adds up both wordings for nothing to do, so a sum of 2 is expected once the download has
  // succeeded.
  const none = () => says('No tasks assigned') + says('0 scheduled today');
  // Dispatches within one async act, so effects and rerenders have settled before the next
  // expectation.
  const after = (...actions: Parameters<typeof store.dispatch>[0][]) =>
    act(async () => actions.forEach((action) => store.dispatch(action)));
  const now = new Date().toISOString();
  // Before any download has finished, an empty store must not be read as nothing to do.
  expect(none()).toBe(0);
  await after(getResidentTasksFailure('joan'));
  expect([none(), says('Download failed. Network error. Please try again')]).toEqual([0, 2]);
  // Going offline after the failure changes the reason given, but still doesn't claim that there
  // is nothing to do.
  await after(changeConnectionStatus({ status: false, type: 'none' }));
  expect([none(), says('Not available offline')]).toEqual([0, 2]);
  // An empty but successful result is what allows the claim, and it holds although the connection
  // is still off.
  await after(getResidentTasksSuccess([], 'joan', now, now, now));
  expect([none(), says('Not available offline')]).toEqual([2, 0]);
});

test('whoever goes on at once has what the visit needs all the same', async () => {
  const { store } = await open([VISIT_CHECK_IN], { goesOn: true });
  // The care plan must be loading even though the page was covered before its timers ran; a
  // download tied to the page being in front would fail here.
  expect(store.getState().carePlan.joan?.loading).toBe(true);
});

test("another client's visit is neither shown nor ended by the page", async () => {
  const { store, leave } = await open([VISIT_CHECK_IN]);
  // A second start replaces the ongoing visit while Joan's page is still mounted.
  await act(async () => store.dispatch(startVisit('alan', 'me', 'v2', null)));
  expect(screen.queryByTestId('the visit page')).toBeNull();
  await leave();
  // Leaving must not end whatever visit is ongoing, only one belonging to this page: v2 has to
  // survive.
  expect(getOngoingVisitId(store.getState())).toBe('v2');
});

test('a visit ends with its page until something was recorded in it', async () => {
  // Nothing was recorded here, so going back clears the ongoing visit.
  const first = await open([]);
  await first.leave();
  expect(getOngoingVisitId(first.store.getState())).toBeNull();
  // The first tree has to go before the second render, or the queries on the screen would have two
  // pages in play.
  screen.unmount();

  const { store, leave } = await open([VISIT_CHECK_IN]);
  const presence_verification = { presence_verification_method: ['none' as const] };
  // The check-in alone sets up the event; it is queued in the next step, which is what makes it
  // something recorded.
  await act(async () => store.dispatch(attemptCheckIn({ presence_verification }, 'v1')));
  await act(async () =>
    store.dispatch(queueEventForCollection(getOngoingVisit(store.getState())!.checkIn!.event)),
  );
  expect(screen.getByText(/Checked in at/)).toBeTruthy();
  fireEvent.press(screen.getByTestId('Check out'));
  // The question is read from the popup state and confirmed by calling its handler with dispatch,
  // as no popup is rendered in this tree.
  const { title, onConfirm } = store.getState().popup;
  expect(title).toBe('Are you sure you want to check out?');
  // Nothing is missing: it waits for no service.
  act(() => onConfirm(store.dispatch));
  // Checked straight after the confirmation without awaiting anything, so the check-out has to be
  // written synchronously.
  expect(getOngoingVisit(store.getState())?.checkOut).toBeDefined();
  await leave();
  // The same way out as in the first half, but with recorded events the visit stays ongoing.
  expect(getOngoingVisitId(store.getState())).toBe('v1');
});
