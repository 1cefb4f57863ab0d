/*
 * Shows the platform's spinner, with its colour given by theme name. The remaining props are
 * spread last, so whatever a caller adds there wins over the values set here.
 */
import { ActivityIndicator } from 'react-native';
import type { KitProps } from './kitProps';
import { resolveColour, type Colour } from './theme';

export interface LoadingIndicatorProps extends KitProps {
  size?: 'small' | 'large';
  color?: Colour;
  animating?: boolean;
}

export function LoadingIndicator({
  size = 'small',
  color = 'gray',
  animating = true,
  ...rest
}: LoadingIndicatorProps) {
  return (
    <ActivityIndicator
      role="progressbar"
      size={size}
      color={resolveColour(color)}
      animating={animating}
      {...rest}
    />
  );
}
