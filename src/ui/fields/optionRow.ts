import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';

/** A row that is chosen by a tap, alone or among others. */
export const optionRow = StyleSheet.create({
  row: {
    minHeight: theme.space.ctaHeight,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.sm,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightGray,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.card,
  },
  checked: { backgroundColor: theme.colors.lightestTeal, borderColor: theme.colors.darkTeal },
});
