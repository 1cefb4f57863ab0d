/*
 * Draws a large number field with its unit to the right, both over one bottom line. The value
 * lives with the caller, and every edit goes out through `onChangeText`.
 */
import { StyleSheet, View } from 'react-native';
import { LargeNumberField, type LargeNumberFieldProps } from './LargeNumberField';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { withXRay } from './withXRay';

/** Shows the text that it is given and nothing else: `useNumericText` keeps it as typed. */
interface Props extends Omit<LargeNumberFieldProps, 'keyboardType' | 'maxLength'> {
  value: string;
  unit: string;
  onChangeText(text: string): void;
  onBlur?(): void;
  /**
   * Counts characters, the decimal separator included: with the default of 3, "7.5" fits but
   * "12.5" does not.
   */
  maxInputLength?: number;
}

/**
 * Focus and label can be replaced through `field`. Keyboard and length come after the spread and
 * stay fixed, which is why `Props` leaves them out.
 */
export const LargeNumberInputWithUnit = withXRay(({ unit, maxInputLength = 3, ...field }: Props) => (
  <View style={styles.row}>
    <LargeNumberField
      autoFocus
      aria-label={unit}
      {...field}
      keyboardType="decimal"
      maxLength={maxInputLength}
      style={styles.field}
    />
    <ThemedText regular color="darkGray" style={styles.unit}>
      {unit}
    </ThemedText>
  </View>
));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: theme.space.xs,
    borderColor: theme.colors.lightGray,
    borderBottomWidth: theme.borderWidths.default,
  },
  field: { flex: 1, textAlign: 'right' },
  unit: { paddingBottom: theme.space.sm },
});
