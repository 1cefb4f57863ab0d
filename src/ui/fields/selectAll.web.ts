import type { TextInput } from 'react-native';

export const selectAll = (field: TextInput) => (field as unknown as HTMLInputElement).select();

/** It would come too late, and take what has been typed by then. */
export const selectTextOnFocus = false;
export const tapEvent = 'onClick';
