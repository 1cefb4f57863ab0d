import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { RegularTaskImportance, RegularTaskOutcome } from '@/domain/tasks';
import { plannedTimeOf } from '@/i18n/texts/plannedTimes';
import { getTime, readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { Card } from '@/ui/lists/Card';
import { CardTime } from '@/ui/lists/CardTime';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { EssentialBadge } from './EssentialBadge';
import { OutcomeLine } from './OutcomeLine';

interface Props {
  careTask: PlannedCareTask;
  /** The same is planned for several hours of one part of the day. */
  isRepeated: boolean;
  isEssentialTasksEnabled: boolean;
  onPress(): void;
}

/** What the plan asks for, or what became of it. */
export function CareTaskCard({ careTask, isRepeated, isEssentialTasksEnabled, onPress }: Props) {
  const { t } = useTranslation();
  const { description, timestamp, importance, outcome, outcome_recorded_at, completed_at } =
    careTask.task_instance;
  const isNotDone = outcome === RegularTaskOutcome.NOT_COMPLETED;
  const isDone = !isNotDone && !!((isEssentialTasksEnabled && outcome) || completed_at);
  const isEssential = isEssentialTasksEnabled && importance === RegularTaskImportance.ESSENTIAL;
  const doneText = isEssentialTasksEnabled ? 'tasks.essential.done' : 'tasks.care_task_card.completed';
  const state = isNotDone ? 'tasks.essential.not_done' : isDone && doneText;
  const recordedAt = (isEssentialTasksEnabled || isNotDone) && outcome ? outcome_recorded_at : completed_at;
  const planned = [plannedTimeOf(careTask.task_instance), isRepeated && getTime(timestamp)]
    .filter(Boolean)
    .join(', ');
  const spoken = [
    t('spoken.care_task'),
    description,
    planned,
    isEssential && t('tasks.essential'),
    state && t(state),
  ];
  return (
    <Touchable
      aria-label={spoken.filter(Boolean).join(', ')}
      aria-valuetext={state && recordedAt ? readableDateStringWithTime(recordedAt) : undefined}
      onPress={onPress}
    >
      <Card isPast={!!state} style={styles.card}>
        <View style={styles.row}>
          <ThemedText
            fontSize="h5"
            color={state ? 'darkGray' : 'black'}
            strikeThrough={!!state}
            style={styles.description}
          >
            {description}
          </ThemedText>
          <CardTime time={planned} />
        </View>
        {isEssential ? <EssentialBadge /> : null}
        {state ? <OutcomeLine text={state} isNotDone={isNotDone} time={recordedAt} /> : null}
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: theme.space.sm },
  description: { flexGrow: 1, flexShrink: 1, flexBasis: 170 },
});
