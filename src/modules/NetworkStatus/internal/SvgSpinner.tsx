/*
 * Wraps the spinner icon in an animated view whose rotation comes from `useTurning`, so the frame
 * turns and the icon needs no animation itself.
 */
import { Animated } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { Colour } from '@/ui/theme';
import { useTurning } from '@/ui/timing/useTurning';

export function SvgSpinner({ spinnerColour }: { spinnerColour: Colour }) {
  const rotate = useTurning(3000);
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <SvgIcon name="Spinner" size="md" iconColour={spinnerColour} />
    </Animated.View>
  );
}
