import type { BodyMapViewType, BodySiteType } from '@/domain/bodySites';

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

/** No hook: a drawing asks it for each of its regions. */
export type UseInteraction = (region: RegionId) => RegionAttributes;
