import { i18n } from '@/i18n/i18n';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { SelectorItem } from './SelectorItem';

interface Props<Value extends string> {
  accessibilityLabel: string;
  options: readonly (readonly [value: Value, label: string])[];
  value: Value;
  /** Told of each press, also of one on what is chosen already. */
  onPress(value: Value): void;
}

/** Two or three short answers side by side; one is always chosen. */
export const SelectorRow = <Value extends string>({
  accessibilityLabel,
  options,
  value,
  onPress,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={accessibilityLabel} style={styles.row}>
    {options.map(([option, label]) => (
      <SelectorItem
        key={option}
        accessibilityLabel={i18n.t('spoken.select_named', { name: label })}
        selected={option === value}
        onPress={() => onPress(option)}
        style={styles.item}
      >
        {label}
      </SelectorItem>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: theme.space.sm,
    marginTop: theme.space.xs,
  },
  item: { flexGrow: 1, paddingHorizontal: theme.space.xs },
});
