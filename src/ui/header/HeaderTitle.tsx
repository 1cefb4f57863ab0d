/*
 * Shows a page's title as a heading and fits it to the window: cut by length on one line, or
 * shrunk over two.
 */
import { useIsNarrow } from '@/ui/screen/useIsNarrow';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { usePageTitle } from '@/ui/touch/pageFocus';

/**
 * In characters. On one line a title of 21 stays whole; one of 22 loses its last and gains three
 * dots.
 */
export const longestTitle = 21;
const { color, fontFamily, fontSize } = theme.headerStyles.headerTitleStyle;

interface Props {
  /** Translated. */
  title: string;
  colour?: string;
  /** For a title that means nothing without its end: it takes a second line before it is cut. */
  isWhole?: boolean;
}

export function HeaderTitle({ title, colour = color, isWhole = false }: Props) {
  const isNarrow = useIsNarrow();
  // Stands before the return for an empty title, because hooks must run in the same order in every
  // render.
  const ref = usePageTitle(title);
  const hasTwoLines = isNarrow || isWhole;
  if (!title) return null;
  return (
    <ThemedText
      ref={ref}
      color={colour}
      fontFamily={fontFamily}
      fontSize={fontSize}
      textAlign="center"
      numberOfLines={hasTwoLines ? 2 : 1}
      adjustsFontSizeToFit={hasTwoLines}
      maxFontSizeMultiplier={isNarrow ? 1.2 : theme.maxFontScale}
      accessible
      role="heading"
    >
      {title.length > longestTitle && !hasTwoLines ? `${title.slice(0, longestTitle).trim()}...` : title}
    </ThemedText>
  );
}
