import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MedicationScheduleType } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { formatAdministrationTime, getAdministeredScheduleHistory } from '@/i18n/texts/administrationTimes';
import { describeNextDose } from '@/i18n/texts/doseIntervals';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import type { RootState } from '@/state/rootState';
import type { RecordedDose } from '@/state/tasks/tasksOfDaySelectors';
import { isDoseOfOtherTime } from '@/state/visits/visitPlanSelectors';
import { Card } from '@/ui/lists/Card';
import { Heading } from '@/ui/text/Heading';
import { LastSync } from '@/ui/text/LastSync';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { describeReason } from '../describeReason';
import { useScheduleHistory } from './useScheduleHistory';

interface EntryProps {
  dose: RecordedDose;
  /** Said where the page is about another one. */
  product: string;
}

function LastEvent({ dose, product }: EntryProps) {
  const status = getMedicationLabelWithIcon(dose.event_type);
  const details = [product, describeReason(dose), dose.note];
  return (
    <View>
      <View style={styles.outcome}>
        {status ? <StatusInfo {...status} /> : null}
        <ThemedText fontWeight="bold" color={theme.neutral[5]}>
          {formatAdministrationTime(dose)}
        </ThemedText>
      </View>
      {details.map((text, index) =>
        text ? (
          <ThemedText key={index} regular>
            {text}
          </ThemedText>
        ) : null,
      )}
    </View>
  );
}

/**
 * All that was recorded of late, as the next dose may still be too early; of a pack, the latest dose. Whoever corrected a
 * record finds both.
 */
export function MedicationDoseHistory({ medications }: { medications: readonly MedicationTaskInstance[] }) {
  const { t } = useTranslation();
  const { records, since, knownAt, next } = useScheduleHistory(medications);
  const [first] = medications;
  // After midnight the tablet of the coming night looks like the one of this night.
  const isOfOtherTime = useSelector((state: RootState) => !!first && isDoseOfOtherTime(state, first));
  const isPack = first?.type === MedicationScheduleType.BLISTER;
  const shown = isPack ? getAdministeredScheduleHistory(records).slice(0, 1) : records;
  const nameOf = ({ product }: RecordedDose) =>
    isPack || product.full_name === first?.product.full_name ? '' : product.full_name;
  return (
    <Card testID="last events" style={styles.events}>
      <Heading fontSize="h5">
        {t(
          isPack ? 'medication.blister_pack_details.last_dose' : 'medication.medication_details.last_events',
        )}
      </Heading>
      {isOfOtherTime ? (
        <ThemedText fontWeight="bold" color="darkestRed">
          {t('medication.record_dose.other_time')}
        </ThemedText>
      ) : null}
      {next && !isPack ? (
        <ThemedText fontWeight="bold" color="darkestRed">
          {describeNextDose(next)}
        </ThemedText>
      ) : null}
      {shown.map((dose) => (
        <LastEvent key={dose.id} dose={dose} product={nameOf(dose)} />
      ))}
      {knownAt && !shown.length ? (
        <ThemedText color={theme.neutral[5]}>
          {t('medication.medication_details.no_events', {
            since: readableDateStringWithTime(since.toISO()!),
          })}
        </ThemedText>
      ) : null}
      {knownAt ? (
        <LastSync lastSyncAt={knownAt} />
      ) : (
        <ThemedText color="darkestRed">{t('medication.medication_details.events_unknown')}</ThemedText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  events: { gap: theme.space.xs },
  outcome: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: theme.space.xs },
});
