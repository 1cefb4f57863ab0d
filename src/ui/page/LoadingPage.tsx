import { StyleSheet } from 'react-native';
import { EmptyState } from './EmptyState';

/** Fills a page while all of it loads. */
export const LoadingPage = ({ title }: { title: string }) => (
  <EmptyState loading title={title} style={styles.page} />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
