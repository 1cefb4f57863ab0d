import { StyleSheet } from 'react-native';
import { Card } from '@/ui/Card';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { ObservationSummaryContent, type ObservationSummaryProps } from './ObservationSummaryContent';

export interface RemovableObservationCardProps extends ObservationSummaryProps {
  /** Shows more of it. */
  onPress?(): void;
  onPressCross(): void;
}

export const RemovableObservationCard = ({
  onPress,
  onPressCross,
  ...summary
}: RemovableObservationCardProps) => (
  <Card style={styles.card}>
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
      accessibilityLabel="Delete image"
      what={summary.title}
      color="darkGray"
      onPress={onPressCross}
      style={styles.cross}
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start' },
  content: { flex: 1 },
  cross: { margin: -theme.space.sm },
});
