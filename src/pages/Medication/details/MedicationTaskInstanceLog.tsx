/*
 * Turns the events of one dose into a list of cards, each headed by the time of its event. Result,
 * differing dose size, reason and note follow in that order, and all but the result are left out
 * when they have nothing to tell. It returns a bare array, so spacing between the cards is up to
 * the parent.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { doseWasRecorded } from '@/domain/medication';
import { getRecordedDoseSize, type MedicationTaskInstance } from '@/domain/taskInstances';
import { compareEventsByTimestampDesc, getDateTime } from '@/i18n/times/agencyTimes';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import { Card } from '@/ui/lists/Card';
import { theme } from '@/ui/theme';
import { describeReason } from '../describeReason';
import { InfoItem } from './InfoItem';

/** All that was recorded about a dose, the latest first. */
export function MedicationTaskInstanceLog({ taskInstance }: { taskInstance: MedicationTaskInstance }) {
  const { t } = useTranslation();
  // Sorting a copy keeps the task instance's own events in their order, as sort works in place.
  return [...taskInstance.events].sort(compareEventsByTimestampDesc).map((event) => {
    const status = getMedicationLabelWithIcon(event.event_type);
    // False or an empty text both mean that no reason row is shown.
    const reason = doseWasRecorded(event) && describeReason(event);
    const { note } = event;
    // Shown only when it departs from the prescription: "5 ml" recorded against "10 ml" gets a
    // row, "10 ml" does not.
    const doseSize = getRecordedDoseSize(event, taskInstance);
    return (
      <Card key={event.id} head={{ text: getDateTime(event.timestamp) }}>
        <View style={styles.entry}>
          <InfoItem
            title={t('medication.task_instance_history.result')}
            content={status ? <StatusInfo {...status} /> : null}
          />
          {doseSize !== taskInstance.dose_size ? (
            <InfoItem title={t('medication.taken_details.dose')} content={doseSize} />
          ) : null}
          {reason ? <InfoItem title={t('medication.task_instance_history.reason')} content={reason} /> : null}
          {note ? <InfoItem title={t('medication.task_instance_history.notes')} content={note} /> : null}
        </View>
      </Card>
    );
  });
}

const styles = StyleSheet.create({ entry: { gap: theme.space.xs } });
