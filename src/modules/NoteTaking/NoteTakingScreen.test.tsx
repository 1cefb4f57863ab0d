/*
 * Renders the note screen inside a real `Form` and checks it through its submit button: the title
 * it shows, when it can be pressed and how often the form is handed in.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { Form } from '@/ui/fields/Form';
import { NoteTakingScreen } from './NoteTakingScreen';

const open = (
  required: boolean,
  submit: (values: { note?: string }) => unknown = () => undefined,
  onComplete?: () => void,
) =>
  render(
    <Form initialValues={{}} onSubmit={submit}>
      <NoteTakingScreen required={required} buttonTitle="Save" onComplete={onComplete} />
    </Form>,
  );
const write = (text: string) => fireEvent.changeText(screen.getByTestId('the note text input'), text);
/**
 * Submission finishes in promises, so the async `act` lets them settle before the expectations
 * run.
 */
const press = async () => {
  await act(async () => fireEvent.press(screen.getByTestId('the note submit button')));
};

// A single space counts as a note, because the button tests for an empty text without trimming it.
test.each([
  ['required', true, '', 'Save', false],
  ['required', true, ' ', 'Save', true],
  ['optional', false, '', 'Continue without notes', true],
  ['optional', false, 'Fine', 'Save', true],
])('a note that is %s (%s) and reads "%s": %s', (_, required, note, title, isEnabled) => {
  open(required);
  write(note);
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByTestId('the note submit button').props.accessibilityState?.disabled ?? false).toBe(
    !isEnabled,
  );
});

test('is handed in once, unless the form opens it again', async () => {
  // Only the first call resolves to `false`, which keeps the form open; the second returns
  // undefined and counts as accepted.
  const submit = jest.fn().mockResolvedValueOnce(false);
  const onComplete = jest.fn();
  open(true, submit, onComplete);
  write('Slept well');
  await press();
  expect(onComplete).not.toHaveBeenCalled();
  await press();
  // This third press comes after acceptance and must add neither a submission nor a completion.
  await press();
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(submit.mock.calls).toEqual([[{ note: 'Slept well' }], [{ note: 'Slept well' }]]);
});
