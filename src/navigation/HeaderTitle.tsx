/*
 * Draws a header's title as a heading on one line, or nothing for an empty text.
 */
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/**
 * A title of 21 characters stays whole; one of 22 loses its last, then any space at the cut,
 * before the dots follow.
 */
const longestTitle = 21;
const { color, fontFamily, fontSize } = theme.headerStyles.headerTitleStyle;

/** One line; takes translated text. */
export function HeaderTitle({ title, colour = color }: { title: string; colour?: string }) {
  if (!title) return null;
  return (
    <ThemedText
      color={colour}
      fontFamily={fontFamily}
      fontSize={fontSize}
      textAlign="center"
      numberOfLines={1}
      maxFontSizeMultiplier={theme.maxFontScale}
      role="heading"
    >
      {title.length > longestTitle ? `${title.slice(0, longestTitle).trim()}...` : title}
    </ThemedText>
  );
}
