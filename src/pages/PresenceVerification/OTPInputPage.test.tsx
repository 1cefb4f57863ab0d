/*
 * Runs the one-time password page in a real store and navigator and types codes as a carer would.
 * The visit's checkIn event in the store is the proof of what was accepted. Time is faked
 * throughout, so the codes made here and the check in the page see the same clock. Where the phone
 * is to be online, the request of apiClient is replaced before the connection status changes.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Secret, TOTP } from 'otpauth';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { apiClient } from '@/services/requests/apiClient';
import { changeConnectionStatus } from '@/state/app/appActions';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { startVisit } from '@/state/visit/visitActions';
import { createTestStore } from '../../../test/createTestStore';
import OTPPresenceVerification from './OTPPresenceVerification';

const secret = 'KVKFKRCPNZQUYMLX';
/**
 * The ids must equal those that open() puts into the store, or the page would find no active visit
 * and render nothing.
 */
const params = { verificationType: 'check_in', careRecipientId: 'ivy', visitId: 'v1' };
const Stack = createNativeStackNavigator();

/**
 * The order counts: the client with its device is stored first, then the visit to that client is
 * started, and only then is the page rendered.
 */
function open() {
  const store = createTestStore();
  store.dispatch(getResidentsListSuccess([{ id: 'ivy', otp_device: { id: 'hall', secret } }]));
  store.dispatch(startVisit('ivy', 'mara', 'v1', null));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="OTPPresenceVerification"
            component={OTPPresenceVerification as never}
            initialParams={params}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The 300 ms are the time that a wrong code stays visible in the page. Without the advance the
  // field would still hold it at the next entry.
  const type = (code: string) => {
    fireEvent.changeText(screen.getByLabelText('One time password'), code);
    act(() => jest.advanceTimersByTime(300));
  };
  return { store, type };
}

// Jest's fake timers hold Date still as well, so a code cannot expire between being made and being
// typed.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** One that the device shows at no time near now. */
const wrongCode = () => {
  // The codes of the current 30-second step and of the one before and after, since the page
  // accepts a code for more than one possible time.
  const near = [-1, 0, 1].map((step) =>
    TOTP.generate({ secret: Secret.fromBase32(secret), timestamp: Date.now() + step * 30_000 }),
  );
  // At most three codes are near and four are on offer, so one is always found.
  return ['111111', '222222', '333333', '444444'].find((code) => !near.includes(code))!;
};

it("takes the code of the client's device, also after a wrong one", () => {
  const { store, type } = open();
  expect(screen.getByText(/device in the client's home/)).toBeOnTheScreen();
  type(wrongCode());
  expect(screen.getByText('Incorrect code. 2 attempts left')).toBeOnTheScreen();
  // A wrong code with attempts left must not record anything yet.
  expect(store.getState().visit.checkIn).toBeUndefined();
  expect(screen.getByLabelText('One time password')).toHaveDisplayValue('');

  const code = TOTP.generate({ secret: Secret.fromBase32(secret) });
  type(code);
  expect(store.getState().visit.checkIn?.event).toMatchObject({ otp_verified: true, otp_code: code });
});

test('three codes may be tried: while the phone looks whether the last one is new, it takes no other', async () => {
  const { store, type } = open();
  // Filled by the promise below as soon as that is created, so the test decides when the request
  // ends. All requests share this promise, and one call of answer settles them all.
  let answer = (_: unknown) => {};
  jest.spyOn(apiClient, 'request').mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
  store.dispatch(changeConnectionStatus({ status: true, type: 'wifi' }));
  const code = wrongCode();
  // The attempts left go 2, 1, 0 and the third code starts the final check. The spinner then
  // replaces the field.
  for (let count = 0; count < 3; count++) type(code);
  expect(screen.getByLabelText('Loading...')).toBeOnTheScreen();
  expect(screen.queryByLabelText('One time password')).toBeNull();
  expect(store.getState().visit.checkIn).toBeUndefined();
  // An answer without a client brings no new secret, so the last code stays wrong and is recorded
  // with its reason.
  answer(undefined);
  // The async variant also lets waiting promises go on, which the page needs between the answer
  // and its event.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(store.getState().visit.checkIn?.event).toMatchObject({
    otp_code: code,
    otp_not_verified_reason: 'incorrect_otp_code_entered',
  });
});

test('a device that the office has replaced counts with its first code', async () => {
  const { store, type } = open();
  const newSecret = 'JBSWY3DPEHPK3PXP';
  // A path that ends in /settings expects a list; any other request gets the client with the new
  // device.
  jest.spyOn(apiClient, 'request').mockImplementation(async (path) => {
    const client = { id: 'ivy', otp_device: { id: 'new', secret: newSecret } };
    return (path.endsWith('/settings') ? [] : client) as never;
  });
  store.dispatch(changeConnectionStatus({ status: true, type: 'wifi' }));
  // The store still holds the old secret at this moment, so the code fails at first and passes
  // only after the client has been fetched.
  const code = TOTP.generate({ secret: Secret.fromBase32(newSecret) });
  type(code);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(store.getState().visit.checkIn?.event).toMatchObject({ otp_verified: true, otp_code: code });
});
