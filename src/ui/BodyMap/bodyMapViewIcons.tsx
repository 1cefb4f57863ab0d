/*
 * Builds the icons for choosing a view of the body. Most reuse the paths of the large drawings,
 * scaled down and cut off by a box, while the feet are drawn here in icon units. A Figure
 * describes one icon, and createIcon places its paths once, when the module loads, and returns a
 * component that paints paper, then edges, then details. Several icons pick paths by their
 * position in the artwork, so the order of outlines and details there matters here.
 */
import type { ComponentType, ReactNode } from 'react';
import { BodyMapViewType as View } from '@/domain/bodySites';
import { ClipPath, Defs, G, Path, Rect, Svg } from '@/ui/drawings/svg';
import { theme } from '@/ui/theme';
import { pathsOf } from './artwork';
import { breastAndArmpits } from './chest';
import { Contour, mirrored, placed, stroke, symmetric, type Point } from './curves';
import { face } from './face';
import { palmOfLeftHand, palmOfRightHand } from './hands';
import { backPelvis, frontPelvis } from './torso';
import { backView, frontView } from './wholeBody';

const paper = '#F8FBFF';
const ink = theme.colors.charcoal;

export interface BodyMapSvgIconProps {
  children?: ReactNode;
  dataTestId: string;
  dimensions?: number;
}

export function BodyMapSvgIcon({ children, dataTestId, dimensions = 50 }: BodyMapSvgIconProps) {
  // Equal minimum and maximum keep the layout from stretching or squeezing the icon.
  const style = { minWidth: dimensions, maxWidth: dimensions, minHeight: dimensions, maxHeight: dimensions };
  return (
    <Svg viewBox="0 0 40 40" fill="none" style={style} data-test-id={dataTestId} testID={dataTestId}>
      {children}
    </Svg>
  );
}

interface Figure {
  /** Its edges. */
  lines: string[];
  /** Its details. */
  marks: string[];
  /** The part of the icon in which it shows; the figure goes on beyond it. */
  box: { x: number; y: number; width: number; height: number };
  /** Where the drawing begins, and how much smaller than the drawing it is. */
  left: number;
  top: number;
  scale: number;
  strokeWidth: number;
  /** Whether its edges hide what lies behind them. */
  isSolid?: boolean;
}

/**
 * Edges are painted in the order of lines. In a solid figure each is filled with the paper's
 * colour, so a later one covers what it overlaps of an earlier one.
 */
function createIcon(
  dataTestId: string,
  { lines, marks, box, left, top, scale, strokeWidth, isSolid }: Figure,
) {
  // For a whole figure, the drawing's point 100,200 lands at 18.82,16.84.
  const place = (d: string) => placed(d, scale, left, top);
  const [edges, details] = [lines.map(place), marks.map(place)];
  // On the web an id counts for the whole page, so each icon needs a test id of its own, or it
  // could be cut by another's box.
  const clipId = `${dataTestId}-clip`;
  const corner = isSolid ? 0 : 0.5;
  return function ViewIcon() {
    return (
      <BodyMapSvgIcon dataTestId={dataTestId}>
        <Rect x={corner} y={corner} width={40} height={40} rx={4} fill={paper} />
        <G clipPath={`url(#${clipId})`} stroke={ink} strokeLinecap="round" strokeLinejoin="round">
          {edges.map((d) => (
            <Path key={d} d={d} strokeWidth={strokeWidth} fill={isSolid ? paper : 'none'} />
          ))}
          {details.map((d) => (
            <Path key={d} d={d} strokeWidth={0.3} fill={ink} />
          ))}
        </G>
        <Defs>
          <ClipPath id={clipId}>
            <Rect {...box} />
          </ClipPath>
        </Defs>
      </BodyMapSvgIcon>
    );
  };
}

/**
 * The box begins 0.3 before left and top, half the stroke's width, so that a line on the drawing's
 * very edge isn't cut thinner.
 */
const wholeFigure = {
  box: { x: 12.5, y: 4.5, width: 15.79, height: 31.67 },
  left: 12.8,
  top: 4.8,
  scale: 0.0602,
  strokeWidth: 0.6,
};
/**
 * The chest drawing is 320.52 wide, which makes 27.24 here: it reaches from 6.9 to 34.14, about
 * the middle of the box. Its lowest points, at 518, would land at 48.53, so the box cuts the
 * figure off at 36.5.
 */
const trunk = {
  box: { x: 4.5, y: 4.5, width: 32, height: 32 },
  left: 6.9,
  top: 4.5,
  scale: 0.085,
  strokeWidth: 1,
};
const hand = {
  box: { x: 4, y: 4, width: 32, height: 31.71 },
  left: 4.5,
  top: 4.5,
  scale: 0.1003,
  strokeWidth: 1,
  isSolid: true,
};

export const FrontViewSvgIcon = createIcon('front-view-svg-icon', {
  ...wholeFigure,
  lines: pathsOf(frontView.outline),
  marks: pathsOf(frontView.details).slice(0, 6),
});
export const BackViewSvgIcon = createIcon('back-view-svg-icon', {
  ...wholeFigure,
  lines: pathsOf(backView.outline),
  marks: pathsOf(backView.details).slice(2, 4),
});
/**
 * The last detail is drawn as an edge, with the thick line and no fill, and is therefore left out
 * of the marks.
 */
export const FaceSvgIcon = createIcon('face-svg-icon', {
  box: { x: 8.5, y: 3.5, width: 24.41, height: 34.35 },
  left: 9,
  top: 4,
  scale: 0.0731,
  strokeWidth: 1,
  lines: [...pathsOf(face.outline).slice(1), ...pathsOf(face.details).slice(-1)],
  marks: pathsOf(face.details).slice(0, -1),
});
/**
 * The first outline path is the filled trunk. Drawn as an edge it would add straight lines where
 * the arms are cut off.
 */
export const BreastAndArmpitsSvgIcon = createIcon('breast-and-armpits-svg-icon', {
  ...trunk,
  lines: pathsOf(breastAndArmpits.outline).slice(1),
  marks: pathsOf(breastAndArmpits.details),
});
export const PelvisFrontSvgIcon = createIcon('pelvis-front-svg-icon', {
  ...trunk,
  lines: pathsOf(frontPelvis.outline).slice(1),
  marks: pathsOf(frontPelvis.details),
});
export const PelvisBackSvgIcon = createIcon('pelvis-back-svg-icon', {
  ...trunk,
  lines: pathsOf(backPelvis.outline).slice(1),
  marks: pathsOf(backPelvis.details),
});
export const RightHandSvgIcon = createIcon('right-hand-svg-icon', {
  ...hand,
  lines: pathsOf(palmOfRightHand.outline),
  marks: pathsOf(palmOfRightHand.details),
});
export const LeftHandSvgIcon = createIcon('left-hand-svg-icon', {
  ...hand,
  lines: pathsOf(palmOfLeftHand.outline),
  marks: pathsOf(palmOfLeftHand.details),
});

/** The left foot from the front; each toe lies over the one outside it. */
const leg = [
  new Contour([
    [14.5, 4],
    [14.2, 12],
    [13.6, 18],
    [10.6, 25],
    [9.2, 30],
  ]).path(),
  new Contour([
    [25, 4],
    [24.8, 12],
    [25.6, 17],
    [29.4, 22.5],
    [32, 28.5],
  ]).path(),
];
/**
 * The half runs from the upper left down to the tip, and its mirror image goes back up. For 30,
 * 29.7, 2, 2.6 it starts at 28,28.14 and has its tip at 30,32.3. The contour stays open, so no
 * line crosses the top of the toe, though its fill still covers what lies behind.
 */
const toe = (x: number, y: number, halfWidth: number, halfHeight: number) => {
  const half: Point[] = [
    [x - halfWidth, y - halfHeight * 0.6],
    [x - halfWidth, y + halfHeight * 0.2],
    [x - halfWidth * 0.65, y + halfHeight * 0.85],
    [x, y + halfHeight],
  ];
  return new Contour(symmetric(half, x)).path();
};
/**
 * From the smallest to the big toe. The order makes the overlap: the first reaches left to 28, the
 * second right to 28.7, and the second is painted over it.
 */
const toes = [
  toe(30, 29.7, 2, 2.6),
  toe(26.6, 31, 2.1, 2.9),
  toe(22.9, 31.8, 2.3, 3.3),
  toe(18.7, 32.2, 2.5, 3.6),
  toe(12.9, 31.4, 3.8, 4.5),
];
const instep = stroke(0.6, [17.6, 19], [19, 22], [19.2, 25.5]);
/**
 * Scale 1 and no offset leave the points where they are. The box starts at y = 4 with the leg, and
 * so trims the round ends of its lines.
 */
const foot = {
  box: { x: 0, y: 4, width: 40, height: 36 },
  left: 0,
  top: 0,
  scale: 1,
  strokeWidth: 1,
  isSolid: true,
};

/**
 * The legs come first, so that the toes cover their lower ends.
 */
export const LeftFootSvgIcon = createIcon('left-foot-svg-icon', {
  ...foot,
  lines: [...leg, ...toes],
  marks: [instep],
});
/**
 * Mirroring takes the big toe from x = 12.9 to 27.1 and keeps the order of painting.
 */
export const RightFootSvgIcon = createIcon('right-foot-svg-icon', {
  ...foot,
  lines: [...leg, ...toes].map((d) => mirrored(d, 40)),
  marks: [mirrored(instep, 40)],
});

/**
 * Single sides, such as FRONT_LEFT_HAND, have no entry and give undefined.
 */
export const bodyMapViewsIcons: { [Shown in View]?: ComponentType } = {
  [View.FRONT_VIEW]: FrontViewSvgIcon,
  [View.BACK_VIEW]: BackViewSvgIcon,
  [View.FACE]: FaceSvgIcon,
  [View.BREAST_AND_ARMPITS]: BreastAndArmpitsSvgIcon,
  [View.FRONT_PELVIS]: PelvisFrontSvgIcon,
  [View.BACK_PELVIS]: PelvisBackSvgIcon,
  [View.LEFT_HAND]: LeftHandSvgIcon,
  [View.RIGHT_HAND]: RightHandSvgIcon,
  [View.LEFT_FOOT]: LeftFootSvgIcon,
  [View.RIGHT_FOOT]: RightFootSvgIcon,
};
