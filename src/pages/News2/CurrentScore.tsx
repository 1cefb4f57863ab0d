import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getCompletedObsCount,
  getNews2Score,
  getTotalScoreBackgroundColor,
} from '@/state/visit/news2Selectors';
import { Card } from '@/ui/lists/Card';
import { TotalScore } from '@/ui/lists/ScoreBadge';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

export const totalObsCount = 7;

/** The total, and what it was counted from while readings are missing. */
export function CurrentScore() {
  const score = useSelector(getNews2Score);
  const backgroundColor = useSelector(getTotalScoreBackgroundColor);
  const count = useSelector(getCompletedObsCount);
  return (
    <View role="group" aria-label="NEWS2 current score">
      <Card style={styles.card}>
        <View style={styles.texts}>
          <ThemedText fontSize="h4" fontWeight="bold" color={theme.neutral[5]}>
            Score
          </ThemedText>
          {count > 0 && count < totalObsCount ? (
            <View role="group" aria-label="Count of completed observations">
              <ThemedText regular color="darkGray">
                {`${count} of ${totalObsCount} observations completed`}
              </ThemedText>
            </View>
          ) : null}
        </View>
        <TotalScore score={score} backgroundColor={backgroundColor} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
