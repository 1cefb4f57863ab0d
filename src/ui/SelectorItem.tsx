/*
 * Draws a pressable row with one text, either as a plain button or as one option of several. The
 * selected prop decides which: it sets the role, the checked state, the font weight and the row's
 * look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { besideLabel } from './besideLabel';
import type { KitProps } from './kitProps';
import { useUncovered } from './pressableParts';
import { optionRow } from './optionRow';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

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
  // Only undefined makes a button; false gives an unchecked radio. The spread stands after
  // aria-valuetext and before role, aria-checked and onPress, so passed-on props can replace the
  // first but not the others.
  return (
    <Touchable
      ref={useUncovered()}
      aria-valuetext={besideLabel(rest.accessibilityLabel, children)}
      {...rest}
      role={selected === undefined ? 'button' : 'radio'}
      aria-checked={selected}
      onPress={onPress}
      style={[optionRow.row, styles.item, selected && optionRow.checked, style]}
    >
      <ThemedText fontSize="h5" fontWeight={selected ? 'bold' : 'medium'} color="black" textAlign={textAlign}>
        {children}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({ item: { justifyContent: 'center', boxShadow: theme.shadow } });
