/*
 * Runs the snackbar saga on a test phone with a faked clock and checks when a message disappears.
 */
import { TestPhone } from '../../../test/TestPhone';
import { showSnackbar } from './snackbarActions';
import { snackbarSaga } from './snackbarSaga';

afterEach(() => jest.useRealTimers());

test('a message that follows another stays for its own four seconds', async () => {
  const phone = await TestPhone.start(snackbarSaga);
  jest.useFakeTimers();
  phone.dispatch(showSnackbar({ message: 'first' }));
  await jest.advanceTimersByTimeAsync(2500);
  phone.dispatch(showSnackbar({ message: 'second' }));
  // The first message's four seconds would end 1500 ms into this step, so a timer left running
  // would show here.
  await jest.advanceTimersByTimeAsync(3999);
  expect(phone.state.snackbar?.message).toBe('second');
  await jest.advanceTimersByTimeAsync(1);
  expect(phone.state.snackbar).toBeNull();
});

test('a message goes though the clock was set back', async () => {
  const phone = await TestPhone.start(snackbarSaga);
  jest.useFakeTimers();
  phone.dispatch(showSnackbar({ message: 'first' }));
  // At the dismissal the message's age is then -3,596,000 ms, which the reducer takes without its
  // sign.
  jest.setSystemTime(Date.now() - 3_600_000);
  await jest.advanceTimersByTimeAsync(4000);
  expect(phone.state.snackbar).toBeNull();
});
