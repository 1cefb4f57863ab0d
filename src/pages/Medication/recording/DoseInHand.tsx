import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { describeReason } from '../describeReason';
import { useDose } from './doseContext';
import type { PackValues, SingleDoseValues } from './doseEvents';

type Values = Omit<SingleDoseValues, 'administered'> & {
  administered?: SingleDoseValues['administered'] | PackValues['administered'];
};

/** What the carer has answered so far: of a pack, also which medicines it is about. */
function Answers({ hasReason }: { hasReason: boolean }) {
  const { medications } = useDose();
  const { administered = {}, ...reasons } = useWatch<Values>();
  const outcomeOf = (medication?: MedicationTaskInstance) =>
    typeof administered === 'string' ? administered : administered[medication?.id ?? ''];

  const notTaken = medications.filter((one) => outcomeOf(one) !== 'regular_medication_taken');
  const outcome = outcomeOf(notTaken[0] ?? medications[0]);
  const status = outcome && getMedicationLabelWithIcon(outcome);
  if (!status) return null;
  const isPart = notTaken.length < medications.length;
  const names = isPart ? notTaken.map(({ product }) => product.full_name).join(', ') : '';
  const why = hasReason && describeReason({ event_type: outcome, ...reasons });
  return (
    <View style={styles.answers}>
      <StatusInfo {...status} />
      {names ? <ThemedText>{names}</ThemedText> : null}
      {why ? <ThemedText>{why}</ThemedText> : null}
    </View>
  );
}

interface Props {
  /** What the page asks for. */
  children: string;
  /** How many questions have been answered: what became of the dose, and why. */
  answered?: 0 | 1 | 2;
}

/** Says on every page of a record which dose it is about, as the question names no strength. */
export function DoseInHand({ children, answered = 0 }: Props) {
  const { name, medications } = useDose();
  const { dose_size } = useWatch<Values>();
  const [first, ...others] = medications;
  const amount = others.length ? undefined : answered ? dose_size : first?.dose_size;
  return (
    <>
      <ThemedText fontWeight="bold">
        {[name, amount?.replace(/(\d) /g, '$1\u00A0')].filter(Boolean).join(', ')}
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
