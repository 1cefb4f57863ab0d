/*
 * Shows the platform's spinner with a spoken label, looked up at each render so that it follows
 * the language then in use; what is left in `rest` comes last and wins over the props set here.
 */
import { ActivityIndicator } from 'react-native';
import { i18n } from '@/i18n/i18n';
import type { KitProps } from '@/ui/kitProps';
import { resolveColour, type Colour } from '@/ui/theme';

export interface LoadingIndicatorProps extends KitProps {
  size?: 'small' | 'large';
  color?: Colour;
  animating?: boolean;
}

export function LoadingIndicator({
  size = 'small',
  color = 'darkPurple',
  animating = true,
  accessibilityLabel = i18n.t('global.loading'),
  ...rest
}: LoadingIndicatorProps) {
  return (
    <ActivityIndicator
      role="progressbar"
      aria-label={accessibilityLabel}
      size={size}
      color={resolveColour(color)}
      animating={animating}
      {...rest}
    />
  );
}
