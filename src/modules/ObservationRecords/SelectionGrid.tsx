import { useTranslation } from 'react-i18next';
import { Children, cloneElement, type ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { theme } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';
import type { SelectionItemProps } from './SelectionItem';

export interface SelectionGridProps {
  /** Each with the key that its press reports. */
  children: ReactElement<SelectionItemProps> | ReactElement<SelectionItemProps>[];
  onItemSelected(key: string): void;
}

/** Where a long word in a text of usual size still fits half of the window. */
const leastWidth = 320;

/** Answers in two columns, or as rows where the text is too large for that. */
export function SelectionGrid({ children, onItemSelected }: SelectionGridProps) {
  const { t } = useTranslation();
  const { width, fontScale } = useWindowDimensions();
  const hasColumns = width >= leastWidth * fontScale;
  return (
    <View style={hasColumns && styles.grid}>
      {Children.map(children, (item) => (
        <Touchable
          accessibilityLabel={t('spoken.select_item')}
          aria-valuetext={besideLabel(t('spoken.select_item'), item.props.label, item.props.description)}
          aria-selected={item.props.selected}
          onPress={() => onItemSelected(item.key!)}
          style={hasColumns && styles.half}
        >
          {hasColumns ? item : cloneElement(item, { squareItem: false })}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: theme.space.sm,
    paddingBottom: theme.space.sm,
  },
  half: { width: '50%', padding: theme.space.xxs },
});
