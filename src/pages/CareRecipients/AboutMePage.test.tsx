/*
 * Tests what a carer gets to see of a client, mostly by opening real pages on a test store. The
 * helper open prepares the store, renders a page inside navigation and returns the store, so that
 * a test can dispatch further changes and watch the open page follow. Contacts are rendered
 * directly, as they need no route. Permissions and feature flags enter through the same actions
 * that the app dispatches.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import { changeConnectionStatus } from '@/state/app/appActions';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { loginSuccess } from '@/state/user/userActions';
import type { FamilyMember } from '@/state/familyMembers/familyMembersTypes';
import { orvaneFlagsSucceeded } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsActions';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { createTestStore } from '../../../test/createTestStore';
import AboutMe from './AboutMePage';
import { SectionKeys } from './aboutMe';
import CareRecipientDetails from './CareRecipientDetails';
import { KeyContacts } from './KeyContacts';

jest.mock('./MedicalHistory', () => ({ MedicalHistory: () => null }));

/**
 * The pages read their client from the route, so they need a navigator around them and not just a
 * store.
 */
const Stack = createNativeStackNavigator();

/**
 * The defaults open the clinical details without any permission; a test names only what it is
 * about.
 */
function open(
  careRecipient: CareRecipientRecord,
  permissions: string[] = [],
  sectionToOpen: SectionKeys = SectionKeys.CLINICAL_DETAILS,
  page: ComponentType = AboutMe,
) {
  // A new store for each call, so that no client, flag or permission carries over from an earlier
  // one.
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions } }));
  store.dispatch(changeConnectionStatus({ status: true, type: 'wifi' }));
  // All of this is dispatched before rendering, so the page finds the login, the connection and
  // the client at its first render.
  store.dispatch(getResidentsListSuccess([careRecipient]));
  const params = { careRecipientId: careRecipient.id, sectionToOpen };
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="AboutMe" component={page} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Handed back for the dispatches that follow and for looking at the state itself.
  return store;
}

test('an allergy that becomes known shows at once, also on an open page', async () => {
  const careRecipient = { id: 'ivy', firstname: 'Ivy', allergies: 'None known' };
  const store = open(careRecipient);
  expect(screen.getByText('None known')).toBeOnTheScreen();
  // A new object, as a change made inside the old one could go unnoticed by selectors that compare
  // references.
  const newest = { ...careRecipient, allergies: 'Latex' };
  // act lets React finish rendering before the next expectation. The void keeps the result of
  // dispatch from being returned.
  await act(async () => void store.dispatch(getResidentsListSuccess([newest])));
  expect(screen.getByText('Latex')).toBeOnTheScreen();
});

// The same rule has to hold on two pages, so both run through one test. The first column only
// fills the name.
test.each([
  ['all that is known', AboutMe],
  ['the summary', CareRecipientDetails],
])("in %s a client's phone number shows only once the agency is known to allow it", async (_, page) => {
  const ivy = { id: 'ivy', contact_points: [{ system: 'phone', rank: 1, value: '020 7946 0000' }] };
  // No flags have been dispatched yet, and the number must stay hidden: not knowing counts as not
  // allowed.
  const store = open(ivy as CareRecipientRecord, [], SectionKeys.PERSONAL_DETAILS, page);
  expect(screen.queryByText(/7946/)).toBeNull();
  // Only an explicit false brings the number out. The page is not opened again, so it has to
  // follow the flag while it shows.
  await act(async () => void store.dispatch(orvaneFlagsSucceeded({ HIDE_RECIPIENT_PHONE_NUMBER: false })));
  expect(screen.getByText(/7946/)).toBeOnTheScreen();
});

test('whom the client wants to know of the care is said for each contact', () => {
  // The cast allows a contact with just the fields that matter here. The id doubles as the first
  // name, so that it can be found on the screen.
  const contact = (id: string, care_can_be_discussed: boolean) =>
    ({ id, firstname: id, relationship: { care_can_be_discussed } }) as FamilyMember;
  render(
    <Provider store={createTestStore()}>
      <KeyContacts recipientId="ivy" keyContacts={[contact('Ben', true), contact('Cleo', false)]} />
    </Provider>,
  );
  // The pattern is anchored and so matches whole texts alone. The matches come in the order of the
  // page, which ties each answer to the name before it: Ben to Yes and Cleo to No.
  expect(screen.getAllByText(/^(Ben|Cleo|Yes|No)$/).map(({ props }) => props.children)).toEqual([
    'Ben',
    'Yes',
    'Cleo',
    'No',
  ]);
});

test('the family is asked for only where the carer may see it', () => {
  const { VIEW_KEY_CONTACTS_IN_APPLICATION } = RecipientPermissionTemplate;
  // Looks at the state and not the screen: an entry under the client's id shows that the page has
  // asked for the family. Each call opens a page on its own store, so the second can't see what
  // the first left.
  const isAsked = (...permissions: string[]) =>
    'ivy' in open({ id: 'ivy' }, permissions).getState().familyMembers;
  // The permission is composed for this very client. Without it there must be no entry at all, not
  // merely an empty one.
  expect(isAsked()).toBe(false);
  expect(isAsked(composePermission(VIEW_KEY_CONTACTS_IN_APPLICATION, 'ivy'))).toBe(true);
});
