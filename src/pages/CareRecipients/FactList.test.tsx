import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { loginSuccess } from '@/state/user/userActions';
import { createTestStore } from '../../../test/createTestStore';
import type { Fact } from './clientFacts';
import { Facts } from './FactList';

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

function show(agency_country: string, fact: Fact) {
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me', agency_country }, permissions: [] } }));
  render(
    <Provider store={store}>
      <Facts facts={[fact]} />
    </Provider>,
  );
}

test('a number is dialled as in the country of the agency', async () => {
  const surgery: Fact = { text: '030 901820', kind: 'phone' };
  show('DE', surgery);
  fireEvent.press(await waitFor(() => screen.getByRole('link')));
  expect(opened).toHaveBeenLastCalledWith('tel:030901820');
  show('GB', surgery);
  await waitFor(() => expect(screen.queryByRole('link')).toBeNull());
});

test('without an address and a position there is no way to a map', () => {
  show('GB', { text: '', kind: 'address' });
  expect(screen.getByText('-')).toBeTruthy();
  expect(screen.queryByRole('link')).toBeNull();
});
