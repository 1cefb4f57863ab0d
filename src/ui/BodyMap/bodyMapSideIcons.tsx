/*
 * Builds the small icons that tell the sides of a hand or foot apart. The large left drawings are
 * shrunk and thinned out, mirrored for the right side, and wrapped in components that only draw
 * the finished paths. The shapes are worked out once, when the module loads, and the right ones
 * derive from the left, so a change to a left shape shows in both.
 */
import type { ComponentType } from 'react';
import { BodyMapViewType as View } from '@/domain/bodySites';
import { G, Path, Svg } from '@/ui/drawings/svg';
import { theme } from '@/ui/theme';
import { pathsOf, type Artwork } from './artwork';
import { mirrored, placed, stroke } from './curves';
import { leftHeel, soleOfLeftFoot, topOfLeftFoot } from './feet';
import { backOfLeftHand } from './hands';

const ink = theme.colors.charcoal;

interface IconShapes {
  outline: string;
  marks: string[];
}

const createIcon = ({ outline, marks }: IconShapes, markFill: string = ink) =>
  function SideIcon() {
    return (
      <Svg viewBox="0 0 44 48" width="100%" height="100%" fill="none">
        <Path d={outline} stroke={ink} strokeMiterlimit={10} />
        <G fill={markFill} stroke={ink} strokeWidth={0.25} strokeMiterlimit={10}>
          {marks.map((d) => (
            <Path key={d} d={d} />
          ))}
        </G>
      </Svg>
    );
  };

/** The drawing of a hand or foot, with as many of its details as can be told apart when it is small. */
function small({ outline, details }: Artwork, shown: number[], scale: number, left: number, top: number) {
  // With the values for the back of the hand, the point 100,100 lands at 15.74,18.45.
  const place = (path: string) => placed(path, scale, left, top);
  return {
    outline: `${pathsOf(outline).map(place).join('').replace('Z', '')}Z`,
    marks: pathsOf(details)
      .filter((_, index) => shown.includes(index))
      .map(place),
  };
}

/**
 * Mirrors about the line x = middle, so a middle of 22.25 takes x = 19 to 25.5. Each pair brings
 * its own line, which is not the view box's middle of 22.
 */
const mirroredAt = (middle: number, { outline, marks }: IconShapes): IconShapes => ({
  outline: mirrored(outline, 2 * middle),
  marks: marks.map((d) => mirrored(d, 2 * middle)),
});

/**
 * The list holds positions among the drawing's details, with nested layers flattened. Reordering
 * those details changes what the icon shows, and a position that doesn't exist is passed over
 * silently.
 */
const leftBack = small(backOfLeftHand, [0, 1, 2, 3, 4], 0.1195, 3.79, 6.5);
const rightBack = mirroredAt(22.25, leftBack);
/**
 * A left palm has the outline of a right hand's back. Its creases are given in the icon's own
 * units, so they aren't placed.
 */
const leftPalm = {
  outline: rightBack.outline,
  marks: [
    stroke(0.5, [19.4, 28.5], [23, 28.9], [26.5, 30.2], [28.4, 32.1]),
    stroke(0.5, [19, 40.4], [20.6, 39], [23.8, 38.4]),
  ],
};
const leftTop = small(topOfLeftFoot, [0, 1, 2, 3, 4, 5, 6, 7, 8], 0.0877, 8.3, 3.6);
const leftSole = small(soleOfLeftFoot, [1, 5, 6, 7, 8, 9, 11], 0.0923, 14.5, 4.9);
const leftHeelShapes = small(leftHeel, [0, 1, 2, 3], 0.0909, 10.1, 3.6);

export const BackOfLeftHand = createIcon(leftBack);
export const BackOfRightHand = createIcon(rightBack);
export const FrontOfLeftHand = createIcon(leftPalm);
export const FrontOfRightHand = createIcon(mirroredAt(22.25, leftPalm));
export const TopOfLeftFoot = createIcon(leftTop);
export const TopOfRightFoot = createIcon(mirroredAt(21.35, leftTop));
export const SoleOfLeftFoot = createIcon(leftSole);
export const SoleOfRightFoot = createIcon(mirroredAt(21.63, leftSole));
/**
 * Without a fill the heel's details show as thin lines only.
 */
export const HeelOfLeftFoot = createIcon(leftHeelShapes, 'none');
export const HeelOfRightFoot = createIcon(mirroredAt(21.45, leftHeelShapes), 'none');

const iconBySubView: { [Side in View]?: ComponentType } = {
  [View.FRONT_LEFT_HAND]: FrontOfLeftHand,
  [View.BACK_LEFT_HAND]: BackOfLeftHand,
  [View.FRONT_RIGHT_HAND]: FrontOfRightHand,
  [View.BACK_RIGHT_HAND]: BackOfRightHand,
  [View.LEFT_TOP_OF_FOOT]: TopOfLeftFoot,
  [View.LEFT_SOLE_OF_FOOT]: SoleOfLeftFoot,
  [View.LEFT_HEEL]: HeelOfLeftFoot,
  [View.RIGHT_TOP_OF_FOOT]: TopOfRightFoot,
  [View.RIGHT_SOLE_OF_FOOT]: SoleOfRightFoot,
  [View.RIGHT_HEEL]: HeelOfRightFoot,
};

/**
 * Undefined for a view that isn't a single side, such as LEFT_HAND or FACE.
 */
export const getIconForSubView = (side: View): ComponentType | undefined => iconBySubView[side];
