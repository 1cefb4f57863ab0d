import type { TextInput } from 'react-native';

export const selectAll = (field: TextInput, length: number) => field.setSelection(0, length);

/** A phone selects by itself when the field is entered, so that no key comes first. */
export const selectTextOnFocus = true;
export const tapEvent = 'onPress';
