import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import type { ViewProps } from 'react-native';

export interface KeyboardSpaceProps extends ViewProps {
  /** Height at the bottom that the content leaves free anyway. */
  alreadyFree?: number;
}

/** Its content ends above the keyboard. */
export function KeyboardSpace({ alreadyFree = 0, ...rest }: KeyboardSpaceProps) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset
      keyboardVerticalOffset={-alreadyFree}
      {...rest}
    />
  );
}
