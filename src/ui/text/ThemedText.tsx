/*
 * Draws the app's texts from names of the theme. The margins are split off first, and times in the
 * children are made unbreakable. Colour, size, face, alignment and decoration then pick a shared
 * style from a cache, while the growth limit and the number of lines are worked out from the
 * system's text size. Margins and the caller's `style` come after the shared style, so they win
 * over it.
 */
import { memo, type Ref } from 'react';
import { PixelRatio, Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { resolveColour, theme, type Colour, type FontSizeName, type FontWeightName } from '@/ui/theme';
import { isStrayPress } from '@/ui/touch/strayPress';
import { margins, type MarginProps } from './margins';
import { growthWithWholeWords, withWholeTimes } from './wholeWords';

export interface ThemedTextProps extends Omit<TextProps, 'onPress'>, MarginProps {
  color?: Colour;
  fontSize?: FontSizeName | number;
  fontWeight?: FontWeightName;
  /** The Book face. */
  regular?: boolean;
  /** Wins over `fontWeight` and `regular`. */
  fontFamily?: string;
  textAlign?: TextStyle['textAlign'];
  strikeThrough?: boolean;
  underline?: boolean;
  onPress?(): void;
  /** The width that it has, where that is less than a card's: large type then keeps its words whole. */
  room?: number;
  ref?: Ref<Text>;
}

const faces: Record<FontWeightName, string> = {
  light: theme.fonts.fontCircularStdBook,
  medium: theme.fonts.fontCircularStdMedium,
  bold: theme.fonts.fontCircularStdBold,
};

function sizeStyle(fontSize: FontSizeName | number): TextStyle {
  // A bare number has no line height in the theme, so one is derived: 20 gives 27.
  if (typeof fontSize === 'number') return { fontSize, lineHeight: Math.round(fontSize * 1.35) };
  return {
    fontSize: theme.fontSizes[fontSize],
    lineHeight: theme.lineHeights[fontSize],
    letterSpacing: fontSize === 'h3' ? -0.3 : undefined,
  };
}

const decorations = (strikeThrough: boolean, underline: boolean): TextStyle['textDecorationLine'] => {
  if (strikeThrough) return underline ? 'underline line-through' : 'line-through';
  return underline ? 'underline' : 'none';
};

type Look = [
  Colour,
  FontSizeName | number,
  fontFamily: string,
  TextStyle['textAlign'],
  TextStyle['textDecorationLine'],
];

/**
 * Kept for the life of the app, under the joined parts of a look, such as
 * "red,p,CircularStd-Medium,left,none". Whatever changes the style must be part of `Look`, or two
 * different texts would share one entry.
 */
const looks: Record<string, TextStyle> = {};

/** A screen holds dozens of texts of few looks: each is made once. */
const lookOf = (...look: Look) => (looks[look.join()] ??= createLook(...look));

function createLook(...[color, fontSize, fontFamily, textAlign, textDecorationLine]: Look): TextStyle {
  const text = {
    ...sizeStyle(fontSize),
    color: resolveColour(color),
    fontFamily,
    textAlign,
    textDecorationLine,
  };
  return StyleSheet.create({ text }).text;
}

/** A headline is large already. */
const growthOf = (size: number) => (size >= theme.fontSizes.h3 ? theme.maxFontScale : undefined);

/** Where a text may grow, the same words take more lines. */
const linesOf = ({ numberOfLines, maxFontSizeMultiplier }: TextProps) =>
  numberOfLines && !maxFontSizeMultiplier
    ? Math.ceil(numberOfLines * PixelRatio.getFontScale() ** 2)
    : numberOfLines;

/** On phones only views know `aria-live`. */
const liveRegionOf = ({ 'aria-live': live }: TextProps) => (live === 'off' ? 'none' : live);

/** The browser presses a text only with the mouse. */
const pressedByKey = (onPress: () => void) => ({
  // Goes straight to `onPress`: a key press has no touch event for `isStrayPress` to judge.
  onKeyDown: (event: { key: string }) => {
    if (event.key === 'Enter') onPress();
  },
});

/** Prints its children unchanged and untranslated. */
export const ThemedText = memo(function ThemedText({
  color = 'charcoal',
  fontSize = 'p',
  fontWeight = 'medium',
  regular = false,
  fontFamily,
  textAlign = 'left',
  strikeThrough = false,
  underline = false,
  onPress,
  room,
  style,
  children,
  ...rest
}: ThemedTextProps) {
  const { marginStyle, others } = margins(rest);
  // Must come before the growth is worked out: the joiner after the hyphen makes "09:00-09:45"
  // count as one word of 12 characters, where it would otherwise be split into two of 5.
  const text = withWholeTimes(children);
  const size = typeof fontSize === 'number' ? fontSize : theme.fontSizes[fontSize];
  // What is computed stands after `others`, so that it replaces the caller's raw values; `role`
  // stands before, so that a caller may change it. Two lines at a font scale of 1.5 become five (2
  // × 2.25, rounded up), unless the caller limits the growth himself.
  return (
    <Text
      role={onPress ? 'link' : undefined}
      onPress={
        onPress &&
        ((event) => {
          if (!isStrayPress(event)) onPress();
        })
      }
      {...(onPress && Platform.OS === 'web' && pressedByKey(onPress))}
      {...others}
      accessibilityLiveRegion={liveRegionOf(others)}
      maxFontSizeMultiplier={growthWithWholeWords({
        children: text,
        size,
        isBold: fontWeight === 'bold',
        limit: others.maxFontSizeMultiplier ?? growthOf(size),
        room,
      })}
      numberOfLines={linesOf(others)}
      style={[
        lookOf(
          color,
          fontSize,
          fontFamily ?? (regular ? theme.fonts.fontCircularStdBook : faces[fontWeight]),
          textAlign,
          decorations(strikeThrough, underline),
        ),
        marginStyle,
        style,
      ]}
    >
      {text}
    </Text>
  );
});
