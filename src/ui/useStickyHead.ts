import { useWindowDimensions } from 'react-native';
import { theme } from './theme';

const head = [0];

/**
 * For the `stickyHeaderIndices` of a scroll view that begins with the page's heading: it stays in sight, unless the
 * window is so low that the list needs the room.
 */
export const useStickyHead = () => (useWindowDimensions().height < theme.lowWindow ? undefined : head);
