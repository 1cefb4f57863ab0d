import { useDeferredValue, useEffect, type ReactNode } from 'react';
import { PixelRatio } from 'react-native';

let isAppDrawn = false;

/** Large type needs more room than `meanwhile` keeps, and nothing may move under the finger. */
const isRoomKnown = () => PixelRatio.getFontScale() === 1;

interface Props {
  /** Keeps the room of the children. */
  meanwhile?: ReactNode;
  /** A function, so that the code behind it runs later as well. */
  children: () => ReactNode;
}

/** Drawn right after the rest of the app's first screen, so that what the carer came for can be tapped sooner. */
export function Later({ meanwhile = null, children }: Props) {
  const isDue = useDeferredValue(true, isAppDrawn || !isRoomKnown());
  useEffect(() => {
    if (isDue) isAppDrawn = true;
  }, [isDue]);
  return isDue ? children() : meanwhile;
}
