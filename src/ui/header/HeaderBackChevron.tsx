import { StyleSheet } from 'react-native';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { resolveColour, theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import type { HeaderBackProps } from './HeaderBackButton';

export function HeaderBackChevron({ onPress, color = 'darkPurple', style, ...rest }: HeaderBackProps) {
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
