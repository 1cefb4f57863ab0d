import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** A reading stands in the middle of what the question leaves free. */
export const ReadingSpace = ({ children }: { children: ReactNode }) => (
  <View style={styles.space}>{children}</View>
);

const styles = StyleSheet.create({
  space: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: theme.space.lg,
    paddingVertical: theme.space.xs,
  },
});
