/*
 * Shows a small table for each carer of a visit: arrival, departure and length of stay. The times
 * are picked from the visit's events by carer id, and CaregiverBlocks arranges the tables. Events
 * of people who are not among the carers are not shown, as no rest is passed.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { CareLogItem } from '@/domain/careLog';
import type { TranslationKey } from '@/i18n/i18n';
import { formatDate, getTime, readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { getVisitTimesOfCaregiver, renderDuration } from '@/i18n/times/visitDurations';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { CaregiverBlocks } from './CaregiverBlocks';

/** When each carer came and left, and how long that was. */
export function VisitTimes({ visit: { caregivers, visit_events } }: { visit: CareLogItem }) {
  const { t } = useTranslation();
  const partOf = ({ id }: { id: string }) => {
    const { checkIn, checkOut } = getVisitTimesOfCaregiver(visit_events, id);
    // Compares calendar days, not hours: from 22:30 on 11 May to 09:40 on 12 May counts as over
    // midnight, and without the date the departure would seem to precede the arrival.
    const isOverMidnight = checkIn && checkOut && formatDate(checkIn, 'DDD') !== formatDate(checkOut, 'DDD');
    const write = isOverMidnight ? readableDateStringWithTime : getTime;
    const rows: [label: TranslationKey, value: string][] = [
      ['report_details.visit_times.check_in', checkIn ? write(checkIn) : ''],
    ];
    // While a carer has not checked out, the table has only the row of the arrival.
    if (checkOut) {
      rows.push(
        ['report_details.visit_times.check_out', checkIn ? write(checkOut) : ''],
        ['report_details.visit_times.total_visit_time', checkIn ? renderDuration(t, checkIn, checkOut) : ''],
      );
    }
    // Each row is one accessible element, so a screen reader speaks the label together with its
    // time.
    const lines = rows.map(([label, value]) => (
      <View key={label} accessible style={styles.row}>
        <ThemedText regular color="darkGray" style={styles.label}>
          {t(label)}
        </ThemedText>
        <ThemedText fontWeight="bold" style={styles.value}>
          {value}
        </ThemedText>
      </View>
    ));
    return <View style={styles.rows}>{lines}</View>;
  };
  return <CaregiverBlocks caregivers={caregivers} partOf={partOf} />;
}

const styles = StyleSheet.create({
  rows: { gap: theme.space.xxs },
  row: { flexDirection: 'row', gap: theme.space.sm },
  label: { flex: 2 },
  value: { flex: 3 },
});
