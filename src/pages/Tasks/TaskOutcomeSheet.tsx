import { memo, type Ref } from 'react';
import { isVisitCareTask, type PlannedCareTask, type PlannedVisitTask } from '@/domain/scheduledVisits';
import { ItemSheet, type ItemSheetHandle } from '@/ui/popups/ItemSheet';
import { TaskOutcome, type TaskOutcomeSettings } from './TaskOutcome';
import { useAskAboutTasks } from './useAskAboutTasks';

interface Props extends Omit<TaskOutcomeSettings, 'ask'> {
  recipientId: string;
  /** As they stand by now. */
  tasks: readonly PlannedVisitTask[];
  ref?: Ref<ItemSheetHandle<PlannedCareTask>>;
}

/** Where the carer says what happened to a task. */
export const TaskOutcomeSheet = memo(function TaskOutcomeSheet({
  ref,
  tasks,
  recipientId,
  ...settings
}: Props) {
  // For all tasks of the list: what was answered for one holds for the others of its day.
  const ask = useAskAboutTasks(recipientId);
  const newestOf = (opened: PlannedCareTask) =>
    tasks.filter(isVisitCareTask).find(({ id }) => id === opened.id) ?? opened;
  return (
    <ItemSheet ref={ref} testID="task-outcome-sheet" nameOf={({ description }) => description}>
      {(task: PlannedCareTask) => <TaskOutcome task={newestOf(task)} ask={ask} {...settings} />}
    </ItemSheet>
  );
});
