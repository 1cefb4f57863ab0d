/*
 * Strokes one path, without filling it, in a square of the asked size, hidden from screen readers:
 * a name must come from the view around it.
 */
import { Path, Svg } from './svg';

export interface LineDrawingProps {
  /** Drawn with round ends on a ground of 24 by 24. */
  path: string;
  size: number;
  colour: string;
  /**
   * Measured on the ground of 24 and scaled with it: 1.6 at size 60 is drawn 4 wide.
   */
  strokeWidth?: number;
}

export function LineDrawing({ path, size, colour, strokeWidth = 2 }: LineDrawingProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path d={path} stroke={colour} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
