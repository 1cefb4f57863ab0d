/*
 * Shows the elapsed time as text above a bar filled to its share of the duration: 15,000 of 60,000
 * ms gives 0.25.
 */
import { Duration } from 'luxon';
import { View } from 'react-native';
import { ProgressBar } from '@/ui/lists/ProgressBar';
import { ThemedText } from '@/ui/text/ThemedText';

interface Props {
  elapsedMillis: number;
  /**
   * Must be above zero, as the elapsed time is divided by it.
   */
  durationMillis: number;
}

export const EggTimer = ({ elapsedMillis, durationMillis }: Props) => (
  <View>
    <ThemedText color="darkGray">{Duration.fromMillis(elapsedMillis).toFormat('hh:ss')}</ThemedText>
    <ProgressBar fraction={elapsedMillis / durationMillis} color="brightTeal" />
  </View>
);
