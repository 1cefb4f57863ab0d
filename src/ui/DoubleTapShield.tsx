import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The second tap of a double tap has come by then. */
const doubleTapInMs = 300;
let pressedAt = 0;

export const notePress = () => {
  pressedAt = Date.now();
};

/**
 * Lies over what a press has brought into sight until a double tap is over: its second half was meant for what had been
 * there, and must not answer a question that nobody has read.
 */
export function DoubleTapShield({ sight }: { sight: string }) {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    // The clock may have been set back since. A browser takes a time long past for one to come: its timers count in 32 bits.
    const left = Math.min(Math.max(pressedAt + doubleTapInMs - Date.now(), 0), doubleTapInMs);
    const timer = setTimeout(() => setSettled(sight), left);
    return () => clearTimeout(timer);
  }, [sight]);
  return settled === sight ? null : (
    <View testID="double-tap-shield" collapsable={false} style={StyleSheet.absoluteFill} />
  );
}
