import { theme } from '@/ui/theme';

/** Whoever takes longer, or goes farther, means another press. */
const doubleTapInMs = 500;
const reach = theme.touchTarget / 2;
/** For what can't be taken back. */
const finalInMs = 1000;

interface Place {
  pageX?: number;
  pageY?: number;
  /** Both from browsers alone. A key's press has a count of none. */
  detail?: number;
  pointerType?: string;
  /** When the finger touched, in a phone and in a browser: a busy app answers the second tap late. */
  timestamp?: number;
  timeStamp?: number;
}

/** What a phone or a browser tells of it. */
export interface Press {
  nativeEvent: object;
  currentTarget: unknown;
}

export interface Pressed {
  /** What tells one control from another: its name, or anything that it alone has. */
  control?: unknown;
  shownAt?: number;
  /** Hands something in for good: the carer has to see it first, wherever the last press was. */
  isFinal?: boolean;
}

/** The initial state of whatever takes presses: tells it from everything else that did, and since when it has been there. */
export const appear = () => ({ shownAt: performance.now() });
export type Appearance = ReturnType<typeof appear>;

let last: { control: unknown; at: number; x: number; y: number } | undefined;
let pageShownAt = -Infinity;

/** Told of each page that opens, also of one that had been left open below. */
export const notePageShown = () => {
  pageShownAt = performance.now();
};

/**
 * Whether a press was meant for what had been in the place before: the second half of a double tap must not answer a
 * question that nobody has read. Keys, screen readers and whatever else names no place always count.
 */
export function isStrayPress(
  event: Press | undefined,
  { control = event?.currentTarget, shownAt = -Infinity, isFinal = false }: Pressed = {},
): boolean {
  const place: Place = event?.nativeEvent ?? {};
  const { pageX: x, pageY: y, detail, pointerType } = place;
  if (x === undefined || y === undefined || detail === 0) return false;

  const shownFor = performance.now() - Math.max(shownAt, pageShownAt);
  if (isFinal && shownFor < finalInMs) return true;

  const at = place.timestamp ?? place.timeStamp ?? performance.now();
  // Browsers count the clicks of a mouse themselves.
  const isSingle = pointerType === 'mouse' && detail === 1;
  if (last && last.control !== control && !isSingle) {
    const isSoon = Math.min(Math.abs(at - last.at), shownFor) < doubleTapInMs;
    if (isSoon && Math.hypot(x - last.x, y - last.y) < reach) return true;
  }
  last = { control, at, x, y };
  return false;
}
