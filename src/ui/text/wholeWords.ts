import { Children, type ReactNode } from 'react';
import { Dimensions, PixelRatio } from 'react-native';
import { theme } from '@/ui/theme';

/** How wide a letter is on average, beside the height of the text. */
const letterWidth = { bold: 0.62, other: 0.57 };

/** Between the margins of a card. */
const usualRoom = () => Dimensions.get('window').width - 4 * theme.space.med;

/** Whoever reads type as large as this does without the icons beside it: the words need the room. */
export const needsAllRoom = () => PixelRatio.getFontScale() >= 1.5;

/** No line ends within "09:00-09:45". */
export function withWholeTimes(text: ReactNode): ReactNode {
  if (Array.isArray(text)) return Children.map(text, withWholeTimes);
  return typeof text === 'string' ? text.replace(/(\d:\d\d-)(?=\d\d:)/g, '$1\u2060') : text;
}

interface Text {
  children?: unknown;
  size: number;
  isBold: boolean;
  /** How far it may grow in any case. */
  limit?: number;
  room?: number;
}

/**
 * How far a text may grow for those who read large type: until its longest word fills the room. A phone would break it
 * anywhere, without a hyphen.
 */
export function growthWithWholeWords({ children, size, isBold, limit, room = usualRoom() }: Text) {
  if (PixelRatio.getFontScale() <= 1) return limit;
  const words = [children]
    .flat()
    .flatMap((part) => (typeof part === 'string' ? part.split(/[\s\u200b/]|-(?!\u2060)/) : []));
  // An e-mail address would have to stay small for that.
  const longest = Math.max(1, ...words.map((word) => (word.includes('@') ? 1 : word.length)));
  const width = longest * size * (isBold ? letterWidth.bold : letterWidth.other);
  return Math.max(1, Math.min(limit ?? Infinity, room / width));
}
