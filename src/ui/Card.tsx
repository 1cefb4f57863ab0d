/*
 * Draws a padded box around its children, turning names from the theme into spaces and colours at
 * each render.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { KitProps } from './kitProps';
import { resolveColour, resolveSpace, theme, type Colour, type Space } from './theme';

export interface CardProps extends KitProps {
  padding?: Space;
  borderTop?: boolean;
  borderBottom?: boolean;
  backgroundColor?: Colour;
  marginBottom?: Space;
  children?: ReactNode;
}

export function Card({
  padding = 'lg',
  borderTop = false,
  borderBottom = false,
  backgroundColor = 'white',
  marginBottom = 0,
  children,
  style,
  ...rest
}: CardProps) {
  // Both border widths are set even when there is no border, as 0. The caller's `style` comes
  // after them and can therefore replace anything computed here, while the remaining props go to
  // the view untouched.
  return (
    <View
      {...rest}
      style={[
        {
          padding: resolveSpace(padding),
          marginBottom: resolveSpace(marginBottom),
          backgroundColor: resolveColour(backgroundColor),
          borderColor: theme.colors.lightGray,
          borderTopWidth: borderTop ? theme.borderWidths.default : 0,
          borderBottomWidth: borderBottom ? theme.borderWidths.default : 0,
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}
