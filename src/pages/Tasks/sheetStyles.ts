/*
 * Spacing for the content of a sheet, with paddings from the theme.
 */
import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';

export const sheetStyles = StyleSheet.create({
  content: {
    gap: 14,
    paddingHorizontal: theme.space.med,
    paddingTop: theme.space.xs,
    paddingBottom: theme.space.lg,
  },
});
