import { useId, useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { toKilograms, type WeightUnit } from '@/domain/weight';
import { NavigationService } from '@/navigation/navigationService';
import { LargeNumberInputWithUnit } from '@/ui/fields/LargeNumberInputWithUnit';
import { ReadingSpace } from '@/ui/fields/ReadingSpace';
import { SelectorRow } from '@/ui/fields/SelectorRow';
import { useNumericText } from '@/ui/fields/useNumericText';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { describedBy, ErrorText } from '@/ui/text/ErrorText';
import { theme } from '@/ui/theme';
import { WeightScreen, type WeightValues } from './weightForm';

/** Up to 999.9. */
const isInKilograms = (text: string) => /^(?:\d{1,3}(?:[.,]\d?)?)?$/.test(text);
const isWholeUpTo = (most: number) => (text: string) => /^\d*$/.test(text) && Number(text) <= most;

const fields = {
  kilograms: { unit: 'kg', accept: isInKilograms, length: 5, placeholder: '––.–' },
  stones: { unit: 'st', accept: isWholeUpTo(50), length: 2, placeholder: '––' },
  pounds: { unit: 'lb', accept: isWholeUpTo(13), length: 2, placeholder: '––' },
} as const;

const fieldsOfUnit = { kg: ['kilograms'], st: ['stones', 'pounds'] } as const;

interface FieldProps {
  name: keyof typeof fields;
  description: ReturnType<typeof describedBy>;
  onChange(): void;
}

function Field({ name, description, onChange }: FieldProps) {
  const { t } = useTranslation();
  const { setValue } = useFormContext<WeightValues>();
  const value = useWatch<WeightValues, typeof name>({ name });
  const { unit, accept, length, placeholder } = fields[name];
  const text = useNumericText({
    value,
    accept,
    onChange(next) {
      setValue(name, next);
      onChange();
    },
  });
  return (
    <View style={styles.field}>
      <LargeNumberInputWithUnit
        {...text}
        {...description}
        autoFocus={name !== 'pounds'}
        question={t('wellbeing_report.weight.how_much_weigh')}
        unit={t(`wellbeing_report.weight.${unit}_unit_abbrev`)}
        maxInputLength={length}
        placeholder={placeholder}
      />
    </View>
  );
}

export function WeightInput() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<WeightValues>();
  const weight = useWatch<WeightValues>() as WeightValues;
  const kilograms = toKilograms(weight);
  // Nobody is told that something is missing before they had a chance to enter it.
  const [hasChanged, setHasChanged] = useState(false);

  const choose = (unit: WeightUnit) => {
    for (const name of ['kilograms', 'stones', 'pounds'] as const) setValue(name, undefined);
    setValue('unit', unit);
    setHasChanged(true);
  };
  const units: [WeightUnit, label: string][] = [
    ['kg', t('wellbeing_report.weight.kg_unit')],
    ['st', `${t('wellbeing_report.weight.st_unit')}/${t('wellbeing_report.weight.lb_unit')}`],
  ];
  const problem =
    kilograms === undefined
      ? hasChanged && t('wellbeing_report.weight.required_weight')
      : kilograms <= 0 && t('wellbeing_report.weight.mandatory_positive_weight');
  const error = problem || undefined;
  const errorId = useId();

  return (
    <QuestionPage
      title={t('wellbeing_report.weight.how_much_weigh')}
      subtitle={t('wellbeing_report.weight.input_weight_below')}
      button={{
        text: t('wellbeing_report.weight.add_weight'),
        accessibilityLabel: 'Submit weight observation',
        disabled: !kilograms,
        onPress: () => void NavigationService.navigate(WeightScreen.NOTE_TAKING),
      }}
    >
      <ReadingSpace>
        <View style={styles.row}>
          {fieldsOfUnit[weight.unit].map((name) => (
            <Field
              key={name}
              name={name}
              description={describedBy(errorId, error)}
              onChange={() => setHasChanged(true)}
            />
          ))}
        </View>
        <ErrorText id={errorId} textAlign="center" marginTop="xs">
          {error}
        </ErrorText>
        <SelectorRow options={units} value={weight.unit} onPress={choose} />
      </ReadingSpace>
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.space.sm, marginTop: theme.space.xs },
  field: { flex: 1, maxWidth: 220 },
});
