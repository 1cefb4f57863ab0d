/*
 * Checks when a message about a changed rota offers the way to the visits, by drawing Message over
 * a store filled through the login and residents actions.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AgencyPermissions, composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { loginSuccess } from '@/state/user/userActions';
import { createTestStore } from '../../../test/createTestStore';
import { Message } from './Message';

const { VISITS_LIST } = AgencyPermissions;
const family = composePermission(RecipientPermissionTemplate.CARE_CIRCLE_APP_VIEW, 'ann');
const message = {
  communication_id: 'm1',
  agency_id: 'a1',
  type: 'rota',
  message: '',
  created_by: 'office',
  created_at: '2026-05-12T08:00:00Z',
  read_by: {},
  notification_sent: true,
  update_from: '2026-05-14T08:00:00Z',
};

// The button needs the permission for the visits list, and a family permission takes it away again
// even beside that one.
test.each([
  [true, [VISITS_LIST]],
  [false, []],
  [false, [VISITS_LIST, family]],
])('a changed rota leads to the visits: %s with %j', (isOffered, permissions) => {
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions } }));
  // The resident has the id that the family permission names, so the third case is about somebody
  // in the list.
  store.dispatch(getResidentsListSuccess([{ id: 'ann' }]));
  render(
    <Provider store={store}>
      <Message message={message} me="me" timezone="Europe/London" />
    </Provider>,
  );
  // queryByText gives null where getByText would throw, so absence can be compared too.
  expect(!!screen.queryByText('View rota')).toBe(isOffered);
});
