/*
 * Draws a QR code's outline in white, at one fixed size, from two path strings joined into one.
 */
import { theme } from '@/ui/theme';
import { Path, Svg } from './svg';

/**
 * Three squares; the lower right corner is left to the loose strokes below.
 */
const corners = 'M3.5 3.5h6v6h-6zM14.5 3.5h6v6h-6zM3.5 14.5h6v6h-6z';
/**
 * A line of .01 with round ends shows as a dot, here in the middle of each square.
 */
const strokes =
  'M6.5 6.5v.01M17.5 6.5v.01M6.5 17.5v.01M14.5 14.5v2.5M17.5 14.5h3v2M14.5 20.5h2M18 18.5v2h2.5';

export function QRIcon() {
  return (
    <Svg width={theme.iconSizes.xl} height={theme.iconSizes.xl} viewBox="0 0 24 24" fill="none">
      <Path
        d={`${corners}${strokes}`}
        stroke={theme.colors.white}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
