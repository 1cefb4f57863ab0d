import { Children, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import type { SelectionItemProps } from './SelectionItem';

export interface SelectionGridProps {
  /** Each with the key that its press reports. */
  children: ReactElement<SelectionItemProps> | ReactElement<SelectionItemProps>[];
  onItemSelected(key: string): void;
}

/** Answers in two columns. */
export const SelectionGrid = ({ children, onItemSelected }: SelectionGridProps) => (
  <View style={styles.grid}>
    {Children.map(children, (item) => (
      <Touchable
        accessibilityLabel="Select item"
        accessibilityValue={{ text: item.props.label }}
        aria-selected={item.props.selected}
        onPress={() => onItemSelected(item.key!)}
        style={styles.half}
      >
        {item}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: theme.space.sm,
    paddingBottom: theme.space.sm,
  },
  half: { width: '50%', padding: theme.space.xxs },
});
