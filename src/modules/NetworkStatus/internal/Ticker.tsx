import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, ScrollView } from 'react-native';
import { useReducedMotion } from '@/ui/timing/useReducedMotion';

const pauseInMs = 2000;
const pointsPerSecond = 40;

/** One line that moves to and fro when it does not fit. */
export function Ticker({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const hidden = Math.max(0, length - room);
  const stays = useReducedMotion() !== false;

  useEffect(() => {
    if (!hidden || stays) return undefined;
    const move = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        delay: pauseInMs,
        duration: (hidden / pointsPerSecond) * 1000,
        easing: Easing.linear,
        useNativeDriver: true,
      });
    const moving = Animated.loop(Animated.sequence([move(-hidden), move(0)]));
    moving.start();
    return () => {
      moving.stop();
      offset.setValue(0);
    };
  }, [hidden, stays, offset]);

  return (
    // The frame lets the line be as long as it is. Those who want no motion move it by hand.
    <ScrollView
      horizontal
      scrollEnabled={stays}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <Animated.View
        onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
        style={{ transform: [{ translateX: offset }] }}
      >
        {children}
      </Animated.View>
    </ScrollView>
  );
}
