import { StyleSheet } from 'react-native';
import { Card } from '@/ui/Card';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';
import { ObservationSummaryContent, type ObservationSummaryProps } from './ObservationSummaryContent';

interface Props extends ObservationSummaryProps {
  onPressCross(): void;
}

export const RemovableObservationCard = ({ onPressCross, ...summary }: Props) => (
  <Card style={styles.card}>
    <ObservationSummaryContent {...summary} />
    <IconButton
      testID="x-icon"
      icon="Close"
      accessibilityLabel="Delete image"
      color="darkGray"
      onPress={onPressCross}
      style={styles.cross}
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start' },
  cross: { margin: -theme.space.sm },
});
