import { mirroredArtwork } from './artwork';
import { breastAndArmpits } from './chest';
import { createDrawing } from './createDrawing';
import { face } from './face';
import { heelWidth, leftHeel, soleOfLeftFoot, soleWidth, topOfFootWidth, topOfLeftFoot } from './feet';
import { backOfLeftHand, handWidth, palmOfRightHand } from './hands';
import { backPelvis, frontPelvis } from './torso';
import { backView, frontView } from './wholeBody';

export const FrontViewSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-front-view',
    viewBox: '0 0 254.25 512.1',
    maxWidth: 254,
    minWidth: 128,
    minHeight: 258,
  },
  frontView,
);

export const BackViewSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-back-view',
    viewBox: '0 0 253.68 512.29',
    maxWidth: 254,
    minWidth: 128,
    minHeight: 258,
  },
  backView,
);

export const FrontLeftHandSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-front-left-hand',
    viewBox: '0 0 308.92 306.12',
    maxWidth: 309,
    minWidth: 128,
    minHeight: 128,
  },
  mirroredArtwork(palmOfRightHand, handWidth),
  'translucent',
);

export const BackLeftHandSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-back-left-hand',
    viewBox: '0 0 308.92 306.16',
    maxWidth: 309,
    minWidth: 128,
    minHeight: 128,
  },
  backOfLeftHand,
  'translucent',
);

export const FrontRightHandSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-front-right-hand',
    viewBox: '0 0 308.92 306.16',
    maxWidth: 309,
    minWidth: 128,
    minHeight: 128,
  },
  palmOfRightHand,
  'translucent',
);

export const BackRightHandSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-back-right-hand',
    viewBox: '0 0 308.92 306.12',
    maxWidth: 309,
    minWidth: 128,
    minHeight: 128,
  },
  mirroredArtwork(backOfLeftHand, handWidth),
  'translucent',
);

export const LeftTopOfFootSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-left-top-of-foot',
    viewBox: '0 0 287.51 482.36',
    maxWidth: 288,
    minWidth: 128,
    minHeight: 214,
  },
  topOfLeftFoot,
);

export const LeftSoleOfFootSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-left-sole-of-foot',
    viewBox: '0 0 159.29 425.17',
    maxWidth: 159,
    minWidth: 100,
    minHeight: 266,
  },
  soleOfLeftFoot,
);

export const LeftHeelSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-left-heel',
    viewBox: '0 0 247.84 451.25',
    maxWidth: 248,
    minWidth: 128,
    minHeight: 233,
  },
  leftHeel,
  'plain',
);

export const RightTopOfFootSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-right-top-of-foot',
    viewBox: '0 0 287.51 482.36',
    maxWidth: 288,
    minWidth: 128,
    minHeight: 214,
  },
  mirroredArtwork(topOfLeftFoot, topOfFootWidth),
);

export const RightSoleOfFootSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-right-sole-of-foot',
    viewBox: '0 0 159.29 425.17',
    maxWidth: 159,
    minWidth: 100,
    minHeight: 266,
  },
  mirroredArtwork(soleOfLeftFoot, soleWidth),
);

export const RightHeelSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-right-heel',
    viewBox: '0 0 247.84 451.25',
    maxWidth: 248,
    minWidth: 128,
    minHeight: 233,
  },
  mirroredArtwork(leftHeel, heelWidth),
  'plain',
);

export const BackPelvisSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-back-pelvis',
    viewBox: '0 0 305.83 524.8',
    maxWidth: 306,
    minWidth: 128,
    minHeight: 220,
  },
  backPelvis,
);

export const ChestAndArmpitsSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-chest-and-armpits',
    viewBox: '0 0 320.52 518.16',
    maxWidth: 320,
    minWidth: 128,
    minHeight: 207,
  },
  breastAndArmpits,
);

export const FaceSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-face',
    viewBox: '0 0 320.2 461.72',
    maxWidth: 320,
    minWidth: 128,
    minHeight: 185,
  },
  face,
  'one colour',
);

export const FrontPelvisSVG = createDrawing(
  {
    dataTestId: 'body-map-svg-front-pelvis',
    viewBox: '0 0 305.83 520.1',
    maxWidth: 306,
    minWidth: 128,
    minHeight: 220,
  },
  frontPelvis,
);
