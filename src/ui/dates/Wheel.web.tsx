import type { WheelProps } from './Wheel';

/** Browsers have drop-downs. */
export function Wheel(_props: WheelProps) {
  return null;
}
