/*
 * Makes a whole row one checkbox, with a title and optional further content beside the box. The
 * row carries role, state and press; the inner `Checkbox` gets no `onPress`, and so adds no second
 * control inside the first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { Checkbox } from './Checkbox';
import { optionRow } from './optionRow';

interface Props extends KitProps {
  title: string;
  /**
   * Held by the parent, which has to change it in answer to `onPress`.
   */
  checked: boolean;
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

/**
 * `flex: 1` gives the texts the width that the box leaves, so a long title wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
