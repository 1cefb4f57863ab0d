import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { navigationRef } from '@/navigation/navigationService';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { startVisit } from '@/state/visit/visitActions';
import { exampleTask } from '../../../test/basics/exampleTasks';
import { createTestStore } from '../../../test/createTestStore';
import TaskSession from './TaskSession';

const Stack = createNativeStackNavigator();
const NoScreen = () => null;

function open(client: string) {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'edith', firstname: 'Edith' }, { id: 'george' }]));
  store.dispatch(startVisit(client, 'me', 'v1', null));
  const tasks = [exampleTask({ care_recipient_id: 'edith' })];
  const params = { careRecipientId: 'edith', sessionName: 'MORNING', tasks, returnScreen: 'VisitPage' };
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
