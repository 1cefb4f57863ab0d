import { theme } from '../theme';
import type { Mark } from './artwork';

const { white } = theme.colors;
/** As thin in a small picture as in a large one. */
const contour = {
  stroke: theme.neutral[3],
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  vectorEffect: 'non-scaling-stroke',
} as const;

/** The body within its edge. */
export const outlined = (d: string): Mark => ({
  d,
  fill: white,
  ...contour,
});
/** An edge alone, where the body goes on beyond the drawing. */
export const edge = (d: string): Mark => ({ d, fill: 'none', ...contour });
export const skin = (d: string): Mark => ({ d, fill: white });
export const detail = (d: string): Mark => ({ d, fill: theme.neutral[2] });
/** Eyes and mouth, which make the face. */
export const feature = (d: string): Mark => ({ d, fill: theme.neutral[3] });
/** Hair, which is drawn by its colour and a thin edge. */
export const tinted = (d: string): Mark => ({
  ...outlined(d),
  fill: theme.colors.lightPurple,
});
