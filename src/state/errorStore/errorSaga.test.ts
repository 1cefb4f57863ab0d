/*
 * Runs the error saga on a test phone under a fake clock, to check how long reports stay in the
 * store and what takes them away early.
 */
import { TestPhone } from '../../../test/TestPhone';
import { loginWithPassword } from '../user/userActions';
import { errorSaga } from './errorSaga';
import { reportError } from './errorStoreActions';

afterEach(() => jest.useRealTimers());

test('each report is shown for ten seconds; only texts for the carer as they stand', async () => {
  const phone = await TestPhone.start(errorSaga);
  jest.useFakeTimers();
  phone.dispatch(reportError(new Error('Could not be sent.'), { skipCapture: true }));
  await jest.advanceTimersByTimeAsync(4000);
  // Without skipCapture or a message of its own, the report is listed but its text is withheld.
  phone.dispatch(reportError(new Error('x is no list')));
  const shown = () => phone.state.errorStore.map(({ message }) => message);
  expect(shown()).toEqual(['Could not be sent.', undefined]);
  // At 10 seconds the first report goes; the second, made at 4 seconds, stays until 14.
  await jest.advanceTimersByTimeAsync(6000);
  expect(shown()).toEqual([undefined]);
  await jest.advanceTimersByTimeAsync(4000);
  expect(shown()).toEqual([]);
});

test('another code takes the message about the last one away', async () => {
  const phone = await TestPhone.start(errorSaga);
  jest.useFakeTimers();
  phone.dispatch(reportError(new Error('Please check your code.'), { skipCapture: true }));
  phone.dispatch(loginWithPassword('123456'));
  expect(phone.state.errorStore).toEqual([]);
});
