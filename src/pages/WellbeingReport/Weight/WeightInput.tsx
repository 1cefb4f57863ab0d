/*
 * Asks for a weight in kilograms or in stones and pounds, and shows the weights that the visit
 * already holds. The fields write parsed values to the shared form; `toKilograms` brings either
 * unit to one number, on which the message and the button depend. The page itself records nothing
 * but leads on to the note step. Removing a recorded weight can also empty the form, if that was
 * the weight it held.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { toKilograms, type WeightUnit } from '@/domain/weight';
import { writeNumber } from '@/i18n/language/writeNumber';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { ObservationEventSummaryCard } from '@/modules/ObservationRecords/ObservationEventSummaryCard';
import { NavigationService } from '@/navigation/navigationService';
import { LargeNumberInputWithUnit } from '@/ui/fields/LargeNumberInputWithUnit';
import { useSubmission } from '@/ui/fields/Form';
import { parseDecimalText } from '@/ui/fields/parseDecimalText';
import { ReadingSpace } from '@/ui/fields/ReadingSpace';
import { SelectorRow } from '@/ui/fields/SelectorRow';
import { useNumericText } from '@/ui/fields/useNumericText';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { describedBy, ErrorText } from '@/ui/text/ErrorText';
import { theme } from '@/ui/theme';
import { WeightScreen, type WeightValues } from './weightForm';

/** Nobody has ever weighed more: 815 is 81.5 without its point. */
const mostKilograms = 650;
/**
 * Accepts one to three digits and at most one decimal, after a point or a comma. "81.5" passes,
 * and so does "81." while the user is still typing; "81.55" fails the pattern and "815" the limit.
 * If the text did not match, `Number(undefined)` is NaN, the comparison is false and the result is
 * undefined.
 */
const readKilograms = (text: string) => {
  const kilograms = /^\d{1,3}(?:[.,]\d?)?$/.test(text.trim()) ? parseDecimalText(text) : undefined;
  return Number(kilograms) <= mostKilograms ? kilograms : undefined;
};
/**
 * Takes digits only, without a sign or a decimal, from zero up to and including `most`.
 */
const readWholeUpTo = (most: number) => (text: string) =>
  /^\d+$/.test(text.trim()) && Number(text) <= most ? parseDecimalText(text) : undefined;

/**
 * Pounds end at 13 because 14 pounds are a full stone, which belongs in the other field.
 */
const fields = {
  kilograms: { unit: 'kg', parse: readKilograms },
  stones: { unit: 'st', parse: readWholeUpTo(50) },
  pounds: { unit: 'lb', parse: readWholeUpTo(13) },
} as const;

/**
 * The order is that on the screen. `Field` focuses whatever is not `pounds`, so each unit must
 * have one other field.
 */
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
  const { unit, parse } = fields[name];
  const { field } = useNumericText({
    value,
    parse,
    // Besides storing the value this tells the page that something was entered, so emptying the
    // field afterwards brings up the message about a missing weight.
    onChange(next) {
      setValue(name, next);
      onChange();
    },
  });
  return (
    <View style={styles.field}>
      <LargeNumberInputWithUnit
        {...field}
        {...description}
        autoFocus={name !== 'pounds'}
        question={t('wellbeing_report.weight.how_much_weigh')}
        unit={t(`wellbeing_report.weight.${unit}_unit_abbrev`)}
      />
    </View>
  );
}

/** Those that the visit holds: a wrong one goes without another in its place. */
const RecordedWeights = connectWithObservationProps(function RecordedWeights({
  observations,
  clearObservations,
}: ObservationProps<'weight'>) {
  const { t } = useTranslation();
  const { getValues, setValue } = useFormContext<WeightValues>();
  // The list as the last effect saw it. It starts with the current one, so the first run finds
  // nothing removed.
  const shown = useRef(observations);
  useEffect(() => {
    // Compares by identity, so it relies on weights that stay in the visit keeping the same
    // object.
    const removed = shown.current.filter((weight) => !observations.includes(weight));
    shown.current = observations;
    // The form had begun with it.
    if (removed.some(({ weight_kg }) => String(weight_kg) === getValues('kilograms'))) {
      // The comparison is between texts: a removed weight of 81.5 matches a field holding "81.5".
      // The note goes too, since it belonged to that weight.
      setValue('kilograms', undefined);
      setValue('note', undefined);
    }
  }, [observations, getValues, setValue]);
  return observations.map((weight) => (
    <ObservationEventSummaryCard
      key={weight.id}
      title={t('wellbeing_report.section_name.weight')}
      summary={`${writeNumber(weight.weight_kg)} ${t('wellbeing_report.weight.kg_unit_abbrev')}`}
      timestamp={weight.timestamp}
      events={[weight]}
      onPressCross={() =>
        clearObservations(weight.event_type, ({ id }) => id === weight.id, { requireConfirmation: true })
      }
    />
  ));
}, 'weight');

export function WeightInput() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<WeightValues>();
  const weight = useWatch<WeightValues>() as WeightValues;
  // Undefined as long as there is no weight to convert, which is kept apart from a weight of zero
  // below.
  const kilograms = toKilograms(weight);
  // Nobody is told that something is missing before they had a chance to enter it.
  const [hasChanged, setHasChanged] = useState(false);

  // What can't be read stands in the field alone: only a new field is empty.
  const [choices, setChoices] = useState(0);
  // Gives the fields new keys, such as "kilograms 1" after "kilograms 0", so React mounts them
  // afresh. Setting the values to undefined would not be enough: for unreadable text the form's
  // value is already undefined, and the text would stay.
  const choose = (unit: WeightUnit) => {
    setChoices(choices + 1);
    // The hidden fields are cleared as well, so 81.5 kg does not linger in the form after a change
    // to stones.
    for (const name of ['kilograms', 'stones', 'pounds'] as const) setValue(name, undefined);
    setValue('unit', unit);
    setHasChanged(false);
  };
  const units: [WeightUnit, label: string][] = [
    ['kg', t('wellbeing_report.weight.kg_unit')],
    ['st', `${t('wellbeing_report.weight.st_unit')}/${t('wellbeing_report.weight.lb_unit')}`],
  ];
  const { isReadable } = useSubmission();
  // Unreadable text comes first, because it leaves no weight either and would otherwise be
  // reported as missing. A missing weight is mentioned only after a change, but a zero at once.
  // The button is disabled in all three cases, even while no message is shown.
  const problem = !isReadable
    ? t('wellbeing_report.unreadable_number')
    : kilograms === undefined
      ? hasChanged && t('wellbeing_report.weight.required_weight')
      : kilograms <= 0 && t('wellbeing_report.weight.mandatory_positive_weight');
  // The checks can leave `false` behind; from here on there is either a text or undefined.
  const error = problem || undefined;
  const errorId = useId();

  const question = t('wellbeing_report.weight.how_much_weigh');
  return (
    <QuestionPage
      title={question}
      subtitle={t('wellbeing_report.weight.input_weight_below')}
      button={{
        text: t('wellbeing_report.weight.add_weight'),
        accessibilityLabel: t('spoken.submit_weight'),
        disabled: !kilograms || !isReadable,
        // Nothing is passed along: the next step finds the weight in the form.
        onPress: () => void NavigationService.navigate(WeightScreen.NOTE_TAKING),
      }}
    >
      <ReadingSpace>
        <View style={styles.row}>
          {fieldsOfUnit[weight.unit].map((name) => (
            <Field
              key={`${name} ${choices}`}
              name={name}
              description={describedBy(errorId, error)}
              onChange={() => setHasChanged(true)}
            />
          ))}
        </View>
        <ErrorText id={errorId} textAlign="center" marginTop="xs">
          {error}
        </ErrorText>
        <SelectorRow accessibilityLabel={question} options={units} value={weight.unit} onPress={choose} />
      </ReadingSpace>
      <RecordedWeights />
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.space.sm, marginTop: theme.space.xs },
  field: { flex: 1, maxWidth: 220 },
});
