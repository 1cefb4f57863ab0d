/*
 * Checks what the message layer shows, when it shows it and where it stands. Messages enter
 * through the store as reported errors or as the one snackbar, and leave when pressed. The last
 * test replaces the native measuring, because the place of a message is worked out from where the
 * app and its buttons lie in the window.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import '@/i18n/i18n';
import { reportError } from '@/state/errorStore/errorStoreActions';
import { hidePasscodeScreen, showPasscodeScreen } from '@/state/passcode/passcodeActions';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { Button } from '@/ui/buttons/Button';
import { theme } from '@/ui/theme';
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
    // Two reports with one text are drawn as one message that stands for both identifiers, so a
    // single press has to dismiss both.
    ['Not loaded', 'Not loaded', 'Not saved'].forEach(report);
    store.dispatch(showSnackbar({ message: 'An alert has been raised.' }));
    jest.advanceTimersByTime(1500);
  });
  // The pattern matches any text that isn't empty, so this lists all that is on screen, in drawing
  // order: errors first, the snackbar last.
  const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  fireEvent.press(screen.getByText('Not loaded'));
  expect(shown()).toEqual(['Not saved', 'An alert has been raised.']);
  fireEvent.press(screen.getByText('An alert has been raised.'));
  expect(shown()).toEqual(['Not saved']);
  jest.useRealTimers();
});

test('what went wrong in the app waits for the passcode: it may name a client', async () => {
  const store = createTestStore();
  // The passcode is up before the first render, so the message can't flash past. The report stays
  // in the store meanwhile and appears when the passcode goes, without being reported again.
  store.dispatch(showPasscodeScreen());
  store.dispatch(reportError(new Error(), { message: "Ivy's family" }));
  render(
    <Provider store={store}>
      <SnackbarWrapper>{null}</SnackbarWrapper>
    </Provider>,
  );
  expect(screen.queryByText(/Ivy/)).toBeNull();
  await act(async () => void store.dispatch(hidePasscodeScreen()));
  expect(screen.getByText(/Ivy/)).toBeTruthy();
});

test('a message stands above a button, also on a phone that measures from below its status bar', async () => {
  const statusBar = 40;
  const places: Record<string, [top: number, height: number]> = { submit: [700, 60] };
  const methods = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods').default;
  // A plain function and not an arrow, since the measured component comes in as "this".
  methods.measureInWindow.mockImplementation(function (
    this: { props: { testID?: string } },
    tell: (x: number, y: number, width: number, height: number) => void,
  ) {
    // Components without a listed testID, the app's own view among them, count as the whole
    // window, 800 high.
    const [top, height] = places[this.props.testID ?? ''] ?? [0, 800];
    // Every top is shifted alike: the button is told as 660 and the app as -40. The app then ends
    // at 760, and 760 - 660 is the same 100 as 800 - 700, so the shift cancels out as long as both
    // are measured the same way.
    tell(0, top - statusBar, 400, height);
  });
  const store = createTestStore();
  store.dispatch(showSnackbar({ message: 'Not sent yet' }));
  render(
    <Provider store={store}>
      <SnackbarWrapper>
        <Button primary testID="submit" text="Submit" clickHandler={() => undefined} />
      </SnackbarWrapper>
    </Provider>,
  );
  // Lets pending updates settle, so that the style read below is the one after measuring.
  await act(async () => undefined);
  const app = screen.toJSON() as ReactTestRendererJSON;
  // The messages are drawn after the app's children, which makes them the last child of the outer
  // view.
  const messages = app.children?.at(-1) as ReactTestRendererJSON;
  expect(StyleSheet.flatten(messages.props.style).bottom).toBe(800 - 700 + theme.space.xs);
});
