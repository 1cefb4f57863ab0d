import { useId, type Ref } from 'react';
import { Platform, Pressable, type PressableProps, StyleSheet, type View } from 'react-native';
import { isStrayPress } from './strayPress';

export interface TouchableProps extends Omit<PressableProps, 'onPress' | 'disabled'> {
  onPress?(): void;
  disabled?: boolean;
  ref?: Ref<View>;
  /** The name of a control that many screens have in the same place: two quick presses of it are two steps. */
  control?: string;
}

/** React Native's browser form answers the space bar for the role "button" alone. */
const pressedBySpace = (onPress: () => void) => ({
  onKeyDown: (event: { key: string; target: unknown; currentTarget: unknown; preventDefault(): void }) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    onPress();
  },
});

export function Touchable({
  onPress,
  disabled = false,
  control,
  role = 'button',
  style,
  ...rest
}: TouchableProps) {
  const id = useId();
  const spaceBar =
    Platform.OS === 'web' && role !== 'button' && onPress && !disabled ? pressedBySpace(onPress) : undefined;
  return (
    <Pressable
      {...rest}
      {...spaceBar}
      role={role}
      disabled={disabled}
      aria-disabled={disabled}
      onPress={
        onPress &&
        ((event) => {
          if (!isStrayPress(control ?? id, event)) onPress();
        })
      }
      style={(state) => [typeof style === 'function' ? style(state) : style, state.pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.75 } });
