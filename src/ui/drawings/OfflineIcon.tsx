/*
 * Shows the crossed-out cloud at a chosen size, in white or grey. With a label it is an image that
 * screen readers name; without one, or with an empty one, it is hidden from them.
 */
import { View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { iconPaths } from './iconPaths';
import { LineDrawing } from './LineDrawing';

export interface OfflineIconProps extends KitProps {
  size?: number;
  /** On a dark ground. */
  light?: boolean;
}

export function OfflineIcon({
  size = theme.imageSizes.icon,
  light = false,
  accessibilityLabel,
  testID,
  style,
}: OfflineIconProps) {
  // The name sits on this view because `LineDrawing` hides itself.
  return (
    <View
      testID={testID}
      role={accessibilityLabel ? 'img' : undefined}
      aria-label={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      style={style}
    >
      <LineDrawing
        path={iconPaths.Offline}
        size={size}
        colour={light ? theme.colors.white : theme.colors.gray}
      />
    </View>
  );
}
