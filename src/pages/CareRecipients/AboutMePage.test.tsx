import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import { changeConnectionStatus } from '@/state/app/appActions';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { loginSuccess } from '@/state/user/userActions';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { createTestStore } from '../../../test/createTestStore';
import AboutMe from './AboutMePage';
import { SectionKeys } from './aboutMe';

jest.mock('./MedicalHistory', () => ({ MedicalHistory: () => null }));

const Stack = createNativeStackNavigator();

function open(careRecipient: CareRecipientRecord, permissions: string[] = []) {
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions } }));
  store.dispatch(changeConnectionStatus({ status: true, type: 'wifi' }));
  store.dispatch(getResidentsListSuccess([careRecipient]));
  const params = { careRecipientId: careRecipient.id, sectionToOpen: SectionKeys.CLINICAL_DETAILS };
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="AboutMe" component={AboutMe} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

test('an allergy that becomes known shows at once, also on an open page', async () => {
  const careRecipient = { id: 'ivy', firstname: 'Ivy', allergies: 'None known' };
  const store = open(careRecipient);
  expect(screen.getByText('None known')).toBeOnTheScreen();
  const newest = { ...careRecipient, allergies: 'Latex' };
  await act(async () => void store.dispatch(getResidentsListSuccess([newest])));
  expect(screen.getByText('Latex')).toBeOnTheScreen();
});

test('the family is asked for only where the carer may see it', () => {
  const { VIEW_KEY_CONTACTS_IN_APPLICATION } = RecipientPermissionTemplate;
  const isAsked = (...permissions: string[]) =>
    'ivy' in open({ id: 'ivy' }, permissions).getState().familyMembers;
  expect(isAsked()).toBe(false);
  expect(isAsked(composePermission(VIEW_KEY_CONTACTS_IN_APPLICATION, 'ivy'))).toBe(true);
});
