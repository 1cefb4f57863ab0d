/*
 * Renders a form with one field and two submit buttons, to check when a submission goes through.
 * The field carries a limit of its own, so the form can be refused without its owner taking part.
 * What each `submit()` resolves to is gathered in a list outside the components, because a button
 * has nowhere to return it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useController } from 'react-hook-form';
import { Pressable, Text, TextInput } from 'react-native';
import { Form, useSubmission } from './Form';

function Weight() {
  const { field, fieldState } = useController({
    name: 'kg',
    rules: { max: { value: 500, message: 'Too much' } },
  });
  return (
    <>
      <TextInput testID="kg" value={field.value} onChangeText={field.onChange} />
      <Text>{fieldState.error?.message}</Text>
    </>
  );
}

const answers: boolean[] = [];
function Submit() {
  const { submit } = useSubmission();
  return <Pressable testID="submit" onPress={() => void submit().then((isNew) => answers.push(isNew))} />;
}

test('a field can refuse its value; of several presses one counts', async () => {
  const onSubmit = jest.fn();
  render(
    <Form initialValues={{ kg: '725' }} onSubmit={onSubmit}>
      <Weight />
      <Submit />
      <Submit />
    </Form>,
  );
  // Both buttons are pressed within one `act`, so the second press comes while the first
  // submission is still pending.
  const press = () =>
    act(async () => screen.getAllByTestId('submit').forEach((button) => fireEvent.press(button)));
  await press();
  expect(screen.getByText('Too much')).toBeTruthy();
  // The first press fails the rule, as 725 is above 500, and the second finds the form closed.
  // `splice(0)` also empties the list for the presses below.
  expect(answers.splice(0)).toEqual([false, false]);

  fireEvent.changeText(screen.getByTestId('kg'), '72.5');
  await press();
  await press();
  expect(onSubmit.mock.calls).toEqual([[{ kg: '72.5' }]]);
  // Sorting puts false before true, so it doesn't matter which of the four presses was accepted.
  // `onSubmit` returns undefined, which is not false, so the form stays closed for the second
  // round.
  expect(answers.toSorted()).toEqual([false, false, false, true]);
});
