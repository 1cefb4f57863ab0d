import { StyleSheet } from 'react-native';
import { Heading } from './Heading';
import { theme } from './theme';

/** Above the cards of a list that belong together. */
export const ListHeading = ({ children }: { children: string }) => (
  <Heading style={styles.heading}>{children}</Heading>
);

const styles = StyleSheet.create({
  heading: { marginTop: theme.space.sm, marginBottom: theme.space.xs, marginHorizontal: 18 },
});
