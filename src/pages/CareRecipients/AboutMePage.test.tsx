import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { createTestStore } from '../../../test/createTestStore';
import AboutMe from './AboutMePage';
import { SectionKeys } from './aboutMe';

jest.mock('./MedicalHistory', () => ({ MedicalHistory: () => null }));

const Stack = createNativeStackNavigator();

test('an allergy that becomes known shows at once, also on an open page', async () => {
  const store = createTestStore();
  const careRecipient = { id: 'ivy', firstname: 'Ivy', allergies: 'None known' };
  const params = { careRecipient, sectionToOpen: SectionKeys.CLINICAL_DETAILS };
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="AboutMe" component={AboutMe} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getByText('None known')).toBeOnTheScreen();
  const newest = { ...careRecipient, allergies: 'Latex' };
  await act(async () => void store.dispatch(getResidentsListSuccess([newest])));
  expect(screen.getByText('Latex')).toBeOnTheScreen();
});
