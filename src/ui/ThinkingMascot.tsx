/*
 * Adds a thoughtful face, arms and rising bubbles to the shared mascot figure. The parts are its
 * children, drawn after the body and so on top of it.
 */
import { Circle, G, Path } from './svg';
import type { KitProps } from './kitProps';
import { MascotFigure } from './MascotFigure';
import { theme } from './theme';

/**
 * The pupil sits 2.5 right of and 3 above the centre, looking up: for x = 46 it is at 48.5, 36.
 * Its far edge is about 7.4 from the centre, just inside the white's 7.5.
 */
const eye = (x: number) => (
  <G>
    <Circle cx={x} cy={39} r={7.5} fill={theme.colors.white} />
    <Circle cx={x + 2.5} cy={36} r={3.5} fill={theme.colors.charcoal} />
  </G>
);

export function ThinkingMascot(props: KitProps) {
  // The largest bubble reaches x = 119 and y = 0, so it barely fits the 120 by 120 ground; moved
  // further out, it would be cut off.
  return (
    <MascotFigure {...props}>
      {eye(46)}
      {eye(74)}
      <Path
        d="M39 27c3-3 7-3 10-1M70 24c4-2 8-1 11 2"
        stroke={theme.colors.teal}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path d="M25 72c-3 8-2 14 3 18" stroke={theme.colors.teal} strokeWidth={7} strokeLinecap="round" />
      <Path
        d="M95 72c0 9-8 12-15 8-4-2-6-6-8-11"
        stroke={theme.colors.teal}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G fill={theme.colors.lightPurple}>
        <Circle cx={97} cy={25} r={3} />
        <Circle cx={104} cy={16} r={4.5} />
        <Circle cx={113} cy={6} r={6} />
      </G>
    </MascotFigure>
  );
}
