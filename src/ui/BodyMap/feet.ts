/*
 * Draws the left foot from above, from below and from behind, and mirrors each artwork for the
 * right foot. Each view has its own contour and its own width. Regions are stretches of a contour,
 * chosen by point number and closed by inner borders that are kept as separate point lists.
 * Neighbouring regions use the same list, one of them often reversed, so that they meet exactly.
 * Inserting a point in a contour shifts the later numbers, and with them the regions.
 */
import { BodySiteType as Site } from '@/domain/bodySites';
import { mirroredArtwork, site, type Artwork } from './artwork';
import { area, Contour, part, stroke, type Point } from './curves';
import { crease, nail, type Digit } from './digits';
import { detail, outlined } from './ink';

const topOfFootWidth = 287.51;

/** The left foot from above, toes up, clockwise from the ankle. */
const top = new Contour([
  [112, 481.9, 'corner'],
  [104, 430],
  [70, 350],
  [30, 280],
  [8, 222], // 4 little toe
  [1, 185],
  [1, 152],
  [8, 130],
  [21, 125.5],
  [36, 136],
  [49, 158],
  [57.5, 186], // 11 fourth toe
  [47, 155],
  [37.5, 118],
  [38, 90],
  [47, 76],
  [60, 75],
  [73, 86],
  [82, 101],
  [87, 114],
  [89.3, 136, 'corner'], // 20 third toe
  [91.6, 113],
  [84, 87],
  [75, 62],
  [75, 45],
  [87, 32],
  [102, 33],
  [115, 48],
  [125, 78],
  [135, 114.5], // 29 second toe
  [127, 80],
  [118, 45],
  [119, 20],
  [131, 8],
  [147, 9],
  [160, 26],
  [170, 62],
  [180, 118], // 37 big toe
  [174, 80],
  [172.5, 40],
  [181, 12],
  [206, 0.8],
  [233, 5],
  [253, 26],
  [262, 66],
  [267.5, 148], // 45
  [283, 180],
  [287, 225],
  [276, 300],
  [268, 370],
  [270, 430],
  [276, 481.9, 'corner'],
]);

/**
 * Goes around the toe along the contour and returns along its base. The base must therefore begin
 * at point `to` and end at point `from`: the fourth toe goes from 11 to 20, and its base leads
 * from [89.3, 136] back to [57.5, 186].
 */
const toe = (from: number, to: number, ...base: Point[]) => area(top.part(from, to), part(...base));
/**
 * Each list runs from the big toe's side to the little toe's side. The order of the keys counts
 * too: the top of the foot joins the lists one after another, from little to big.
 */
const bases: Record<'little' | 'fourth' | 'third' | 'second' | 'big', Point[]> = {
  little: [
    [57.5, 186],
    [40, 226],
    [8, 222],
  ],
  fourth: [
    [89.3, 136],
    [101, 160],
    [97, 192],
    [76, 208.5],
    [57.5, 186],
  ],
  third: [
    [135, 114.5],
    [138, 152],
    [118, 169],
    [89.3, 136],
  ],
  second: [
    [180, 118],
    [186, 138],
    [165, 149],
    [135, 114.5],
  ],
  big: [
    [267.5, 148],
    [228, 150],
    [180, 118],
  ],
};

/**
 * Ordered from the big toe to the little one, which the slice for the creases relies on. These are
 * only guides for nails and creases; the regions don't use them, so moving a toe means changing
 * both.
 */
const toes: Digit[] = [
  { base: [222, 150], tip: [217, 1], width: 90 },
  { base: [166, 145], tip: [138, 7], width: 48 },
  { base: [121, 165], tip: [93, 31], width: 47 },
  { base: [80, 200], tip: [52, 74], width: 43 },
  { base: [40, 222], tip: [18, 125], width: 42 },
];
const line = (width: number, ...points: Point[]) => detail(stroke(width, ...points));

/**
 * The little toe, last in the list, gets a nail but no crease. On the big toe a crease lies
 * halfway along, at about [219.5, 75.5], and reaches 0.28 * 90 = 25.2 to either side; its negative
 * bow bends it towards the base. The first three lines are short folds that start just below gaps
 * between toes.
 */
const topDetails = [
  ...toes.map(nail),
  ...toes.slice(0, 4).map((toe) => crease(toe, 0.5, 0.28, -0.02)),
  line(1.8, [180, 119], [184, 130], [184, 142]),
  line(1.8, [135, 118], [139, 130], [139, 142]),
  line(1.8, [57.5, 187], [62, 198], [62, 208]),
  line(2.2, [206, 302], [214, 345], [213, 395], [204, 436]),
];

/**
 * The top of the foot is bounded by the bases of the toes. Reversed, they form one chain from
 * point 4 to point 45: each list starts where the one before it ended. The lists are copied first
 * because reverse() works in place, and the toes still need them in their own order.
 */
export const topOfLeftFoot: Artwork = {
  outline: { id: 'OUTLINE', marks: [outlined(top.path())] },
  regions: [
    site(
      Site.LEFT_TOP_OF_FOOT,
      area(
        top.part(0, 4),
        ...Object.values(bases).map((base) => part(...[...base].reverse())),
        top.part(45, 51),
      ),
    ),
    site(
      Site.LEFT_LITTLE_TOE,
      toe(4, 11, ...bases.little),
      area(part([89.2, 111.5], [90.6, 123], [89.3, 135]), part([89.3, 135], [87.8, 123], [89.2, 111.5])),
    ),
    site(Site.LEFT_FOURTH_TOE, toe(11, 20, ...bases.fourth)),
    site(Site.LEFT_THIRD_TOE, toe(20, 29, ...bases.third)),
    site(Site.LEFT_SECOND_TOE, toe(29, 37, ...bases.second)),
    site(Site.LEFT_BIG_TOE, toe(37, 45, ...bases.big)),
  ],
  details: { id: 'DETAILS', marks: topDetails },
};

/**
 * Used only for mirroring; it must match the coordinates of the sole and not those of the foot
 * from above.
 */
const soleWidth = 159.29;

/** The sole of the left foot, toes up, clockwise from the ball below the big toe. */
const sole = new Contour(
  [
    [2, 80], // 0
    [5, 50],
    [6, 22],
    [15, 5],
    [30, 0.7],
    [44, 7],
    [51, 25],
    [53, 52, 'corner'],
    [55, 30],
    [61, 14],
    [71, 10],
    [80, 17],
    [83, 34],
    [84, 58, 'corner'],
    [87, 40],
    [93, 28],
    [102, 25],
    [110, 32],
    [112, 48],
    [111, 70, 'corner'],
    [115, 56],
    [121, 46],
    [129, 44],
    [136, 51],
    [138, 66],
    [135, 86, 'corner'],
    [139, 77],
    [146, 70],
    [153, 72],
    [157, 83],
    [156, 100],
    [155.5, 120], // 31
    [158.5, 150],
    [155, 200],
    [149, 260],
    [146, 320],
    [146, 374],
    [133, 411],
    [101, 424.7],
    [71, 411],
    [53, 378],
    [54, 330],
    [51, 275],
    [34, 220],
    [13, 170],
    [1, 125],
  ],
  true,
);

const soleDetails = [
  line(1.4, [12, 62], [28, 68], [46, 61]),
  line(1.3, [58, 44], [69, 48], [80, 44]),
  line(1.3, [90, 54], [99, 58], [108, 55]),
  line(1.3, [117, 72], [125, 76], [133, 74]),
  line(1.3, [141, 90], [147, 95], [154, 93]),
  line(1.2, [14, 24], [28, 18.5], [42, 24]),
  line(1.5, [56, 58], [62, 72], [74, 82]),
  line(1.4, [86, 64], [92, 76], [102, 84]),
  line(1.4, [113, 76], [118, 88], [128, 96]),
  line(1.8, [18, 140], [48, 168], [92, 172], [134, 152]),
  line(1.6, [30, 176], [58, 196], [98, 196]),
  line(1.8, [99, 319], [110, 336], [112, 354], [105, 371]),
];

/**
 * The toes belong to the outline but not to the region, whose upper border is a curve below them.
 * The contour has 46 points, 0 to 45, and is closed, so 46 means point 0 again, [2, 80], where
 * that curve begins.
 */
export const soleOfLeftFoot: Artwork = {
  outline: { id: 'OUTLINE', marks: [outlined(sole.path())] },
  regions: [
    site(Site.LEFT_SOLE, area(sole.part(31, 46), part([2, 80], [28, 65], [60, 60], [110, 84], [155.5, 120]))),
  ],
  details: { id: 'DETAILS', marks: soleDetails },
};

const heelWidth = 247.84;

/** The left heel from behind, clockwise from the top of the leg; the foot points to the left. */
const leg = new Contour([
  [241, 0.7, 'corner'],
  [246.5, 55],
  [244.5, 103.5], // 2 ankle
  [231, 170],
  [216, 235],
  [217, 280],
  [228, 318],
  [238, 347],
  [244.5, 372.5], // 8 heel
  [247, 402],
  [238, 432],
  [208, 448],
  [150, 450.5],
  [95, 446],
  [52, 447], // 14
  [24, 450],
  [5, 440],
  [1, 418],
  [13, 393],
  [40, 369],
  [60, 345], // 20 ankle
  [68, 318],
  [76, 283],
  [79, 235],
  [66, 165],
  [49, 104], // 25
  [48, 55],
  [53, 0.7, 'corner'],
]);
/**
 * The borders between heel and ankle. The right one runs down and the left one up, the direction
 * in which the heel needs them; the ankle takes both reversed.
 */
const besideHeel: Record<'left' | 'right', Point[]> = {
  right: [
    [175.5, 103.5],
    [177, 180],
    [177, 255],
    [196, 322],
    [244.5, 372.5],
  ],
  left: [
    [60, 345],
    [103, 318],
    [121, 255],
    [122, 180],
    [124.5, 104],
  ],
};

const tendons = [
  line(2, [131, 165], [134, 225], [131, 282], [114, 335]),
  line(2, [169, 165], [166, 225], [169, 282], [186, 335]),
  line(2, [62, 368], [72, 395], [74, 425], [66, 447]),
  line(2, [234, 362], [226, 390], [225, 420], [233, 440]),
];

/**
 * The ankle is one site with two areas, one on each side of the heel's upper strip. Each area,
 * like the heel, is closed by a straight line near y = 104. The contour between points 14 and 20,
 * the foot pointing left, belongs to no region.
 */
export const leftHeel: Artwork = {
  outline: { id: 'OUTLINE', marks: [outlined(leg.path())] },
  regions: [
    site(
      Site.LEFT_ANKLE,
      area(leg.part(20, 25), part(...[...besideHeel.left].reverse())),
      area(leg.part(2, 8), part(...[...besideHeel.right].reverse())),
    ),
    site(
      Site.LEFT_HEEL,
      area(
        part(...besideHeel.right),
        leg.part(8, 14),
        part([52, 447], [50.5, 400], [60, 345]),
        part(...besideHeel.left),
      ),
    ),
  ],
  details: { id: 'DETAILS', marks: tendons },
};

/**
 * The right foot has no points of its own, so a change to the left one reaches it too. Each call
 * needs the width of its own drawing: with 287.51 an x of 1 becomes 286.51.
 */
export const topOfRightFoot = mirroredArtwork(topOfLeftFoot, topOfFootWidth);
export const soleOfRightFoot = mirroredArtwork(soleOfLeftFoot, soleWidth);
export const rightHeel = mirroredArtwork(leftHeel, heelWidth);
