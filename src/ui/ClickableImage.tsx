/*
 * Draws a small picture as a button.
 */
import { Image, type ImageSourcePropType } from 'react-native';
import type { KitProps } from './kitProps';
import { theme } from './theme';
import { Touchable } from './Touchable';

export interface ClickableImageProps extends KitProps {
  onPress(): void;
  imgSrc: ImageSourcePropType;
}

const size = theme.imageSizes.icon;
/**
 * What is missing on each side: a picture of 24 in a target of 44 would get 10.
 */
const reach = (theme.touchTarget - size) / 2;

/** Takes the room of its picture alone; its target reaches beyond. */
export function ClickableImage({ onPress, imgSrc, style, ...rest }: ClickableImageProps) {
  // The padding widens the pressable area and the equal negative margin takes that room back from
  // the layout, so neighbours do not move.
  return (
    <Touchable onPress={onPress} {...rest} style={[{ padding: reach, margin: -reach }, style]}>
      <Image source={imgSrc} resizeMode="contain" style={{ width: size, height: size }} />
    </Touchable>
  );
}
