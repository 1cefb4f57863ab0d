/*
 * Draws a row with a box, a title and optional details, pressable as a whole. It holds no state: a
 * press only calls `onPress`, and the row changes when the parent passes another `checked`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from './Checkbox';
import type { KitProps } from './kitProps';
import { optionRow } from './optionRow';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props extends KitProps {
  title: string;
  /**
   * Feeds the drawn box, the row's highlight and the state told to screen readers, so the three
   * cannot disagree.
   */
  checked: boolean;
  /**
   * Goes to the row alone; the inner box gets no handler.
   */
  onPress(): void;
  /** What a tick means here. */
  children?: ReactNode;
}

/** One of several answers that may be true together; the whole row is the box. */
export const CheckboxItem = ({ title, checked, onPress, children, style, ...rest }: Props) => (
  <Touchable
    aria-label={title}
    {...rest}
    role="checkbox"
    aria-checked={checked}
    onPress={onPress}
    style={[optionRow.row, styles.row, checked && optionRow.checked, style]}
  >
    <Checkbox checked={checked} />
    <View style={styles.texts}>
      <ThemedText fontSize="h5">{title}</ThemedText>
      {children}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
