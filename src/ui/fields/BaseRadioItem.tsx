/*
 * A row with a radio mark in front of whatever it is given. It holds no choice itself: `useRadio`
 * says whether this value is checked and what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { useRadio } from './RadioGroup';
import { RadioMark } from './RadioMark';

export interface BaseRadioItemProps extends KitProps {
  /** Read out beside a label, which silences the row's own texts. */
  'aria-valuetext'?: string;
  value: string;
  /** Instead of the group's `onValueChange`. */
  onPress?(): void;
  children: ReactNode;
}

/**
 * The remaining props are spread first, so role, checked state and press can't be overridden by
 * them. The caller's style comes last and wins over the row's.
 */
export function BaseRadioItem({ value, onPress, children, style, ...rest }: BaseRadioItemProps) {
  const { checked, choose } = useRadio(value, onPress);
  return (
    <Touchable {...rest} role="radio" aria-checked={checked} onPress={choose} style={[styles.row, style]}>
      <RadioMark checked={checked} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
  },
});
