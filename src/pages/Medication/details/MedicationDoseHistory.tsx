import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MedicationScheduleType } from '@/domain/medication';
import type { MedicationEvent } from '@/domain/taskInstances';
import {
  formatAdministrationTime,
  getAdministeredScheduleHistory,
  getMedicationLastAdministeredTime,
} from '@/i18n/texts/administrationTimes';
import { compareEventsByTimestampDesc } from '@/i18n/times/deviceDates';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import { Card } from '@/ui/lists/Card';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { InfoItem } from './InfoItem';

function GivenDose({ event }: { event: MedicationEvent }) {
  const status = getMedicationLabelWithIcon(event.event_type);
  return (
    <View>
      {status ? <StatusInfo {...status} /> : null}
      <ThemedText fontSize="h5" fontWeight="bold" color={theme.neutral[5]}>
        {formatAdministrationTime(event)}
      </ThemedText>
    </View>
  );
}

/** Of all that was given, the latest. */
export function LastDose({ title, events }: { title: string; events: readonly MedicationEvent[] }) {
  useEveryMinute();
  const time = getMedicationLastAdministeredTime(events);
  return time ? (
    <Card>
      <InfoItem isKey title={title} content={time} />
    </Card>
  ) : null;
}

/** Of a medicine that is given as needed, each dose of late, the last one first: the next may still be too early. */
function GivenDoses({ events }: { events: readonly MedicationEvent[] }) {
  const { t } = useTranslation();
  useEveryMinute();
  const given = getAdministeredScheduleHistory(events).sort(compareEventsByTimestampDesc);
  return given.length ? (
    <Card style={styles.doses}>
      <Heading fontSize="h5">{t('medication.medication_details.last_events')}</Heading>
      {given.map((event) => (
        <GivenDose key={event.id} event={event} />
      ))}
    </Card>
  ) : null;
}

interface Props {
  scheduleHistory: readonly MedicationEvent[];
  type: MedicationScheduleType;
}

export function MedicationDoseHistory({ scheduleHistory, type }: Props) {
  const { t } = useTranslation();
  return type === MedicationScheduleType.PRN ? (
    <GivenDoses events={scheduleHistory} />
  ) : (
    <LastDose title={t('medication.medication_dose_history.last_administered')} events={scheduleHistory} />
  );
}

const styles = StyleSheet.create({ doses: { gap: theme.space.sm } });
