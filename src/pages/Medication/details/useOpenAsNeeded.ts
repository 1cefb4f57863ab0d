import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { omitInactivePRN } from '@/domain/medicationOutcomes';
import { AgencyPermissions } from '@/domain/permissions';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { openMedication } from '@/modules/Medication/openDetails';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { useAsk } from '@/modules/Questions/useAsk';
import type { RootState } from '@/state/rootState';
import { getRecipientMedicationTasksGroupedBySession } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks, getRecipientZone } from '@/state/tasks/tasksSelectors';

/** From a dose that was given: to the medicine's own page of today, which tells of the interval and the maximum. */
export function useOpenAsNeeded({
  care_recipient_id,
  medication_schedule_id,
  product,
}: MedicationTaskInstance) {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const ask = useAsk();
  const canViewBodyMaps = !!useHasPermission(AgencyPermissions.MEDICATION_BODY_MAP_VIEW);
  return () => {
    const state = getState();
    const tasks = getRecipientTasks(state, care_recipient_id);
    const { PRN = {} } = getRecipientMedicationTasksGroupedBySession(state, care_recipient_id, tasks);
    const today = Object.values(PRN)
      .flatMap((hours) => Object.values(hours).flatMap((doses = []) => doses))
      .filter(omitInactivePRN({ timezone: getRecipientZone(state, care_recipient_id) }))
      .find((dose) => dose.medication_schedule_id === medication_schedule_id);
    if (today) return openMedication(today, canViewBodyMaps);
    ask({
      title: t('medication.medication_details.stopped_title'),
      subtitle: `${product.full_name}\n${t('medication.medication_details.stopped_help')}`,
      confirmText: t('global.ok'),
      dismissText: null,
    });
  };
}
