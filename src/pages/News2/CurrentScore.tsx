import { StyleSheet, View } from 'react-native';
import {
  calcCompletedObsCount,
  calcNews2Score,
  lastEntryOf,
  type News2Score,
  shouldShowNews2Score,
  totalBackgroundColour,
} from '@/domain/news2';
import { getTime } from '@/i18n/times/deviceDates';
import { Card } from '@/ui/lists/Card';
import { TotalScore } from '@/ui/lists/ScoreBadge';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useScoreInHand } from './useScoreInHand';

export const totalObsCount = 7;

const describe = (score: News2Score) =>
  `${calcNews2Score(score.values) ?? 'n/a'} at ${getTime(lastEntryOf(score))}`;

/** The total, what it was counted from while readings are missing, and what it was earlier in the visit. */
export function CurrentScore() {
  const { inHand, earlier } = useScoreInHand();
  const { values } = inHand;
  const count = calcCompletedObsCount(values);
  const before = earlier.filter((score) => shouldShowNews2Score(score.values));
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
          {before.length ? (
            <ThemedText regular fontSize="medium" color="darkGray">
              {`Before: ${before.map(describe).join(', ')}`}
            </ThemedText>
          ) : null}
        </View>
        <TotalScore score={calcNews2Score(values)} backgroundColor={totalBackgroundColour(values)} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
