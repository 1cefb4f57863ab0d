/*
 * Draws one recorded general note as a card: its time with an edit and a delete control, then the
 * text and the photos if there are any. It holds no state of its own and passes the whole record
 * back through its two callbacks, leaving the actual change to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { ExpandableNote } from '@/modules/ObservationRecords/ExpandableNote';
import { UploadedImages } from '@/modules/ObservationRecords/UploadedImages';
import { BinIcon, EditIcon } from '@/ui/drawings/cardIcons';
import { Card } from '@/ui/lists/Card';
import { CardControl, CardHead } from '@/ui/lists/CardHead';
import { ThemedText } from '@/ui/text/ThemedText';

export type GeneralObservation = RecordedEvent<'general_observation'>;

interface Props {
  event: GeneralObservation;
  /**
   * Takes the record and not just its id, because the list also reports its visit, care recipient
   * and caregiver when an edit starts.
   */
  handleEdit(event: GeneralObservation): void;
  handleRemove(event: GeneralObservation): void;
}

export function GeneralObservationSummary({ event, handleEdit, handleRemove }: Props) {
  const { t } = useTranslation();
  const { timestamp, note, media } = event;
  const time = readableDateStringWithTime(timestamp);
  // The checks give null and not an empty string or 0, which React Native does not accept outside
  // a text element.
  return (
    <Card>
      <CardHead>
        <ThemedText regular fontSize="medium" color="darkGray" style={styles.fill}>
          {time}
        </ThemedText>
        <CardControl
          testID="edit-icon"
          accessibilityLabel={t('global.edit')}
          aria-valuetext={time}
          onPress={() => handleEdit(event)}
        >
          <EditIcon />
        </CardControl>
        <CardControl
          testID="remove-icon"
          accessibilityLabel={t('global.delete')}
          aria-valuetext={time}
          onPress={() => handleRemove(event)}
        >
          <BinIcon />
        </CardControl>
      </CardHead>
      {note ? <ExpandableNote note={note} /> : null}
      {media?.length ? <UploadedImages uris={media.map(({ local_src }) => local_src)} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
