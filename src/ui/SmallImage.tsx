/*
 * Shows an image in a square, by default of icon size, and hides it from screen readers when it
 * has no label.
 */
import { Image, type ImageSourcePropType, type ImageStyle } from 'react-native';
import type { KitProps } from './kitProps';
import { theme } from './theme';

export interface SmallImageProps extends KitProps<ImageStyle> {
  source: ImageSourcePropType;
  size?: number;
}

export function SmallImage({
  source,
  size = theme.imageSizes.icon,
  accessibilityLabel,
  testID,
  style,
}: SmallImageProps) {
  // The image keeps its proportions: one of 200 by 100 at size 24 is drawn 24 by 12. The caller's
  // style can override the square.
  return (
    <Image
      source={source}
      resizeMode="contain"
      testID={testID}
      aria-label={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      style={[{ width: size, height: size }, style]}
    />
  );
}
