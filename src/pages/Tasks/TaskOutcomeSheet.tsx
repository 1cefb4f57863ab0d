import { memo, type Ref } from 'react';
import { isVisitCareTask, type PlannedCareTask, type PlannedVisitTask } from '@/domain/scheduledVisits';
import { ItemSheet, type ItemSheetHandle } from '@/ui/popups/ItemSheet';
import { TaskOutcome, type TaskOutcomeSettings } from './TaskOutcome';

interface Props extends TaskOutcomeSettings {
  /** As they stand by now; nothing while the phone doesn't know the plan. */
  tasks?: readonly PlannedVisitTask[];
  ref?: Ref<ItemSheetHandle<PlannedCareTask>>;
}

/** Where the carer says what happened to a task. */
export const TaskOutcomeSheet = memo(function TaskOutcomeSheet({ ref, tasks, ...settings }: Props) {
  const draw = (opened: PlannedCareTask) => {
    const newest = tasks?.filter(isVisitCareTask).find(({ id }) => id === opened.id);
    return <TaskOutcome task={newest ?? opened} isPlanned={!tasks || !!newest} {...settings} />;
  };
  return (
    <ItemSheet ref={ref} testID="task-outcome-sheet" nameOf={({ description }) => description}>
      {draw}
    </ItemSheet>
  );
});
