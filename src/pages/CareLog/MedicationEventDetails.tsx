/*
 * Sets the record of a dose beside its plan. The entry gives the outcome, the time, the reason and
 * the carer's note; the medication gives the product, the instructions and the body sites. The
 * dose size is worked out from both. Reason, notes, planned time and body sites take no room when
 * there are none.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getRecordedDoseSize, type MedicationTaskInstance } from '@/domain/taskInstances';
import { describeOtherTime } from '@/modules/Medication/describeOtherTime';
import type { EventViewProps } from '@/modules/ObservationRecords/eventViewProps';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { BodyMap } from './BodyMap';
import { TimeStamp } from './EventDetails';
import { LabelledText } from './LabelledText';

interface Props {
  entry: EventViewProps;
  /**
   * The plan as it stands now, which may have changed since the dose was given. If the record says
   * 3 tablets and this says 5, 3 tablets are shown.
   */
  medication: MedicationTaskInstance;
}

/** What became of a dose, and what was to be given. */
export function MedicationEventDetails({ entry, medication }: Props) {
  const { t } = useTranslation();
  // The reason stands by itself, while the note is quoted under a label, which tells the carer's
  // words from the schedule's instructions in the same layout.
  const { icon, title, timestamp, reason, note, source } = entry;
  // Has a text, such as "Planned for: 11 May 2026, Evening", when the dose belonged to another
  // time than that of the record. Without it, last evening's dose recorded this morning would pass
  // for this morning's. A record without a time has nothing to compare.
  const planned = timestamp && describeOtherTime(medication, timestamp);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {icon ? <LineDrawing path={icon} size={theme.iconSizes.lg} colour={theme.colors.darkTeal} /> : null}
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <ThemedText fontWeight="bold">{title}</ThemedText>
          {timestamp ? <TimeStamp timestamp={timestamp} /> : null}
        </View>
        <ThemedText fontWeight="bold">{medication.product?.full_name}</ThemedText>
        <ThemedText regular color="darkGray">
          {getRecordedDoseSize(source, medication)}
        </ThemedText>
        {planned ? <ThemedText regular>{planned}</ThemedText> : null}
        {medication.note ? (
          <LabelledText
            label={t('medication.medication_event_details.additional_schedule_instructions')}
            text={medication.note}
          />
        ) : null}
        {reason ? (
          <ThemedText fontWeight="bold" color="darkGray" style={styles.reason}>
            {reason}
          </ThemedText>
        ) : null}
        {note ? (
          <LabelledText
            isBold
            label={t('medication.medication_event_details.caregiver_notes')}
            text={`"${note}"`}
          />
        ) : null}
        {medication.body_sites?.length ? <BodyMap bodySites={medication.body_sites} /> : null}
      </View>
    </View>
  );
}

/**
 * The icon column keeps its width when there is no icon, so the texts of doses below one another
 * stay aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.sm },
  icon: { width: theme.iconSizes.lg },
  texts: { flex: 1 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center' },
  reason: { marginTop: theme.space.xs },
});
