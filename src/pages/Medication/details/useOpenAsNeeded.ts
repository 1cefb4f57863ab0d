import { useStore } from 'react-redux';
import { omitInactivePRN } from '@/domain/medicationOutcomes';
import { AgencyPermissions } from '@/domain/permissions';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { openMedication } from '@/modules/Medication/openDetails';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import type { RootState } from '@/state/rootState';
import { getRecipientMedicationTasksGroupedBySession } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks, getRecipientZone } from '@/state/tasks/tasksSelectors';

/**
 * From a dose that was given: to the medicine's own page of today, which tells of the interval and the maximum. Where it is
 * no longer planned, the page says so, and still leads to a record.
 */
export function useOpenAsNeeded(given: MedicationTaskInstance) {
  const { getState } = useStore<RootState>();
  const canViewBodyMaps = !!useHasPermission(AgencyPermissions.MEDICATION_BODY_MAP_VIEW);
  return () => {
    const { care_recipient_id, medication_schedule_id } = given;
    const state = getState();
    const tasks = getRecipientTasks(state, care_recipient_id);
    const { PRN = {} } = getRecipientMedicationTasksGroupedBySession(state, care_recipient_id, tasks);
    const today = Object.values(PRN)
      .flatMap((hours) => Object.values(hours).flatMap((doses = []) => doses))
      .filter(omitInactivePRN({ timezone: getRecipientZone(state, care_recipient_id) }))
      .find((dose) => dose.medication_schedule_id === medication_schedule_id);
    openMedication(today ?? given, canViewBodyMaps);
  };
}
