/*
 * Shows the total of the visit's latest score, how complete it is, the scores before it and what
 * to do now. useScores supplies the latest and the earlier scores, the domain functions turn the
 * latest values into a count and a total, and guidance.ts turns them into advice. Urgent advice
 * goes before the ordinary kind. The list of readings and the guidance page both render this, and
 * only the guidance page sets hasGuidance.
 */
import { StyleSheet, View } from 'react-native';
import {
  calcCompletedObsCount,
  calcNews2Score,
  isNews2Finished,
  lastEntryOf,
  type News2Score,
  shouldShowNews2Score,
  totalBackgroundColour,
} from '@/domain/news2';
import { getTime } from '@/i18n/times/agencyTimes';
import { Card } from '@/ui/lists/Card';
import { TotalScore } from '@/ui/lists/ScoreBadge';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useClock } from '@/ui/timing/useClock';
import { adviceFor, urgentAdviceFor } from './guidance';
import { useScores } from './useScores';

/**
 * Must match the rows of the list page, where blood pressure is one row though it records two
 * values. The list page passes it on as the total when a score is submitted.
 */
export const totalObsCount = 7;

/**
 * A total of 0 is a real score, so only a missing one may print as n/a; with || in place of ??
 * both would.
 */
const describe = (score: News2Score) =>
  `${calcNews2Score(score.values) ?? 'n/a'} at ${getTime(lastEntryOf(score))}`;

interface Props {
  /** On the page that is all about what to do. */
  hasGuidance?: boolean;
}

/** The total, what it was counted from while readings are missing, what it was earlier in the visit, and what to do now. */
export function CurrentScore({ hasGuidance = false }: Props) {
  const { latest, earlier } = useScores();
  const { values } = latest;
  const count = calcCompletedObsCount(values);
  const total = calcNews2Score(values);
  // Judged from the readings and not from the total alone: one reading can be an emergency while
  // the total is still low.
  const urgentAdvice = urgentAdviceFor(values);
  // With a total of 4 and no emergency, advice appears on the guidance page only. With a total of
  // 8 the urgent text appears on both pages.
  const advice = urgentAdvice ?? (hasGuidance ? adviceFor(total) : undefined);
  // Whether a score is finished depends on the time as well as on its readings. The count comes
  // first, so that a score without readings is never announced as taken.
  const isFinished = useClock((now) => count > 0 && isNews2Finished(latest, now));
  const before = earlier.filter((score) => shouldShowNews2Score(score.values));
  return (
    <View role="group" aria-label="NEWS2 current score">
      <Card padding={0} style={styles.card}>
        <View style={styles.score}>
          <View style={styles.texts}>
            <ThemedText fontSize="h4" fontWeight="bold">
              Score
            </ThemedText>
            {count > 0 && count < totalObsCount ? (
              <View role="group" aria-label="Count of completed observations">
                <ThemedText regular color="darkGray">
                  {`${count} of ${totalObsCount} observations completed`}
                </ThemedText>
              </View>
            ) : null}
            {isFinished ? (
              <ThemedText regular color="darkGray">
                {`Taken at ${getTime(lastEntryOf(latest))}. The next reading begins a new score.`}
              </ThemedText>
            ) : null}
            {before.length ? (
              <ThemedText regular fontSize="medium" color="darkGray">
                {`Before: ${before.map(describe).join(', ')}`}
              </ThemedText>
            ) : null}
          </View>
          <TotalScore score={total} backgroundColor={totalBackgroundColour(values)} />
        </View>
        {advice ? (
          <ThemedText
            regular={!urgentAdvice}
            fontWeight={urgentAdvice ? 'bold' : undefined}
            color={urgentAdvice ? 'darkestRed' : undefined}
            style={styles.advice}
          >
            {advice}
          </ThemedText>
        ) : null}
      </Card>
    </View>
  );
}

/**
 * The card has no padding, so the red band of the advice reaches its edges, and the hidden
 * overflow clips it to the card's outline.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  score: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm, padding: theme.space.med },
  texts: { flex: 1 },
  advice: { padding: theme.space.med, backgroundColor: theme.colors.lightRed },
});
