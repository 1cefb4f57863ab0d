import type { EdgePadding } from './mapTypes';

export interface MapSize {
  width: number;
  height: number;
}

/** The least part of a map, across and down, that its markers get. */
const leastShare = 0.25;

/** On a small phone the wanted padding may exceed the map, which the phone's own map answers with a crash. */
export function fittingPadding(padding: EdgePadding, { width, height }: MapSize): EdgePadding {
  const shrink = (wanted: number, length: number) =>
    Math.min(1, (length * (1 - leastShare)) / Math.max(wanted, 1));
  const across = shrink(padding.left + padding.right, width);
  const down = shrink(padding.top + padding.bottom, height);
  return {
    top: padding.top * down,
    bottom: padding.bottom * down,
    left: padding.left * across,
    right: padding.right * across,
  };
}
