import { StyleSheet, View } from 'react-native';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import type { LabelWithIcon } from './outcomeLabels';
import { StatusInfo } from './StatusInfo';

/** What became of a dose, as far as a label says it, and when that was recorded. */
export const AdministrationStatus = ({
  icon,
  label,
  recordedAt,
}: Partial<LabelWithIcon> & { recordedAt: string }) => (
  <View style={styles.row}>
    {label && icon ? <StatusInfo label={label} icon={icon} /> : null}
    <ThemedText regular fontSize="medium" color="darkGray">
      {readableDateStringWithTime(recordedAt)}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    marginTop: theme.space.xxs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: theme.space.xs,
  },
});
