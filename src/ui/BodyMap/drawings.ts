/*
 * Pairs each finished artwork with the canvas it is shown on and hands both to createDrawing,
 * whose result is exported. Artworks hold plain coordinates, so a viewBox has to fit them: where
 * an artwork is mirrored, the width here must stay close to the width used for mirroring, or the
 * picture sits off centre. The front of a hand is its palm, so the front drawings take the palm
 * artworks. Hands, heels and face also pass a style word; the others leave it out.
 */
import { breastAndArmpits } from './chest';
import { createDrawing } from './createDrawing';
import { face } from './face';
import { leftHeel, rightHeel, soleOfLeftFoot, soleOfRightFoot, topOfLeftFoot, topOfRightFoot } from './feet';
import { backOfLeftHand, backOfRightHand, palmOfLeftHand, palmOfRightHand } from './hands';
import { backPelvis, frontPelvis } from './torso';
import { backView, frontView } from './wholeBody';

/**
 * maxWidth is about the width of the viewBox, and minHeight about the height that minWidth gives
 * at the same proportions. For the front view that is 128 * 512.1 / 254.25 = 257.8, hence 258. A
 * new viewBox or minWidth therefore needs a new minHeight.
 */
const canvas = (name: string, viewBox: string, maxWidth: number, minHeight: number, minWidth = 128) => ({
  dataTestId: `body-map-svg-${name}`,
  viewBox,
  maxWidth,
  minWidth,
  minHeight,
});

export const FrontViewSVG = createDrawing(
  canvas('front-view', '0 0 254.25 512.1', 254, 258),
  () => frontView,
);

export const BackViewSVG = createDrawing(canvas('back-view', '0 0 253.68 512.29', 254, 258), () => backView);

export const FrontLeftHandSVG = createDrawing(
  canvas('front-left-hand', '0 0 308.92 306.12', 309, 128),
  () => palmOfLeftHand,
  'translucent',
);

export const BackLeftHandSVG = createDrawing(
  canvas('back-left-hand', '0 0 308.92 306.16', 309, 128),
  () => backOfLeftHand,
  'translucent',
);

export const FrontRightHandSVG = createDrawing(
  canvas('front-right-hand', '0 0 308.92 306.16', 309, 128),
  () => palmOfRightHand,
  'translucent',
);

export const BackRightHandSVG = createDrawing(
  canvas('back-right-hand', '0 0 308.92 306.12', 309, 128),
  () => backOfRightHand,
  'translucent',
);

export const LeftTopOfFootSVG = createDrawing(
  canvas('left-top-of-foot', '0 0 287.51 482.36', 288, 214),
  () => topOfLeftFoot,
);

/**
 * Narrower than the default of 128: at a width of 100 the height is 100 * 425.17 / 159.29 = 266.9.
 */
export const LeftSoleOfFootSVG = createDrawing(
  canvas('left-sole-of-foot', '0 0 159.29 425.17', 159, 266, 100),
  () => soleOfLeftFoot,
);

export const LeftHeelSVG = createDrawing(
  canvas('left-heel', '0 0 247.84 451.25', 248, 233),
  () => leftHeel,
  'plain',
);

export const RightTopOfFootSVG = createDrawing(
  canvas('right-top-of-foot', '0 0 287.51 482.36', 288, 214),
  () => topOfRightFoot,
);

export const RightSoleOfFootSVG = createDrawing(
  canvas('right-sole-of-foot', '0 0 159.29 425.17', 159, 266, 100),
  () => soleOfRightFoot,
);

export const RightHeelSVG = createDrawing(
  canvas('right-heel', '0 0 247.84 451.25', 248, 233),
  () => rightHeel,
  'plain',
);

export const BackPelvisSVG = createDrawing(
  canvas('back-pelvis', '0 0 305.83 524.8', 306, 220),
  () => backPelvis,
);

export const ChestAndArmpitsSVG = createDrawing(
  canvas('chest-and-armpits', '0 0 320.52 518.16', 320, 207),
  () => breastAndArmpits,
);

export const FaceSVG = createDrawing(canvas('face', '0 0 320.2 461.72', 320, 185), () => face, 'plain');

export const FrontPelvisSVG = createDrawing(
  canvas('front-pelvis', '0 0 305.83 520.1', 306, 220),
  () => frontPelvis,
);
