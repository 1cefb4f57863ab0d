/*
 * Draws a named icon from the path table, with size and colour looked up in the theme. It is
 * memoised on a shallow comparison of props, so a style object made anew on each render defeats
 * that.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { iconPaths, type IconName } from './iconPaths';
import type { KitProps } from './kitProps';
import { LineDrawing } from './LineDrawing';
import { resolveColour, theme, type Colour } from './theme';

export interface SvgIconProps extends KitProps {
  name: IconName;
  size?: keyof typeof theme.iconSizes;
  iconColour?: Colour;
}

/** Hidden from screen readers, unless it has a label of its own. */
export const SvgIcon = memo(function SvgIcon({
  name,
  size = 'md',
  iconColour = 'charcoal',
  accessibilityLabel,
  testID,
  style,
}: SvgIconProps) {
  // Only a missing label hides the icon. An empty string still counts as a label and makes it an
  // image for screen readers.
  const labelled = accessibilityLabel !== undefined;
  return (
    <View
      testID={testID}
      accessible={labelled}
      aria-hidden={!labelled}
      aria-label={accessibilityLabel}
      role={labelled ? 'img' : undefined}
      style={style}
    >
      <LineDrawing path={iconPaths[name]} size={theme.iconSizes[size]} colour={resolveColour(iconColour)} />
    </View>
  );
});
