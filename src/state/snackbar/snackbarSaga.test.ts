import { TestPhone } from '../../../test/TestPhone';
import { showSnackbar } from './snackbarActions';
import { snackbarSaga } from './snackbarSaga';

afterEach(() => jest.useRealTimers());

test.each([
  [2500, 4000],
  [3500, 7500],
])('a message shown %i ms after another goes at %i ms', async (shownAt, goneAt) => {
  const phone = await TestPhone.start(snackbarSaga);
  jest.useFakeTimers();
  phone.dispatch(showSnackbar({ message: 'first' }));
  await jest.advanceTimersByTimeAsync(shownAt);
  phone.dispatch(showSnackbar({ message: 'second' }));
  await jest.advanceTimersByTimeAsync(goneAt - shownAt - 1);
  expect(phone.state.snackbar?.message).toBe('second');
  await jest.advanceTimersByTimeAsync(1);
  expect(phone.state.snackbar).toBeNull();
});

test('a message goes though the clock was set back', async () => {
  const phone = await TestPhone.start(snackbarSaga);
  jest.useFakeTimers();
  phone.dispatch(showSnackbar({ message: 'first' }));
  jest.setSystemTime(Date.now() - 3_600_000);
  await jest.advanceTimersByTimeAsync(4000);
  expect(phone.state.snackbar).toBeNull();
});
