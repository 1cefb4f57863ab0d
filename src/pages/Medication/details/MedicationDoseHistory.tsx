/*
 * Renders the card of what was recorded lately for a medicine or a pack. useScheduleHistory
 * supplies the records, the start of the period they cover and the time at which they were known.
 * A pack shows at most one administered dose; a single medicine shows every record, each with the
 * points in which it differs from the page's own dose. An unknown history is told apart from an
 * empty one, so that a lack of data does not read as "nothing was given".
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MedicationScheduleType } from '@/domain/medication';
import { getAdministeredScheduleHistory, type RecordedDose } from '@/domain/recentDoses';
import { getRecordedDoseSize, type MedicationTaskInstance } from '@/domain/taskInstances';
import { formatAdministrationTime } from '@/i18n/texts/administrationTimes';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { describeOtherTime } from '@/modules/Medication/describeOtherTime';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import { Card } from '@/ui/lists/Card';
import { Heading } from '@/ui/text/Heading';
import { LastSync } from '@/ui/text/LastSync';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { describeReason } from '../describeReason';
import { describeSites } from '../describeSites';
import { useScheduleHistory } from './useScheduleHistory';

/** The drops for the left eye must not be taken for those of the right one. */
function describeDifference(dose: MedicationTaskInstance, other: MedicationTaskInstance): string {
  // Both lists hold the same fields in the same order, as they are compared index by index below;
  // a new field must go in here, not in one caller.
  const describe = (one: MedicationTaskInstance) => [
    one.product.full_name,
    one.dose_size,
    describeSites(one),
    one.note,
  ];
  const known = describe(other);
  // Keeps only texts that are filled and differ. If name, sites and note agree but the size is "5
  // ml" against "10 ml", the result is "5 ml"; if all agree, it is empty and gets no line.
  return describe(dose)
    .filter((text, index) => text && text !== known[index])
    .join(', ');
}

interface EntryProps {
  dose: RecordedDose;
  /** In what it differs from the one that the page is about. */
  difference: string;
}

function LastEvent({ dose, difference }: EntryProps) {
  const status = getMedicationLabelWithIcon(dose.event_type);
  const planned = describeOtherTime(dose.prescribed, dose.timestamp);
  // The note here is the one made with the record; the prescription's note can only appear within
  // difference.
  const details = [planned, difference, describeReason(dose), dose.note];
  return (
    <View>
      <View style={styles.outcome}>
        {status ? <StatusInfo {...status} /> : null}
        <ThemedText fontWeight="bold">{formatAdministrationTime(dose)}</ThemedText>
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
  const { records, since, knownAt } = useScheduleHistory(medications);
  const [first] = medications;
  // An empty list is treated as no pack, and tellDifference then returns an empty text as there is
  // nothing to compare with.
  const isPack = first?.type === MedicationScheduleType.BLISTER;
  // Only administered doses count for a pack, so a later record of a dose not given does not hide
  // the last one given. Taking the first entry relies on the latest coming first.
  const shown = isPack ? getAdministeredScheduleHistory(records).slice(0, 1) : records;
  // The size actually recorded replaces the prescribed one before comparing, so a record of a
  // smaller amount shows up as a difference even under the same prescription.
  const tellDifference = ({ prescribed, ...record }: RecordedDose) =>
    isPack || !first
      ? ''
      : describeDifference({ ...prescribed, dose_size: getRecordedDoseSize(record, prescribed) }, first);
  // Without knownAt the red text appears, and "no events" is held back even if the list is empty,
  // since the absence of records proves nothing then.
  return (
    <Card testID="last events" style={styles.events}>
      <Heading fontSize="h5">
        {t(
          isPack ? 'medication.blister_pack_details.last_dose' : 'medication.medication_details.last_events',
        )}
      </Heading>
      {shown.map((dose) => (
        <LastEvent key={dose.id} dose={dose} difference={tellDifference(dose)} />
      ))}
      {knownAt && !shown.length ? (
        <ThemedText>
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
