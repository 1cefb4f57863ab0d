import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { resolveColour, theme, type Colour } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable, type TouchableProps } from '@/ui/touch/Touchable';
import { LoadingIndicator } from './LoadingIndicator';
import { useUncovered } from './pressableParts';

export interface ButtonProps extends KitProps, Pick<TouchableProps, 'isFinal'> {
  text?: string;
  clickHandler?(): void;
  /** Filled: the next thing to do. A screen has at most one. */
  primary?: boolean;
  /** Outlined. In red it deletes or raises an alarm. */
  secondary?: boolean;
  /** Laid over the bottom of the page. */
  floating?: boolean;
  size?: 'fullWidth';
  disabled?: boolean;
  /** For one of several answers. */
  selected?: boolean;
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
  disabled = false,
  selected,
  loading = false,
  isFinal,
  color = 'darkTeal',
  icon,
  customStyle,
  customTextStyle,
  accessibilityLabel,
  testID,
  style,
}: ButtonProps) {
  // Half opacity can't be read in sunlight.
  const colour = resolveColour(disabled ? 'darkGray' : color);
  const textColour = primary && !disabled ? theme.colors.white : colour;
  const uncovered = useUncovered();
  return (
    <Touchable
      // The others mostly scroll with the page, out from under a message.
      ref={primary || floating ? uncovered : undefined}
      testID={testID}
      aria-label={accessibilityLabel ?? text}
      aria-valuetext={besideLabel(accessibilityLabel, text)}
      aria-busy={loading}
      aria-selected={selected}
      disabled={disabled || loading}
      isFinal={isFinal}
      onPress={clickHandler}
      style={[
        styles.button,
        primary && { backgroundColor: disabled ? theme.colors.lightGray : colour },
        secondary && [styles.secondary, { borderColor: disabled ? theme.colors.lightGray : colour }],
        size === 'fullWidth' && styles.fullWidth,
        floating && styles.floating,
        style,
        customStyle,
      ]}
    >
      {loading ? <LoadingIndicator color={textColour} /> : icon}
      {text ? (
        <ThemedText
          fontSize={floating ? 'h5' : 'p'}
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

const { lightestPurple } = theme.colors;

const styles = StyleSheet.create({
  button: {
    minHeight: theme.controlHeight,
    minWidth: theme.touchTarget,
    paddingHorizontal: 20,
    paddingVertical: theme.space.sm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xs,
    // Where the system chooses the colours it is the only edge of a filled button.
    borderWidth: 1.5,
    borderColor: 'transparent',
    // Half of the highest single line: a pill, and still a calm shape around several lines.
    borderRadius: theme.space.ctaHeight / 2,
  },
  secondary: { backgroundColor: theme.colors.white },
  fullWidth: { alignSelf: 'stretch' },
  floating: {
    position: 'absolute',
    bottom: theme.space.med,
    left: theme.space.med,
    right: theme.space.med,
    minHeight: theme.space.ctaHeight,
    // A glow of the ground keeps the list from touching it, down to the page's end.
    boxShadow: `${theme.shadowFloating}, 0 0 12px 10px ${lightestPurple}, 0 34px 0 16px ${lightestPurple}`,
    zIndex: 1,
  },
  text: { flexShrink: 1 },
});
