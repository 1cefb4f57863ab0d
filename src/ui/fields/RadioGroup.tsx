/*
 * Shares the chosen value and the way to change it with the rows inside, through a context. The
 * group keeps no state: a tap goes to `onValueChange`, and a row shows as checked once the parent
 * passes the new value back.
 */
import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';

interface RadioGroupState {
  value?: string;
  onValueChange?(value: string): void;
}

const RadioGroupContext = createContext<RadioGroupState>({});

export interface RadioGroupProps extends KitProps, RadioGroupState {
  children: ReactNode;
}

export function RadioGroup({ value, onValueChange, children, ...rest }: RadioGroupProps) {
  // Kept while both parts are the same, since a new object would render every row that reads the
  // context again.
  const group = useMemo(() => ({ value, onValueChange }), [value, onValueChange]);
  return (
    <View role="radiogroup" {...rest}>
      <RadioGroupContext value={group}>{children}</RadioGroupContext>
    </View>
  );
}

/** Whether a row of the group around it is chosen, and how a tap chooses it. */
export function useRadio(value: string, onPress?: () => void) {
  const group = useContext(RadioGroupContext);
  return {
    checked: group.value === value,
    // A row's own handler replaces the group's, which then hears nothing of the tap.
    choose: () => (onPress ? onPress() : group.onValueChange?.(value)),
  };
}
