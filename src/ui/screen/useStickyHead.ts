import { useWindowDimensions } from 'react-native';
import { theme } from '@/ui/theme';

const head = [0];

/** Whether a list needs the room of the page's heading: in a low window, and in any where the texts are large. */
export function useIsLow() {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < theme.lowWindow;
}

/** For the `stickyHeaderIndices` of a scroll view that begins with the page's heading: it stays in sight where it can. */
export const useStickyHead = () => (useIsLow() ? undefined : head);
