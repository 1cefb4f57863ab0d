/*
 * Puts together the drawing of the chest and armpits from a few contours. Only the viewer's right
 * half of the shoulders and arms is given by points, and the other half is its mirror image. The
 * same contours serve the filled skin, the drawn edges and the armpit regions, so these keep
 * meeting when a point is moved.
 */
import { BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork, type Mark } from './artwork';
import { area, Contour, mirrored, part, stroke, type Point } from './curves';
import { detail, edge, feature, skin } from './ink';

/**
 * The mirror line lies at half of this, 160.26, which is the x of the points in the middle.
 */
const width = 320.52;
const opposite = (path: string) => mirrored(path, width);

const jaw = new Contour([
  [108.5, 1],
  [120, 22],
  [142, 39],
  [160.26, 42.5],
  [178.5, 39],
  [200.5, 22],
  [212, 1],
]);
/** On the viewer's right, as all that follows. */
const shoulder = new Contour([
  [204.5, 23],
  [205, 50],
  [213, 74],
  [240, 90],
  [280, 101],
  [320, 122],
]);
/**
 * Other code takes parts of this by position, so a point added or removed shifts the numbers in
 * part(2, 5) and part(7, 0).
 */
const arm = new Contour([
  [320, 345],
  [313, 310],
  [305, 279],
  [299, 261, 'corner'], // 3 the armpit
  [298.5, 290],
  [295, 326], // 5
  [286, 420],
  [284.5, 518],
]);

/**
 * Straight on three sides; the fourth follows the arm's contour through the armpit's corner. The
 * body's right one starts at 320.52 - 67.2 = 253.32 and is then mirrored, so its inner edge lies
 * at 67.2, just beside the chest region that begins at 67.72.
 */
const armpitFrom = (x: number) =>
  area(part([x, 181.5]), part([304.5, 181.5]), arm.part(2, 5), part([x, 325.5]));
const chestFrom = (x: number) =>
  area(part([x, 181.85]), part([x + 92.88, 181.85]), part([x + 92.88, 325.85]), part([x, 325.85]));
/**
 * Runs once around the body. The mirrored parts are taken backwards to keep that direction, and
 * the jaw leaves out its two ends, which rise above the shoulders.
 */
const trunk = area(
  opposite(shoulder.part(5, 0)),
  jaw.part(1, 5),
  shoulder.part(),
  arm.part(),
  opposite(arm.part(7, 0)),
);

const twice = (mark: Mark) => [mark, { ...mark, d: opposite(mark.d) }];
/**
 * This width is the stroke's thickness and hides the drawing's width above.
 */
const line = (width: number, ...points: Point[]) => detail(stroke(width, ...points));

const details = [
  feature(stroke(2.6, [137, 5], [150, 1.5], [160.26, 3.5], [170.5, 1.5], [184, 5])),
  feature(stroke(1.6, [146, 11], [160.26, 15], [175, 11])),
  feature(stroke(1.2, [152, 20], [160.26, 18], [169, 20])),
  line(3, [154, 476], [160, 483], [165, 476]),
  ...twice(line(2.2, [195, 71], [190, 96], [178, 117])),
  ...twice(line(2.4, [203, 130], [235, 125], [273, 129])),
  ...twice(line(2.4, [181, 299], [205, 310], [245, 309], [276, 297])),
];

export const breastAndArmpits: Artwork = {
  outline: {
    id: 'OUTLINE',
    marks: [
      skin(trunk),
      ...[jaw.path(), arm.path(), shoulder.path(), opposite(shoulder.path()), opposite(arm.path())].map((d) =>
        edge(d),
      ),
    ],
  },
  regions: [
    site(Site.LEFT_ARMPIT, armpitFrom(255)),
    site(Site.RIGHT_ARMPIT, opposite(armpitFrom(width - 67.2))),
    site(Site.LEFT_SIDE_CHEST, chestFrom(161.59)),
    site(Site.RIGHT_SIDE_CHEST, chestFrom(67.72)),
  ],
  details: { id: 'DETAILS', marks: details },
};
