import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { RegularTaskImportance, RegularTaskOutcome } from '@/domain/tasks';
import { readableDateStringWithTime } from '@/i18n/times/deviceDates';
import { Card } from '@/ui/lists/Card';
import { ThemedText } from '@/ui/text/ThemedText';
import { Touchable } from '@/ui/touch/Touchable';
import { EssentialBadge } from './EssentialBadge';
import { OutcomeLine } from './OutcomeLine';

interface Props {
  careTask: PlannedCareTask;
  isEssentialTasksEnabled: boolean;
  onPress(): void;
}

/** What the plan asks for, or what became of it. */
export function CareTaskCard({ careTask, isEssentialTasksEnabled, onPress }: Props) {
  const { t } = useTranslation();
  const { description, importance, outcome, outcome_recorded_at, completed_at } = careTask.task_instance;
  const isNotDone = outcome === RegularTaskOutcome.NOT_COMPLETED;
  const isDone = !isNotDone && !!((isEssentialTasksEnabled && outcome) || completed_at);
  const isEssential = isEssentialTasksEnabled && importance === RegularTaskImportance.ESSENTIAL;
  const doneText = isEssentialTasksEnabled ? 'tasks.essential.done' : 'tasks.care_task_card.completed';
  const state = isNotDone ? 'tasks.essential.not_done' : isDone && doneText;
  const recordedAt = (isEssentialTasksEnabled || isNotDone) && outcome ? outcome_recorded_at : completed_at;
  const spoken = ['Care task card', description, isEssential && t('tasks.essential'), state && t(state)];
  return (
    <Touchable
      aria-label={spoken.filter(Boolean).join(', ')}
      aria-valuetext={state && recordedAt ? readableDateStringWithTime(recordedAt) : undefined}
      onPress={onPress}
    >
      <Card isPast={!!state} style={styles.card}>
        <ThemedText fontSize="h5" color={state ? 'darkGray' : 'black'} strikeThrough={!!state}>
          {description}
        </ThemedText>
        {isEssential ? <EssentialBadge /> : null}
        {state ? <OutcomeLine text={state} isNotDone={isNotDone} time={recordedAt} /> : null}
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({ card: { gap: 6 } });
