import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** A field that has the focus from the start is told of it before it can be reached. */
export const select = (field: RefObject<TextInput | null>, start: number, end: number) =>
  queueMicrotask(() => (field.current as unknown as HTMLInputElement | null)?.setSelectionRange(start, end));

/** It would come too late, and take what has been typed by then. */
export const selectTextOnFocus = false;
export const tapEvent = 'onClick';
