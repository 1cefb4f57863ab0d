import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { theme } from './theme';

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

/** For a button or a bar of buttons that no message may cover: its `ref`. */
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

const measure = ({ element }: Part) =>
  new Promise<Extent>((resolve) => {
    const view = element.current;
    if (view) view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height }));
    else resolve({ top: 0, bottom: 0 });
  });

/** Where the lower edge of something of this height may stand, in the window, so that it covers no button. */
export function useFreeEdge(lowest: number, height: number): number {
  const [edge, setEdge] = useState(lowest);
  useEffect(() => {
    let isWanted = true;
    const find = async () => {
      const shown = [...parts].filter((part) => part.isOnScreen());
      const taken = await Promise.all(shown.map(measure));
      if (isWanted) setEdge(findFreeEdge(taken, lowest, height));
    };
    const update = () => void find();
    update();
    listeners.add(update);
    return () => {
      isWanted = false;
      listeners.delete(update);
    };
  }, [lowest, height]);
  return Math.min(edge, lowest);
}
