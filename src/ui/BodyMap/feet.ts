import { BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork } from './artwork';
import { area, Contour, part, type Point } from './curves';
import { outlined } from './ink';

export const topOfFootWidth = 287.51;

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
  [83, 108],
  [90, 136], // 19 third toe
  [84, 105],
  [74.5, 70],
  [75, 45],
  [87, 32],
  [102, 33],
  [115, 48],
  [125, 78],
  [135, 117], // 27 second toe
  [127, 80],
  [118, 45],
  [119, 20],
  [131, 8],
  [147, 9],
  [160, 26],
  [170, 62],
  [180, 118], // 35 big toe
  [174, 80],
  [172.5, 40],
  [181, 12],
  [206, 0.8],
  [233, 5],
  [253, 26],
  [262, 66],
  [267.5, 148], // 43
  [283, 180],
  [287, 225],
  [276, 300],
  [268, 370],
  [270, 430],
  [276, 481.9, 'corner'],
]);

const toe = (from: number, to: number, ...base: Point[]) => area(top.part(from, to), part(...base));
const bases: Record<'little' | 'fourth' | 'third' | 'second' | 'big', Point[]> = {
  little: [
    [57.5, 186],
    [40, 226],
    [8, 222],
  ],
  fourth: [
    [90, 136],
    [92, 185],
    [75, 208],
    [57.5, 186],
  ],
  third: [
    [135, 117],
    [138, 152],
    [118, 169],
    [90, 136],
  ],
  second: [
    [180, 118],
    [186, 138],
    [165, 149],
    [135, 117],
  ],
  big: [
    [267.5, 148],
    [228, 150],
    [180, 118],
  ],
};

export const topOfLeftFoot: Artwork = {
  outline: { id: 'OUTLINE', marks: [outlined(top.path())] },
  regions: [
    site(
      Site.LEFT_TOP_OF_FOOT,
      area(
        top.part(0, 4),
        ...Object.values(bases).map((base) => part(...[...base].reverse())),
        top.part(43, 49),
      ),
    ),
    site(
      Site.LEFT_LITTLE_TOE,
      area(part([89, 111.5], [90.5, 123], [89.5, 134.5]), part([89.5, 134.5], [87.5, 123], [89, 111.5])),
      toe(4, 11, ...bases.little),
    ),
    site(Site.LEFT_FOURTH_TOE, toe(11, 19, ...bases.fourth)),
    site(Site.LEFT_THIRD_TOE, toe(19, 27, ...bases.third)),
    site(Site.LEFT_SECOND_TOE, toe(27, 35, ...bases.second)),
    site(Site.LEFT_BIG_TOE, toe(35, 43, ...bases.big)),
  ],
  details: { id: 'DETAILS', marks: [] },
};

export const soleWidth = 159.29;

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
    [146, 260],
    [142, 320],
    [139, 375],
    [126, 412],
    [101, 424.7],
    [76, 415],
    [62, 385],
    [62, 330],
    [56, 275],
    [36, 220],
    [13, 170],
    [1, 125],
  ],
  true,
);

export const soleOfLeftFoot: Artwork = {
  outline: { id: 'OUTLINE', marks: [outlined(sole.path())] },
  regions: [
    site(Site.LEFT_SOLE, area(sole.part(31, 46), part([2, 80], [28, 65], [60, 60], [110, 84], [155.5, 120]))),
  ],
  details: { id: 'DETAILS', marks: [] },
};

export const heelWidth = 247.84;

/** The left heel from behind, clockwise from the top of the leg; the foot points to the left. */
const leg = new Contour([
  [243, 0.7, 'corner'],
  [246, 55],
  [244.5, 103.5], // 2 ankle
  [234, 170],
  [224, 235],
  [228, 290],
  [240, 325],
  [241, 350],
  [244.5, 372.5], // 8 heel
  [247, 405],
  [234, 437],
  [190, 450.4],
  [130, 450.4],
  [80, 444],
  [52, 447], // 14
  [24, 450],
  [4, 439],
  [1, 415],
  [14, 390],
  [38, 370],
  [60, 345], // 20 ankle
  [54, 318],
  [66, 285],
  [72, 235],
  [62, 170],
  [49, 104], // 25
  [48, 55],
  [52, 0.7, 'corner'],
]);
const besideHeel: Record<'left' | 'right', Point[]> = {
  right: [
    [175.5, 103.5],
    [184, 180],
    [187, 250],
    [202, 315],
    [244.5, 372.5],
  ],
  left: [
    [60, 345],
    [96, 312],
    [112, 250],
    [115, 180],
    [124.5, 104],
  ],
};

export const leftHeel: Artwork = {
  outline: { id: 'OUTLINE', marks: [outlined(leg.path(), 1.4)] },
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
  details: { id: 'DETAILS', marks: [] },
};
