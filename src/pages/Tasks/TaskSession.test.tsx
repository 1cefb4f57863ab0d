import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { startVisit } from '@/state/visit/visitActions';
import { exampleTask } from '../../../test/basics/exampleTasks';
import { createTestStore } from '../../../test/createTestStore';
import TaskSession from './TaskSession';

const Stack = createNativeStackNavigator();

test.each([
  ['edith', true],
  ['george', false],
])("Edith's tasks can be ticked in her own visit alone: in that of %s %s", (client, isTicked) => {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'edith', firstname: 'Edith' }, { id: 'george' }]));
  store.dispatch(startVisit(client, 'me', 'v1', null));
  const tasks = [exampleTask({ care_recipient_id: 'edith' })];
  const params = { careRecipientId: 'edith', sessionName: 'MORNING', tasks, returnScreen: 'VisitPage' };
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="TaskSession" component={TaskSession} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByRole('checkbox', { checked: true }) !== null).toBe(isTicked);
  expect(store.getState().errorStore).toHaveLength(isTicked ? 0 : 1);
});
