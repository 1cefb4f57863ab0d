import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { readableDateStringWithTime } from '@/i18n/deviceDates';
import { ExpandableNote } from '@/modules/ObservationRecords/ExpandableNote';
import { UploadedImages } from '@/modules/ObservationRecords/UploadedImages';
import { Card } from '@/ui/Card';
import { BinIcon, EditIcon } from '@/ui/cardIcons';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

export type GeneralObservation = RecordedEvent<'general_observation'>;

interface Props {
  event: GeneralObservation;
  handleEdit(event: GeneralObservation): void;
  handleRemove(event: GeneralObservation): void;
}

export function GeneralObservationSummary({ event, handleEdit, handleRemove }: Props) {
  const { t } = useTranslation();
  const { timestamp, note, media } = event;
  const time = readableDateStringWithTime(timestamp);
  return (
    <Card>
      <View style={styles.head}>
        <ThemedText regular fontSize="medium" color="darkGray" style={styles.fill}>
          {time}
        </ThemedText>
        <Touchable
          testID="edit-icon"
          accessibilityLabel={t('global.edit')}
          aria-valuetext={time}
          onPress={() => handleEdit(event)}
          style={styles.control}
        >
          <EditIcon />
        </Touchable>
        <Touchable
          testID="remove-icon"
          accessibilityLabel={t('global.delete')}
          aria-valuetext={time}
          onPress={() => handleRemove(event)}
          style={styles.control}
        >
          <BinIcon />
        </Touchable>
      </View>
      {note ? <ExpandableNote note={note} /> : null}
      {media?.length ? <UploadedImages uris={media.map(({ local_src }) => local_src)} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: -theme.space.sm },
  fill: { flex: 1 },
  control: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
