import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Ellipse, Path, Svg } from './svg';
import type { KitProps } from './kitProps';
import { theme } from './theme';

interface Props extends KitProps {
  /** Eyes, arms and whatever else tells the mood, on a ground of 120 by 120. */
  children: ReactNode;
}

const orange = '#F08A3C';

/** Legs, feathers and beak, for drawings that show the figure otherwise. */
export const MascotBody = () => (
  <>
    <Path
      d="M50 96v13m0 0h-8m8 0h4M70 96v13m0 0h8m-8 0h-4"
      stroke={orange}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M60 18c24 0 36 20 36 44 0 23-14 38-36 38S24 85 24 62c0-24 12-44 36-44z"
      fill={theme.colors.brightTeal}
    />
    <Path
      d="M60 60c15 0 23 9 23 21 0 11-9 19-23 19s-23-8-23-19c0-12 8-21 23-21z"
      fill={theme.colors.lightestTeal}
    />
    <Path d="M53 52c0-4 3-6 7-6s7 2 7 6c0 5-4 8-7 8s-7-3-7-8z" fill={orange} />
  </>
);

/** The plump figure of the message pages, without its face. */
export function MascotFigure({ children, testID, accessibilityLabel, style }: Props) {
  return (
    <View testID={testID} aria-label={accessibilityLabel} aria-hidden={!accessibilityLabel} style={style}>
      <Svg width={140} height={140} viewBox="0 0 120 120" fill="none">
        <Ellipse cx={60} cy={113} rx={34} ry={4} fill={theme.colors.lightGray} />
        <MascotBody />
        {children}
      </Svg>
    </View>
  );
}
