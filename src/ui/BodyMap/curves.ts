/** In the units of a drawing's view box. The line turns sharply at a "corner" and is rounded at all others. */
export type Point = readonly [x: number, y: number, kind?: 'corner'];
type Curve = readonly [from: Point, leaving: Point, arriving: Point, to: Point];

const rounded = (length: number) => Math.round(length * 100) / 100;
const format = ([x, y]: Point) => `${rounded(x)},${rounded(y)}`;
const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

/** Steers the curve that leaves a point towards the next one, so that it passes the point without a kink. */
function steer(point: Point, towards: Point, before: Point | undefined): Point | undefined {
  if (!before || point[2] === 'corner') return undefined;
  const [x, y] = [towards[0] - before[0], towards[1] - before[1]];
  const [nextX, nextY] = [towards[0] - point[0], towards[1] - point[1]];
  const [length, distance] = [Math.hypot(x, y), Math.hypot(nextX, nextY)];
  // The more it turns, the further it reaches: places on a circle give a circle. A hairpin must not swing out.
  const straightness = Math.max(0, (x * nextX + y * nextY) / (length * distance));
  const reach = (2 * distance) / (3 * (1 + straightness) * length);
  return [point[0] + x * reach, point[1] + y * reach];
}

/** At an end and at a corner the curve simply begins towards where it arrives. */
function curve(before: Point | undefined, from: Point, to: Point, after: Point | undefined): Curve {
  const [leaving, arriving] = [steer(from, to, before), steer(to, from, after)];
  return [
    from,
    leaving ?? between(from, arriving ?? to, 1 / 2),
    arriving ?? between(to, leaving ?? from, 1 / 2),
    to,
  ];
}

/** A smooth line through its points, of which parts can be taken: a site's edge is the body's own contour. */
export class Contour {
  private readonly curves: Curve[];

  constructor(
    private readonly points: readonly Point[],
    private readonly closed = false,
  ) {
    const at = (index: number): Point | undefined =>
      points[closed ? (index + points.length) % points.length : index];
    this.curves = points.flatMap((from, index) => {
      const to = at(index + 1);
      return to ? [curve(at(index - 1), from, to, at(index + 2))] : [];
    });
  }

  /** From one of its points to another, in either direction; all of it when none is named. */
  path(from = 0, to = this.curves.length): string {
    return `M${this.part(from, to)}${this.closed && from === 0 && to === this.curves.length ? 'Z' : ''}`;
  }

  /** The same without its beginning "M", to be joined to other parts. */
  part(from = 0, to = this.curves.length): string {
    const curves =
      from <= to
        ? this.curves.slice(from, to)
        : this.curves
            .slice(to, from)
            .reverse()
            .map(([start, leaving, arriving, end]): Curve => [end, arriving, leaving, start]);
    const start = this.points[from];
    return start
      ? format(start) + curves.map(([, ...rest]) => `C${rest.map(format).join(' ')}`).join('')
      : '';
  }
}

/** The area within lines that are joined by straight ones where they don't meet. */
export const area = (...parts: string[]) => `M${parts.join('L')}Z`;
export const part = (...points: Point[]) => new Contour(points).part();

/** A drawn stroke that is thickest in its middle and ends in points. */
export function stroke(width: number, ...points: Point[]): string {
  const last = points.length - 1;
  const offset = (side: 1 | -1) =>
    points.map((point, index): Point => {
      const [before, after] = [
        points[Math.max(index - 1, 0)] ?? point,
        points[Math.min(index + 1, last)] ?? point,
      ];
      const [x, y] = [after[0] - before[0], after[1] - before[1]];
      const half = (side * width * Math.sin((Math.PI * index) / last)) / 2 / (Math.hypot(x, y) || 1);
      return [point[0] - y * half, point[1] + x * half];
    });
  return area(part(...offset(1)), part(...offset(-1).reverse()));
}

const pairs = /(-?[\d.]+),(-?[\d.]+)/g;
const mapPoints = (path: string, map: (x: number, y: number) => Point) =>
  path.replace(pairs, (_, x: string, y: string) => format(map(Number(x), Number(y))));

export const mirrored = (path: string, width: number) => mapPoints(path, (x, y) => [width - x, y]);
export const placed = (path: string, scale: number, left: number, top: number) =>
  mapPoints(path, (x, y) => [left + x * scale, top + y * scale]);

export const oval = (x: number, y: number, halfWidth: number, halfHeight = halfWidth) =>
  new Contour(
    [
      [x - halfWidth, y],
      [x, y - halfHeight],
      [x + halfWidth, y],
      [x, y + halfHeight],
    ],
    true,
  ).path();

/** A half and its mirror image, in one line. Points in the middle belong to both. */
export const symmetric = (half: readonly Point[], middle: number): Point[] => [
  ...half,
  ...half
    .filter(([x]) => x !== middle)
    .reverse()
    .map(([x, y, kind]): Point => [2 * middle - x, y, kind]),
];
