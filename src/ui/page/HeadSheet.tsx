import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/ui/theme';

/** The white sheet that hangs from the top of a page. */
export const HeadSheet = ({ style, ...view }: ViewProps) => <View {...view} style={[styles.sheet, style]} />;

const styles = StyleSheet.create({
  sheet: {
    marginBottom: theme.space.med,
    paddingHorizontal: theme.space.med,
    paddingBottom: 18,
    backgroundColor: theme.colors.white,
    ...theme.hanging,
    boxShadow: theme.shadow,
    zIndex: 1,
  },
});
