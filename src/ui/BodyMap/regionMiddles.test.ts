/*
 * Checks that the middle of each region's first area belongs to that region and isn't covered by a
 * later one. Paths are turned into polygons, the middle is taken from their bounding box, and a
 * crossing count tells which areas hold it.
 */
import type { Artwork } from './artwork';
import { breastAndArmpits } from './chest';
import { face } from './face';
import * as feet from './feet';
import * as hands from './hands';
import { backPelvis, frontPelvis } from './torso';
import { backView, frontView } from './wholeBody';

type Place = readonly [x: number, y: number];

/** The corners of a line that is as good as the curve. */
function outlineOf(path: string): Place[] {
  const places: Place[] = [];
  for (const [, command, numbers = ''] of path.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const [a, b, c, d, e, f] = (numbers.match(/-?[\d.]+/g) ?? []).map(Number) as [
      number,
      number,
      ...number[],
    ];
    // A curve starts where the last command ended; the fallback serves the first command, which
    // has nothing before it.
    const [x, y] = places.at(-1) ?? [a, b];
    if (command !== 'C') places.push([a, b]);
    else
      for (let step = 1; step <= 16; step++) {
        const t = step / 16;
        const at = (from: number, leaving: number, arriving: number, to: number) =>
          from * (1 - t) ** 3 + 3 * leaving * t * (1 - t) ** 2 + 3 * arriving * t * t * (1 - t) + to * t ** 3;
        places.push([at(x, a, c!, e!), at(y, b, d!, f!)]);
      }
  }
  return places;
}

/**
 * Counts the edges to the right of the point; an odd number means inside. At index 0, at(-1) gives
 * the last corner and so closes the outline. A level edge never divides by zero, since its ends
 * aren't on different sides of y.
 */
const holds = (path: string, [x, y]: Place) =>
  outlineOf(path).reduce((isInside, [x1, y1], index, all) => {
    const [x2, y2] = all.at(index - 1)!;
    const isCrossed = y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
    return isInside !== isCrossed;
  }, false);

function middleOf(path: string): Place {
  const places = outlineOf(path);
  const between = (axis: 0 | 1) => {
    const all = places.map((place) => place[axis]);
    return (Math.min(...all) + Math.max(...all)) / 2;
  };
  return [between(0), between(1)];
}

const drawings: Artwork[] = [
  ...Object.values(feet),
  ...Object.values(hands),
  ...[face, breastAndArmpits, frontPelvis, backPelvis, frontView, backView],
];

test('a screen reader presses the middle of what it names, and marks that region', () => {
  const presses = drawings.flatMap(({ regions }) =>
    regions.map(({ id, areas: [first = ''] }) => {
      const middle = middleOf(first);
      // The last match wins, as a later region lies on top. A region without areas has no middle,
      // matches nothing and fails.
      return [id, regions.findLast(({ areas }) => areas.some((area) => holds(area, middle)))?.id];
    }),
  );
  // Without the count, an empty list would pass the next check. It changes with each region added
  // or removed.
  expect(presses).toHaveLength(114);
  expect(presses.filter(([pressed, marked]) => pressed !== marked)).toEqual([]);
});
