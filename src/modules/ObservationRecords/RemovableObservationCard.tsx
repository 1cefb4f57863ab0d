/*
 * Puts the summary of a record into a card with a cross for deleting it. The touchable area and
 * the cross stand side by side, not one inside the other, so pressing the cross doesn't also open
 * the record.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/lists/Card';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { ObservationSummaryContent, type ObservationSummaryProps } from './ObservationSummaryContent';

export interface RemovableObservationCardProps extends ObservationSummaryProps {
  testID?: string;
  /** Shows more of it. */
  onPress?(): void;
  /**
   * The card removes nothing itself and doesn't ask first; both are up to the caller.
   */
  onPressCross(): void;
  /** What the cross deletes, where the texts of the card don't tell it from its neighbours. */
  name?: string;
}

export function RemovableObservationCard({
  testID,
  onPress,
  onPressCross,
  name,
  ...summary
}: RemovableObservationCardProps) {
  const { t } = useTranslation();
  const { title, summary: value, timestamp } = summary;
  // Tells the cross apart for a screen reader when no `name` is given. Missing parts are filtered
  // out: the title "Weight" with the value "70 kg" and no time gives "Weight, 70 kg".
  const texts = [title, value, timestamp && readableDateStringWithTime(timestamp)];
  return (
    <Card testID={testID} style={[styles.card, summary.thumbnails && styles.oneLine]}>
      {onPress ? (
        <Touchable onPress={onPress} style={styles.content}>
          <ObservationSummaryContent {...summary} />
        </Touchable>
      ) : (
        <ObservationSummaryContent {...summary} />
      )}
      <IconButton
        testID="x-icon"
        icon="Close"
        accessibilityLabel={t('global.delete')}
        what={name ?? texts.filter(Boolean).join(', ')}
        color="darkGray"
        onPress={onPressCross}
        style={styles.cross}
      />
    </Card>
  );
}

/**
 * `oneLine` follows `card` in the style list, so its alignment wins for cards with thumbnails.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start' },
  oneLine: { alignItems: 'center' },
  content: { flex: 1 },
  cross: { margin: -theme.space.sm },
});
