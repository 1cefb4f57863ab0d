import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { isOfSamePack } from '@/domain/blisterPacks';
import { isVisitMedicationTask } from '@/domain/scheduledVisits';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import type { RootState } from '@/state/rootState';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { getPlanInProgress } from '@/state/visits/visitPlanSelectors';
import { withoutRepeats } from '@/utils/withoutRepeats';

/**
 * The doses of a page, with what the office has put into their pack since: in a visit, what that visit's plan names. The
 * rest of the pack is for the next one.
 */
export function useWholePack(medications: readonly MedicationTaskInstance[]) {
  const recipientId = medications[0]?.care_recipient_id ?? '';
  const tasks = useSelector((state: RootState) => getRecipientTasks(state, recipientId));
  const plan = useSelector((state: RootState) => getPlanInProgress(state, recipientId));
  return useMemo(() => {
    const planned = plan
      ? plan.tasks.filter(isVisitMedicationTask).map(({ task_instance }) => task_instance)
      : tasks.filter(isMedicationTaskInstance);
    const added = planned.filter((dose) => medications.some((one) => isOfSamePack(one, dose)));
    return withoutRepeats([...medications, ...added]);
  }, [medications, plan, tasks]);
}
