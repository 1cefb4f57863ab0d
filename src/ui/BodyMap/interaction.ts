import type { BodyMapViewType, BodySiteType } from '@/domain/bodySites';
import { type Appearance, isStrayPress, type Press } from '@/ui/touch/strayPress';

/** A site, or a view that a region of another drawing opens. */
export type RegionId = BodySiteType | BodyMapViewType;

/** How a region looks and what a press on it does. */
export interface RegionAttributes {
  fill?: string;
  stroke?: string;
  opacity?: number;
  display?: 'none';
  visibility?: 'hidden';
  pointerEvents?: 'auto';
  onPress?(): void;
  onPressOut?(): void;
}

/** A double tap on a hand opens it, and marks none of its fingers; two sites beside each other are marked as fast as one can. */
export const guardedPress = (onPress: RegionAttributes['onPress'], drawing: Appearance) =>
  onPress &&
  ((event?: Press) => {
    if (!isStrayPress(event, { control: drawing, ...drawing })) onPress();
  });

/** No hook: a drawing asks it for each of its regions. */
export type UseInteraction = (region: RegionId) => RegionAttributes;
