/*
 * Asks how much urine a catheter bag held, in litres, millilitres or both, then for a note, and
 * records one observation with the sum in millilitres. The two fields and the button share the
 * form's values: each field writes its own amount, and the question page watches both to decide
 * whether one may go on. Conversion to a single number waits until the observation is made.
 */
import { useId } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import { LargeNumberInputWithUnit } from '@/ui/fields/LargeNumberInputWithUnit';
import { useSubmission } from '@/ui/fields/Form';
import { parseAmount } from '@/ui/fields/parseDecimalText';
import { ReadingSpace } from '@/ui/fields/ReadingSpace';
import { useNumericText } from '@/ui/fields/useNumericText';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { describedBy, ErrorText } from '@/ui/text/ErrorText';
import { theme } from '@/ui/theme';
import { parseMillilitres } from '../parseMillilitres';
import { AddNotes } from './AddNotes';
import { toiletFlow } from './toiletFlow';

/** Decimals as they are typed; an empty field counts as nothing. */
interface Values {
  litres?: string;
  ml?: string;
  note?: string;
}

/**
 * Both a key of `steps` and the target of the button, so the two cannot differ.
 */
const noteRoute = 'Catheter-NoteTaking';

/**
 * 1.2 litres and 50 ml make 1250. Rounding also removes floating-point remainders: 1.005 * 1000 is
 * 1004.9999999999999 in JavaScript, and is recorded as 1005.
 */
const volumeOf = ({ litres = '0', ml = '0' }: Values) => Math.round(Number(litres) * 1000 + Number(ml));

/** No bag holds more. Who types more litres has taken the field for that of the millilitres. */
const most = { litres: 10, ml: 10_000 };
type Name = keyof typeof most;
/**
 * The limit itself is allowed: 10 litres pass, 10.5 do not. An empty field counts as 0 and is
 * never too much.
 */
const isTooMuch = (name: Name, value = '0') => Number(value) > most[name];

/**
 * One of the two fields, its name deciding the form value, the parser and the limit.
 */
function Amount({ name, unit }: { name: Name; unit: string }) {
  const { t } = useTranslation();
  const { setValue } = useFormContext<Values>();
  const value = useWatch<Values, typeof name>({ name });
  const errorId = useId();
  const { field, error: unreadable } = useNumericText({
    value,
    // Stored as text, not as a number, so that an empty field stays different from a 0.
    onChange: (value) => setValue(name, value),
    parse: name === 'ml' ? parseMillilitres : parseAmount,
  });
  // The range comes before the parser's error, so only one message is shown at a time.
  const error = isTooMuch(name, value)
    ? t('wellbeing_report.validation_range', { min: 0, max: most[name] })
    : unreadable;
  return (
    <View style={styles.half}>
      <LargeNumberInputWithUnit
        {...field}
        {...describedBy(errorId, error)}
        testID={`catheter-${name}`}
        question={t('wellbeing_report.catheter.how_much_urine')}
        unit={unit}
        // Few bags hold a litre.
        autoFocus={name === 'ml'}
      />
      <ErrorText id={errorId} textAlign="center">
        {error}
      </ErrorText>
    </View>
  );
}

function CatheterInput() {
  const { t } = useTranslation();
  // Watched here as well as in the fields, so that the button is judged anew with each change.
  const [litres, ml] = useWatch<Values, ['litres', 'ml']>({ name: ['litres', 'ml'] });
  // Keeps the button disabled while the form holds text that cannot be read as a number.
  const { isReadable } = useSubmission();
  // An empty bag is a finding, too.
  const isEmpty = litres === undefined && ml === undefined;
  return (
    <QuestionPage
      title={t('wellbeing_report.catheter.how_much_urine')}
      subtitle={t('wellbeing_report.catheter.enter_urine_amount')}
      button={{
        text: t('wellbeing_report.catheter.add_urine_output'),
        accessibilityLabel: t('spoken.submit_catheter'),
        disabled: isEmpty || !isReadable || isTooMuch('litres', litres) || isTooMuch('ml', ml),
        // Only moves on to the note; nothing is recorded at this point.
        onPress: () => void NavigationService.navigate(noteRoute),
      }}
    >
      <ReadingSpace>
        <View style={styles.amounts}>
          <Amount name="litres" unit={t('wellbeing_report.catheter.litres', { count: Number(litres) })} />
          <Amount name="ml" unit={t('wellbeing_report.catheter.ml')} />
        </View>
      </ReadingSpace>
    </QuestionPage>
  );
}

export const CatheterNavigator = toiletFlow<Values>({
  steps: { 'Catheter-InputScreen': CatheterInput, [noteRoute]: AddNotes },
  // Takes the note out and leaves litres and ml for volumeOf(). The record keeps their sum alone,
  // not how it was split, and a note never written becomes an empty string.
  toObservations: ({ note = '', ...amounts }) => [
    { event_type: 'catheter_observation', volume_ml: volumeOf(amounts), note },
  ],
});

const styles = StyleSheet.create({
  amounts: { flexDirection: 'row', gap: theme.space.med },
  half: { flex: 1, minWidth: 0 },
});
