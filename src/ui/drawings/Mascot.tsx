/*
 * Draws a bird whose eyes show its mood. `Mascot` sets up the drawing surface, a shadow and the
 * accessible name, and puts `MascotDrawing` on it, which places an `Eye` on each side of the
 * middle. `MascotDrawing` returns a bare group, so whoever uses it alone must supply the `Svg`
 * around it.
 */
import { View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { Circle, Ellipse, G, Path, Svg } from './svg';

/** It looks up while there is nothing yet, thinks when something failed, and sleeps offline. */
export type Mood = 'up' | 'think' | 'sleep';

const orange = '#F08A3C';
const { white, teal, darkTeal, brightTeal, lightPurple } = theme.colors;

/**
 * How far the pupil moves right and down from the middle of the eye; a negative second number is
 * up. The white has radius 9.5 and the pupil 4.5, so a shift longer than 5 would push it over the
 * edge. The longest here, 2 and -4, is about 4.5.
 */
const pupils = { up: [2, -4], think: [-3, 1] } as const;

function Eye({ x, mood }: { x: number; mood: Mood }) {
  // Sleep has no entry in `pupils`, so it must return before the lookup. The closed lid is 13 wide
  // around `x`: for 45 it runs from 38.5 to 51.5.
  if (mood === 'sleep') {
    return <Path d={`M${x - 6.5} 44c3 4 10 4 13 0`} stroke={white} strokeWidth={3.5} strokeLinecap="round" />;
  }
  const [right, down] = pupils[mood];
  return (
    <G>
      <Circle cx={x} cy={42} r={9.5} fill={white} />
      <Circle cx={x + right} cy={42 + down} r={4.5} fill={theme.neutral[5]} />
    </G>
  );
}

/**
 * Both pairs mirror around x = 60. Folded wings are drawn after the body and lie on it; spread
 * ones come before it, so that the body covers their roots.
 */
const foldedWings = 'M23 60c-8 4-11 13-9 22 6-1 10-5 12-10zM97 60c8 4 11 13 9 22-6-1-10-5-12-10z';
const spreadWings = 'M30 60C14 52 4 38 4 24c16 0 30 10 36 24zM90 60c16-8 26-22 26-36-16 0-30 10-36 24z';

/** The bird alone, on a ground of 120 by 125. */
export const MascotDrawing = ({ mood, isFlying = false }: { mood: Mood; isFlying?: boolean }) => (
  <G>
    <Path
      d="M50 98v15m0 0h-9m9 0h4M70 98v15m0 0h9m-9 0h-4"
      stroke={orange}
      strokeWidth={4.5}
      strokeLinecap="round"
    />
    {isFlying ? <Path d={spreadWings} fill={darkTeal} /> : null}
    <Path
      d="M60 14c25 0 38 22 38 47 0 25-15 41-38 41S22 86 22 61c0-25 13-47 38-47zM55 15c-3-5-2-9 2-11 0 4 2 6 6 7 3-3 6-3 8-1-3 1-4 3-5 6z"
      fill={teal}
    />
    <Path
      d="M60 58c16 0 24 9 24 22 0 12-9 20-24 20s-24-8-24-20c0-13 8-22 24-22z"
      fill={brightTeal}
      opacity={0.55}
    />
    {isFlying ? null : <Path d={foldedWings} fill={darkTeal} />}
    <Eye x={45} mood={mood} />
    <Eye x={75} mood={mood} />
    <Path d="M53 53c0-4 3-6 7-6s7 2 7 6c0 5-4 9-7 9s-7-4-7-9z" fill={orange} />
  </G>
);

/** For pages that have nothing else to show. In a low window it leaves the room to the words. */
export function Mascot({ mood, testID, accessibilityLabel, style }: KitProps & { mood: Mood }) {
  // The height follows from the ground's 120 by 125: 150 gives 156.25, and 84 gives 87.5.
  const width = useIsLow() ? 84 : 150;
  return (
    <View testID={testID} aria-label={accessibilityLabel} aria-hidden={!accessibilityLabel} style={style}>
      <Svg width={width} height={(width * 125) / 120} viewBox="0 0 120 125" fill="none">
        <Ellipse cx={60} cy={117} rx={32} ry={4} fill={lightPurple} />
        <MascotDrawing mood={mood} />
      </Svg>
    </View>
  );
}
