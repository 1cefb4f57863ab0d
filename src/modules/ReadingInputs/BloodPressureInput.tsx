import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type TextInput } from 'react-native';
import { LargeNumberField } from '@/ui/LargeNumberField';
import { ThemedText } from '@/ui/ThemedText';
import { useNumericText } from '@/ui/useNumericText';

interface Props {
  /** Whole numbers as text. */
  systolic?: string;
  diastolic?: string;
  onChange(pressure: [systolic?: string, diastolic?: string]): void;
}

/** A whole number; a slash after it is dropped. */
export const parseInput = (text: string): string | undefined => /^0*(\d+)\/?$/.exec(text.trim())?.[1];

/** Anything else is refused: the lower value may be missing, and what can't be read would count as missing. */
const isPressure = (text: string) => !text.trim() || parseInput(text) !== undefined;

export function BloodPressureInput({ systolic, diastolic, onChange }: Props) {
  const { t } = useTranslation();
  const lower = useRef<TextInput>(null);
  const systolicField = useNumericText({
    value: systolic,
    parse: parseInput,
    accept: isPressure,
    onChange: (value) => onChange([value, diastolic]),
  });
  const diastolicField = useNumericText({
    value: diastolic,
    parse: parseInput,
    accept: isPressure,
    onChange: (value) => onChange([systolic, value]),
  });
  return (
    <View>
      <View style={styles.row}>
        <LargeNumberField
          {...systolicField}
          // Whoever writes "120/80" goes on in the other field; some keypads have no slash.
          onChangeText={(text) => {
            const isComplete = /^\d+\D$/.test(text);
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
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
});
