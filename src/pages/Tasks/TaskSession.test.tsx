/*
 * Runs the page with a real store and navigator to check who may tick, what leaving asks and what
 * happens when new data arrives. The open function starts a visit, downloads one task of Edith's
 * and opens her page above VisitPage. The tests then read the store and the current route.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import '@/i18n/i18n';
import { navigationRef } from '@/navigation/navigationService';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { getResidentTasksSuccess } from '@/state/tasks/tasksActions';
import { startVisit } from '@/state/visit/visitActions';
import { exampleTask } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import { createTestStore } from '../../../test/createTestStore';
import TaskSession from './TaskSession';

const Stack = createNativeStackNavigator();
const NoScreen = () => null;

beforeEach(() => setTime('2026-05-12T07:40:00+01:00'));
afterEach(() => jest.useRealTimers());

/**
 * Puts a single task into the store as a download of the whole day. Called again with other
 * fields, it plays the part of a colleague whose record arrives while the page is open.
 */
const download = (store: ReturnType<typeof createTestStore>, fields: Partial<RegularTaskInstance>) => {
  const task = exampleTask({ care_recipient_id: 'edith', ...fields });
  const [begin, end] = ['2026-05-12T00:00+01:00', '2026-05-12T23:59+01:00'];
  store.dispatch(getResidentTasksSuccess([task], 'edith', begin, end, new Date().toISOString()));
};

/**
 * The client is the one whose visit is running, while the page shows Edith's tasks in either case.
 * With "george" she has no ongoing visit.
 */
function open(client: string) {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'edith', firstname: 'Edith' }, { id: 'george' }]));
  store.dispatch(startVisit(client, 'me', 'v1', null));
  download(store, {});
  const session = { date: '2026-05-12', sessionName: 'MORNING' };
  const params = { careRecipientId: 'edith', ...session, returnScreen: 'VisitPage' };
  // Two routes in the initial state give going back a target; with the page alone, goBack would
  // have nowhere to lead.
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'VisitPage' }, { name: 'TaskSession', params }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="VisitPage" component={NoScreen} />
          <Stack.Screen name="TaskSession" component={TaskSession} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

test.each([
  ['edith', true],
  ['george', false],
])("Edith's tasks can be ticked in her own visit alone: in that of %s %s", (client, isTicked) => {
  // In George's visit the press must leave the box unticked and put one error into the store, so
  // the refusal is not silent.
  const store = open(client);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByRole('checkbox', { checked: true }) !== null).toBe(isTicked);
  expect(store.getState().errorStore).toHaveLength(isTicked ? 0 : 1);
});

// The tick alone makes the page hold on to the carer. Finishing has to lift that before it
// navigates, or the question would stop the way back too.
test('whoever goes back with ticks that were not reported is asked first; a report leads back at once', () => {
  const store = open('edith');
  const isOpen = () => navigationRef.getCurrentRoute()?.name === 'TaskSession';
  fireEvent.press(screen.getByRole('checkbox'));
  act(() => navigationRef.goBack());
  expect([isOpen(), store.getState().popup.displayGenericPopup]).toEqual([true, true]);
  fireEvent.press(screen.getByText('Finish tasks'));
  expect(isOpen()).toBe(false);
});

test('what a colleague has recorded meanwhile stands on the row, and a tick asks nothing', () => {
  const store = open('edith');
  fireEvent.press(screen.getByRole('checkbox'));
  // A refusal brings an outcome but no completion time. The carer's tick therefore still differs
  // from the record and stays checked, with the refusal named on the same row.
  const refused = { outcome: 'not_completed', outcome_recorded_at: '2026-05-12T07:41:00+01:00' } as const;
  act(() => download(store, refused));
  expect(screen.getByRole('checkbox', { checked: true, name: /Not Done, 12 May, 07:41/ })).toBeOnTheScreen();
  // The day changes between tick and finish, and the finish must still go through and lead back.
  setTime('2026-05-13T07:40:00+01:00');
  fireEvent.press(screen.getByText('Finish tasks'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('VisitPage');
});
