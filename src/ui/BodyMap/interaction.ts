import type { BodyMapViewType, BodySiteType } from '@/domain/bodySites';
import { isStrayPress, type Press } from '@/ui/touch/strayPress';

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

/** A double tap on a hand opens it, and marks none of its fingers. */
export const guardedPress = (onPress: RegionAttributes['onPress']) =>
  onPress &&
  ((event?: Press) => {
    if (!isStrayPress(event)) onPress();
  });

/** No hook: a drawing asks it for each of its regions. */
export type UseInteraction = (region: RegionId) => RegionAttributes;
