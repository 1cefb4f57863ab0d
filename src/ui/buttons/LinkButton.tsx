/*
 * Draws a text that is pressed like a button, either as a plain bold link or, with an icon, as a
 * link out of the app. The icon sets the role and the alignment, and the defaults for colour and
 * underline. Props not named here, such as `onLongPress`, travel on to `Touchable`.
 */
import { StyleSheet } from 'react-native';
import type { IconName } from '@/ui/drawings/iconPaths';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme, type Colour, type FontSizeName } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';

export interface LinkButtonProps extends KitProps {
  text: string;
  clickHandler(): void;
  color?: Colour;
  noUnderline?: boolean;
  /** For a way out of the app, to a call, a map or a website: the text is blue beside it. */
  icon?: IconName;
  fontSize?: FontSizeName;
  maxFontSizeMultiplier?: number;
  onLongPress?(): void;
}

/**
 * `icon` has to be taken out before `color` and `noUnderline`, whose defaults read it. An explicit
 * `noUnderline={false}` still underlines a link that has an icon.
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
  // The spread follows the label and the role, so a caller can replace them, but comes before
  // `onPress` and `style`: the press stays `clickHandler`.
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
