import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** The angle of something that turns all the time; it stands still for whoever wants less motion. */
export function useTurning(turnInMs: number, direction: 'clockwise' | 'back' = 'clockwise') {
  const [turn] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion() !== false;
  useEffect(() => {
    if (isStill) return;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: turnInMs,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [isStill, turn, turnInMs]);
  return turn.interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', direction === 'clockwise' ? '360deg' : '-360deg'],
  });
}
