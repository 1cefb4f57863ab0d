import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** Softens the appearing of what was not asked for, unless the system asks for less motion. */
export function useFadeIn(duration = 150, from = 0.3): Animated.Value {
  const isStill = useReducedMotion() === true;
  const [opacity] = useState(() => new Animated.Value(isStill ? 1 : from));
  useEffect(() => {
    if (isStill) {
      opacity.setValue(1);
      return undefined;
    }
    const fade = Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' });
    fade.start();
    return () => fade.stop();
  }, [isStill, opacity, duration]);
  return opacity;
}
