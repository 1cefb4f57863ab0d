/*
 * Lays out optional content, a text with an optional detail, and a chevron inside a single
 * Touchable. The urgent form is red and has no chevron. A screen reader gets one label for the
 * whole bar, text and detail joined by a comma, so whatever content shows has to be said in the
 * text too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUncovered } from '@/ui/buttons/pressableParts';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  text: string;
  /** Under the text. */
  detail?: string;
  /** Before the text. */
  content?: ReactNode;
  onPress(): void;
  /** Something is wrong, and a press mends it. */
  isUrgent?: boolean;
  testID: string;
}

/** A bar across the screen that is one large button. */
export const Banner = ({ text, detail, content, onPress, isUrgent = false, testID }: Props) => (
  <Touchable
    ref={useUncovered()}
    testID={testID}
    aria-label={detail ? `${text}, ${detail}` : text}
    onPress={onPress}
    style={[styles.bar, isUrgent && styles.urgent]}
  >
    {content}
    <View style={styles.text}>
      <ThemedText color="white" fontWeight="bold">
        {text}
      </ThemedText>
      {detail ? (
        <ThemedText color="white" regular fontSize="medium">
          {detail}
        </ThemedText>
      ) : null}
    </View>
    {isUrgent ? null : <SvgIcon name="ChevronRight" size="lg" iconColour="white" />}
  </Touchable>
);

/**
 * The bar has a minimum height, not a fixed one, so it grows with a detail line or a large font.
 * The text takes the room that is left, which pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: theme.space.ctaHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.xs,
    backgroundColor: theme.brand[4],
  },
  urgent: { backgroundColor: theme.colors.red },
  text: { flex: 1 },
});
