/*
 * Draws three illustrations on one shared scene. Scene paints the ground first, then the shapes
 * that a drawing passes as children, then the mascot with its shadow, so the bird covers whatever
 * reaches behind it. All coordinates lie in a box of 300 by 200, which is scaled as a whole to the
 * width that the page leaves.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { MascotDrawing } from '@/ui/drawings/Mascot';
import { Circle, Ellipse, G, Path, Rect, Svg } from '@/ui/drawings/svg';
import { theme } from '@/ui/theme';

const { white, darkPurple, purple, lightPurple, lightestPurple, darkTeal, brightTeal, lightestTeal } =
  theme.colors;

/** The bird stands at the left, beside what the page is about. Where texts need the room, the drawing gives way. */
function Scene({ children }: { children: ReactNode }) {
  const { height, fontScale } = useWindowDimensions();
  // Both must hold: with a font scale of 1.3 even a tall window gets the small drawing. The hook
  // renders again when the window or the text size changes, so the drawing follows a rotation.
  const isRoomy = height >= theme.lowWindow && fontScale <= 1.2;
  return (
    <Svg viewBox="0 0 300 200" fill="none" style={[styles.scene, !isRoomy && styles.small]}>
      <Ellipse cx={150} cy={181} rx={144} ry={15} fill={lightestPurple} />
      {children}
      <Ellipse cx={88} cy={181} rx={36} ry={4.5} fill={lightPurple} />
      <G transform="translate(23 58) scale(1.08)">
        <MascotDrawing mood="up" />
      </G>
    </Svg>
  );
}

/**
 * Centred on x = 0, from -16 to 16, with the notch at y 7 and the tip at y 28. Scaling therefore
 * keeps it centred on the point to which the surrounding group moves it.
 */
const heart = 'M0 7C-2-3-16-4-16 8c0 9 10 14 16 20C6 22 16 17 16 8 16-4 2-3 0 7z';

/** Somebody's home. */
export const WelcomeDrawing = () => (
  <Scene>
    <Path d="M242 50h15v36h-15z" fill={purple} />
    <Path d="M165 181V92l49-41 49 41v89z" fill={lightPurple} />
    <Path
      d="m152 98 62-52 62 52"
      stroke={darkPurple}
      strokeWidth={10}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M180 181v-33a15 15 0 0 1 30 0v33z" fill={darkPurple} />
    <Rect x={223} y={125} width={26} height={26} rx={5} fill={theme.warning[1]} />
    <Path d="M236 125v26m-13-13h26" stroke={purple} strokeWidth={3} />
    <G transform="translate(214 82)">
      <Path d={heart} fill={brightTeal} transform="scale(.8)" />
    </G>
    <G transform="translate(131 31)">
      <Path d={heart} fill={brightTeal} transform="scale(.5)" />
    </G>
  </Scene>
);

/**
 * The y is the middle of the row, the width that of the bar. With 82 and 38 the circle is centred
 * at y 82, the tick starts at 82.5, and the bar runs from x 209 to 247, plus its round ends.
 */
const reportRow = (y: number, width: number) => (
  <G>
    <Circle cx={188} cy={y} r={11} fill={lightestTeal} />
    <Path
      d={`m183 ${y + 0.5} 3.5 3.5 6.5-7`}
      stroke={darkTeal}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d={`M209 ${y}h${width}`} stroke={lightPurple} strokeWidth={8} strokeLinecap="round" />
  </G>
);

/** A phone that tells what was done. */
export const LiveCareReportsDrawing = () => (
  <Scene>
    <Rect x={163} y={12} width={105} height={169} rx={17} fill={darkPurple} />
    <Rect x={169} y={24} width={93} height={145} rx={8} fill={white} />
    <Circle cx={188} cy={47} r={11} fill={lightPurple} />
    <Path d="M209 47h38" stroke={purple} strokeWidth={8} strokeLinecap="round" />
    {reportRow(82, 38)}
    {reportRow(113, 26)}
    {reportRow(144, 34)}
  </Scene>
);

/** Somebody who answers. */
export const SupportDrawing = () => (
  <Scene>
    <Path
      d="M172 42h86a18 18 0 0 1 18 18v44a18 18 0 0 1-18 18h-62l-26 22 4-22h-2a18 18 0 0 1-18-18V60a18 18 0 0 1 18-18z"
      fill={lightPurple}
    />
    {[187, 215, 243].map((x) => (
      <Circle key={x} cx={x} cy={82} r={7} fill={darkPurple} />
    ))}
  </Scene>
);

/**
 * The ratio 1.5 is that of the 300 by 200 box; change both together. The small style only lowers
 * the greatest width, and the height follows: 120 instead of 240.
 */
const styles = StyleSheet.create({
  scene: { width: '100%', maxWidth: 360, aspectRatio: 1.5 },
  small: { maxWidth: 180 },
});
