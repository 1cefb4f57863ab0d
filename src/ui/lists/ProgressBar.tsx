/*
 * Draws a horizontal bar filled to a fraction of its width, and reports the same percentage to
 * screen readers when it has a label.
 */
import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { resolveColour, theme, type Colour } from '@/ui/theme';

export interface ProgressBarProps extends KitProps {
  /** From 0 to 1. */
  fraction: number;
  color?: Colour;
}

/** Hidden from screen readers where a text beside it says the same, and it has no label. */
export function ProgressBar({
  fraction,
  color = 'darkTeal',
  accessibilityLabel,
  testID,
  style,
}: ProgressBarProps) {
  // Clamped before it is rounded, so the filled part never leaves the bar: 1.2 gives 100, -0.5
  // gives 0 and 0.456 gives 46.
  const percent = Math.round(Math.min(Math.max(fraction, 0), 1) * 100);
  return (
    <View
      testID={testID}
      accessible={!!accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      aria-label={accessibilityLabel}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.bar, style]}
    >
      <View style={[styles.done, { width: `${percent}%`, backgroundColor: resolveColour(color) }]} />
    </View>
  );
}

/**
 * The bar clips its content, so even a very narrow filled part keeps within the rounded ends.
 */
const styles = StyleSheet.create({
  bar: {
    height: 8,
    overflow: 'hidden',
    backgroundColor: theme.colors.lightPurple,
    borderRadius: theme.radii.full,
  },
  done: { height: '100%', borderRadius: theme.radii.full },
});
