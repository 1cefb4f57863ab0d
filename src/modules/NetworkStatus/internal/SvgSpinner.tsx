import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { SvgIcon } from '@/ui/SvgIcon';
import type { Colour } from '@/ui/theme';

export function SvgSpinner({ spinnerColour }: { spinnerColour: Colour }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 3000, easing: Easing.linear, useNativeDriver: true }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <SvgIcon name="Spinner" size="md" iconColour={spinnerColour} />
    </Animated.View>
  );
}
