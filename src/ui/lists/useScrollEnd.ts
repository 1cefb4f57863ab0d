import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface Options {
  rowCount: number;
  loading: boolean;
  onScrollEnd?(): void;
}

/** How near the end counts as reached, in heights of the list. */
export const endThreshold = 0.5;

/**
 * Tells that a list's end has come near, and again only after the list has changed or somebody has scrolled away and
 * back; what falls into loading is told when loading ends. So no page is lost, and a failing service is not asked in
 * a loop.
 */
export function useScrollEnd({ rowCount, loading, onScrollEnd }: Options) {
  const toldAt = useRef(0);
  const heldBack = useRef(false);

  useEffect(() => {
    if (loading || !heldBack.current) return;
    heldBack.current = false;
    onScrollEnd?.();
  });

  const onEndReached = () => {
    if (rowCount === 0 || rowCount === toldAt.current) return;
    toldAt.current = rowCount;
    if (loading) heldBack.current = true;
    else onScrollEnd?.();
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (rest > layoutMeasurement.height * endThreshold) toldAt.current = 0;
  };

  return { onEndReached, onScroll };
}
