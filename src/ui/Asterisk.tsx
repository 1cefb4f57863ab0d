import { ThemedText } from './ThemedText';

/** Stands after the label of a required field or question, on the line of its last word. */
export function Asterisk({ testID }: { testID?: string }) {
  return (
    <ThemedText color="red" testID={testID}>
      {'\u00A0*'}
    </ThemedText>
  );
}
