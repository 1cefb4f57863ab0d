import { ThemedText, type ThemedTextProps } from './ThemedText';

/** Names what follows on a page. */
export const Heading = (props: ThemedTextProps) => (
  <ThemedText role="heading" fontSize="h4" fontWeight="bold" {...props} />
);
