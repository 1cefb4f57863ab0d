/*
 * Draws the pictures for the network popups. The two clouds add their own strokes to one shared
 * outline, and the two figures place a `MascotDrawing` in a small scene. Props are spread last on
 * the `Svg`, so a caller can override the size or the view box.
 */
import type { SvgProps } from 'react-native-svg';
import { MascotDrawing } from '@/ui/drawings/Mascot';
import { Ellipse, G, Path, Svg } from '@/ui/drawings/svg';
import { theme } from '@/ui/theme';

/**
 * Left open at the base: it runs from (24, 62) round to (62, 62). `CloudOffline` closes it with
 * `H24`, while `CloudUpload` leaves the gap for its arrow.
 */
const cloud = 'M24 62a15 15 0 0 1-1-30 21 21 0 0 1 40-1 16 16 0 0 1-1 31';

const line = {
  stroke: theme.neutral[2],
  strokeWidth: 5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

export const CloudOffline = (props: SvgProps) => (
  <Svg width={84} height={84} viewBox="0 0 84 84" fill="none" {...props}>
    <Path d={`${cloud}H24M14 10l58 64`} {...line} />
  </Svg>
);

export const CloudUpload = (props: SvgProps) => (
  <Svg width={82} height={82} viewBox="0 0 84 84" fill="none" {...props}>
    <Path d={`${cloud}M43 76V46m-11 10 11-11 11 11`} {...line} />
  </Svg>
);

export const OrvaneFlyingRight = (props: SvgProps) => (
  <Svg width={119} height={97} viewBox="0 0 119 97" fill="none" {...props}>
    <Path d="M5 52h14M3 64h11M7 76h11" {...line} strokeWidth={3} />
    <G transform="translate(12 0) scale(0.82) rotate(25 60 60)">
      <MascotDrawing mood="up" isFlying />
    </G>
  </Svg>
);

export const OrvaneLookingDown = (props: SvgProps) => (
  <Svg width={106} height={121} viewBox="7 2 106 121" fill="none" {...props}>
    <Ellipse cx={60} cy={117} rx={32} ry={4} fill={theme.colors.lightPurple} />
    <MascotDrawing mood="sleep" />
  </Svg>
);
