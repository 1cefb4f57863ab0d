import { useId, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type TextInput } from 'react-native';
import { describedBy, ErrorText } from '@/ui/ErrorText';
import { LargeNumberField } from '@/ui/LargeNumberField';
import { ThemedText } from '@/ui/ThemedText';
import { useNumericText } from '@/ui/useNumericText';
import { useUnreadableNumber } from '@/ui/useUnreadableNumber';

interface Props {
  /** Whole numbers as text. */
  systolic?: string;
  diastolic?: string;
  onChange(pressure: [systolic?: string, diastolic?: string]): void;
}

/** A whole number; a slash after it is dropped. */
export const parseInput = (text: string): string | undefined => /^0*(\d+)\/?$/.exec(text.trim())?.[1];

export function BloodPressureInput({ systolic, diastolic, onChange }: Props) {
  const { t } = useTranslation();
  const lower = useRef<TextInput>(null);
  const systolicField = useNumericText({
    value: systolic,
    parse: parseInput,
    onChange: (value) => onChange([value, diastolic]),
  });
  const diastolicField = useNumericText({
    value: diastolic,
    parse: parseInput,
    onChange: (value) => onChange([systolic, value]),
  });
  const errorId = useId();
  const unreadableSystolic = useUnreadableNumber(systolicField.value, systolic);
  const unreadableDiastolic = useUnreadableNumber(diastolicField.value, diastolic);
  const error = unreadableSystolic ?? unreadableDiastolic;
  return (
    <View>
      <View style={styles.row}>
        <LargeNumberField
          {...systolicField}
          {...describedBy(errorId, unreadableSystolic)}
          // Whoever writes "120/80" goes on in the other field.
          onChangeText={(text) => {
            const isComplete = /\d\/$/.test(text);
            systolicField.onChangeText(isComplete ? text.slice(0, -1) : text);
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
          {...diastolicField}
          {...describedBy(errorId, unreadableDiastolic)}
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
