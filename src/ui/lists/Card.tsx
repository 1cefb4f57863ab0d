/*
 * Draws a bordered card around its children, optionally with a coloured strip above and below
 * them. Without strips one view does everything; with them the padding moves to an inner view, so
 * that the strips reach the card's edges. `CardFoot` draws the lower strip and can also be used by
 * itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { resolveColour, resolveSpace, theme, type Colour, type Space } from '@/ui/theme';

interface Strip {
  text: string;
  /** At its end. */
  right?: ReactNode;
  color?: Colour;
  textColor?: Colour;
}

export interface CardProps extends KitProps {
  padding?: Space;
  backgroundColor?: Colour;
  marginBottom?: Space;
  /** What is recorded steps back behind what is open. */
  isPast?: boolean;
  /** Names the section, in grey. */
  head?: Strip;
  /** Names the state. */
  foot?: Strip;
  children?: ReactNode;
}

/**
 * Lays out two parts in a row. Only the first gets `styles.text`, whose `flex: 1` takes the spare
 * width and so pushes `right` to the end. The index serves as key because the two places never
 * change order.
 */
export const CardFoot = ({ text, right, color = 'lightPurple', textColor = 'darkestPurple' }: Strip) => (
  <View style={[styles.strip, { backgroundColor: resolveColour(color) }]}>
    {[text, right].map((part, index) => (
      <ThemedText
        key={index}
        fontSize="medium"
        fontWeight="bold"
        color={textColor}
        style={index === 0 && styles.text}
      >
        {part}
      </ThemedText>
    ))}
  </View>
);

export function Card({
  padding = 'med',
  backgroundColor = 'white',
  marginBottom = 'xs',
  isPast = false,
  head,
  foot,
  children,
  style,
  ...rest
}: CardProps) {
  // Kept apart from `content` because the margin and ground belong on the outermost view in both
  // forms, while the padding does not.
  const look = { marginBottom: resolveSpace(marginBottom), backgroundColor: resolveColour(backgroundColor) };
  const content = { padding: resolveSpace(padding) };
  // Here `style` comes after `content`, so a caller's padding replaces the one from `padding`.
  if (!head && !foot) {
    return (
      <View {...rest} style={[styles.card, isPast && styles.past, look, content, style]}>
        {children}
      </View>
    );
  }
  // `clipped` cuts the square corners of the strips to the card's rounded ones. `style` reaches
  // only the outer view here: padding in it would also push the strips inwards.
  return (
    <View {...rest} style={[styles.card, isPast && styles.past, styles.clipped, look, style]}>
      {head ? (
        <View style={[styles.strip, { backgroundColor: resolveColour(head.color ?? 'lightGray') }]}>
          <Heading fontSize="h5" style={styles.text}>
            {head.text}
          </Heading>
          <ThemedText fontSize="h5" fontWeight="bold" maxFontSizeMultiplier={theme.maxFontScale}>
            {head.right}
          </ThemedText>
        </View>
      ) : null}
      <View style={content}>{children}</View>
      {foot ? <CardFoot {...foot} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: theme.space.med,
    borderColor: theme.colors.lightPurple,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadow,
  },
  past: { borderColor: theme.colors.lightGray, boxShadow: 'none' },
  clipped: { overflow: 'hidden' },
  strip: {
    minHeight: 40,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
  },
  text: { flex: 1 },
});
