/*
 * Draws one pressable row that acts as a radio option when `selected` is given and as a plain
 * button when it isn't. The caller's remaining props can replace the spoken value, but role,
 * checked state and press handler come after them and stay as set here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';
import { optionRow } from './optionRow';

export interface SelectorItemProps extends KitProps {
  onPress(): void;
  /** Given: one option of several. Left out: a plain button. */
  selected?: boolean;
  textAlign?: TextStyle['textAlign'];
  children: ReactNode;
}

export function SelectorItem({
  onPress,
  selected,
  textAlign = 'center',
  children,
  style,
  ...rest
}: SelectorItemProps) {
  // Only undefined makes a button: `selected` false is still a radio, unchecked. The caller's
  // style stands last, so it wins over the checked look.
  return (
    <Touchable
      aria-valuetext={besideLabel(rest.accessibilityLabel, children)}
      {...rest}
      role={selected === undefined ? 'button' : 'radio'}
      aria-checked={selected}
      onPress={onPress}
      style={[optionRow.row, styles.item, selected && optionRow.checked, style]}
    >
      <ThemedText fontSize="h5" fontWeight={selected ? 'bold' : 'medium'} textAlign={textAlign}>
        {children}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({ item: { justifyContent: 'center', boxShadow: theme.shadow } });
