import { ThemedText, type ThemedTextProps } from './ThemedText';

interface Props {
  testID?: string;
  /** That of the text before it. */
  fontSize?: ThemedTextProps['fontSize'];
}

/** Stands after the label of a required field or question, on the line of its last word. */
export function Asterisk({ testID, fontSize }: Props) {
  return (
    <ThemedText color="red" fontSize={fontSize} testID={testID}>
      {'\u00A0*'}
    </ThemedText>
  );
}
