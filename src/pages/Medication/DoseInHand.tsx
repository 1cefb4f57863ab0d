/*
 * Heads a dose page with the name of the dose, the answers given so far and the question at hand.
 * `answered` sets how much is shown: nothing yet, the outcome, or the outcome with its reason. The
 * answers are watched in the surrounding form, and the medicines come from the dose context, so
 * both have to be present above it.
 */
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import type { TranslationKey } from '@/i18n/i18n';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useDose } from './doseContext';
import type { PackValues, SingleDoseValues } from './doseEvents';

/**
 * A single dose stores one outcome as a string, a pack stores one for each medicine under its ID.
 * This type covers both forms.
 */
type Values = Omit<SingleDoseValues, 'administered'> & {
  administered?: SingleDoseValues['administered'] | PackValues['administered'];
};

/**
 * Builds the key from the answer in lower case: a reason FOO for a dose not observed gives
 * medication.not_observed.reason_foo. The cast is needed because the compiler cannot check a key
 * put together like this.
 */
const textOfReason = (outcome: string, notObserved?: string, notAdministered?: string) =>
  (outcome === 'regular_medication_not_observed'
    ? `medication.not_observed.reason_${notObserved?.toLowerCase()}`
    : `medication.not_administered.reason_${notAdministered?.toLowerCase()}`) as TranslationKey;

/** What the carer has answered so far: of a pack, also which medicines it is about. */
function Answers({ hasReason }: { hasReason: boolean }) {
  const { t } = useTranslation();
  const { medications } = useDose();
  // Before any answer, the empty map makes the outcome undefined, and nothing is drawn.
  const { administered = {}, reason, medication_failure_reason } = useWatch<Values>();
  const outcomeOf = (medication?: MedicationTaskInstance) =>
    typeof administered === 'string' ? administered : administered[medication?.id ?? ''];

  // Whatever is not plainly taken counts here, so also medicines that were maybe taken.
  const notTaken = medications.filter((one) => outcomeOf(one) !== 'regular_medication_taken');
  // The first of them speaks for the rest; if all were taken, the first medicine of the dose does.
  const outcome = outcomeOf(notTaken[0] ?? medications[0]);
  const status = outcome && getMedicationLabelWithIcon(outcome);
  if (!status) return null;
  // Names help only when the pack was split. With one of three left, 1 < 3 and its name is listed;
  // with all three left there is no list. If all were taken the list is empty, and its empty text
  // is not drawn.
  const isPart = notTaken.length < medications.length;
  const names = isPart ? notTaken.map(({ product }) => product.full_name).join(', ') : '';
  const why = hasReason && notTaken.length > 0 && textOfReason(outcome, reason, medication_failure_reason);
  return (
    <View style={styles.answers}>
      <StatusInfo {...status} />
      {names ? <ThemedText color={theme.neutral[5]}>{names}</ThemedText> : null}
      {why ? <ThemedText color={theme.neutral[5]}>{t(why)}</ThemedText> : null}
    </View>
  );
}

interface Props {
  /** What the page asks for. */
  children: string;
  /** How many questions have been answered: what became of the dose, and why. */
  answered?: 0 | 1 | 2;
}

/** Says on every page of a record which dose it is about, as the names of two strengths may begin alike. */
export function DoseInHand({ children, answered = 0 }: Props) {
  const { name, medications } = useDose();
  // The amount is shown for a single medicine and only until the first answer. Without it the
  // heading is the name alone, with no colon.
  const amount = medications.length === 1 && !answered ? medications[0]?.dose_size : undefined;
  return (
    <>
      <ThemedText fontWeight="bold" color={theme.neutral[5]}>
        {[name, amount].filter(Boolean).join(': ')}
      </ThemedText>
      {answered ? <Answers hasReason={answered === 2} /> : null}
      <ThemedText regular color="darkGray">
        {children}
      </ThemedText>
    </>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.xs },
});
