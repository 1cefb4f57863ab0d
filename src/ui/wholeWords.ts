import { Dimensions, PixelRatio } from 'react-native';
import { theme } from './theme';

/** How wide a bold letter is on average, beside the height of the text. */
const letterWidth = 0.63;

/** Between the margins of a card. */
const usualRoom = () => Dimensions.get('window').width - 4 * theme.space.med;

/**
 * How far a text may grow for those who read large type: until its longest word fills the room. A phone would break it
 * anywhere, without a hyphen.
 */
export function growthWithWholeWords(text: unknown, fontSize: number, limit?: number, room = usualRoom()) {
  if (PixelRatio.getFontScale() <= 1 || typeof text !== 'string') return limit;
  const longest = Math.max(...text.split(/[\s\u200b/-]/).map((word) => word.length));
  return Math.max(1, Math.min(limit ?? Infinity, room / (longest * fontSize * letterWidth)));
}
