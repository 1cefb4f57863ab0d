/*
 * Sets a heading and its entries beside a column for an icon, as one row of a report.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { Heading } from '@/ui/text/Heading';
import { theme } from '@/ui/theme';

/**
 * Without an icon the column stays empty but keeps its width, so titles with and without one line
 * up.
 */
interface Props {
  /** A line drawing. */
  icon?: string;
  title: string;
  children: ReactNode;
}

/** What was observed of one kind: drinks, mood. */
export const ReportSection = ({ icon, title, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      {icon ? <LineDrawing path={icon} size={theme.iconSizes.lg} colour={theme.colors.darkTeal} /> : null}
    </View>
    <View style={styles.content}>
      <Heading fontSize="h5" color="darkGray">
        {title}
      </Heading>
      {children}
    </View>
  </View>
);

/**
 * The content takes the width that the icon column leaves, so long texts wrap beside the icon and
 * not below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.sm },
  icon: { width: theme.iconSizes.lg },
  content: { flex: 1, gap: theme.space.sm },
});
