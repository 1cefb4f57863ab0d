/*
 * Renders a title, a large number and two plain fields as on Android, and checks that each field
 * is tied to a text that names it. The tie is an id: the field's `accessibilityLabelledBy` has to
 * equal the `nativeID` of the label's text.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { PageTitle } from '@/ui/text/PageTitle';
import { LargeNumberField } from './LargeNumberField';
import { TextInput } from './TextInput';

test('on Android a text of its own names a field, and a title can take the focus', () => {
  // Has to come before `render`, because `NamedTextInput` looks at the platform each time it
  // renders.
  jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <>
      <PageTitle>Blood pressure</PageTitle>
      <LargeNumberField
        aria-label="Systolic blood pressure"
        value="120"
        onChangeText={jest.fn()}
        keyboardType="number"
      />
      <TextInput placeholder="Add your notes here" />
      <TextInput aria-label="What happened?" placeholder="Write it down" />
    </>,
  );
  const nameOf = (field: ReturnType<typeof screen.getByText>) => field.props.accessibilityLabelledBy;
  // The label may count as hidden from accessibility, and the query would then pass over it
  // without this option.
  const idOf = (text: string) =>
    screen.getByText(text, { includeHiddenElements: true }).props.nativeID as string;
  expect(nameOf(screen.getByDisplayValue('120'))).toBe(idOf('Systolic blood pressure'));
  // With no label given, the placeholder has to serve as the name.
  expect(nameOf(screen.getByPlaceholderText('Add your notes here'))).toBe(idOf('Add your notes here'));
  // Where there are both, the label wins over the placeholder.
  expect(nameOf(screen.getByPlaceholderText('Write it down'))).toBe(idOf('What happened?'));
  expect(screen.getByText('Blood pressure')).toHaveProp('accessible', true);
});
