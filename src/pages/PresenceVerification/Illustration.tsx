/*
 * Draws one of a few named line drawings in a disc of page size.
 */
import { IconDisc } from '@/ui/drawings/IconDisc';
import { circle, iconPaths } from '@/ui/drawings/iconPaths';

/**
 * The keys are the names that Illustration accepts, so a new drawing needs just one more entry
 * here.
 */
const paths = {
  locationOff: `${circle(12, 12, 6)}M12 3v3M12 18v3M3 12h3M18 12h3M4.5 4.5l15 15`,
  camera: iconPaths.Camera,
  locationPin: `M12 21.5c-4-5-6.5-8.2-6.5-11.5a6.5 6.5 0 0 1 13 0c0 3.3-2.5 6.5-6.5 11.5z${circle(12, 10, 2.2)}`,
};

/** Stands for the subject of a page. */
export const Illustration = ({ name }: { name: keyof typeof paths }) => (
  <IconDisc path={paths[name]} size="page" />
);
