import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/ui/theme';

interface Props {
  left?: ReactNode;
  title?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One header for phones and browser. It stands below the strip under the system's bar. */
export const HeaderBar = ({ left, title, right, style }: Props) => (
  <View style={[styles.header, style]}>
    <Side>{left}</Side>
    <View style={styles.title}>{title}</View>
    <Side style={styles.right}>{right}</Side>
  </View>
);

/** Both sides share what the title leaves, so that it stands in the middle; it never covers their controls. */
function Side({ children, style }: { children: ReactNode; style?: ViewStyle }) {
  const [minWidth, setMinWidth] = useState(0);
  return (
    <View style={[styles.side, { minWidth }, style]}>
      <View
        style={styles.controls}
        onLayout={({ nativeEvent }) => setMinWidth(Math.ceil(nativeEvent.layout.width))}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: theme.space.xs,
    backgroundColor: theme.colors.white,
  },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  controls: { flexDirection: 'row', flexShrink: 0 },
  title: { flexShrink: 1 },
});
