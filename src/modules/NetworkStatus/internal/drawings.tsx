import type { SvgProps } from 'react-native-svg';
import { Circle, Ellipse, G, Path, Svg } from '@/ui/svg';
import { MascotBody } from '@/ui/MascotFigure';
import { theme } from '@/ui/theme';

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

const eyes = (x: number, y: number) =>
  [46, 74].map((side) => (
    <G key={side}>
      <Circle cx={side} cy={39} r={7.5} fill={theme.colors.white} />
      <Circle cx={side + x} cy={39 + y} r={3.5} fill={theme.colors.charcoal} />
    </G>
  ));

const wing = { fill: 'none', stroke: theme.colors.teal, strokeWidth: 8, strokeLinecap: 'round' } as const;

export const OrvaneFlyingRight = (props: SvgProps) => (
  <Svg width={119} height={97} viewBox="0 0 119 97" fill="none" {...props}>
    <Path d="M5 52h14M3 64h11M7 76h11" {...line} strokeWidth={3} />
    <G transform="translate(12 0) scale(0.82) rotate(25 60 60)">
      <Path
        d="M30 60C14 52 4 38 4 24c16 0 30 10 36 24zM90 60c16-8 26-22 26-36-16 0-30 10-36 24z"
        fill={theme.colors.teal}
      />
      <MascotBody />
      {eyes(2.5, -1)}
    </G>
  </Svg>
);

export const OrvaneLookingDown = (props: SvgProps) => (
  <Svg width={106} height={112} viewBox="7 10 106 112" fill="none" {...props}>
    <Ellipse cx={60} cy={113} rx={34} ry={4} fill={theme.colors.lightGray} />
    <MascotBody />
    {eyes(0, 3.5)}
    <Path d="M26 66c-4 8-3 15 1 21M94 66c4 8 3 15-1 21" {...wing} />
  </Svg>
);
