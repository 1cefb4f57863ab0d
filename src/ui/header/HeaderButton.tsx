/*
 * The shared base of the header's back and onward buttons. `leads` decides the side of the
 * chevron, the padding and the kind of control handed to the touchable, while one `color` serves
 * both chevron and text.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme, type Colour } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';

interface Props extends KitProps {
  /** Where the button leads, seen from its text. */
  leads: 'back' | 'on';
  color?: Colour;
  /** Only the chevron shows; a screen reader still says the text. */
  isWordless?: boolean;
  children: ReactNode;
  /**
   * Not picked out below: it reaches the touchable with the rest of the props.
   */
  onPress?(): void;
}

/** Bold text in a header, with a chevron on its outer side. */
export function HeaderButton({
  leads,
  color = 'darkPurple',
  isWordless = false,
  children,
  style,
  ...rest
}: Props) {
  const isBack = leads === 'back';
  // Made once and placed by `leads`: before the text pointing left for 'back', after it pointing
  // right for 'on'.
  const chevron = <SvgIcon name={isBack ? 'ChevronLeft' : 'ChevronRight'} size="lg" iconColour={color} />;
  return (
    <Touchable
      aria-valuetext={besideLabel(rest.accessibilityLabel, children)}
      {...rest}
      control={isBack ? 'back' : undefined}
      style={[styles.button, isBack ? styles.back : styles.on, style]}
    >
      {isBack && chevron}
      {!isWordless && (
        <ThemedText
          color={color}
          fontWeight="bold"
          numberOfLines={1}
          maxFontSizeMultiplier={theme.maxFontScale}
        >
          {children}
        </ThemedText>
      )}
      {!isBack && chevron}
    </Touchable>
  );
}

/**
 * The touch target is a minimum in both directions, so a button without its word keeps its room
 * for a finger and a longer text can still widen it.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: theme.touchTarget,
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xxs,
  },
  back: { paddingHorizontal: theme.space.xxs },
  on: { paddingHorizontal: theme.space.xs },
});
