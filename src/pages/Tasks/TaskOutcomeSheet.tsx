import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { RegularTaskImportance } from '@/domain/tasks';
import { Button } from '@/ui/Button';
import { ItemSheet, type ItemSheetHandle } from '@/ui/ItemSheet';
import { useOnce } from '@/ui/useOnce';
import { OutcomeSelection } from './OutcomeSelection';
import { SheetTask } from './SheetTask';
import { sheetStyles } from './sheetStyles';
import type { TaskReports } from './useTaskReports';

interface Settings extends TaskReports {
  isEssentialTasksEnabled: boolean;
  isOutcomesForAllTasksEnabled: boolean;
}

/** Where the carer says what happened to a task, and takes it back. */
export const TaskOutcomeSheet = ({
  ref,
  ...settings
}: Settings & { ref?: Ref<ItemSheetHandle<PlannedCareTask>> }) => (
  <ItemSheet ref={ref} testID="task-outcome-sheet">
    {(task: PlannedCareTask) => <Content task={task} {...settings} />}
  </ItemSheet>
);

function Content({
  task,
  reportTaskCompletion,
  reportTaskOutcome,
  isEssentialTasksEnabled,
  isOutcomesForAllTasksEnabled,
}: Settings & { task: PlannedCareTask }) {
  const { t } = useTranslation();
  const once = useOnce();
  const { outcome, importance } = task.task_instance;
  const isEssential = isEssentialTasksEnabled && importance === RegularTaskImportance.ESSENTIAL;
  const hasOutcomes = isOutcomesForAllTasksEnabled || isEssential;

  const draw = () => {
    if (hasOutcomes && !outcome) {
      return (
        <OutcomeSelection
          task={task}
          hasNotes={isOutcomesForAllTasksEnabled}
          onReport={(report) => once(() => reportTaskOutcome(task, report))}
        />
      );
    }
    if (hasOutcomes) {
      const undo = () => reportTaskOutcome(task, { outcome: null });
      return <Button secondary text={t('tasks.mark_as_not_recorded')} clickHandler={() => once(undo)} />;
    }
    if (outcome || task.completed_at) {
      const undo = () => reportTaskCompletion(task, false);
      return <Button secondary text={t('tasks.mark_as_incomplete')} clickHandler={() => once(undo)} />;
    }
    const complete = () => reportTaskCompletion(task, true);
    return <Button primary text={t('tasks.essential.done')} clickHandler={() => once(complete)} />;
  };

  return (
    <View style={sheetStyles.content}>
      <SheetTask title={task.description} instructions={task.note} completedAt={task.completed_at} />
      {draw()}
    </View>
  );
}
