/*
 * Chooses the drawing for a view and renders it with the props it was given. The table is a full
 * record over the views, so a new view doesn't compile until it has a drawing.
 */
import { createElement } from 'react';
import { BodyMapViewType as View } from '@/domain/bodySites';
import type { Drawing, DrawingProps } from './createDrawing';
import * as drawings from './drawings';

/** A hand or a foot as a whole shows its first side. */
export const svgByView: Record<View, Drawing> = {
  [View.FRONT_VIEW]: drawings.FrontViewSVG,
  [View.BACK_VIEW]: drawings.BackViewSVG,
  [View.FACE]: drawings.FaceSVG,
  [View.BREAST_AND_ARMPITS]: drawings.ChestAndArmpitsSVG,
  [View.FRONT_PELVIS]: drawings.FrontPelvisSVG,
  [View.BACK_PELVIS]: drawings.BackPelvisSVG,
  [View.LEFT_HAND]: drawings.FrontLeftHandSVG,
  [View.FRONT_LEFT_HAND]: drawings.FrontLeftHandSVG,
  [View.BACK_LEFT_HAND]: drawings.BackLeftHandSVG,
  [View.RIGHT_HAND]: drawings.FrontRightHandSVG,
  [View.FRONT_RIGHT_HAND]: drawings.FrontRightHandSVG,
  [View.BACK_RIGHT_HAND]: drawings.BackRightHandSVG,
  [View.LEFT_FOOT]: drawings.LeftTopOfFootSVG,
  [View.LEFT_SOLE_OF_FOOT]: drawings.LeftSoleOfFootSVG,
  [View.LEFT_TOP_OF_FOOT]: drawings.LeftTopOfFootSVG,
  [View.RIGHT_FOOT]: drawings.RightTopOfFootSVG,
  [View.RIGHT_SOLE_OF_FOOT]: drawings.RightSoleOfFootSVG,
  [View.RIGHT_TOP_OF_FOOT]: drawings.RightTopOfFootSVG,
  [View.LEFT_HEEL]: drawings.LeftHeelSVG,
  [View.RIGHT_HEEL]: drawings.RightHeelSVG,
};

/**
 * A subview decides alone, and nothing checks that it belongs to the view: LEFT_FOOT with
 * LEFT_HEEL gives the heel, LEFT_FOOT by itself the top of the foot.
 */
export const getSvg = (view: View, subview?: View): Drawing => svgByView[subview ?? view];

export interface BodyMapProps extends DrawingProps {
  selectedView: View;
  selectedSubView?: View;
}

/** The body, or a part of it, with a region for each place that a record can name. */
export function BodyMapSVG(props: BodyMapProps) {
  // The table holds the same component for a view at every render, so React keeps the drawing's
  // state until another drawing is chosen.
  return createElement(getSvg(props.selectedView, props.selectedSubView), props);
}
