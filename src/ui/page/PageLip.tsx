import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** Half of it lies under the header, so that the corners are as round as those of a heading. */
export const PageLip = () => <View style={styles.lip} />;

const styles = StyleSheet.create({
  lip: {
    height: theme.radii.sheet,
    marginTop: -theme.radii.sheet / 2,
    backgroundColor: theme.colors.white,
    ...theme.hanging,
    boxShadow: theme.shadow,
    pointerEvents: 'none',
    zIndex: 1,
  },
});
