/*
 * Lays out one record as a row, with the icon or photos first and a column of texts beside them.
 * Each optional part is left out when its value is missing or empty, so a bare title is enough.
 * The title is charcoal when it stands alone and dark gray when a bold summary follows it.
 */
import { StyleSheet, View } from 'react-native';
import type { EventMedia } from '@/domain/media';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { IconDisc } from '@/ui/drawings/IconDisc';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ExpandableNote } from './ExpandableNote';
import { ThumbnailStack } from './ThumbnailStack';
import { UploadedImages } from './UploadedImages';

/**
 * Icon and thumbnails are checked separately, so a caller that passes both gets both.
 */
export interface ObservationSummaryProps {
  title: string;
  /** What was measured or chosen. */
  summary?: string;
  /** A line drawing. */
  icon?: string;
  /** Addresses of photos, in place of the icon. */
  thumbnails?: readonly string[];
  note?: string;
  /** ISO 8601. */
  timestamp?: string;
  /**
   * The length decides through a ternary on purpose: with `&&` an empty list would yield 0, which
   * React Native cannot render outside a text.
   */
  media?: readonly EventMedia[];
}

/** What was recorded: the name, the value, the carer's words and photos, the time. */
export const ObservationSummaryContent = ({
  title,
  summary,
  icon,
  thumbnails,
  note,
  timestamp,
  media,
}: ObservationSummaryProps) => (
  <View style={styles.row}>
    {icon ? <IconDisc path={icon} /> : null}
    {thumbnails ? <ThumbnailStack uris={thumbnails} size={theme.imageSizes.med} /> : null}
    <View style={styles.texts}>
      <ThemedText color={summary ? 'darkGray' : 'charcoal'}>{title}</ThemedText>
      {summary ? (
        <ThemedText fontSize="h4" fontWeight="bold">
          {summary}
        </ThemedText>
      ) : null}
      {note ? <ExpandableNote note={note} /> : null}
      {media?.length ? <UploadedImages uris={media.map(({ local_src }) => local_src)} /> : null}
      {timestamp ? (
        <ThemedText regular fontSize="medium" color="darkGray" style={styles.time}>
          {readableDateStringWithTime(timestamp)}
        </ThemedText>
      ) : null}
    </View>
  </View>
);

/**
 * `flex: 1` gives the texts the width that the picture leaves, so long ones wrap.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: theme.space.sm },
  texts: { flex: 1, justifyContent: 'center' },
  time: { marginTop: theme.space.xxs },
});
