/*
 * Draws one unplanned task as a pressable card with its name struck through, its note, and when it
 * was done. Screen readers get the same content as a label and a value.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';
import { Card } from '@/ui/lists/Card';
import { ThemedText } from '@/ui/text/ThemedText';
import { Touchable } from '@/ui/touch/Touchable';
import { OutcomeLine } from './OutcomeLine';

/** Work that was done beside the plan. */
export function UnplannedTaskCard({ task, onPress }: { task: UnplannedTask; onPress(): void }) {
  const { t } = useTranslation();
  // `||` rather than `??`, so that an empty `display` also falls back to the general text.
  const title = task.code?.coding?.[0]?.display || t('tasks.add_additional_task.picker_additional_ask');
  const spoken = ['Unplanned task card', title, t('tasks.essential.unplanned_done')];
  // The note is cut to one line on screen but spoken in full. `filter(Boolean)` drops a missing
  // note, which would otherwise leave a stray comma before the time.
  return (
    <Touchable
      aria-label={spoken.join(', ')}
      aria-valuetext={[task.note, readableDateStringWithTime(task.timestamp)].filter(Boolean).join(', ')}
      onPress={onPress}
    >
      <Card isPast style={styles.card}>
        <ThemedText fontSize="h5" color="darkGray" strikeThrough>
          {title}
        </ThemedText>
        <ThemedText regular fontSize="medium" color="darkGray" numberOfLines={1}>
          {task.note}
        </ThemedText>
        <OutcomeLine text="tasks.essential.unplanned_done" time={task.timestamp} />
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({ card: { gap: 6 } });
