/*
 * Shows one task as a row with a checkbox, its note and any recorded outcome. It holds no state:
 * the tick comes from `task`, and a press anywhere on the row goes to `onPress`, so the parent has
 * to pass a changed task for the box to change.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { RegularTaskImportance } from '@/domain/tasks';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Card } from '@/ui/lists/Card';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { EssentialBadge } from './EssentialBadge';
import { OutcomeLine } from './OutcomeLine';
import type { RecordedOutcome } from './recordedOutcome';

interface Props {
  /** With the tick that the carer has put or taken since. */
  task: RegularTaskInstance;
  /**
   * Separate from the tick: the row shows this outcome whether or not the box is ticked at the
   * moment.
   */
  recorded?: RecordedOutcome;
  isEssentialTasksEnabled: boolean;
  onPress(): void;
}

/** One task to tick; the whole row is the box. */
export function ChecklistRow({ task, recorded, isEssentialTasksEnabled, onPress }: Props) {
  const { t } = useTranslation();
  // Any completion time counts as ticked; its value is not shown here.
  const isCompleted = !!task.completed_at;
  // The importance of the task has no effect while the feature is switched off.
  const isEssential = isEssentialTasksEnabled && task.importance === RegularTaskImportance.ESSENTIAL;
  const colour = isCompleted ? 'darkGray' : 'charcoal';
  // One label for the whole row, in the order in which the parts are shown. Whether the box is
  // ticked is left out, because `aria-checked` already tells it. Parts that are missing are
  // dropped before joining, so a task without a note leaves no gap.
  const spoken = [
    t('spoken.select_task'),
    task.description,
    isEssential && t('tasks.essential'),
    task.note,
    recorded && t(recorded.text),
    recorded?.time && readableDateStringWithTime(recorded.time),
  ];
  return (
    <Touchable
      role="checkbox"
      aria-checked={isCompleted}
      aria-label={spoken.filter(Boolean).join(', ')}
      onPress={onPress}
    >
      <Card isPast={isCompleted} style={styles.row}>
        <Checkbox checked={isCompleted} style={styles.box} />
        <View style={styles.texts}>
          <ThemedText fontSize="h5" color={colour}>
            {task.description}
          </ThemedText>
          {isEssential ? <EssentialBadge /> : null}
          {task.note ? (
            <ThemedText regular color={isCompleted ? 'darkGray' : 'charcoal'}>
              {task.note}
            </ThemedText>
          ) : null}
          {recorded ? <OutcomeLine {...recorded} /> : null}
        </View>
      </Card>
    </Touchable>
  );
}

/**
 * The texts take all the width beside the box, so long descriptions wrap there and not under it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.sm },
  box: { paddingTop: theme.space.xxxs },
  texts: { flex: 1, gap: theme.space.xxs },
});
