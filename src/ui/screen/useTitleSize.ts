import { useWindowDimensions } from 'react-native';
import type { FontSizeName } from '@/ui/theme';

/** A page's title is smaller where its words would not fit the line. */
export function useTitleSize(): FontSizeName {
  const { width, fontScale } = useWindowDimensions();
  return width < 360 || fontScale > 1.2 ? 'h4' : 'h3';
}
