import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/ui/theme';

interface Props {
  left?: ReactNode;
  title?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One header for phones and browser. It stands below the strip under the system's bar. */
export function HeaderBar({ left, title, right, style }: Props) {
  const { width } = useWindowDimensions();
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);
  return (
    <View style={[styles.header, style]}>
      <Side width={leftWidth} onWidth={setLeftWidth}>
        {left}
      </Side>
      <View style={styles.title}>{title}</View>
      {/* A long text in large type wraps before it leaves the screen. */}
      <Side
        width={rightWidth}
        onWidth={setRightWidth}
        maxWidth={width - leftWidth - 4 * space}
        style={styles.right}
      >
        {right}
      </Side>
    </View>
  );
}

interface SideProps {
  /** That of its controls. */
  width: number;
  onWidth(width: number): void;
  maxWidth?: number;
  style?: ViewStyle;
  children: ReactNode;
}

/** Both sides share what the title leaves, so that it stands in the middle; it never covers their controls. */
const Side = ({ width, onWidth, maxWidth, style, children }: SideProps) => (
  <View style={[styles.side, { minWidth: width }, style]}>
    <View
      style={[styles.controls, { maxWidth }]}
      onLayout={({ nativeEvent }) => onWidth(Math.ceil(nativeEvent.layout.width))}
    >
      {children}
    </View>
  </View>
);

/** Between the three parts, and at both ends. */
const space = theme.space.xs;

const styles = StyleSheet.create({
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space,
    paddingHorizontal: space,
    backgroundColor: theme.colors.white,
  },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  controls: { flexDirection: 'row', flexShrink: 0 },
  title: { flexShrink: 1 },
});
