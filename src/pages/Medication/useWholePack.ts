import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { withWholePacks } from '@/domain/blisterPacks';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import type { RootState } from '@/state/rootState';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';

/** The pack to which the doses of a page belong, with what the office has put into it since the page was opened. */
export function useWholePack(medications: readonly MedicationTaskInstance[]) {
  const tasks = useSelector((state: RootState) =>
    getRecipientTasks(state, medications[0]?.care_recipient_id),
  );
  return useMemo(() => withWholePacks(medications, tasks), [medications, tasks]);
}
