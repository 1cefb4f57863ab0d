/*
 * Draws the ring of a radio button, with a dot in it when checked. It holds no state and is hidden
 * from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** The picture in a radio row; the row carries role, state and press. */
export function RadioMark({ checked }: { checked: boolean }) {
  return (
    <View aria-hidden style={[styles.ring, checked && styles.checked]}>
      {checked ? <View style={styles.dot} /> : null}
    </View>
  );
}

/**
 * The dot is half as wide as the ring and centred, which leaves 5 between it and the ring's outer
 * edge on each side.
 */
const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.darkGray,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.full,
  },
  checked: { borderColor: theme.colors.darkTeal },
  dot: { width: 10, height: 10, backgroundColor: theme.colors.darkTeal, borderRadius: theme.radii.full },
});
