import { View } from 'react-native';
import type { KeyboardSpaceProps } from './KeyboardSpace';

/** A browser makes room for the keyboard by itself. */
export function KeyboardSpace({ alreadyFree: _, ...rest }: KeyboardSpaceProps) {
  return <View {...rest} />;
}
