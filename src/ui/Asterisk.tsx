import { ThemedText } from './ThemedText';

/** Stands after the label of a required field or question. */
export function Asterisk({ testID }: { testID?: string }) {
  return (
    <ThemedText color="red" testID={testID}>
      {' *'}
    </ThemedText>
  );
}
