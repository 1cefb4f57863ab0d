import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/i18n/i18n';
import { reportError } from '@/state/errorStore/errorStoreActions';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { createTestStore } from '../../../test/createTestStore';
import { SnackbarWrapper } from './SnackbarWrapper';

test('a press closes a message, however often it was reported, and leaves the others', () => {
  jest.useFakeTimers();
  const store = createTestStore();
  render(
    <Provider store={store}>
      <SnackbarWrapper>{null}</SnackbarWrapper>
    </Provider>,
  );
  const report = (message: string) => store.dispatch(reportError(new Error(), { message }));
  act(() => {
    ['Not loaded', 'Not loaded', 'Not saved'].forEach(report);
    store.dispatch(showSnackbar({ message: 'An alert has been raised.' }));
    jest.advanceTimersByTime(1500);
  });
  const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  fireEvent.press(screen.getByText('Not loaded'));
  expect(shown()).toEqual(['Not saved', 'An alert has been raised.']);
  fireEvent.press(screen.getByText('An alert has been raised.'));
  expect(shown()).toEqual(['Not saved']);
  jest.useRealTimers();
});
