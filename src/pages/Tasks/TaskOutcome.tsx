/*
 * Shows a task and the one control that fits it: a choice of outcomes, a button for done, or a
 * button to take the record back. The control is chosen from the task as it was at opening, while
 * title, recorded line and reports use the newest one. All ways to record share one guard, so they
 * can't add up to two records.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { RegularTaskImportance } from '@/domain/tasks';
import { Button } from '@/ui/buttons/Button';
import { ThemedText } from '@/ui/text/ThemedText';
import { useOnce } from '@/ui/timing/useOnce';
import { OutcomeLine } from './OutcomeLine';
import { OutcomeSelection } from './OutcomeSelection';
import { recordedOutcomeOf } from './recordedOutcome';
import { TaskSheetContent } from './TaskSheetContent';
import type { TaskReports } from './useTaskReports';

export interface TaskOutcomeSettings extends TaskReports {
  isEssentialTasksEnabled: boolean;
  isOutcomesForAllTasksEnabled: boolean;
}

interface Props extends TaskOutcomeSettings {
  task: PlannedCareTask;
  /** The office may take it from the plan while it is being done: then it is recorded all the same. */
  isPlanned: boolean;
}

/** What happened to a task: says it, or takes it back. Each opening of the sheet records once. */
export function TaskOutcome({
  task,
  isPlanned,
  mayRecord,
  reportTaskCompletion,
  reportTaskOutcome,
  isEssentialTasksEnabled,
  isOutcomesForAllTasksEnabled,
}: Props) {
  const { t } = useTranslation();
  // What a colleague records meanwhile takes no half-written note away.
  const [opened] = useState(task);
  // The reports return whether they counted. After true further presses are ignored; after false
  // the carer can try again.
  const record = useOnce();
  const { outcome, importance } = opened.task_instance;
  // Importance matters only with the right for essential tasks. Without it an essential task is
  // treated like a standard one, unless outcomes are on for all tasks.
  const isEssential = isEssentialTasksEnabled && importance === RegularTaskImportance.ESSENTIAL;
  const hasOutcomes = isOutcomesForAllTasksEnabled || isEssential;

  // Read from the live task, not from opened: if a colleague records a refusal meanwhile, the line
  // appears above the choice the carer is still filling in.
  const recorded = recordedOutcomeOf(task.task_instance, isEssentialTasksEnabled);

  const draw = () => {
    if (hasOutcomes && !outcome) {
      return (
        <OutcomeSelection
          task={task}
          hasNotes={isOutcomesForAllTasksEnabled}
          mayRecord={mayRecord}
          onReport={(report) => record(() => reportTaskOutcome(task, report))}
        />
      );
    }
    if (hasOutcomes) {
      const undo = () => reportTaskOutcome(task, { outcome: null });
      return <Button secondary text={t('tasks.mark_as_not_recorded')} clickHandler={() => record(undo)} />;
    }
    // Without outcomes either mark is enough to offer the way back, as a task may carry an outcome
    // or just a time.
    if (outcome || opened.completed_at) {
      const undo = () => reportTaskCompletion(task, false);
      return <Button secondary text={t('tasks.mark_as_incomplete')} clickHandler={() => record(undo)} />;
    }
    const complete = () => reportTaskCompletion(task, true);
    return <Button primary text={t('tasks.essential.done')} clickHandler={() => record(complete)} />;
  };

  return (
    <TaskSheetContent title={task.description} instructions={task.note} completedAt={task.completed_at}>
      {isPlanned ? null : (
        <ThemedText color="darkestRed" fontWeight="bold">
          {t('tasks.no_longer_planned')}
        </ThemedText>
      )}
      {recorded?.isNotDone ? <OutcomeLine {...recorded} /> : null}
      {draw()}
    </TaskSheetContent>
  );
}
