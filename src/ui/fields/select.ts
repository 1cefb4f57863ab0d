import type { TextInput } from 'react-native';

export const select = (field: TextInput, start: number, end: number) => field.setSelection(start, end);

/** A phone selects by itself when the field is entered, so that no key comes first. */
export const selectTextOnFocus = true;
export const tapEvent = 'onPress';
