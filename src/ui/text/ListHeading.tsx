import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';
import { Heading } from './Heading';

interface Props {
  children: string;
  /** Read out when it changes: what a search has found, while the focus is still in its field. */
  isNews?: boolean;
}

/** Above the cards of a list that belong together. */
export function ListHeading({ children, isNews = false }: Props) {
  useAnnouncement(isNews ? children : undefined);
  return (
    <Heading aria-live={isNews ? 'polite' : undefined} style={styles.heading}>
      {children}
    </Heading>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: theme.space.sm, marginBottom: theme.space.xs, marginHorizontal: 18 },
});
