import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { TextInput, type TextInputProps } from '@/ui/fields/TextInput';

interface Props extends Omit<TextInputProps, 'value' | 'defaultValue'> {
  /** The form's field that it edits. */
  name?: string;
}

/** Keeps what is being typed as it was typed: it reads its field once. */
export function FormNoteInput({
  name = 'note',
  onChangeText,
  testID = 'form-note-input',
  ...settings
}: Props) {
  const { getValues, setValue } = useFormContext();
  const [initialText] = useState((): string => getValues(name) ?? '');
  return (
    <TextInput
      {...settings}
      testID={testID}
      defaultValue={initialText}
      onChangeText={(text) => {
        setValue(name, text);
        onChangeText?.(text);
      }}
    />
  );
}
