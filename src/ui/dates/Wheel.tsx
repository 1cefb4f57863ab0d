import PhoneWheel, { Commands } from '@react-native-picker/picker/js/RNCPickerNativeComponent';
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { pad } from '@/utils/pad';

export interface WheelProps {
  /** Its numbers begin with 0. */
  count: number;
  value: number;
  onTurn(number: number): void;
  accessibilityLabel: string;
}

const restsAfterMs = 500;

/**
 * An iPhone's wheel of numbers. The library's picker hands each turn back to the phone, which then loads the wheel anew
 * under the finger and may end the app. Here nothing that the phone is told ever changes.
 */
export function Wheel({ count, value, onTurn, accessibilityLabel }: WheelProps) {
  const [selectedIndex] = useState(value);
  const [items] = useState(() =>
    Array.from({ length: count }, (_, number) => ({ value: number, label: pad(number, 2) })),
  );
  const wheel = useRef<ComponentRef<typeof PhoneWheel>>(null);
  const [shown, setShown] = useState(value);
  // Some times don't exist: when the clocks change, one o'clock may be two.
  useEffect(() => {
    if (value === shown) return undefined;
    const timer = setTimeout(() => {
      if (wheel.current) Commands.setNativeSelectedIndex(wheel.current, value);
      setShown(value);
    }, restsAfterMs);
    return () => clearTimeout(timer);
  }, [value, shown]);
  const follow = (number: number) => {
    setShown(number);
    onTurn(number);
  };
  const step = (change: number) => {
    const next = shown + change;
    if (!wheel.current || !items[next]) return;
    Commands.setNativeSelectedIndex(wheel.current, next);
    follow(next);
  };
  return (
    // The phone reads a wheel's number and never its name: here a swipe up or down turns what has both.
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ text: pad(shown, 2) }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
    >
      <PhoneWheel
        ref={wheel}
        items={items}
        selectedIndex={selectedIndex}
        numberOfLines={1}
        onChange={({ nativeEvent }) => follow(nativeEvent.newIndex)}
        style={styles.wheel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: {
    height: 216,
    fontFamily: theme.fonts.fontCircularStdMedium,
    fontSize: theme.fontSizes.h5,
    color: theme.colors.charcoal,
  },
});
