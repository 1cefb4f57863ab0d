/*
 * Draws the way back as a chevron without a word, centred in a square of the theme's touch size.
 */
import { StyleSheet } from 'react-native';
import type { HeaderBackProps } from './HeaderBackButton';
import { iconPaths } from './iconPaths';
import { LineDrawing } from './LineDrawing';
import { resolveColour, theme } from './theme';
import { Touchable } from './Touchable';

export function HeaderBackChevron({ onPress, color = 'darkPurple', style, ...rest }: HeaderBackProps) {
  // The test id and the label are defaults that a caller may replace. `control` and `onPress`
  // stand after the spread, so `rest` cannot override them.
  return (
    <Touchable
      testID="chevron-header-back"
      accessibilityLabel="Navigate back"
      {...rest}
      control="back"
      onPress={onPress}
      style={[styles.button, style]}
    >
      <LineDrawing path={iconPaths.ChevronLeft} size={40} colour={resolveColour(color)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
