/*
 * Draws a single fact for a logged-in user and checks what a press hands to the phone. The country
 * in that user's identity decides how a number is completed, so each case logs in to a store of
 * its own before drawing.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { loginSuccess } from '@/state/user/userActions';
import { createTestStore } from '../../../test/createTestStore';
import type { Fact } from './clientFacts';
import { Facts } from './FactList';

/**
 * Stands in for the real call, so nothing is opened. All cases share it, which is why each clears
 * its calls first.
 */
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

// In Germany "030 901820" loses its leading 0 and gains +49, while the short "116 117" gets no
// country code. The same "030 901820" yields no link in Britain.
test.each([
  ['GB', '+4407400 123456', '+447400123456'],
  ['GB', '+44 (0)20 7946 0018', '+442079460018'],
  ['DE', '030 901820', '+4930901820'],
  ['DE', '116 117', '116117'],
  ['GB', '030 901820', undefined],
])('for an agency in %s, %s is dialled as %s', async (country, text, dialled) => {
  opened.mockClear();
  show(country, { text, kind: 'phone' });
  if (!dialled) {
    await waitFor(() => expect(screen.queryByRole('link')).toBeNull());
    return;
  }
  fireEvent.press(await waitFor(() => screen.getByRole('link')));
  await waitFor(() => expect(opened.mock.calls).toEqual([[`tel:${dialled}`]]));
});

test('without an address and a position there is no way to a map', () => {
  show('GB', { text: '', kind: 'address' });
  expect(screen.getByText('-')).toBeTruthy();
  expect(screen.queryByRole('link')).toBeNull();
});
