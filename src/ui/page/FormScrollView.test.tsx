/*
 * Drives the form's scroll view with a fake focused field that is taller than the view, then moves
 * the caret and looks at the scroll calls. The field is 900 high in a view of 400, so the caret's
 * line counts instead of the whole field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, TextInput } from 'react-native';
import { useFocusedInputHandler } from 'react-native-keyboard-controller';
import { FormScrollView } from './FormScrollView';

test('a long note is scrolled along with the line being written, and stays where it is read', async () => {
  const fieldTop = 200;
  // The tag must equal the `target` sent below, or the caret is not taken as belonging to this
  // field.
  const note = {
    __nativeTag: 7,
    measureLayout: (_content: unknown, tell: (...place: number[]) => void) => tell(0, fieldTop, 360, 900),
  };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(note as never);
  const scrollTo = jest.spyOn(
    ScrollView.prototype as unknown as { scrollTo(place: object): void },
    'scrollTo',
  );
  render(<FormScrollView testID="form">{null}</FormScrollView>);
  const view = screen.getByTestId('form');
  fireEvent(view, 'layout', { nativeEvent: { layout: { height: 400 } } });

  const write = async (line: number) => {
    // The handler is read from the latest render's call to the mocked hook.
    const [{ onSelectionChange }] = jest.mocked(useFocusedInputHandler).mock.lastCall!;
    const selection = { start: { y: line * 24 }, end: { y: (line + 1) * 24 } };
    await act(async () => onSelectionChange?.({ target: 7, selection } as never));
  };
  await write(30);
  const [{ y }] = scrollTo.mock.lastCall as [{ y: number }];
  const lineEnd = fieldTop + 31 * 24;
  expect([y <= lineEnd - 24, y + 400 >= lineEnd]).toEqual([true, true]);

  scrollTo.mockClear();
  fireEvent.scroll(view, { nativeEvent: { contentOffset: { y } } });
  await write(29);
  expect(scrollTo).not.toHaveBeenCalled();
});
