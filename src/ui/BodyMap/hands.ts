/*
 * Makes four hand drawings from a single contour. With the fingers up and the thumb on the right
 * it serves both as the back of the left hand and as the palm of the right; mirroring gives the
 * other two. Only the site names and the lines inside tell back and palm apart. Palm and fingers
 * are cut from the contour by point number, so a point added to it shifts the numbers used below.
 */
import { mirroredArtwork, site, type Artwork } from './artwork';
import { area, Contour, part, stroke, type Point } from './curves';
import { crease, nail, type Digit } from './digits';
import { detail, outlined } from './ink';

const width = 308.92;

/** A hand with the fingers up and the thumb on the right, clockwise from the wrist. */
const hand = new Contour([
  [88, 306.1, 'corner'],
  [87, 282],
  [77, 245],
  [67.5, 212],
  [67, 182], // 4 little finger
  [47, 161],
  [22, 139],
  [4, 120],
  [1, 108],
  [8, 100],
  [21, 102],
  [43, 114],
  [68, 129],
  [89.5, 148.5], // 13 ring finger
  [80, 112],
  [66, 76],
  [57.5, 48],
  [58.5, 35],
  [67, 30.5],
  [77, 35],
  [86, 51],
  [100, 84],
  [117, 128], // 22 middle finger
  [114, 95],
  [112.5, 55],
  [113, 20],
  [119, 5],
  [131, 0.8],
  [143, 5],
  [149, 20],
  [152, 55],
  [154, 95],
  [155.5, 132], // 32 index finger
  [159, 105],
  [165, 70],
  [172, 37],
  [180, 23],
  [191, 19.5],
  [202, 25],
  [206.5, 39],
  [204, 72],
  [198, 110],
  [195, 149], // 42 the edge between index finger and thumb
  [198, 172],
  [209, 189], // 44 thumb
  [235, 188],
  [265, 180],
  [290, 172.8],
  [304, 175],
  [308.4, 185],
  [302, 197],
  [280, 208],
  [254, 222],
  [230, 241],
  [213, 256], // 54
  [201, 275],
  [194, 306.1, 'corner'],
]);

/**
 * Follows the wrist, crosses below each finger and rejoins the contour at the edge beside the
 * thumb. The borders below the fingers and the thumb are repeated in reverse in `fingers`; a point
 * such as [82, 170] has to change in both places, or a gap or an overlap appears.
 */
const palm = area(
  hand.part(0, 4),
  part([67, 182], [82, 170], [89.5, 148.5]),
  part([89.5, 148.5], [107, 143], [117, 128]),
  part([117, 128], [136, 141], [155.5, 132]),
  part([155.5, 132], [176, 148], [195, 149]),
  hand.part(42, 44),
  part([209, 189], [198, 222], [213, 256]),
  hand.part(54, 56),
);
/**
 * The base leads back from point `to` to point `from`, closing the loop that the contour began.
 */
const finger = (from: number, to: number, ...base: Point[]) => area(hand.part(from, to), part(...base));

const fingers = {
  little: finger(4, 13, [89.5, 148.5], [82, 170], [67, 182]),
  ring: finger(13, 22, [117, 128], [107, 143], [89.5, 148.5]),
  middle: finger(22, 32, [155.5, 132], [136, 141], [117, 128]),
  index: finger(32, 42, [195, 149], [176, 148], [155.5, 132]),
  thumb: finger(44, 54, [213, 256], [198, 222], [209, 189]),
};

const outline = outlined(hand.path());

/**
 * From the little finger to the thumb, which has to stay last: slice(0, 4) and slice(4) give it
 * creases of its own.
 */
const digits: Digit[] = [
  { base: [80, 165], tip: [2, 106], width: 29 },
  { base: [104, 139], tip: [66, 31], width: 31 },
  { base: [136, 134], tip: [131, 1], width: 36 },
  { base: [176, 140], tip: [194, 20], width: 35 },
  { base: [204, 222], tip: [308, 180], width: 32 },
];

const line = (width: number, ...points: Point[]) => detail(stroke(width, ...points));

/**
 * Creases come in pairs that bow apart, like a joint seen from outside. The first pair starts at
 * 0.6 and 0.57 and reaches 0.62 and 0.55 in the middle. On a middle finger about 133 long, the gap
 * thus grows from 4 to 9.3.
 */
const backDetails = [
  ...digits.map(nail),
  ...digits
    .slice(0, 4)
    .flatMap((digit) => [
      crease(digit, 0.6, 0.25, 0.02),
      crease(digit, 0.57, 0.25, -0.02),
      crease(digit, 0.24, 0.3, 0.025),
      crease(digit, 0.2, 0.3, -0.025),
    ]),
  ...digits.slice(4).flatMap((thumb) => [crease(thumb, 0.5, 0.28, 0.02), crease(thumb, 0.46, 0.28, -0.02)]),
];
/**
 * Here each crease bows towards the base of its digit, hence the negative last numbers. The long
 * lines after them are given in the coordinates of the drawing.
 */
const palmDetails = [
  ...digits
    .slice(0, 4)
    .flatMap((digit) => [
      crease(digit, 0.62, 0.34, -0.02),
      crease(digit, 0.3, 0.36, -0.025),
      crease(digit, 0.265, 0.3, -0.025),
    ]),
  ...digits.slice(4).flatMap((thumb) => [crease(thumb, 0.54, 0.34, -0.02), crease(thumb, 0.12, 0.4, -0.03)]),
  line(2.4, [196, 178], [165, 188], [122, 216], [96, 246]),
  line(2.4, [72, 190], [110, 186], [140, 172], [150, 156]),
  line(2.6, [194, 184], [160, 200], [140, 236], [139, 282]),
  line(1.8, [93, 292], [120, 297], [160, 296], [188, 290]),
  line(1.6, [96, 300], [122, 304], [158, 303], [184, 299]),
];

/**
 * The fingers have the same shapes in both drawings; the prefix alone makes them different sites,
 * such as BACK_LEFT_THUMB and FRONT_RIGHT_THUMB.
 */
const fingersOf = (hand: 'BACK_LEFT' | 'FRONT_RIGHT') => [
  site(`${hand}_LITTLE_FINGER`, fingers.little),
  site(`${hand}_RING_FINGER`, fingers.ring),
  site(`${hand}_MIDDLE_FINGER`, fingers.middle),
  site(`${hand}_INDEX_FINGER`, fingers.index),
  site(`${hand}_THUMB`, fingers.thumb),
];

export const backOfLeftHand: Artwork = {
  outline: { id: 'OUTLINE', marks: [outline] },
  regions: [...fingersOf('BACK_LEFT'), site('BACK_OF_LEFT_HAND', palm)],
  details: { id: 'DETAILS', marks: backDetails },
};

export const palmOfRightHand: Artwork = {
  outline: { id: 'OUTLINES', marks: [outline] },
  regions: [...fingersOf('FRONT_RIGHT'), site('RIGHT_PALM', palm)],
  details: { id: 'DETAILS', marks: [{ id: 'detail', marks: palmDetails }] },
};

export const backOfRightHand = mirroredArtwork(backOfLeftHand, width);
/**
 * Both outlines hold the same mark. Taking the one from the back changes only the id of the group,
 * from OUTLINES to OUTLINE.
 */
export const palmOfLeftHand = mirroredArtwork({ ...palmOfRightHand, outline: backOfLeftHand.outline }, width);
