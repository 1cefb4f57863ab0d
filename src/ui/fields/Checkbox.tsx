/*
 * Draws a box with or without a tick and has two forms. With `onPress` it is a control of its own,
 * with role and state; without, it is a plain picture inside a row that carries both. The parent
 * holds the state: a press only reports.
 */
import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

export interface CheckboxProps extends KitProps {
  checked: boolean;
  /** Left out where the row around the box carries role and press, so that one tap counts once. */
  onPress?(): void;
}

export function Checkbox({ checked, onPress, style, ...rest }: CheckboxProps) {
  // Hidden in both forms, since the state is read from `aria-checked` on the control around it.
  const box = (
    <View aria-hidden style={[styles.box, checked && styles.checked]}>
      {checked ? <SvgIcon name="Check" size="sm" iconColour="white" /> : null}
    </View>
  );
  if (!onPress) {
    return (
      <View {...rest} style={style}>
        {box}
      </View>
    );
  }
  return (
    <Touchable
      {...rest}
      role="checkbox"
      aria-checked={checked}
      onPress={onPress}
      style={[styles.target, style]}
    >
      {box}
    </Touchable>
  );
}

/**
 * The box is 20 wide, so `target` gives the finger a larger area with the box in its middle.
 */
const styles = StyleSheet.create({
  target: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.darkGray,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.rounded,
  },
  checked: { backgroundColor: theme.colors.darkTeal, borderColor: theme.colors.darkTeal },
});
