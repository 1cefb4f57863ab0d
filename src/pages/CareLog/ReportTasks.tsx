/*
 * Draws a card with the tasks of one outcome and their number, divided among the carers. Tasks
 * whose caregiver_id matches no carer come last. If tasks left undone lack descriptions, a general
 * sentence replaces the lists.
 */
import { useTranslation } from 'react-i18next';
import type { LogPerson, LogTask } from '@/domain/careLog';
import { Card } from '@/ui/lists/Card';
import { Entries } from '@/ui/lists/Entries';
import { ThemedText } from '@/ui/text/ThemedText';
import { CaregiverBlocks } from './CaregiverBlocks';
import { TaskDetails } from './TaskDetails';

interface Props {
  title: string;
  tasks: readonly LogTask[];
  caregivers: readonly LogPerson[];
  isDone: boolean;
}

/** The tasks of a visit that were done, or those that were not. */
export function ReportTasks({ title, tasks, caregivers, isDone }: Props) {
  const { t } = useTranslation();
  // The page places this card without a condition, so an empty list has to end here, before a
  // title with no tasks is drawn.
  if (!tasks.length) return null;
  const count =
    tasks.length > 1
      ? t('report_details.has_tasks.tasks_count.multiple_tasks', { count: tasks.length })
      : t('report_details.has_tasks.tasks_count.one_task');
  // Older reports only say how many were left undone.
  const isNamed = isDone || tasks.every((task) => task.task_definition_description);
  const listOf = (some: readonly LogTask[]) =>
    some.length > 0 && (
      <Entries>
        {some.map((task) => (
          <TaskDetails key={task.id} task={task} isDone={isDone} />
        ))}
      </Entries>
    );
  // One undone task without a description is enough to switch all of them: of three tasks with two
  // described, none is listed, and the sentence stands in for them. The number in the head still
  // says three.
  const partOf = ({ id }: LogPerson) => {
    if (!isNamed) {
      return (
        <ThemedText regular color="darkGray">
          {t('report_details.has_tasks.tasks_not_completed.without_description')}
        </ThemedText>
      );
    }
    return listOf(tasks.filter(({ caregiver_id }) => caregiver_id === id));
  };
  // Used only when tasks are named; otherwise rest is false and nothing follows the carers.
  const others = tasks.filter(({ caregiver_id }) => !caregivers.some(({ id }) => id === caregiver_id));
  return (
    <Card head={{ text: title, right: count }}>
      <CaregiverBlocks caregivers={caregivers} partOf={partOf} rest={isNamed && listOf(others)} />
    </Card>
  );
}
