import { useWindowDimensions } from 'react-native';

const leastWidth = 330;

/** Whether two texts side by side break each other's words: in a narrow window, and in most where the texts are large. */
export function useIsNarrow() {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < leastWidth;
}
