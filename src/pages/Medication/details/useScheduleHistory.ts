import { useSelector } from 'react-redux';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import type { RootState } from '@/state/rootState';
import { getMedicationScheduleHistory } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';

/** What was recorded lately about medicines of one client, whether or not the services know of it yet. */
export function useScheduleHistory(medications: readonly MedicationTaskInstance[]): MedicationEvent[] {
  const recipientId = medications[0]?.care_recipient_id;
  const tasks = useSelector((state: RootState) => getRecipientTasks(state, recipientId));
  return medications.flatMap(({ medication_schedule_id }) =>
    getMedicationScheduleHistory(medication_schedule_id, tasks),
  );
}
