import { StyleSheet } from 'react-native';
import { theme } from './theme';
import { ThemedText } from './ThemedText';

/** Above the cards of a list that belong together. */
export const ListHeading = ({ children }: { children: string }) => (
  <ThemedText role="heading" fontSize="h4" fontWeight="bold" color={theme.neutral[5]} style={styles.heading}>
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  heading: { marginTop: theme.space.sm, marginBottom: theme.space.xs, marginHorizontal: 18 },
});
