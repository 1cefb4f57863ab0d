import type { TextInput } from 'react-native';

export const select = (field: TextInput, start: number, end: number) =>
  (field as unknown as HTMLInputElement).setSelectionRange(start, end);

/** It would come too late, and take what has been typed by then. */
export const selectTextOnFocus = false;
export const tapEvent = 'onClick';
