/*
 * Gives a card's controls their drawings, all in one size and grey through `CardIcon`. They are
 * hidden from screen readers, so the control around them needs a name.
 */
import { theme } from '@/ui/theme';
import { LineDrawing } from './LineDrawing';

/* The drawings of the controls in a card's corner. */

const bin = 'M4 7h16M9 7V4h6v3M6 7l1 13.5h10L18 7M10 11v6M14 11v6';
const pencil = 'M4 20l1-4.5L16.5 4 20 7.5 8.5 19zM14 6.5l3.5 3.5';

const CardIcon = ({ path }: { path: string }) => (
  <LineDrawing path={path} size={22} colour={theme.neutral[4]} />
);

export const BinIcon = () => <CardIcon path={bin} />;
export const EditIcon = () => <CardIcon path={pencil} />;
