import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform } from 'react-native';

/** Softens the appearing of what was not asked for, unless the system asks for less motion. */
export function useFadeIn(duration = 150, from = 0.3): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(from));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' });
    fade.start();
    AccessibilityInfo.isReduceMotionEnabled().then(
      (reduced) => reduced && opacity.setValue(1),
      () => undefined,
    );
    return () => fade.stop();
  }, [opacity, duration]);
  return opacity;
}
