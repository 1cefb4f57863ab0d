/*
 * Draws a pressable shape with an optional icon and text, its look built up from flags that can be
 * set independently. One colour is resolved from the theme and then serves as fill, border or
 * text, depending on those flags. Without `primary` or `secondary` it is coloured text on white.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { KitProps } from './kitProps';
import { LoadingIndicator } from './LoadingIndicator';
import { resolveColour, theme, type Colour } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

export interface ButtonProps extends KitProps {
  /**
   * Also the name for a screen reader, unless `accessibilityLabel` is given. When it is missing or
   * empty no text element is drawn, so a button of an icon alone should bring that label.
   */
  text?: string;
  clickHandler?(): void;
  /** Filled: the page's main action. */
  primary?: boolean;
  /** Outlined. */
  secondary?: boolean;
  /** Laid over the bottom of the page. */
  floating?: boolean;
  /**
   * Stretches across the parent's cross axis, which is the full width in a column.
   */
  size?: 'fullWidth';
  shape?: 'pill' | 'rectangle';
  /**
   * Stops presses and halves the opacity.
   */
  disabled?: boolean;
  /**
   * Stops presses as `disabled` does, but without the fading. The indicator takes the place of the
   * icon while the text stays, so the button still says what it is doing.
   */
  loading?: boolean;
  color?: Colour;
  /** Stands before the text. */
  icon?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

export function Button({
  text,
  clickHandler,
  primary = false,
  secondary = false,
  floating = false,
  size,
  shape = 'pill',
  disabled = false,
  loading = false,
  color = 'darkTeal',
  icon,
  customStyle,
  customTextStyle,
  accessibilityLabel,
  testID,
  style,
}: ButtonProps) {
  const colour = resolveColour(color);
  // White stands out on the fill; otherwise the text has the button's own colour. The loading
  // indicator follows it too.
  const textColour = primary ? theme.colors.white : colour;
  // The order of the styles matters, as a later one wins: `rectangle` replaces the pill's radius,
  // and `floating` raises the minimum height set by `button`. What the caller passes comes last,
  // with `customStyle` over `style`.
  return (
    <Touchable
      testID={testID}
      aria-label={accessibilityLabel ?? text}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={clickHandler}
      style={[
        styles.button,
        primary && { backgroundColor: colour },
        secondary && [styles.secondary, { borderColor: colour }],
        shape === 'rectangle' && styles.rectangle,
        size === 'fullWidth' && styles.fullWidth,
        floating && styles.floating,
        disabled && styles.disabled,
        style,
        customStyle,
      ]}
    >
      {loading ? <LoadingIndicator color={textColour} /> : icon}
      {text ? (
        <ThemedText
          fontWeight="bold"
          textAlign="center"
          color={textColour}
          style={[styles.text, customTextStyle]}
        >
          {text}
        </ThemedText>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: theme.controlHeight,
    minWidth: theme.touchTarget,
    paddingHorizontal: theme.space.lg,
    paddingVertical: theme.space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xs,
    // Half of the highest single line: a pill, and still a calm shape around several lines.
    borderRadius: theme.space.ctaHeight / 2,
    backgroundColor: theme.colors.white,
  },
  secondary: { backgroundColor: 'transparent', borderWidth: theme.borderWidths.default },
  rectangle: { borderRadius: theme.radii.rounded },
  fullWidth: { alignSelf: 'stretch' },
  floating: {
    position: 'absolute',
    bottom: theme.space.med,
    left: theme.space.med,
    right: theme.space.med,
    minHeight: theme.space.ctaHeight,
    boxShadow: theme.shadow,
  },
  disabled: { opacity: 0.5 },
  text: { flexShrink: 1 },
});
