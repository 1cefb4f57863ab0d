/*
 * Looks up a drawing by its name and draws it in a size and colour of the theme. The view around
 * it carries the label, since the drawing hides itself. `memo` skips a render while all props are
 * the same by shallow comparison, so a style object built anew on each render undoes the saving.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { resolveColour, theme, type Colour } from '@/ui/theme';
import { iconPaths, type IconName } from './iconPaths';
import { LineDrawing } from './LineDrawing';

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
  // One test decides role, focus and hiding, so that they can't contradict each other.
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
