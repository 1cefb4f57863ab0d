import { stroke, type Point } from './curves';
import { detail } from './ink';

/** A finger or a toe. */
export interface Digit {
  /** Where it begins, and the end of its tip. */
  base: Point;
  tip: Point;
  width: number;
}
/** From places along a digit and across it to places in the drawing; both are shares of its size. */
const on =
  ({ base, tip, width }: Digit) =>
  ([along, across]: Point): Point => {
    const [x, y] = [tip[0] - base[0], tip[1] - base[1]];
    const sideways = (across * width) / Math.hypot(x, y);
    return [base[0] + x * along - y * sideways, base[1] + y * along + x * sideways];
  };

export const crease = (digit: Digit, along: number, halfWidth: number, bow: number) =>
  detail(
    stroke(
      1.6,
      ...(
        [
          [along, -halfWidth],
          [along + bow, -halfWidth / 2.5],
          [along + bow, halfWidth / 2.5],
          [along, halfWidth],
        ] as Point[]
      ).map(on(digit)),
    ),
  );

/** A nail is drawn by its edge, which is open towards the tip. */
export const nail = (digit: Digit) =>
  detail(
    stroke(
      2,
      ...(
        [
          [0.97, -0.27],
          [0.86, -0.3],
          [0.79, -0.2],
          [0.775, 0],
          [0.79, 0.2],
          [0.86, 0.3],
          [0.97, 0.27],
        ] as Point[]
      ).map(on(digit)),
    ),
  );
