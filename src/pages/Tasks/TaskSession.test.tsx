import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import '@/i18n/i18n';
import { navigationRef } from '@/navigation/navigationService';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { changeConnectionStatus } from '@/state/app/appActions';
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

const download = (store: ReturnType<typeof createTestStore>, fields: Partial<RegularTaskInstance>) => {
  const task = exampleTask({ care_recipient_id: 'edith', ...fields });
  const [begin, end] = ['2026-05-12T00:00+01:00', '2026-05-12T23:59+01:00'];
  store.dispatch(getResidentTasksSuccess([task], 'edith', begin, end, new Date().toISOString()));
};

function open(client: string) {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'edith', firstname: 'Edith' }, { id: 'george' }]));
  store.dispatch(startVisit(client, 'me', 'v1', null));
  download(store, {});
  const session = { date: '2026-05-12', sessionName: 'MORNING' };
  const params = { careRecipientId: 'edith', ...session, returnScreen: 'VisitPage' };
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
  const store = open(client);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByRole('checkbox', { checked: true }) !== null).toBe(isTicked);
  expect(store.getState().errorStore).toHaveLength(isTicked ? 0 : 1);
});

test('whoever goes back with ticks that were not reported is asked first; a report leads back at once', () => {
  const store = open('edith');
  const isOpen = () => navigationRef.getCurrentRoute()?.name === 'TaskSession';
  fireEvent.press(screen.getByRole('checkbox'));
  act(() => navigationRef.goBack());
  expect([isOpen(), store.getState().popup.displayGenericPopup]).toEqual([true, true]);
  fireEvent.press(screen.getByText('Finish tasks'));
  expect(isOpen()).toBe(false);
});

test.each([
  ['meanwhile', '07:42'],
  ['while the phone was in a pocket, which only learns of it now', '08:30'],
])('what a colleague has recorded %s is not overwritten without a question', async (_, time) => {
  const store = open('edith');
  const reported = jest.fn();
  fireEvent.press(screen.getByRole('checkbox'));
  const refused = { outcome: 'not_completed', outcome_recorded_at: '2026-05-12T07:41:00+01:00' } as const;
  const isLate = time === '08:30';
  if (!isLate) act(() => download(store, refused));
  setTime(`2026-05-12T${time}:00+01:00`);
  fireEvent.press(screen.getByText('Finish tasks'));
  if (isLate) await act(async () => download(store, refused));
  const { title, subtitle, onConfirm } = store.getState().popup;
  expect([title, subtitle]).toEqual([
    'Somebody else has recorded this task',
    expect.stringMatching(/^Help with washing\nNot Done, /),
  ]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('TaskSession');
  await act(async () => onConfirm(reported));
  expect(navigationRef.getCurrentRoute()?.name).toBe('VisitPage');
});

test('ticks of yesterday are reported only once the carer has been told the day', async () => {
  const store = open('edith');
  fireEvent.press(screen.getByRole('checkbox'));
  setTime('2026-05-13T07:40:00+01:00');
  store.dispatch(changeConnectionStatus({ status: false, type: 'none' }));
  fireEvent.press(screen.getByText('Finish tasks'));
  const { title, subtitle, onDismiss } = store.getState().popup;
  expect([title, subtitle]).toEqual(['This was planned for another day', 'Help with washing\nYesterday']);
  await act(async () => onDismiss(store.dispatch));
  expect(navigationRef.getCurrentRoute()?.name).toBe('TaskSession');
});
