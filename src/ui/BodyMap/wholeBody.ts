/*
 * Draws the whole body from the front and from behind. Points are given as distances from the
 * middle for one half, then mirrored; `at` turns them into places in the drawing. Both views share
 * the body regions, cut from the front contour by point number, while head and feet come from the
 * view's own contours. Some regions are sites to mark, and others stand for a more detailed view.
 * Point numbers carry the whole construction, so both contours must keep the same numbering.
 */
import { BodyMapViewType as View, BodySiteType as Site } from '@/domain/bodySites';
import { site, type Artwork, type Mark, type Region } from './artwork';
import { area, Contour, mirrored, oval, part, stroke, symmetric, type Point } from './curves';
import { detail, feature, outlined, tinted } from './ink';

const width = 254;
const middle = width / 2;

/**
 * A distance of 13 becomes x = 140 and -13 becomes 114. The kind is passed on, or corners would be
 * lost.
 */
const at = ([fromMiddle, y, kind]: Point): Point => [middle + fromMiddle, y, kind];
const figure = (half: Point[], closed = false) => new Contour(symmetric(half.map(at), middle), closed);

/**
 * Has fifteen points, as `heel` does. They fill places 52 to 66 of the body, so a different number
 * would shift the inner leg and break the regions that use it.
 */
const toes: Point[] = [
  [46.6, 478],
  [51.5, 489],
  [57, 498],
  [59, 504],
  [57.6, 508],
  [54.5, 509.6],
  [50, 510.6],
  [45, 511],
  [40, 511.3],
  [35, 511.4],
  [30, 511],
  [26, 509],
  [24.6, 503],
  [26, 491],
  [28.4, 479],
];
const heel: Point[] = [
  [46.5, 477],
  [50, 487],
  [56.5, 496],
  [58.8, 503],
  [55, 507.5],
  [50, 507],
  [47.5, 506],
  [45, 508.5],
  [42, 510.8],
  [37, 511.5],
  [32, 510.8],
  [27, 508],
  [25, 501],
  [26.6, 490],
  [28.6, 479],
];

/** From the neck around the arm and down the trunk and the leg to the crotch, in distances from the middle. */
const withFoot = (foot: Point[]) =>
  figure([
    [13, 58], // 0 under the jaw
    [13.5, 71],
    [24.5, 83.5], // 2 neck and shoulder meet
    [43, 89.5],
    [59, 96],
    [66.5, 105],
    [68.7, 117], // 6 the shoulder ends
    [71.5, 138],
    [76.3, 158.5], // 8 the elbow begins
    [82.5, 182],
    [88.8, 204.5], // 10 the lower arm begins
    [94.8, 229],
    [99, 252.5], // 12 the wrist
    [103.8, 264],
    [110, 277],
    [117, 292],
    [116.4, 299],
    [113, 296.5, 'corner'],
    [115.5, 304],
    [112.5, 307.5],
    [109, 301.5, 'corner'],
    [110, 309],
    [106.2, 310.5],
    [103.8, 303.5, 'corner'],
    [103.2, 307.5],
    [100.4, 306],
    [99, 294],
    [97, 282, 'corner'], // 27 between finger and thumb
    [96.6, 291],
    [93, 295.5],
    [89.6, 290],
    [88, 272],
    [86, 256.5], // 32 the wrist, inside
    [78, 234],
    [66.5, 212.5], // 34
    [59, 190],
    [53.5, 166.5], // 36
    [49.5, 146],
    [47.5, 126, 'corner'], // 38 the armpit
    [47.6, 143],
    [45.5, 164.5], // 40 the ribs end
    [41.5, 191],
    [45.5, 220.5], // 42 the hips begin
    [50.5, 250],
    [52, 284.5], // 44 the thigh begins
    [51.8, 320],
    [50.4, 354.5], // 46 the knee begins
    [47.4, 381],
    [49.6, 402], // 48 the lower leg begins
    [52.2, 421],
    [49.5, 446],
    [45.2, 466.5], // 51 the ankle
    ...foot, // 52 to 66
    [28.2, 466.5], // 67 the ankle, inside
    [20.3, 446],
    [15.2, 421],
    [15.6, 402], // 70
    [14, 380],
    [11.5, 354.5], // 72
    [6, 318],
    [2.4, 294],
    [0, 284.5, 'corner'], // 75 the crotch
  ]);
/**
 * The regions other than the feet are cut from this contour for both views. That works because the
 * two contours differ only in points 52 to 66.
 */
const side = withFoot(toes);
const sideFromBehind = withFoot(heel);

/** From the crown around the ear to the chin or the nape. */
const headTo = (...below: Point[]) =>
  figure(
    [
      [0, 1],
      [14.5, 4.2],
      [23.5, 14],
      [25.4, 27],
      [25.5, 31, 'corner'], // 4
      [28.3, 31],
      [28.3, 38.5],
      [25.5, 45],
      [23.7, 45.5, 'corner'], // 8
      ...below,
    ],
    true,
  );
const head = headTo([21.8, 52.5], [14.6, 61.8], [0, 69]);
/**
 * Needs as many points as `head`, since the neck is cut from either by the same numbers.
 */
const backOfHead = headTo([22.6, 53], [17, 62], [0, 68.3]);

const opposite = (path: string) => mirrored(path, width);

const point = (...place: Point) => part(at(place));
const points = (...places: Point[]) => places.map(at);

/**
 * The contour goes down the outside of a limb and up its inside, so both parts of a limb have
 * rising numbers: the elbow is 8 to 10 and then 34 to 36. Only mirrored parts are reversed.
 * Neighbours end on the same points, as the upper arm and the elbow do at 8 and 36. Single points
 * add corners that the contour lacks, such as the straight border at y = 117 between shoulder and
 * arm.
 */
const places = {
  shoulder: area(side.part(2, 6), point(24.5, 117)),
  upperArm: area(side.part(6, 8), side.part(36, 38), point(47.5, 117)),
  chest: area(point(47.5, 117), side.part(38, 40), opposite(side.part(40, 38)), point(-47.5, 117)),
  belly: area(side.part(40, 42), opposite(side.part(42, 40))),
  pelvis: area(side.part(42, 44), opposite(side.part(44, 42))),
  elbow: area(side.part(8, 10), side.part(34, 36)),
  lowerArm: area(side.part(10, 12), side.part(32, 34)),
  hand: area(side.part(12, 32)),
  thigh: area(side.part(44, 46), side.part(72, 74), point(2.4, 284.5)),
  knee: area(side.part(46, 48), side.part(70, 72)),
  lowerLeg: area(side.part(48, 51), side.part(67, 70)),
};
/**
 * Point 12 is the mirror image of point 10, so the first part follows the jaw from the viewer's
 * left to the right by way of the chin or nape. The area then reaches down between the shoulders
 * to y = 117.
 */
const neckUnder = (contour: Contour) =>
  area(contour.part(12, 10), side.part(1, 2), point(24.5, 117), point(-24.5, 117), opposite(side.part(2, 1)));
/**
 * Keeps the original and adds a copy with only its path mirrored; fill and other attributes stay
 * the same.
 */
const twice = (marks: Mark[]) => marks.flatMap((mark) => [mark, { ...mark, d: opposite(mark.d) }]);
const mark = (width: number, ...places: Point[]) => detail(stroke(width, ...points(...places)));

/** Short hair, parted at the side. */
const hair = area(
  head.part(0, 3),
  part(
    ...points(
      [25.4, 27],
      [22.5, 19.5],
      [13, 15],
      [0, 13],
      [-11, 8, 'corner'],
      [-17, 14],
      [-22, 19.5],
      [-25.4, 27],
    ),
  ),
  opposite(head.part(3, 0)),
);
/**
 * Leaves out the ears, points 4 to 8 and 14 to 18, which straight lines cut off. The head has 22
 * points and is closed, so 22 is the crown again.
 */
const backOfHair = area(backOfHead.part(0, 4), backOfHead.part(8, 14), backOfHead.part(18, 22));

/**
 * Three strokes in one path, so they are mirrored as one mark. Each starts near a corner between
 * two fingertips, such as [103.8, 303.5] in the contour, and continues the gap upwards.
 */
const fingers = detail(
  [
    stroke(1, ...points([103.8, 303], [101.5, 292], [100.5, 283])),
    stroke(1, ...points([109, 301], [105.5, 290], [104, 280])),
    stroke(1, ...points([113, 296], [109.5, 287], [107.5, 278])),
  ].join(''),
);
const betweenToes = detail(
  [
    stroke(1, ...points([36.6, 511], [37.6, 507], [36.6, 502.5])),
    stroke(1, ...points([42.5, 511], [43.4, 507], [42, 503])),
    stroke(1, ...points([47.8, 510.6], [48.4, 506.6], [46.8, 503])),
    stroke(1, ...points([53, 509.6], [53.2, 505.8], [51.4, 502.4])),
  ].join(''),
);
/**
 * An oval takes places in the drawing, not distances, so the middle is added here: x is 138, and
 * 116 for the mirrored eye.
 */
const eye = feature(oval(middle + 11, 33.4, 1.9, 2.8));

/**
 * Nose, mouth and navel are given once, outside `twice`, because they lie on the middle.
 */
const frontDetails = [
  ...twice([
    mark(1.3, [5, 91], [11, 87.5], [25, 88], [44, 94]),
    mark(1.2, [9, 139], [15, 145], [27, 146.5], [38, 139]),
    mark(1.2, [44, 244], [27, 263], [7, 278]),
    mark(1.1, [59, 188], [66, 191], [74, 188.5]),
    mark(1.2, [21, 387], [31, 392], [41, 387]),
    fingers,
    mark(1.4, [6.8, 27.4], [11, 25.4], [15.6, 27.6]),
    eye,
    betweenToes,
  ]),
  mark(1.1, [0.8, 37], [3.2, 45], [-1.6, 46.2]),
  feature(stroke(1.5, ...points([-8, 53], [0, 57], [8, 53]))),
  mark(1.8, [0, 196], [0.6, 199.5], [0, 203]),
];

/**
 * The strands of hair differ from side to side, so each is given by itself; negative distances lie
 * on the viewer's left.
 */
const backDetails = [
  ...twice([
    mark(1.2, [19, 124], [31, 133], [31, 148], [22, 158]),
    mark(1.3, [4, 282], [15, 291], [31, 291], [45, 281]),
    mark(1.1, [19, 379], [31, 382.5], [42, 378]),
    mark(1.1, [63, 187], [70, 184], [77, 187]),
    detail(
      stroke(1.1, ...points([31.5, 466], [33, 480], [31.5, 492])) +
        stroke(1.1, ...points([42, 466], [40.8, 480], [42.6, 492])),
    ),
    fingers,
  ]),
  detail(
    stroke(1.2, ...points([9, 19], [14.5, 32], [13, 47])) +
      stroke(1.2, ...points([-7, 18], [-13, 31], [-13, 45])) +
      stroke(1.2, ...points([1, 17], [2.2, 35], [0, 53])),
  ),
  mark(1.2, [0, 112], [0.6, 165], [0, 222]),
  mark(1.5, [0, 246], [0.7, 265], [0, 284]),
];

type Limb = 'UPPER_ARM' | 'ELBOW' | 'LOWER_ARM_AND_WRIST' | 'THIGH' | 'KNEE' | 'LOWER_LEG';

/** What the viewer sees on the left and on the right. */
const sidesOf = { FRONT: ['RIGHT', 'LEFT'], BACK: ['LEFT', 'RIGHT'] } as const;

/**
 * Names the shared shapes for one view. The shapes are those on the viewer's right, so the
 * mirrored path gets the first side in `sidesOf`: from the front, the mirrored knee is
 * FRONT_RIGHT_KNEE. Shoulders carry no view in their names and are the same sites from both sides.
 * Head and body are passed in because the face, neck and feet follow the contour of the view.
 */
function regionsOf(seen: 'FRONT' | 'BACK', ownHead: Contour, ownBody: Contour): Region[] {
  const [onTheLeft, onTheRight] = sidesOf[seen];
  const limb = (name: Limb, d: string) => [
    site(`${seen}_${onTheLeft}_${name}`, opposite(d)),
    site(`${seen}_${onTheRight}_${name}`, d),
  ];
  // The id names the region in this drawing, and standsFor names the view it leads to.
  const opens = (id: string, standsFor: View, d: string): Region => ({ id, standsFor, areas: [d] });
  // Front and back regions of one hand or foot share a view: BACK_OF_LEFT_HAND stands for
  // LEFT_HAND, as FRONT_LEFT_HAND does.
  const end = (prefix: string, name: 'HAND' | 'FOOT', d: string) => [
    opens(`${prefix}_${onTheLeft}_${name}`, View[`${onTheLeft}_${name}`], opposite(d)),
    opens(`${prefix}_${onTheRight}_${name}`, View[`${onTheRight}_${name}`], d),
  ];
  const isFront = seen === 'FRONT';
  return [
    ...end(seen, 'FOOT', area(ownBody.part(51, 67))),
    ...limb('LOWER_LEG', places.lowerLeg),
    ...limb('KNEE', places.knee),
    ...limb('THIGH', places.thigh),
    opens(`${seen}_PELVIS`, View[`${seen}_PELVIS`], places.pelvis),
    site(isFront ? Site.ABDOMEN : Site.LOWER_BACK, places.belly),
    ...limb('ELBOW', places.elbow).reverse(),
    ...limb('LOWER_ARM_AND_WRIST', places.lowerArm),
    ...end(isFront ? 'FRONT' : 'BACK_OF', 'HAND', places.hand),
    ...limb('UPPER_ARM', places.upperArm),
    isFront ? opens('FACE', View.FACE, ownHead.path()) : site(Site.HEAD_OR_SCALP, ownHead.path()),
    site(`${seen}_NECK`, neckUnder(ownHead)),
    site(`${onTheLeft}_SHOULDER`, opposite(places.shoulder)),
    site(`${onTheRight}_SHOULDER`, places.shoulder),
    isFront
      ? opens('BREAST_AND_ARMPITS', View.BREAST_AND_ARMPITS, places.chest)
      : site(Site.UPPER_BACK, places.chest),
  ];
}

/**
 * The order hides the joins: the body is open at the neck, at y = 58, and the head, which reaches
 * down to about 69, is laid over it. Hair comes last, on top of the head.
 */
const outlineOf = (ownHead: Contour, ownBody: Contour, ownHair: string) => ({
  id: 'OUTLINE',
  marks: [outlined(ownBody.path()), outlined(ownHead.path()), tinted(ownHair)],
});

export const frontView: Artwork = {
  outline: outlineOf(head, side, hair),
  regions: regionsOf('FRONT', head, side),
  details: { id: 'DETAILS', marks: frontDetails },
};

/**
 * Contour and region arguments must belong together: with the front's body here, the foot regions
 * would follow the toes and not the heels.
 */
export const backView: Artwork = {
  outline: outlineOf(backOfHead, sideFromBehind, backOfHair),
  regions: regionsOf('BACK', backOfHead, sideFromBehind),
  details: { id: 'DETAILS', marks: backDetails },
};
