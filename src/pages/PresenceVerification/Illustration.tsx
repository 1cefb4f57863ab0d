import { IconDisc } from '@/ui/IconDisc';
import { circle } from '@/ui/iconPaths';

const paths = {
  locationOff: `${circle(12, 12, 6)}M12 3v3M12 18v3M3 12h3M18 12h3M4.5 4.5l15 15`,
  camera: `M3.5 7.5h4L9 5h6l1.5 2.5h4v11.5h-17z${circle(12, 13, 3.5)}`,
  locationPin: `M12 21.5c-4-5-6.5-8.2-6.5-11.5a6.5 6.5 0 0 1 13 0c0 3.3-2.5 6.5-6.5 11.5z${circle(12, 10, 2.2)}`,
};

/** Stands for the subject of a page. */
export const Illustration = ({ name }: { name: keyof typeof paths }) => (
  <IconDisc path={paths[name]} size="page" />
);
