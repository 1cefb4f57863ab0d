import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '@/ui/drawings/iconPaths';
import { SvgIcon, type SvgIconProps } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { theme, type Colour } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

export interface IconButtonProps extends KitProps {
  icon: IconName;
  /** An icon says nothing to those who cannot see it. */
  accessibilityLabel: string;
  /** What it acts on, where several stand in a list. */
  what?: string;
  onPress?(): void;
  size?: SvgIconProps['size'];
  color?: Colour;
  /** Drawn behind the icon. */
  children?: ReactNode;
}

export const IconButton = ({
  icon,
  accessibilityLabel,
  what,
  size = 'lg',
  color,
  children,
  style,
  ...rest
}: IconButtonProps) => (
  <Touchable {...rest} aria-label={accessibilityLabel} aria-valuetext={what} style={[styles.button, style]}>
    {children}
    <SvgIcon name={icon} size={size} iconColour={color} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
