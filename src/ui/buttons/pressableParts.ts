import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { theme } from '@/ui/theme';

interface Part {
  element: RefObject<View | null>;
  isOnScreen(): boolean;
}

interface Extent {
  top: number;
  bottom: number;
}

const parts = new Set<Part>();
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

/** For what stands at the foot of a page and doesn't scroll, so that no message covers it: its `ref`. */
export function useUncovered(): RefObject<View | null> {
  const element = useRef<View>(null);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const part = { element, isOnScreen: () => navigation?.isFocused() ?? true };
    parts.add(part);
    tell();
    const stopListening = navigation?.addListener('focus', tell);
    return () => {
      parts.delete(part);
      stopListening?.();
      tell();
    };
  }, [navigation]);
  return element;
}

/** From below, the first place for something of this height that covers no part. */
export function findFreeEdge(taken: Extent[], lowest: number, height: number): number {
  const fromBelow = [...taken].sort((one, other) => other.bottom - one.bottom);
  const free = fromBelow.reduce(
    (edge, { top, bottom }) => (top < edge && bottom > edge - height ? top - theme.space.xs : edge),
    lowest,
  );
  // A page full of buttons leaves no place but its head.
  return Math.max(free, theme.space.headerHeight + height);
}

const measure = ({ current: view }: RefObject<View | null>) =>
  new Promise<Extent>((resolve) => {
    if (view) view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height }));
    else resolve({ top: 0, bottom: 0 });
  });

/**
 * How far above the end of the ground something of this height stands so that it covers no button: so far, or farther.
 * Android measures from below its status bar, and its window's height leaves out the bars.
 */
export function useFreeDistance(ground: RefObject<View | null>, wanted: number, height: number): number {
  const [distance, setDistance] = useState(wanted);
  useEffect(() => {
    let isWanted = true;
    const find = async () => {
      const shown = [...parts].filter((part) => part.isOnScreen());
      const [room, ...taken] = await Promise.all([
        measure(ground),
        ...shown.map(({ element }) => measure(element)),
      ]);
      const inRoom = taken.map(({ top, bottom }) => ({ top: top - room.top, bottom: bottom - room.top }));
      const end = room.bottom - room.top;
      if (isWanted) setDistance(end - findFreeEdge(inRoom, end - wanted, height));
    };
    const update = () => void find();
    update();
    listeners.add(update);
    return () => {
      isWanted = false;
      listeners.delete(update);
    };
  }, [ground, wanted, height]);
  return Math.max(distance, wanted);
}
