/*
 * Draws a text that acts as a link, underlined in the middle or, with an icon, plain and beside
 * it. The presence of `icon` decides the defaults for colour and underline as well as role and
 * alignment.
 */
import { StyleSheet } from 'react-native';
import { besideLabel } from './besideLabel';
import type { IconName } from './iconPaths';
import type { KitProps } from './kitProps';
import { SvgIcon } from './SvgIcon';
import { theme, type Colour, type FontSizeName } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

export interface LinkButtonProps extends KitProps {
  text: string;
  clickHandler(): void;
  color?: Colour;
  noUnderline?: boolean;
  /** For a way out of the app, to a call, a map or a website: the text is blue beside it. */
  icon?: IconName;
  fontSize?: FontSizeName;
  maxFontSizeMultiplier?: number;
  /**
   * Reaches the `Touchable` with the remaining props.
   */
  onLongPress?(): void;
}

/**
 * `icon` has to stand before `color` and `noUnderline`, because their defaults read it and
 * parameters are filled in from left to right. A value passed explicitly still wins over either
 * default.
 */
export function LinkButton({
  text,
  clickHandler,
  icon,
  color = icon ? theme.brand[4] : 'secondary',
  noUnderline = !!icon,
  fontSize,
  maxFontSizeMultiplier,
  style,
  ...rest
}: LinkButtonProps) {
  // A label in `rest` replaces the visible text as the name, so `besideLabel` is given both to
  // work out the value text. `onPress` comes after the spread and is always `clickHandler`.
  return (
    <Touchable
      accessibilityLabel={text}
      aria-valuetext={besideLabel(rest.accessibilityLabel, text)}
      role={icon ? 'link' : undefined}
      {...rest}
      onPress={clickHandler}
      style={[styles.button, style]}
    >
      {icon ? <SvgIcon name={icon} iconColour={color} /> : null}
      <ThemedText
        fontSize={fontSize}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        fontWeight="bold"
        textAlign={icon ? 'left' : 'center'}
        color={color}
        underline={!noUnderline}
        style={styles.text}
      >
        {text}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: theme.touchTarget,
    minWidth: theme.touchTarget,
    paddingVertical: theme.space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xs,
  },
  text: { flexShrink: 1 },
});
