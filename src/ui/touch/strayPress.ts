import type { GestureResponderEvent } from 'react-native';
import { theme } from '@/ui/theme';

/** Whoever takes longer, or goes farther, means another tap. */
const doubleTapInMs = 300;
const reach = theme.touchTarget / 2;

let last = { control: '', at: -Infinity, x: 0, y: 0 };

interface Place {
  pageX?: number;
  pageY?: number;
  /** Both from browsers alone, which count the clicks of a double click; a key's press has none. */
  detail?: number;
  pointerType?: string;
  /** When the finger touched, in a phone and in a browser: a busy app answers the second tap late. */
  timestamp?: number;
  timeStamp?: number;
}

/**
 * Whether a press is the second half of a double tap whose first half put another control in the place: it was meant for
 * what had been there, and must not answer a question that nobody has read.
 */
export function isStrayPress(control: string, event?: GestureResponderEvent): boolean {
  const place: Place = event?.nativeEvent ?? {};
  const { pageX: x = NaN, pageY: y = NaN, detail, pointerType } = place;
  const at = place.timestamp ?? place.timeStamp ?? performance.now();
  // Journeys tap faster than any finger; what they mean as a double tap is a double click.
  const isSingle = (detail !== undefined && detail < 2) || pointerType === 'touch';
  const pause = Math.abs(at - last.at);
  const isSecond = !isSingle && pause < doubleTapInMs && Math.hypot(x - last.x, y - last.y) < reach;
  if (isSecond && control !== last.control) return true;
  last = { control, at, x, y };
  return false;
}
