/*
 * Opens on the task that is handed to it through its ref, shows the task's note and time, and
 * offers one button that passes the task to `onSubmit`. Closing the sheet is left to the owner of
 * the ref.
 */
import { memo, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { codeableConceptToString } from '@/domain/codeableConcepts';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';
import { Button } from '@/ui/buttons/Button';
import { ItemSheet, type ItemSheetHandle } from '@/ui/popups/ItemSheet';
import { useOnce } from '@/ui/timing/useOnce';
import { TaskSheetContent } from './TaskSheetContent';

interface Props {
  onSubmit(task: UnplannedTask): void;
  ref?: Ref<ItemSheetHandle<UnplannedTask>>;
}

/**
 * A task without a code is named from an empty concept, so the missing code needs no check
 * elsewhere.
 */
const nameOf = ({ code }: UnplannedTask) => codeableConceptToString(code ?? {});

/** Shows work that was done beside the plan, and takes it back. */
export const UnplannedTaskSheet = memo(function UnplannedTaskSheet({ onSubmit, ref }: Props) {
  // `memo` spares a render only while `onSubmit` stays the same function, so callers should keep
  // it stable with `useCallback`.
  return (
    <ItemSheet ref={ref} testID="unplanned-task-sheet" nameOf={nameOf}>
      {(task: UnplannedTask) => <Content task={task} onSubmit={onSubmit} />}
    </ItemSheet>
  );
});

function Content({ task, onSubmit }: { task: UnplannedTask; onSubmit(task: UnplannedTask): void }) {
  const { t } = useTranslation();
  const once = useOnce();
  const remove = () => {
    onSubmit(task);
    return true;
  };
  return (
    <TaskSheetContent title={nameOf(task)} instructions={task.note} completedAt={task.timestamp}>
      <Button secondary text={t('tasks.mark_as_not_recorded')} clickHandler={() => once(remove)} />
    </TaskSheetContent>
  );
}
