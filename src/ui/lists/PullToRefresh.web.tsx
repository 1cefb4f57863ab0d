import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { PullToRefreshProps } from './PullToRefresh';

const pullDistance = 64;

/** Calls `onPull` when a drag that began at the top of the scroll area inside `frame` ends far enough below. */
function watchPulls(frame: HTMLElement, onPull: () => void): () => void {
  let startY: number | undefined;

  const begin = (y: number) => {
    startY = frame.firstElementChild?.scrollTop === 0 ? y : undefined;
  };
  const end = (y: number | undefined) => {
    const pulled = startY !== undefined && y !== undefined && y - startY >= pullDistance;
    startY = undefined;
    if (pulled) onPull();
    return pulled;
  };

  const touchStart = (event: TouchEvent) => begin(event.touches[0]?.clientY ?? NaN);
  const touchEnd = (event: TouchEvent) => end(event.changedTouches[0]?.clientY);
  const touchCancel = () => end(undefined);
  const mouseDown = (event: MouseEvent) => {
    if (event.button === 0) begin(event.clientY);
  };
  const mouseUp = (event: MouseEvent) => {
    if (!end(event.clientY)) return;
    // The same release would press what the mouse now stands on.
    const swallow = (click: Event) => click.stopPropagation();
    window.addEventListener('click', swallow, { capture: true, once: true });
    setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
  };
  const selectStart = (event: Event) => {
    if (startY !== undefined) event.preventDefault();
  };

  const stop = new AbortController();
  const { signal } = stop;
  frame.addEventListener('touchstart', touchStart, { passive: true, signal });
  frame.addEventListener('touchend', touchEnd, { signal });
  frame.addEventListener('touchcancel', touchCancel, { signal });
  frame.addEventListener('mousedown', mouseDown, { signal });
  frame.addEventListener('selectstart', selectStart, { signal });
  window.addEventListener('mouseup', mouseUp, { signal });
  return () => stop.abort();
}

/** React Native's control does nothing in a browser: here a drag of the mouse or a finger pulls. */
export function PullToRefresh({ onRefresh, enabled = true, style, testID, children }: PullToRefreshProps) {
  const frame = useRef<View>(null);
  const refresh = useEffectEvent(onRefresh);
  useEffect(() => {
    if (!enabled) return undefined;
    return watchPulls(frame.current as unknown as HTMLElement, () => refresh());
  }, [enabled]);
  return (
    <View ref={frame} testID={testID} style={style}>
      {children}
    </View>
  );
}
