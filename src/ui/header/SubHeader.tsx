/*
 * Draws a coloured bar with a text on the left and, when given, a bold text and a filter button on
 * the right. The texts share one size, and the colours are theme names that are resolved before
 * they reach a plain view.
 */
import { i18n } from '@/i18n/i18n';
import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { resolveColour, resolveSpace, theme, type Colour, type FontSizeName, type Space } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

export interface SubHeaderProps extends KitProps {
  leftText: string;
  /**
   * An empty text counts as left out, so no element takes up a gap in the row.
   */
  rightText?: string;
  boldText?: boolean;
  fontSize?: FontSizeName | number;
  textColor?: Colour;
  rightTextColor?: Colour;
  /**
   * Also colours the word on the filter button, whose pill is filled with `textColor`: the button
   * shows the bar's colours the other way round.
   */
  backgroundColor?: Colour;
  leftPadding?: Space;
  shadow?: boolean;
  /** Given: a filter button shows. */
  clickHandler?(): void;
}

/**
 * `rightTextColor` falls back on `textColor`, which must therefore stand before it in this list:
 * with neither given, both are white.
 */
export function SubHeader({
  leftText,
  rightText,
  boldText = false,
  fontSize = 'p',
  textColor = 'white',
  rightTextColor = textColor,
  backgroundColor = 'darkPurple',
  leftPadding = 'med',
  shadow = false,
  clickHandler,
  style,
  ...rest
}: SubHeaderProps) {
  // The caller's style comes last and so wins over the resolved background and left padding.
  return (
    <View
      {...rest}
      style={[
        styles.bar,
        { backgroundColor: resolveColour(backgroundColor), paddingLeft: resolveSpace(leftPadding) },
        shadow && styles.shadow,
        style,
      ]}
    >
      <ThemedText
        color={textColor}
        fontSize={fontSize}
        fontWeight={boldText ? 'bold' : 'light'}
        style={styles.left}
      >
        {leftText}
      </ThemedText>
      {rightText ? (
        <ThemedText color={rightTextColor} fontSize={fontSize} fontWeight="bold">
          {rightText}
        </ThemedText>
      ) : null}
      {clickHandler ? (
        <Touchable
          aria-label={`${i18n.t('filter_modal.sub_header_title.filter')} - ${leftText}`}
          onPress={clickHandler}
          style={styles.target}
        >
          <View style={[styles.filter, { backgroundColor: resolveColour(textColor) }]}>
            <I18nText
              i18n="filter_modal.sub_header_title.filter"
              color={backgroundColor}
              fontSize="medium"
              fontWeight="bold"
            />
          </View>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The left text takes all free width and so pushes the rest to the end. The filter's touch target
 * is sized on its own, so the pill can be low without being hard to press. With the shadow goes a
 * zIndex, or what follows the bar could be drawn over it.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingRight: theme.space.med,
    ...theme.hanging,
  },
  shadow: { boxShadow: theme.shadow, zIndex: 1 },
  left: { flex: 1, paddingVertical: theme.space.xs },
  target: { minHeight: theme.touchTarget, minWidth: theme.touchTarget, justifyContent: 'center' },
  filter: {
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.xxs,
    borderRadius: theme.radii.full,
  },
});
