/*
 * Draws a short text on a rounded, coloured ground. Colours and spaces go through the theme's
 * resolvers, so both the names of the theme and plain values like the default `paddingX` of 10
 * work.
 */
import { View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { resolveColour, resolveSpace, theme, type Colour, type FontWeightName, type Space } from '@/ui/theme';

export interface PillProps extends KitProps {
  text: string;
  color?: Colour;
  textColor?: Colour;
  fontWeight?: FontWeightName;
  paddingX?: Space;
  paddingY?: Space;
  marginX?: Space;
  marginY?: Space;
  /**
   * Left out, the pill is as wide as its text and padding; given, the text is centred in it.
   */
  width?: number;
}

/** A small label that hugs its text at the start of the line. */
export function Pill({
  text,
  color = 'lightestPurple',
  textColor = 'darkestPurple',
  fontWeight = 'bold',
  paddingX = 10,
  paddingY = 'xxxs',
  marginX = 0,
  marginY = 0,
  width,
  style,
  ...rest
}: PillProps) {
  // The caller's `style` comes last and can override anything set here, including the `flex-start`
  // that keeps a column from stretching the pill.
  return (
    <View
      {...rest}
      style={[
        {
          alignSelf: 'flex-start',
          width,
          paddingHorizontal: resolveSpace(paddingX),
          paddingVertical: resolveSpace(paddingY),
          marginHorizontal: resolveSpace(marginX),
          marginVertical: resolveSpace(marginY),
          backgroundColor: resolveColour(color),
          borderRadius: theme.radii.full,
        },
        style,
      ]}
    >
      <ThemedText
        fontSize="medium"
        fontWeight={fontWeight}
        color={textColor}
        textAlign="center"
        maxFontSizeMultiplier={theme.maxFontScale}
      >
        {text}
      </ThemedText>
    </View>
  );
}
