/*
 * Lists the scored readings of the latest score, each row leading to the screen where that reading
 * is taken, and offers to submit once at least one is there. useScores supplies the score; each
 * row derives its text and partial score from it, and CurrentScore shows the total above them.
 * Submitting goes through useSubmitOrAsk and ends on the guidance page. The page records nothing
 * itself: that is left to the reading screens.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  calcCompletedObsCount,
  isReading,
  type News2Score,
  scoreForSection,
  timeOfOldReading,
} from '@/domain/news2';
import { descriptionForSection } from '@/i18n/texts/news2Texts';
import { getTime } from '@/i18n/times/agencyTimes';
import { useSubmitOrAsk } from '@/modules/Escalation/useSubmitOrAsk';
import { observationIcons, type ObservationIconName } from '@/modules/ObservationRecords/observationIcons';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Button } from '@/ui/buttons/Button';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { SectionScore } from '@/ui/lists/ScoreBadge';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { CurrentScore, totalObsCount } from './CurrentScore';
import { News2Screen, type ScoredKey } from './news2Routes';
import { useScores } from './useScores';

/**
 * In the order they appear. The key chooses the value, the route and the test id, while icons have
 * names of their own, as heart_rate with pulse_rate. The oxygen scale and the diastolic pressure
 * have no row, because they are recorded together with the saturation and the systolic pressure.
 */
const rows: [key: ScoredKey, label: string, icon: ObservationIconName][] = [
  ['respiratory_rate', 'Respiration rate', 'respiration_rate'],
  ['o2_saturation', 'Oxygen saturation', 'oxygen_saturation'],
  ['inspired_oxygen', 'Air or oxygen', 'air_or_oxygen'],
  ['heart_rate', 'Pulse rate', 'pulse_rate'],
  ['systolic_bp', 'Blood pressure', 'blood_pressure'],
  ['consciousness_level', 'Level of consciousness', 'level_of_consciousness'],
  ['body_temperature', 'Temperature', 'temperature'],
];

function Reading({ row: [key, label, icon], latest }: { row: (typeof rows)[number]; latest: News2Score }) {
  const { values } = latest;
  // Without a time here the row gives the reading alone.
  const takenAt = timeOfOldReading(latest, key);
  // Empty parts are dropped before joining, so a reading without a time leaves no trailing space
  // or stray word.
  const description = [descriptionForSection(values, key), takenAt && `at ${getTime(takenAt)}`]
    .filter(Boolean)
    .join(' ');
  // Undefined means not scored, which is different from a score of 0, so the checks below compare
  // with undefined instead of testing for truth. A saturation of 97 on scale 2 stays undefined
  // until air or oxygen is entered, and then has no badge.
  const score = scoreForSection(values, key);
  return (
    <PressableListItem
      testID={`item_news2_${key}`}
      accessibilityLabel={`Select NEWS2 ${description}`}
      status={score === undefined ? undefined : `Partial score ${score}`}
      icon={observationIcons[icon]}
      isIconQuiet={!isReading(values[key])}
      label={label}
      description={description}
      right={score === undefined ? undefined : <SectionScore label={label} score={score} />}
      onPress={() => void NavigationService.navigate(News2Screen[key])}
    />
  );
}

/** The card with the score stays in sight while the last readings are taken. */
const stickyScore = [1];

/** The seven readings, and what they come to so far. They are sent with the visit. */
function News2IndexScreen() {
  const { latest } = useScores();
  // At 0 the submit button is left out altogether, so an empty score can't be submitted from here.
  const count = calcCompletedObsCount(latest.values);
  // With 3 readings the hook gets 3 of 7 and the texts to ask with; with all of them both numbers
  // are 7.
  const submit = useSubmitOrAsk({
    name: 'NEWS2',
    completed: count,
    total: totalObsCount,
    partial: {
      title: 'NEWS2 score is partially complete',
      question: 'observations have been completed. Are you sure you want to submit a partial NEWS2 score?',
    },
    // showCta is what gives the guidance page its Continue button. Without it the carer would land
    // on a page that can't hand the score in.
    onSubmit: () => void NavigationService.navigate(News2Screen.escalation_guidance, { showCta: true }),
  });
  // The sticky index counts the children of the ScrollView: 0 is the heading, 1 the score. A child
  // put in before the score would make the wrong one stick. On a low screen nothing sticks.
  // useIsLow is a hook, so its call has to stay unconditional.
  return (
    <PageContainer>
      <ScrollView
        stickyHeaderIndices={useIsLow() ? undefined : stickyScore}
        contentContainerStyle={underButton}
      >
        <PageHeading showActiveVisitInfo title={'NEWS2 ™\uFE0F'} subtitle={null} style={styles.heading} />
        <View style={styles.score}>
          <CurrentScore />
        </View>
        {rows.map((row) => (
          <Reading key={row[0]} row={row} latest={latest} />
        ))}
      </ScrollView>
      {count ? (
        <Button
          primary
          floating
          testID="button-submit-news2"
          accessibilityLabel="Submit NEWS2 observations"
          text="Submit NEWS2"
          clickHandler={submit}
        />
      ) : null}
    </PageContainer>
  );
}

export default withProfiler(News2IndexScreen, { name: 'MeasuredNews2IndexScreen' });

const styles = StyleSheet.create({
  heading: { marginBottom: theme.space.xs },
  // Rows go under it, not past its corners.
  score: { paddingTop: theme.space.xs, backgroundColor: theme.colors.lightestPurple },
});
