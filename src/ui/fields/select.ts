import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

export const select = (field: RefObject<TextInput | null>, start: number, end: number) =>
  field.current?.setSelection(start, end);

/** A phone selects by itself when the field is entered, so that no key comes first. */
export const selectTextOnFocus = true;
export const tapEvent = 'onPress';
