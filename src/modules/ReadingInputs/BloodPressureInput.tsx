/*
 * Takes a blood pressure as two whole numbers side by side and reports both at each change. The
 * values stay with the parent: what one field reports has to come back as a prop. useNumericText
 * turns each value into the props of its field and an error. A separator typed after the systolic
 * digits is taken off and moves the focus to the diastolic field.
 */
import { useId, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type TextInput } from 'react-native';
import { LargeNumberField } from '@/ui/fields/LargeNumberField';
import { useNumericText } from '@/ui/fields/useNumericText';
import { describedBy, ErrorText } from '@/ui/text/ErrorText';
import { ThemedText } from '@/ui/text/ThemedText';

interface Props {
  /** Whole numbers as text. */
  systolic?: string;
  diastolic?: string;
  /**
   * Hands over the pair even while one half is undefined, so the parent can replace its state as a
   * whole.
   */
  onChange(pressure: [systolic?: string, diastolic?: string]): void;
}

/** A whole number; a slash after it is dropped. */
export const parseInput = (text: string): string | undefined => /^0*(\d+)\/?$/.exec(text.trim())?.[1];

export function BloodPressureInput({ systolic, diastolic, onChange }: Props) {
  const { t } = useTranslation();
  const lower = useRef<TextInput>(null);
  const upperValue = useNumericText({
    value: systolic,
    parse: parseInput,
    // The other half comes from the current props. If the parent did not pass it back, the next
    // change here would report it as missing.
    onChange: (value) => onChange([value, diastolic]),
  });
  const lowerValue = useNumericText({
    value: diastolic,
    parse: parseInput,
    onChange: (value) => onChange([systolic, value]),
  });
  const errorId = useId();
  // One error text serves both fields; if both have an error, the systolic one is shown.
  const error = upperValue.error ?? lowerValue.error;
  return (
    <View>
      <View style={styles.row}>
        <LargeNumberField
          {...upperValue.field}
          {...describedBy(errorId, upperValue.error)}
          // Whoever writes "120/80" goes on in the other field; some keypads have no slash.
          onChangeText={(text) => {
            // Digits followed by exactly one other character: "120/", "120." and "120 " become
            // "120" and move on. A pasted "120/80" does not match and reaches the parser whole,
            // which finds no number in it.
            const isComplete = /^\d+\D$/.test(text);
            upperValue.field.onChangeText(isComplete ? text.slice(0, -1) : text);
            if (isComplete) lower.current?.focus();
          }}
          autoFocus
          testID="systolic-rate"
          aria-label={t('wellbeing_report.blood_pressure_observation.systolic_blood_pressure')}
          keyboardType="number"
          placeholder="–––"
          style={styles.field}
        />
        <ThemedText fontSize="h1" color="darkGray" maxFontSizeMultiplier={1}>
          /
        </ThemedText>
        <LargeNumberField
          {...lowerValue.field}
          {...describedBy(errorId, lowerValue.error)}
          ref={lower}
          testID="diastolic-rate"
          aria-label={t('wellbeing_report.blood_pressure_observation.diastolic_blood_pressure')}
          keyboardType="number"
          placeholder="––"
          style={styles.field}
        />
      </View>
      <ThemedText regular color="darkGray" textAlign="center">
        {t('wellbeing_report.blood_pressure_observation.label')}
      </ThemedText>
      {error ? (
        <ErrorText id={errorId} textAlign="center" marginTop="sm">
          {error}
        </ErrorText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
});
