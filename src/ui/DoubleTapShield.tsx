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
    // The clock may have been set back since.
    const left = Math.min(pressedAt + doubleTapInMs - Date.now(), doubleTapInMs);
    const timer = setTimeout(() => setSettled(sight), left);
    return () => clearTimeout(timer);
  }, [sight]);
  return settled === sight ? null : (
    <View testID="double-tap-shield" collapsable={false} style={StyleSheet.absoluteFill} />
  );
}
