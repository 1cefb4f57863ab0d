import { memo, type Ref } from 'react';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { ItemSheet, type ItemSheetHandle } from '@/ui/popups/ItemSheet';
import { TaskOutcome, type TaskOutcomeSettings } from './TaskOutcome';

interface Props extends TaskOutcomeSettings {
  ref?: Ref<ItemSheetHandle<PlannedCareTask>>;
}

/** Where the carer says what happened to a task. */
export const TaskOutcomeSheet = memo(function TaskOutcomeSheet({ ref, ...settings }: Props) {
  return (
    <ItemSheet ref={ref} testID="task-outcome-sheet" nameOf={({ description }) => description}>
      {(task: PlannedCareTask) => <TaskOutcome task={task} {...settings} />}
    </ItemSheet>
  );
});
