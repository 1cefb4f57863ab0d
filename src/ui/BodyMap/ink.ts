import { theme } from '../theme';
import type { Mark } from './artwork';

const { white } = theme.colors;
const contour = { stroke: theme.neutral[3], strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The body within its edge. */
export const outlined = (d: string, strokeWidth?: number): Mark => ({
  d,
  fill: white,
  ...contour,
  strokeWidth,
});
/** An edge alone, where the body goes on beyond the drawing. */
export const edge = (d: string, strokeWidth?: number): Mark => ({ d, fill: 'none', ...contour, strokeWidth });
export const skin = (d: string): Mark => ({ d, fill: white });
export const detail = (d: string): Mark => ({ d, fill: theme.neutral[2] });
/** Eyes and mouth, which make the face. */
export const feature = (d: string): Mark => ({ d, fill: theme.neutral[3] });
/** Hair, which is drawn by its colour and a thin edge. */
export const tinted = (d: string, strokeWidth?: number): Mark => ({
  ...outlined(d, strokeWidth),
  fill: theme.colors.lightPurple,
});
