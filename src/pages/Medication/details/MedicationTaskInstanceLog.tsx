import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { doseWasRecorded, MedicationScheduleType } from '@/domain/medication';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import { compareEventsByTimestampDesc, getDateTime } from '@/i18n/times/deviceDates';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import { Card } from '@/ui/lists/Card';
import { theme } from '@/ui/theme';
import { describeReason } from '../describeReason';
import { InfoItem } from './InfoItem';

interface EntryProps {
  event: MedicationEvent;
  /** Where nothing else says it. */
  recordedAt?: string;
  note?: string | null;
}

function LogEntry({ event, recordedAt, note }: EntryProps) {
  const { t } = useTranslation();
  const status = getMedicationLabelWithIcon(event.event_type);
  const reason = doseWasRecorded(event) && describeReason(event);
  return (
    <View style={styles.entry}>
      {recordedAt ? (
        <InfoItem title={t('medication.task_instance_history.recorded_at')} content={recordedAt} />
      ) : null}
      <InfoItem
        title={t('medication.task_instance_history.result')}
        content={status ? <StatusInfo {...status} /> : null}
      />
      {reason ? <InfoItem title={t('medication.task_instance_history.reason')} content={reason} /> : null}
      {note ? <InfoItem title={t('medication.task_instance_history.notes')} content={note} /> : null}
    </View>
  );
}

/** All that was recorded about a dose, the latest first. */
export function MedicationTaskInstanceLog({ taskInstance }: { taskInstance: MedicationTaskInstance }) {
  const { events, type, product } = taskInstance;
  const latestFirst = [...events].sort(compareEventsByTimestampDesc);
  if (type !== MedicationScheduleType.BLISTER)
    return latestFirst.map((event) => (
      <Card key={event.id} head={{ text: getDateTime(event.timestamp) }}>
        <LogEntry event={event} note={event.note} />
      </Card>
    ));
  return latestFirst.length ? (
    <Card head={{ text: product.full_name }}>
      <View style={styles.entries}>
        {latestFirst.map((event) => (
          <LogEntry
            key={event.id}
            event={event}
            recordedAt={getDateTime(event.timestamp)}
            note={doseWasRecorded(event) ? event.note : null}
          />
        ))}
      </View>
    </Card>
  ) : null;
}

const styles = StyleSheet.create({
  entries: { gap: theme.space.lg },
  entry: { gap: theme.space.xs },
});
